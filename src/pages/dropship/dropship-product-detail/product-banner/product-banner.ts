import { Component, input, output } from '@angular/core';
import { QiranaImageComponent } from '../../../../components/qirana/image/image';
import { SlidesComponent } from '../../../../components/qirana/slides/slides';
import type { DropshipProduct } from '../../../../models/dropship/dropship-product';
import type { ParamsOf } from '../../../../providers/navigation/page-params';

/** The pictures of a product at the head of its page. */
@Component({
  selector: 'product-banner',
  imports: [QiranaImageComponent, SlidesComponent],
  template: `
    @let image = product()?.med_image;
    @let pictures = product()?.galleries ?? [];
    @if (!product() && loading()) {
      <div class="placeholder"></div>
    } @else if (pictures.length) {
      <qirana-slides label="Foto produk" [pager]="false">
        @for (picture of pictures; track $index) {
          <button type="button" (click)="opened.emit({ galleries: pictures, index: $index })">
            <qirana-image class="fill" [path]="picture.med_image" [title]="product()?.title" />
            <span>{{ $index + 1 }} / {{ pictures.length }}</span>
          </button>
        }
      </qirana-slides>
    } @else {
      <button type="button" [disabled]="!image" (click)="opened.emit({ image: image! })">
        <qirana-image class="fill" [path]="image" [title]="product()?.title ?? 'Foto produk'" />
      </button>
    }
  `,
  styles: `
    :host {
      display: block;
      height: 350px;
      background: var(--ion-color-blur);
    }
    button {
      position: relative;
      display: block;
      width: 100%;
      height: 350px;
      padding: 0;
    }
    span {
      position: absolute;
      right: var(--space-4);
      bottom: 36px;
      padding: 4px 12px;
      border-radius: var(--radius-full);
      background: rgb(0 0 0 / 60%);
      color: #fff;
      font: 600 var(--text-xs) / 1.4 var(--ion-font-family);
    }
    .placeholder {
      height: 100%;
      border-radius: 0;
    }
  `,
})
export class ProductBannerComponent {
  readonly product = input<DropshipProduct>();
  readonly loading = input(false);
  readonly opened = output<ParamsOf<'dropship.product.modal.gallery-slide'>>();
}
