/*
 * Draws a partner as a card from the data it is given, without loading or changing any. A single
 * switch decides between the short and the full form: it adds the address and the account status
 * in the template and sets a class on the host for the styles. The status is turned into a badge
 * colour by an enumerator, and its label comes from the translations.
 */
import { Component, booleanAttribute, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import location from 'icons/location.svg';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { KvStarRatingComponent } from '../../../components/qirana/kv-star-rating/kv-star-rating';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import { Enumerator } from '../../../models/base/enumerator';
import type { Partner } from '../../../models/partners/partner';
import { UserStatus, userStatusColors } from '../../../models/people/user-status';

/** A partner among others: picture, logo, name and rating; in `full` also where it is and how its account stands. */
@Component({
  selector: 'partner-card',
  imports: [IonBadge, KvStarRatingComponent, QiranaIconComponent, QiranaImageComponent, TranslatePipe],
  template: `
    <span class="picture">
      <qirana-image class="fill" [path]="partner().sm_cover" [title]="partner().name" [showingUser]="true" />
      <qirana-image class="face" [path]="partner().user.picture_file" [title]="partner().user.username" />
    </span>
    <b>{{ partner().user.name }}</b>
    @if (full()) {
      <small><qirana-icon name="location" /> {{ partner().address }}</small>
    }
    <span class="foot">
      <kv-star-rating [max]="maxRating()" [rating]="partner().rating" />
      @if (full()) {
        <ion-badge [color]="statuses.getColor(partner().user.status) ?? undefined">
          {{ 'user.status.' + partner().user.status | translate }}
        </ion-badge>
      }
    </span>
  `,
  styleUrl: './partner-card.css',
  host: { '[class.full]': 'full()' },
})
export class PartnerCardComponent {
  readonly partner = input.required<Partner>();
  /**
   * Passed on to the rating as it is; undefined if the parent names no maximum.
   */
  readonly maxRating = input<number>();
  /**
   * Can be written as a bare attribute: the empty string that "full" gives is turned into true,
   * while the text "false" gives false.
   */
  readonly full = input(false, { transform: booleanAttribute });

  /**
   * Ties each status to its colour. For a status without one the template turns null into
   * undefined, so that the badge is given no colour at all.
   */
  protected readonly statuses = new Enumerator(UserStatus, userStatusColors);

  constructor() {
    // The template asks for the icon by name, so it has to be registered before the card is first
    // drawn.
    addIcons({ location });
  }
}
