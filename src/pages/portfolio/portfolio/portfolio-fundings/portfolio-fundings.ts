/*
 * Lists the lender's fundings page by page for one status, with search, filter and order. Tabs,
 * search and both dialogs end in bindPaymentList(), which records status, criteria and the silent
 * flag and then loads the first page; fetchPage() builds its requests from these fields through
 * query(). Order and filter are remembered from their dialogs between loads, while a keyword
 * counts only once it has been copied from the field into the criteria. Further pages are thus
 * asked for on the terms of the first, whatever has been typed since.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import search from 'icons/search.svg';
import type { Observable } from 'rxjs';
import { TextInputComponent } from '../../../../components/form/text-input/text-input';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { FurtherPagesComponent } from '../../../../components/qirana/further-pages/further-pages';
import { LoadFailureComponent } from '../../../../components/qirana/load-failure/load-failure';
import { QiranaCatalogListComponent } from '../../../../components/qirana/catalog-list/catalog-list';
import { QiranaErrorCardComponent } from '../../../../components/qirana/error-card/error-card';
import { QiranaIconComponent, addIcons } from '../../../../components/qirana/icon/icon';
import { QiranaTabComponent } from '../../../../components/qirana/tab/tab';
import { type PagedResult, emptyPage } from '../../../../models/base/pagination';
import type { Portfolio } from '../../../../models/funding/portfolio';
import { type PortfolioFilter, type PortfolioSort, fromChoices } from '../../../../models/funding/portfolio-criteria';
import { PortfolioStatus, portfolioStatuses } from '../../../../models/funding/portfolio-status';
import { PortfolioService } from '../../../../providers/funding/portfolio-service';
import { PagedList } from '../../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../../providers/navigation/modal-registry';
import { NavController } from '../../../../providers/navigation/nav-controller';
import { Page } from '../../../../providers/navigation/page';
import { TabNavigationService } from '../../../../providers/navigation/tab-navigation-service';
import { UserService } from '../../../../providers/people/user-service';
import { PlaceholderBarsComponent } from '../../placeholder-bars/placeholder-bars';

const { GOING, CANCELED, DONE } = PortfolioStatus;
/**
 * In the order of the tab labels below, as a click hands over an index: 1 stands for CANCELED.
 * Both lists have to change together.
 */
const TABS = [GOING, CANCELED, DONE];
const LIMIT = 10;

/** What a list is asked for beside its status and its order; a key that is missing isn't sent. */
interface Criteria {
  /**
   * A key that is present but null or undefined is still sent, as an empty parameter: a search
   * with a field that was reset asks with "keyword=".
   */
  keyword?: string | null;
  type?: string[] | null;
}

/** The lender's fundings of one status. */
@Component({
  selector: 'portfolio-fundings',
  imports: [
    FurtherPagesComponent,
    IonButton,
    LoadFailureComponent,
    PlaceholderBarsComponent,
    QiranaCatalogListComponent,
    QiranaErrorCardComponent,
    QiranaIconComponent,
    QiranaTabComponent,
    ReactiveFormsModule,
    TextInputComponent,
    TranslatePipe,
  ],
  templateUrl: './portfolio-fundings.html',
  styleUrl: './portfolio-fundings.css',
})
export class PortfolioFundingsComponent {
  /**
   * Optional, so the component can also be created outside an ion-content; then nothing is
   * scrolled.
   */
  private readonly content = inject(IonContent, { optional: true });
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);
  private readonly portfolioService = inject(PortfolioService);
  private readonly run = runUntilDestroyed(this);
  private readonly tabNavigation = inject(TabNavigationService);
  private readonly userService = inject(UserService);

  readonly keyword = new FormControl<string | null>(null);

  protected readonly tabs = ['portfolio.going', 'portfolio.cancelled', 'portfolio.done'];
  protected readonly legend = [
    { color: 'secondary', text: 'settled' },
    { color: 'gold-light', text: 'partial' },
    { color: 'orange', text: 'not-paid' },
    { color: 'danger', text: 'defaulted' },
  ];
  protected readonly bars = ['12px / 80%', '12px / 1fr', '12px / 40%', '12px / 80%', '12px / 40%', '20px / 30% 30%'];
  protected readonly going = GOING;
  protected readonly activeStatus = signal(GOING);
  /** None for a status that only the filter offers. */
  protected readonly activeTab = computed(() => TABS.indexOf(this.activeStatus()));
  /**
   * Both functions go through query(), so what the list is told it is about and what is requested
   * agree in status, order and criteria.
   */
  protected readonly portfolio = new PagedList<Portfolio>((page) => this.fetchPage(page), {
    about: () => this.query(),
  });
  private portfolioSort: PortfolioSort = {};
  private portfolioFilter: PortfolioFilter = {};
  /** Those of the first page hold for the others too. */
  protected criteria: Criteria = {};
  private silent = false;

  constructor() {
    addIcons({ search });
  }

  /**
   * Replaces the criteria as a whole: a caller that leaves them out drops keyword and type, as a
   * tab click does. The fields have to be set before load(), since the request is built from them.
   */
  bindPaymentList(status = this.activeStatus(), criteria: Criteria = {}, silent = false): void {
    this.activeStatus.set(status);
    this.criteria = criteria;
    this.silent = silent;
    void this.content?.scrollToTop();
    this.run(this.portfolio.load());
  }

  /**
   * The order is stored before the load, since query() takes it from there and not from an
   * argument. A dialog closed without applying gives no data, and neither order nor list changes.
   */
  async bindSort(): Promise<void> {
    const data = await this.modalCtrl.open(Page.PortfolioSort, { portfolioSort: this.portfolioSort });
    if (!data) return;
    this.portfolioSort = fromChoices(data);
    this.bindPaymentList(this.activeStatus(), { keyword: this.keyword.value });
  }

  async bindFilter(): Promise<void> {
    const data = await this.modalCtrl.open(Page.PortfolioFilter, {
      portfolioFilter: this.portfolioFilter,
      statusFilter: this.activeStatus(),
    });
    if (!data) return;
    // Stored first, because the type getter below reads the new filter for the criteria. The
    // keyword field is cleared as those criteria hold no keyword; left filled, it would show a
    // search that isn't in force. Without a status the list isn't loaded.
    this.portfolioFilter = fromChoices(data);
    if (!this.portfolioFilter.statusFilter) return;
    this.keyword.reset();
    this.bindPaymentList(this.portfolioFilter.statusFilter, { type: this.type });
  }

  /**
   * The field is cleared because the load goes out with empty criteria, so both agree. Index 2,
   * for example, loads DONE.
   */
  protected onPortfolioTabClicked(index: number): void {
    this.keyword.reset();
    this.bindPaymentList(TABS[index]);
  }

  protected handleSearch(): void {
    // The type comes from the criteria in force and not from the remembered filter: after a tab
    // click it is undefined, even if the filter still holds a kind. The last argument sets the
    // silent flag, which listPortfolios() gets until the next bindPaymentList() sets it anew.
    this.bindPaymentList(this.activeStatus(), { keyword: this.keyword.value, type: this.criteria.type }, true);
  }

  protected showDetail(portfolio: Portfolio): void {
    void this.navCtrl.push(Page.PortfolioDetail, { portfolio });
  }

  protected openDiscoverPage(): void {
    // The switch isn't awaited, so the params are set as soon as it has been started.
    void this.navCtrl.toTab(1);
    this.tabNavigation.setParams({ type: null });
  }

  /** What an empty list lacks. */
  protected get missing(): string {
    // Judged by the criteria that were sent and not by the field. A type of null counts as no
    // filter, so the text then names the status instead.
    if (this.criteria.keyword || this.criteria.type) return 'Tidak ada pendanaan yang cocok dengan pencarian kamu.';
    return `Tidak ada pendanaan dengan status "${portfolioStatuses.find(this.activeStatus())?.text}".`;
  }

  /**
   * Maps the dialog's choice to the query: 'waqf' becomes ['waqf'], sent as type[0]=waqf, while
   * 'null' and a missing choice become null.
   */
  private get type(): string[] | null {
    const { typeFilter: type } = this.portfolioFilter;
    return type && type !== 'null' ? [type] : null;
  }

  /**
   * The query is put together anew for each page. For the first one page is undefined and goes out
   * empty.
   */
  private fetchPage(page?: number): Observable<PagedResult<Portfolio>> {
    const query = { page, ...this.query() };
    return this.userService.ofLender(
      (lender) => this.portfolioService.listPortfolios(lender, query, this.silent),
      emptyPage,
    );
  }

  private query() {
    const order = this.portfolioSort.contributionAmount;
    return { status: this.activeStatus(), limit: LIMIT, contribution_amount: order, ...this.criteria };
  }
}
