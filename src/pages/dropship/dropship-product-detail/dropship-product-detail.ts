import { Component, computed, inject, input } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { IonCard } from '@ionic/angular/ion-card';
import { IonContent } from '@ionic/angular/ion-content';
import { tap } from 'rxjs';
import { QiranaDropshipReviewItemComponent } from '../../../components/dropship/review-item/review-item';
import { QiranaDropshipUserHeaderButtonContainerComponent } from '../../../components/dropship/user-header-button-container/user-header-button-container';
import { BandComponent } from '../../../components/qirana/band/band';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { DropshipProduct } from '../../../models/dropship/dropship-product';
import type { ProductReview } from '../../../models/dropship/product-review';
import { ProductService } from '../../../providers/dropship/product-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page, type PageName } from '../../../providers/navigation/page';
import { PageLoader } from '../../../providers/navigation/page-loader';
import type { ParamsOf } from '../../../providers/navigation/page-params';
import { ProductStripComponent } from '../product-strip/product-strip';
import { AddToCartComponent } from './add-to-cart/add-to-cart';
import { ProductBannerComponent } from './product-banner/product-banner';
import { ProductHeadingComponent } from './product-heading/product-heading';
import { ProductInformationComponent } from './product-information/product-information';

const REVIEWS = 3;
const SAME_BRAND = 10;

@Component({
  selector: 'page-dropship-product-detail',
  imports: [
    AddToCartComponent,
    BandComponent,
    IonCard,
    IonContent,
    LoadFailureComponent,
    PageHeaderComponent,
    ProductBannerComponent,
    ProductHeadingComponent,
    ProductInformationComponent,
    ProductStripComponent,
    QiranaDropshipReviewItemComponent,
    QiranaDropshipUserHeaderButtonContainerComponent,
    RefresherComponent,
    SectionComponent,
  ],
  templateUrl: './dropship-product-detail.html',
  styleUrl: './dropship-product-detail.css',
})
export default class QiranaDropshipProductDetailPage {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);
  private readonly productService = inject(ProductService);
  private readonly run = runUntilDestroyed(this);

  /** The id. */
  readonly product = input<number | string>();
  /** Read to those who can't see until the product has come. */
  readonly title = input<string>();

  protected readonly page = Page;
  protected readonly record = new LoadedRecord(() => this.productService.getProduct(this.product()!));
  protected readonly detail = this.record.value;
  protected readonly loading = this.record.loading;
  protected readonly reviews = new PagedList<ProductReview>(() =>
    this.productService.getProductReviews(this.detail()!.id),
  );
  protected readonly latestReviews = computed(() => this.reviews.items().slice(0, REVIEWS));
  protected readonly sameBrand = new PagedList<DropshipProduct>(() => {
    const { id: exclude, brand_id: brand } = this.detail()!;
    return this.productService.getProducts({ limit: SAME_BRAND, exclude, brand });
  });
  /** The list of all reviews goes on with what this page loads. */
  private readonly product$ = toObservable(this.detail);

  constructor() {
    inject(PageLoader).preload(Page.Dropship.Order.CartCheckout);
  }

  /** Stock and prices may have changed while another page lay over this one. */
  ionViewWillEnter(): void {
    this.handleReload();
  }

  protected handleReload(): void {
    if (!this.product()) return;
    const others = () => [this.sameBrand, this.reviews].forEach((list) => this.load(list));
    this.run(this.record.load().pipe(tap(others)));
  }

  protected load(list: PagedList<unknown>): void {
    this.run(list.load());
  }

  protected open<N extends PageName>(page: N, params: ParamsOf<N>): void {
    void this.modalCtrl.open(page, params);
  }

  protected handleAllReviewClicked(): void {
    void this.navCtrl.push(Page.Dropship.Review.Index, { product: this.product$ });
  }

  protected handleProductClicked({ id, title }: DropshipProduct): void {
    void this.navCtrl.push(Page.Dropship.Product.Detail, { product: id, title });
  }
}
