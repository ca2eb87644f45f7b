/*
 * Shows the categories in a grid, page by page, and opens the product index for the one tapped.
 * Loading and drawing share a single paged list: a load fills it, and its items, failed and
 * loading states decide what the template shows. Loads are started through run, which is tied to
 * the life of the page.
 */
import { Component, OnInit, inject } from '@angular/core';
import { QiranaDropshipCategoryThumbComponent } from '../../../components/dropship/category-thumb/category-thumb';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import type { DropshipCategory } from '../../../models/dropship/dropship-category';
import { CategoryService } from '../../../providers/dropship/category-service';
import { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';

const LIMIT = 10;

/**
 * The order of the branches matters: items come first, so the grid stays on screen while any are
 * held, whatever the other states say. With none held, the empty card appears only when the list
 * has neither failed nor is loading.
 */
@Component({
  selector: 'page-dropship-category-index',
  imports: [
    LoadFailureComponent,
    PageHeaderComponent,
    PagedContentComponent,
    QiranaDropshipCategoryThumbComponent,
    QiranaErrorCardComponent,
  ],
  template: `
    <qirana-page-header title="Semua Kategori" />
    <qirana-paged-content [list]="categories">
      @if (categories.items().length) {
        <div class="categories">
          @for (category of categories.items(); track category.id) {
            <qirana-dropship-category-thumb [category]="category" (clicked)="handleCategoryClicked($event)" />
          }
        </div>
      } @else if (categories.failed()) {
        <qirana-load-failure what="Kategori" (retry)="handleReload()" />
      } @else if (categories.loading()) {
        <div class="categories">
          @for (thumb of skeleton; track thumb) {
            <qirana-dropship-category-thumb />
          }
        </div>
      } @else {
        <qirana-error-card img="assets/images/no-record.png">Tidak ada kategori tersedia</qirana-error-card>
      }
    </qirana-paged-content>
  `,
  styles: `
    .categories {
      display: grid;
      grid-template-columns: repeat(4, minmax(0, 1fr));
      gap: var(--space-5) var(--space-2);
      padding: var(--space-4);
    }
  `,
})
export default class QiranaDropshipCategoryIndexPage implements OnInit {
  private readonly categoryService = inject(CategoryService);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);

  /**
   * Page 2 asks for { page: 2, limit: 10 }. Without a page number, or with 0, the call gets an
   * empty object, so the limit is left out too.
   */
  protected readonly categories = new PagedList<DropshipCategory>((page) =>
    this.categoryService.getCategories(page ? { page, limit: LIMIT } : {}),
  );
  /**
   * The values double as track keys, so they must stay distinct. Nine thumbs fill two rows of four
   * and begin a third.
   */
  protected readonly skeleton = [1, 2, 3, 4, 5, 6, 7, 8, 9];

  ngOnInit(): void {
    this.handleReload();
  }

  /**
   * Serves both the first load and the retry of the failure card.
   */
  protected handleReload(): void {
    this.run(this.categories.load());
  }

  /**
   * The id travels as the category query of the product index; nothing here waits for the
   * navigation to end.
   */
  protected handleCategoryClicked({ id }: DropshipCategory): void {
    void this.navCtrl.push(Page.Dropship.Product.Index, { queries: { category: id } });
  }
}
