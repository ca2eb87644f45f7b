/*
 * Lays pictures out as slides with their position beneath, and falls back on a single picture
 * while the array is empty, or on nothing if that is missing too. Loading is left to the parent:
 * it passes in the pictures, the total and whether more will come, and hears of slide changes
 * through an output.
 */
import { Component, input, output } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '../../pipes/translate-pipe';
import { QiranaImageComponent } from '../image/image';
import { SlidesComponent } from '../slides/slides';

/**
 * In the slides, a picture without a description gets no heading, just its position.
 */
interface Picture {
  med_image?: string | null;
  description?: string | null;
}

/** Pictures one by one, each with its place among all of them: the content of a page below a clear header. */
@Component({
  selector: 'qirana-picture-slides',
  imports: [IonContent, QiranaImageComponent, SlidesComponent, TranslatePipe],
  template: `
    <ion-content [scrollY]="false">
      @if (pictures().length) {
        <qirana-slides label="Galeri" [pager]="false" [start]="start()" (slideChangeStart)="slideChangeStart.emit()">
          @for (picture of pictures(); track $index) {
            <figure>
              <qirana-image [path]="picture.med_image" [title]="picture.description" />
              <figcaption>
                @if (picture.description; as description) {
                  <h2>{{ description }}</h2>
                }
                {{ $index + 1 }} {{ 'catalog-detail.from' | translate }} {{ total() ?? pictures().length }}
              </figcaption>
            </figure>
          }
          @if (hasMore()) {
            <figure><qirana-image title="any" /></figure>
          }
        </qirana-slides>
      } @else if (first(); as picture) {
        <figure>
          <qirana-image [path]="picture.med_image" [title]="picture.description" />
          <figcaption>
            <h2>{{ picture.description }}</h2>
            &nbsp;
          </figcaption>
        </figure>
      }
    </ion-content>
  `,
  styleUrl: './picture-slides.css',
})
export class PictureSlidesComponent {
  /**
   * Tracked by index, so pictures appended later leave the slides before them in place. Positions
   * count from 1, and this length stands in for a missing total: the third of 5 loaded pictures
   * shows 3 and 12 with a total of 12, but 3 and 5 without one.
   */
  readonly pictures = input.required<readonly Picture[]>();
  /** Shows by itself until the others are there. */
  readonly first = input<Picture>();
  /**
   * Takes effect only when there are pictures, as the slides aren't created before that.
   */
  readonly start = input(0);
  /** Where some are still to be loaded. */
  readonly total = input<number>();
  /**
   * Adds one last slide without a path or caption, in place of what is still to come. It isn't
   * counted in the captions, and does nothing while the array is empty.
   */
  readonly hasMore = input(false);
  readonly slideChangeStart = output();
}
