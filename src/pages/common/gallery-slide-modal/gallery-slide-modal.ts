import { Component, OnDestroy, computed, inject, input } from '@angular/core';
import { EMPTY, Subject, catchError, concatMap } from 'rxjs';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PictureSlidesComponent } from '../../../components/qirana/picture-slides/picture-slides';
import type { Gallery } from '../../../models/campaigns/gallery';
import { GalleryCommonService } from '../../../providers/campaigns/gallery-common-service';
import type { PagedList } from '../../../providers/lists/paged-list';

/**
 * The pictures of a gallery one by one, the tapped one first. It shows by itself while the opener's list is still on its
 * way. What is loaded further joins that list.
 */
@Component({
  selector: 'page-gallery-slide-modal',
  imports: [PageHeaderComponent, PictureSlidesComponent],
  template: `
    <qirana-page-header [fillsAfter]="0" />
    <qirana-picture-slides
      [pictures]="gallery()?.items() ?? []"
      [first]="item()"
      [start]="start()"
      [total]="gallery()?.pagination()?.total"
      [hasMore]="!!url() && !!gallery()?.hasMore()"
      (slideChangeStart)="refreshSlide()"
    />
  `,
})
export default class GallerySlideModalPage implements OnDestroy {
  private readonly galleryService = inject(GalleryCommonService);

  readonly gallery = input<PagedList<Gallery>>();
  readonly item = input<Gallery>();
  /** Where the main service lists the pictures; without it there are no further ones. */
  readonly url = input<string>();

  protected readonly start = computed(() => {
    const pictures = this.gallery()?.items() ?? [];
    return pictures.findIndex(({ _id }) => _id === this.item()?._id);
  });
  private readonly swipes = new Subject<void>();

  constructor() {
    // One page for each swipe, in their order, also when the slides are left meanwhile.
    this.swipes.pipe(concatMap(() => this.loadPage().pipe(catchError(() => EMPTY)))).subscribe();
  }

  ngOnDestroy(): void {
    this.swipes.complete();
  }

  protected refreshSlide(): void {
    this.swipes.next();
  }

  private loadPage() {
    const [gallery, url] = [this.gallery(), this.url()];
    if (!gallery || !url) return EMPTY;
    const limit = gallery.pagination().per_page;
    return gallery.more((page) => this.galleryService.listGalleries(url, true, { page, limit }));
  }
}
