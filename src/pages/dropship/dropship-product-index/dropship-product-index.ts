import { Component, OnInit, computed, inject, input, signal } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { IonFooter } from '@ionic/angular/ion-footer';
import type { Observable } from 'rxjs';
import { QiranaDropshipProductCardComponent } from '../../../components/dropship/product-card/product-card';
import { QiranaDropshipProductSkeletonCardComponent } from '../../../components/dropship/product-card/product-skeleton-card';
import { QiranaDropshipUserHeaderButtonContainerComponent } from '../../../components/dropship/user-header-button-container/user-header-button-container';
import { SearchInputComponent } from '../../../components/form/search-input/search-input';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import {
  type BottomPanelOption,
  QiranaBottomPanelComponent,
} from '../../../components/qirana/bottom-panel/bottom-panel';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import type { PagedResult } from '../../../models/base/pagination';
import type { DropshipProduct } from '../../../models/dropship/dropship-product';
import { type ProductQuery, ProductService } from '../../../providers/dropship/product-service';
import { ChoiceSheet } from '../../../providers/feedback/choice-sheet';
import { FilteredList, type ListQuery } from '../../../providers/lists/filtered-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';

const START: ProductQuery = { rating: null, maxPrice: 10_000_000, minPrice: 0 };
const LIMIT = 10;

/** The products that the stockists sell: searched, filtered and sorted. */
@Component({
  selector: 'page-dropship-product-index',
  imports: [
    IonFooter,
    LoadFailureComponent,
    PageHeaderComponent,
    PagedContentComponent,
    QiranaBottomPanelComponent,
    QiranaDropshipProductCardComponent,
    QiranaDropshipProductSkeletonCardComponent,
    QiranaDropshipUserHeaderButtonContainerComponent,
    QiranaErrorCardComponent,
    ReactiveFormsModule,
    SearchInputComponent,
  ],
  templateUrl: './dropship-product-index.html',
  styleUrl: './dropship-product-index.css',
})
export default class QiranaDropshipProductIndexPage implements OnInit {
  private readonly choiceSheet = inject(ChoiceSheet);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);
  private readonly productService = inject(ProductService);
  private readonly run = runUntilDestroyed(this);

  readonly title = input<string>();
  /** What the opener wants listed. */
  readonly queries = input<ProductQuery>();

  protected readonly heading = computed(() => this.title() || 'Reseller');
  protected readonly description = computed(() => {
    const title = this.title() ?? null;
    if (title === null) return 'produk - produk';
    return title === 'Rekomendasi' ? 'rekomendasi produk' : `produk ${this.heading().toLowerCase()}`;
  });
  protected readonly products = new FilteredList<DropshipProduct, never>((query) => this.fetchPage(query), {
    about: () => this.localQueries(),
  });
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
  /** What filled the list; its further pages go by it, whatever is chosen meanwhile. */
  private shownQuery: ProductQuery = {};

  ngOnInit(): void {
    this.bindQueries();
    this.run(this.products.follow());
  }

  protected handleProductClicked({ id, title }: DropshipProduct): void {
    void this.navCtrl.push(Page.Dropship.Product.Detail, { product: id, title });
  }

  private bindQueries(): void {
    this.localQueries.update((query) => ({ ...query, ...this.queries() }));
  }

  private fetchPage({ keyword, page }: ListQuery<never>): Observable<PagedResult<DropshipProduct>> {
    if (!page) this.shownQuery = { keyword: keyword || null, ...this.localQueries() };
    return this.productService.getProducts({ ...this.shownQuery, ...(page && { page, limit: LIMIT }) });
  }

  private async handleFilter(): Promise<void> {
    this.bindQueries();
    const data = await this.modalCtrl.open(Page.Dropship.Product.Modal.Filter, this.localQueries());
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
    this.products.forget();
    this.products.choose();
  }
}
