/*
 * Holds the three views of the lender's portfolio as tabs and starts their loads. A click sets the
 * index, scrolls up and reaches the tab's component through a view query; bindTab() does nothing
 * without a token and a user, or while that component isn't there. The shared state hangs on the
 * person signed in: when the id changes, index and scroll position go back to 0. Entering the page
 * loads the summary, and leaving it cancels the chart.
 */
import { Component, computed, inject, linkedSignal, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import type { ScrollCustomEvent } from '@ionic/core/components';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import {
  type BottomPanelOption,
  QiranaBottomPanelComponent,
} from '../../../components/qirana/bottom-panel/bottom-panel';
import { QiranaTabComponent } from '../../../components/qirana/tab/tab';
import { QiranaTopHeaderComponent } from '../../../components/qirana/top-header/top-header';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { MyLoading } from '../../../providers/feedback/my-loading';
import { MyStorage } from '../../../providers/storage/my-storage';
import BeforeLoginPage from '../../before-login/before-login';
import { PortfolioFundingsComponent } from './portfolio-fundings/portfolio-fundings';
import { PortfolioScheduleComponent } from './portfolio-schedule/portfolio-schedule';
import { PortfolioSummaryComponent } from './portfolio-summary/portfolio-summary';

/** The header covers what lies beneath it once the page has scrolled further. */
const CLEAR_UNTIL = 8;

/** What the lender's money does. Each tab loads when it is chosen, and keeps what it shows. */
@Component({
  selector: 'page-portfolio',
  imports: [
    BeforeLoginPage,
    IonContent,
    IonFooter,
    PortfolioFundingsComponent,
    PortfolioScheduleComponent,
    PortfolioSummaryComponent,
    QiranaBottomPanelComponent,
    QiranaTabComponent,
    QiranaTopHeaderComponent,
    RefresherComponent,
    TranslatePipe,
  ],
  templateUrl: './portfolio.html',
  styleUrl: './portfolio.css',
})
export default class PortfolioPage {
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly content = viewChild(IonContent);
  private readonly summary = viewChild(PortfolioSummaryComponent);
  private readonly fundings = viewChild(PortfolioFundingsComponent);
  private readonly schedule = viewChild(PortfolioScheduleComponent);

  private readonly user = toSignal(this.myStorage.userChanged$);
  /**
   * A user without a name counts as none. As the result is a plain id, a changed user with the
   * same id, say 7 again under another name, leaves lenders as it is, and the tabs aren't made
   * anew.
   */
  private readonly lender = computed(() => (this.user()?.name ? this.user()!.id : null));
  /** The tabs are made anew for each person, so that nobody finds anything of the last. */
  protected readonly lenders = computed(() => (this.lender() === null ? [] : [this.lender()]));

  /**
   * The position carries the meaning: bindTab() takes 0, 1 and 2 in this order, and opaque tests
   * for 1.
   */
  protected readonly tabs = [
    'portfolio.tab.summary',
    'portfolio.tab.payment-list',
    'portfolio.tab.installment-schedule',
  ];
  /**
   * Writable, yet tied to the person: a new lenders array puts it back to 0, where the new tabs
   * begin.
   */
  protected readonly pageIndex = linkedSignal({ source: this.lenders, computation: () => 0 });
  protected readonly scrollTop = linkedSignal({ source: this.lenders, computation: () => 0 });
  /**
   * The fundings tab is opaque at any position. On the other two a scroll of 8 still leaves the
   * header clear, and 9 makes it opaque.
   */
  protected readonly opaque = computed(() => this.pageIndex() === 1 || this.scrollTop() > CLEAR_UNTIL);
  /**
   * The component is looked up at the tap, as none is there when this list is made and another may
   * take its place later.
   */
  protected readonly bottomMenu: BottomPanelOption[] = [
    { icon: 'funnel', text: 'Urutkan', color: 'primary', action: () => void this.fundings()?.bindSort() },
    { icon: 'options', text: 'Saring', color: 'primary', action: () => void this.fundings()?.bindFilter() },
  ];

  ionViewWillEnter(): void {
    // Loads tab 0 whichever tab is open and leaves pageIndex alone, so the lender comes back to
    // the tab chosen last.
    this.myLoading.spare(() => this.bindTab(0)); // what was there stays, and the rest is grey
  }

  ionViewDidLeave(): void {
    this.summary()?.trend().cancel();
  }

  /**
   * bindTab() runs before the view is drawn again, so it finds only components that exist already.
   * A tab first created by this change of the index would be skipped by the optional call and stay
   * unloaded.
   */
  protected onTabClicked(index: number): void {
    this.pageIndex.set(index);
    void this.content()?.scrollToTop();
    this.bindTab(index);
  }

  protected refreshPage(): void {
    // On the fundings tab the reload goes out with empty criteria, so the field is emptied to
    // match; the status chosen there is kept.
    this.fundings()?.keyword.reset();
    this.onTabClicked(this.pageIndex());
  }

  protected changeScrolled({ detail }: ScrollCustomEvent): void {
    this.scrollTop.set(detail.scrollTop);
  }

  private bindTab(index: number): void {
    // Both are needed: a token without a user, or a user without a token, starts no load.
    if (!this.myStorage.token || !this.myStorage.user) return;
    if (index === 0) this.summary()?.bindSummary();
    if (index === 1) this.fundings()?.bindPaymentList();
    if (index === 2) this.schedule()?.bindInstallmentSchedule();
  }
}
