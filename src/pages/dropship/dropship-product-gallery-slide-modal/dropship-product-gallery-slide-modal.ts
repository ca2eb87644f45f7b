import { Component, computed, input } from '@angular/core';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PictureSlidesComponent } from '../../../components/qirana/picture-slides/picture-slides';
import { DropshipProductGallery } from '../../../models/dropship/dropship-product';

/** The pictures of a product, from the one that was tapped on. */
@Component({
  selector: 'page-dropship-product-gallery-slide-modal',
  imports: [PageHeaderComponent, PictureSlidesComponent],
  template: `
    <qirana-page-header [fillsAfter]="0" />
    <qirana-picture-slides [pictures]="pictures()" [start]="index() ?? 0" />
  `,
})
export default class DropshipProductGallerySlideModalPage {
  readonly galleries = input<DropshipProductGallery[]>();
  readonly index = input<number>();
  /** The only picture of a product without a gallery. */
  readonly image = input<string>();

  protected readonly pictures = computed(() => {
    const [galleries, image] = [this.galleries(), this.image()];
    if (galleries?.length) return galleries;
    return image ? [new DropshipProductGallery({ med_image: image })] : [];
  });
}
