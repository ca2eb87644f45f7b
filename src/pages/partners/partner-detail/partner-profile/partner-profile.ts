/*
 * Shows a partner's rating, contact data, pictures and description, and turns clicks into events.
 * It loads nothing and opens nothing: data comes in through required inputs, and the owner answers
 * the outputs by loading or navigating. The gallery is handed in as a whole PagedList because the
 * template needs its failed state as well as its items. The lower section appears when there is a
 * failure to report, more than one picture or a description.
 */
import { Component, computed, input, output } from '@angular/core';
import addCircleOutline from 'icons/add-circle-outline.svg';
import call from 'icons/call.svg';
import location from 'icons/location.svg';
import mail from 'icons/mail.svg';
import person from 'icons/person.svg';
import { TitleCasePipe } from '../../../../components/pipes/title-case-pipe';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { ExcerptComponent } from '../../../../components/qirana/excerpt/excerpt';
import { GalleryStripComponent } from '../../../../components/qirana/gallery-strip/gallery-strip';
import { KvStarRatingComponent } from '../../../../components/qirana/kv-star-rating/kv-star-rating';
import { LoadFailureComponent } from '../../../../components/qirana/load-failure/load-failure';
import { QiranaIconComponent, addIcons } from '../../../../components/qirana/icon/icon';
import type { Gallery } from '../../../../models/campaigns/gallery';
import type { Partner } from '../../../../models/partners/partner';
import type { PagedList } from '../../../../providers/lists/paged-list';

/** How a partner is rated and reached, what it looks like there, and what it says of itself. */
@Component({
  selector: 'partner-profile',
  imports: [
    ExcerptComponent,
    GalleryStripComponent,
    KvStarRatingComponent,
    LoadFailureComponent,
    QiranaIconComponent,
    TitleCasePipe,
    TranslatePipe,
  ],
  template: `
    <p class="rating">
      <kv-star-rating [max]="maxRating()" [rating]="partner().rating" />
      <span class="text-muted">|</span>
      <span><qirana-icon name="person" /> {{ partner().user.username }}</span>
    </p>
    @if (partner().address) {
      <ul>
        <li><qirana-icon name="mail" /> {{ partner().user.email }}</li>
        <li><qirana-icon name="call" /> {{ partner().phone || partner().user.mobile }}</li>
        <li><qirana-icon name="location" /> {{ partner().address }}</li>
      </ul>
      <button type="button" class="link" (click)="informationClicked.emit()">
        <qirana-icon name="add-circle-outline" />
        {{ 'catalog-detail.show-detail-investment-object' | translate | titleCase }}
      </button>
    }
    @if (pictures().length > 1 || gallery().failed() || partner().about) {
      <section>
        @if (gallery().failed()) {
          <qirana-load-failure brief what="Galeri" (retry)="galleryRetried.emit()" />
        } @else if (pictures().length > 1) {
          <qirana-gallery-strip
            [pictures]="pictures()"
            (opened)="pictureClicked.emit($event)"
            (all)="galleryClicked.emit()"
          />
        }
        @if (partner().about; as about) {
          <qirana-excerpt [html]="about" (more)="aboutClicked.emit()" />
        }
      </section>
    }
  `,
  styleUrl: './partner-profile.css',
})
export class PartnerProfileComponent {
  /**
   * Contact data and the button for more details appear only with an address. The phone number
   * falls back to the user's mobile when phone is missing or empty, so a partner with only mobile
   * 0812 shows 0812.
   */
  readonly partner = input.required<Partner>();
  /**
   * A plain number is demanded, so a caller whose own scale may be undefined has to settle on a
   * value first.
   */
  readonly maxRating = input.required<number>();
  readonly gallery = input.required<PagedList<Gallery>>();
  /**
   * Asks the owner to load the gallery again; this component does not call load on the list it was
   * given.
   */
  readonly galleryRetried = output();
  readonly informationClicked = output();
  readonly pictureClicked = output<Gallery>();
  readonly galleryClicked = output();
  readonly aboutClicked = output();

  /**
   * Follows both a new list and new items in the same list. With 0 or 1 pictures no strip is
   * shown, from 2 on it is, and a failed gallery shows the failure in its place.
   */
  protected readonly pictures = computed(() => this.gallery().items());

  constructor() {
    // The template asks for addCircleOutline by its hyphenated name, add-circle-outline, so a
    // renamed import here needs the matching change there.
    addIcons({ addCircleOutline, call, location, mail, person });
  }
}
