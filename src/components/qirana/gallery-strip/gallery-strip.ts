/*
 * Shows up to four thumbnails as buttons. A tap emits the picture itself, except on the fourth of
 * a longer gallery, which asks the parent for all of them.
 */
import { Component, input, output } from '@angular/core';
import type { Gallery } from '../../../models/campaigns/gallery';
import { QiranaImageComponent } from '../image/image';

/** The first four pictures of a gallery. With more of them the fourth leads to all. */
@Component({
  selector: 'qirana-gallery-strip',
  imports: [QiranaImageComponent],
  template: `
    @for (picture of pictures().slice(0, 4); track $index) {
      @if ($index === 3 && pictures().length > 4) {
        <button type="button" (click)="all.emit()">
          <qirana-image class="fill" [path]="picture.sm_image" />
          <span>+{{ pictures().length - 3 }}<br />lainnya</span>
        </button>
      } @else {
        <button type="button" (click)="opened.emit(picture)">
          <qirana-image class="fill" [path]="picture.sm_image" [title]="picture.description" />
        </button>
      }
    }
  `,
  styleUrl: './gallery-strip.css',
})
export class GalleryStripComponent {
  /**
   * The label counts the fourth picture, which it covers: ten pictures read +7. With exactly four
   * there is no label and the fourth opens like the others.
   */
  readonly pictures = input.required<readonly Gallery[]>();
  readonly opened = output<Gallery>();
  readonly all = output();
}
