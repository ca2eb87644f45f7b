/*
 * Shows a gallery as a grid of pictures and opens the tapped one in the slide modal. One paged
 * list holds the pictures, the loading state and the failure, and the template reads everything
 * from it. The first page is requested on init, and the retry button repeats that request. The
 * slides get the same list object, so what they load further appears in this grid too.
 */
import { Component, OnInit, inject, input } from '@angular/core';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import type { Gallery } from '../../../models/campaigns/gallery';
import { GalleryCommonService } from '../../../providers/campaigns/gallery-common-service';
import { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';

/** All pictures of a gallery, page after page. */
@Component({
  selector: 'page-gallery-list-modal',
  imports: [LoadFailureComponent, PageHeaderComponent, PagedContentComponent, QiranaImageComponent, TranslatePipe],
  template: `
    <qirana-page-header [title]="'common.gallery' | translate" />
    <qirana-paged-content [list]="gallery">
      <div class="grid">
        @for (picture of gallery.items(); track $index) {
          <button type="button" (click)="showSlides(picture)">
            <qirana-image class="fill" [path]="picture.sm_image" [title]="picture.description" />
          </button>
        }
        @if (gallery.loading()) {
          @for (box of boxes; track box) {
            <div class="placeholder"></div>
          }
        }
      </div>
      @if (gallery.failed() && !gallery.items().length) {
        <qirana-load-failure what="Galeri" (retry)="load()" />
      }
    </qirana-paged-content>
  `,
  styleUrl: './gallery-list-modal.css',
})
export default class GalleryListModalPage implements OnInit {
  private readonly galleryService = inject(GalleryCommonService);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);

  /** Where the main service lists the pictures. */
  readonly url = input<string>();

  /**
   * Placeholder boxes for the time a page loads. The numbers differ because the template tracks
   * the boxes by value.
   */
  protected readonly boxes = [1, 2, 3, 4, 5, 6, 7, 8, 9];
  /**
   * The url is read when a page is requested, not when the field is created, since inputs have no
   * value yet at that time.
   */
  protected readonly gallery = new PagedList<Gallery>((page) =>
    this.galleryService.listGalleries(this.url() ?? '', false, { page }),
  );

  ngOnInit(): void {
    // Inputs are set by now. Without a url no request is made.
    if (this.url()) this.load();
  }

  /**
   * The retry that also calls this is offered only while the grid is empty; a failure after the
   * first page leaves the loaded pictures in place.
   */
  protected load(): void {
    this.run(this.gallery.load());
  }

  protected showSlides(item: Gallery): void {
    // Passes the list and not a copy of its items, so that both modals share one state. The slides
    // need the url to ask for further pages.
    void this.navCtrl.push(Page.GallerySlideModal, { item, gallery: this.gallery, url: this.url() });
  }
}
