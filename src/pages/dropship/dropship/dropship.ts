/*
 * Feeds the main dropship page with three independent lists, the user's data and a head that fades
 * with scrolling. Entering the page loads the lists that still need it, while a refresh loads them
 * all and the profile card too. Scroll events write one signal, `scrollTop`, from which the fading
 * values are computed, and the end of a scroll snaps the head to one of its two resting places.
 * Taps on products and categories only push other pages.
 */
import { Component, computed, inject, signal, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import type { ScrollCustomEvent } from '@ionic/core/components';
import { QiranaDropshipCategoryThumbComponent } from '../../../components/dropship/category-thumb/category-thumb';
import { QiranaDropshipUserHeaderButtonContainerComponent } from '../../../components/dropship/user-header-button-container/user-header-button-container';
import { QiranaDropshipUserProfileCardContainerComponent } from '../../../components/dropship/user-profile-card-container/user-profile-card-container';
import { SearchInputComponent } from '../../../components/form/search-input/search-input';
import { BandComponent } from '../../../components/qirana/band/band';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { DropshipCategory } from '../../../models/dropship/dropship-category';
import type { DropshipProduct } from '../../../models/dropship/dropship-product';
import { AuthRepository } from '../../../providers/dropship/auth-repository';
import { CategoryService } from '../../../providers/dropship/category-service';
import { type ProductQuery, ProductService } from '../../../providers/dropship/product-service';
import { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { PageLoader } from '../../../providers/navigation/page-loader';
import { MyStorage } from '../../../providers/storage/my-storage';
import { ProductStripComponent } from '../product-strip/product-strip';

const CATEGORIES = 8;
const PRODUCTS = 12;

/** Pixels of scrolling over which the head of the page goes into its bar, and where it comes to rest. */
const FADE = 235;
const SEARCH_FADE = 150;
/**
 * Where the snap changes direction, half of `SCROLL_MAX`: a scroll that ends below it goes back to
 * the top, and one that ends at or above it goes on to 236.
 */
const SCROLL_DELTA = 118;
const SCROLL_MAX = 236;

/** The way into the reseller's shop. */
@Component({
  selector: 'page-dropship-main',
  imports: [
    BandComponent,
    IonContent,
    LoadFailureComponent,
    PageHeaderComponent,
    ProductStripComponent,
    QiranaDropshipCategoryThumbComponent,
    QiranaDropshipUserHeaderButtonContainerComponent,
    QiranaDropshipUserProfileCardContainerComponent,
    RefresherComponent,
    SearchInputComponent,
    SectionComponent,
  ],
  templateUrl: './dropship.html',
  styleUrl: './dropship.css',
})
export default class QiranaDropshipPage {
  private readonly categoryService = inject(CategoryService);
  private readonly navCtrl = inject(NavController);
  private readonly productService = inject(ProductService);
  /**
   * Ties the subscriptions to the life of this page, so a list still loading doesn't outlive it.
   */
  private readonly run = runUntilDestroyed(this);
  private readonly content = viewChild.required(IonContent);
  private readonly card = viewChild.required(QiranaDropshipUserProfileCardContainerComponent);

  /**
   * Undefined as long as the source hasn't emitted, and so is `account` below.
   */
  protected readonly user = toSignal(inject(AuthRepository).getUser$);
  protected readonly account = toSignal(inject(MyStorage).userChanged$);
  protected readonly categories = new PagedList<DropshipCategory>(() =>
    this.categoryService.getCategories({ limit: CATEGORIES }),
  );
  protected readonly latestProducts = new PagedList<DropshipProduct>(() =>
    this.productService.getLatestProducts({ limit: PRODUCTS }),
  );
  protected readonly bestsellerProducts = new PagedList<DropshipProduct>(() =>
    this.productService.getBestsellerProducts({ limit: PRODUCTS }),
  );
  /**
   * Entering and refreshing both walk over this array, so a list added to the page has to be named
   * here too, or neither will load it.
   */
  private readonly lists: PagedList<unknown>[] = [this.categories, this.latestProducts, this.bestsellerProducts];
  /**
   * The numbers 0 to 7, as many as the categories asked for in one load.
   */
  protected readonly categorySkeleton = Array.from({ length: CATEGORIES }, (_, index) => index);

  private readonly scrollTop = signal(0);
  /**
   * Held between 0 and 1: a scroll of 75 gives 0.5, one of 300 gives 1, and the negative offsets
   * of an elastic overscroll give 0.
   */
  protected readonly searchOpacity = computed(() => Math.min(Math.max(this.scrollTop() / SEARCH_FADE, 0), 1));
  /**
   * Has no upper bound, unlike the opacity above: 235 pixels give 1 and 470 give 2, so whoever
   * uses it must cope with values beyond 1.
   */
  protected readonly gone = computed(() => Math.max(this.scrollTop() / FADE, 0));

  constructor() {
    // These are the pages that taps on a product, a category or a whole strip lead to.
    inject(PageLoader).preload(Page.Dropship.Product.Detail, Page.Dropship.Product.Index);
  }

  /** What a former visit left unloaded, since a request failed, is asked for again. */
  ionViewWillEnter(): void {
    for (const list of this.lists) {
      // A list that has loaded isn't asked again on return, and one that is still busy isn't asked
      // twice.
      if (!list.loaded() && !list.busy()) this.load(list);
    }
  }

  protected load(list: PagedList<unknown>): void {
    this.run(list.load());
  }

  /**
   * Unlike entering the page, this loads each list even if it is loaded already. The card isn't a
   * `PagedList`, so it has to be told separately.
   */
  protected refresh(): void {
    for (const list of this.lists) this.load(list);
    this.card().handleReload();
  }

  protected handleScroll({ detail }: ScrollCustomEvent): void {
    this.scrollTop.set(detail.scrollTop);
  }

  /** The head is either all there or all in the bar. */
  protected handleScrollEnd(): void {
    const top = this.scrollTop();
    // A scroll that ends at 100 returns to 0, and one that ends at 150 moves on to 236, in 300
    // milliseconds. Both bounds are exclusive, so a scroll that ends at either resting place
    // starts no further one, and positions past 236 are left alone.
    if (top > 0 && top < SCROLL_MAX) void this.content().scrollToPoint(0, top < SCROLL_DELTA ? 0 : SCROLL_MAX, 300);
  }

  /**
   * Title and queries may each be left out; the list page is then opened with undefined in their
   * place.
   */
  protected handleProductsClicked(title?: string, queries?: ProductQuery): void {
    void this.navCtrl.push(Page.Dropship.Product.Index, { title, queries });
  }

  /**
   * Goes through the general product list: a category with id 5 opens it with the query `{
   * category: 5 }` and no title.
   */
  protected handleCategoryClicked({ id }: DropshipCategory): void {
    this.handleProductsClicked(undefined, { category: id });
  }

  protected handleProductClicked({ id, title }: DropshipProduct): void {
    void this.navCtrl.push(Page.Dropship.Product.Detail, { product: id, title });
  }

  protected handleMoreCategoryClicked(): void {
    void this.navCtrl.push(Page.Dropship.Category.Index);
  }
}
