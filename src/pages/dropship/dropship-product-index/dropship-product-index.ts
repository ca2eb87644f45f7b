import { ChangeDetectionStrategy, Component, OnDestroy, OnInit, computed, inject, input, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IonFooter } from '@ionic/angular/ion-footer';
import { type Observable, Subject, debounceTime, switchMap } from 'rxjs';
import { QiranaDropshipProductCardComponent } from '../../../components/dropship/product-card/product-card';
import { QiranaDropshipProductSkeletonCardComponent } from '../../../components/dropship/product-card/product-skeleton-card';
import { QiranaDropshipUserHeaderButtonContainerComponent } from '../../../components/dropship/user-header-button-container/user-header-button-container';
import { SearchInputComponent } from '../../../components/form/search-input/search-input';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import {
  type BottomPanelOption,
  QiranaBottomPanelComponent,
} from '../../../components/qirana/qirana-bottom-panel/qirana-bottom-panel';
import { QiranaErrorCardComponent } from '../../../components/qirana/qirana-error-card/qirana-error-card';
import type { PagedResult } from '../../../models/base/pagination';
import type { DropshipProduct } from '../../../models/dropship/dropship-product';
import { type ProductQuery, ProductService } from '../../../providers/dropship/product-service';
import { ChoiceSheet } from '../../../providers/feedback/choice-sheet';
import { PagedList } from '../../../providers/lists/paged-list';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';

const START: ProductQuery = { rating: null, maxPrice: 10_000_000, minPrice: 0 };
const LIMIT = 10;

/** The products that the stockists sell: searched, filtered and sorted. */
@Component({
  selector: 'page-dropship-product-index',
  imports: [
    FormsModule,
    IonFooter,
    PageHeaderComponent,
    PagedContentComponent,
    QiranaBottomPanelComponent,
    QiranaDropshipProductCardComponent,
    QiranaDropshipProductSkeletonCardComponent,
    QiranaDropshipUserHeaderButtonContainerComponent,
    QiranaErrorCardComponent,
    SearchInputComponent,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './dropship-product-index.html',
  styleUrl: './dropship-product-index.css',
})
export default class QiranaDropshipProductIndexPage implements OnInit, OnDestroy {
  private readonly choiceSheet = inject(ChoiceSheet);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);
  private readonly productService = inject(ProductService);
  private readonly subscriber = inject(SubscriberProvider);

  readonly title = input<string>();
  /** What the opener wants listed. */
  readonly queries = input<ProductQuery>();

  protected readonly heading = computed(() => this.title() || 'Reseller');
  protected readonly description = computed(() => {
    const title = this.title() ?? null;
    if (title === null) return 'produk - produk';
    return title === 'Rekomendasi' ? 'rekomendasi produk' : `produk ${this.heading().toLowerCase()}`;
  });
  protected readonly search = signal<string | null>('');
  protected readonly products = new PagedList<DropshipProduct>((page) => this.fetchPage(page));
  protected readonly skeleton = [1, 2, 3, 4, 5, 6];
  private readonly localQueries = signal(START);
  protected readonly options = computed((): BottomPanelOption[] => {
    const { rating, minPrice, maxPrice, sortPrice, sortByCreated } = this.localQueries();
    const isFiltered = rating || minPrice !== START.minPrice || maxPrice !== START.maxPrice;
    return [
      {
        icon: 'options',
        text: 'Saring',
        color: isFiltered ? 'danger' : 'primary',
        action: () => void this.handleFilter(),
      },
      {
        icon: 'funnel',
        text: 'Urutkan',
        color: sortPrice || sortByCreated ? 'danger' : 'primary',
        action: () => void this.handleSort(),
      },
    ];
  });
  /** Every text that the search field reports, the empty one of its start included. */
  private readonly searches = new Subject<void>();
  /** What filled the list; its further pages go by it, whatever is chosen meanwhile. */
  private shownQuery: ProductQuery = {};

  ngOnInit(): void {
    this.bindQueries();
    const reload = this.searches.pipe(
      debounceTime(500),
      switchMap(() => this.handleReload()),
    );
    this.subscriber.subscribe(this, reload);
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  protected handleSearch(text: string | null): void {
    this.search.set(text);
    this.searches.next();
  }

  protected handleProductClicked({ id }: DropshipProduct): void {
    void this.navCtrl.push(Page.Dropship.Product.Detail, { product: id });
  }

  private bindQueries(): void {
    this.localQueries.update((query) => ({ ...query, ...this.queries() }));
  }

  private handleReload(): Observable<unknown> {
    return this.products.load();
  }

  private fetchPage(page?: number): Observable<PagedResult<DropshipProduct>> {
    if (!page) this.shownQuery = { keyword: this.search() || null, ...this.localQueries() };
    return this.productService.getProducts({ ...this.shownQuery, ...(page && { page, limit: LIMIT }) });
  }

  private async handleFilter(): Promise<void> {
    this.bindQueries();
    const modal = await this.modalCtrl.create(Page.Dropship.Product.Modal.Filter, this.localQueries());
    await modal.present();
    const { data } = await modal.onDidDismiss();
    if (data) this.change(data);
  }

  private handleSort(): Promise<void> {
    const { sortPrice, sortByCreated } = this.localQueries();
    const choice = (text: string, chosen: boolean, query: ProductQuery) => ({
      text,
      chosen,
      handler: () => this.change(query),
    });
    return this.choiceSheet.ask('Urutkan', [
      choice('Harga Terendah', sortPrice === 'asc', { sortPrice: 'asc' }),
      choice('Harga Tertinggi', sortPrice === 'desc', { sortPrice: 'desc' }),
      choice('Paling Baru', sortByCreated === 'desc', { sortByCreated: 'desc' }),
      choice('Paling Lama', sortByCreated === 'asc', { sortByCreated: 'asc' }),
    ]);
  }

  private change(query: ProductQuery): void {
    this.localQueries.update((held) => ({ ...held, ...query }));
    this.subscriber.subscribe(this, this.handleReload());
  }
}
