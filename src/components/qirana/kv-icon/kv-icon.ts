import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import * as icons from 'ionicons/icons';

/** The icons that an alert can carry, by the names that its senders use. */
const GLYPHS: Record<string, string | undefined> = {
  office: icons.business,
  books: icons.library,
  library: icons.school,
  cart: icons.cart,
  location: icons.location,
  search: icons.search,
  cogs: icons.settings,
  hammer: icons.hammer,
  'spoon-knife': icons.restaurant,
  leaf: icons.leaf,
  briefcase: icons.briefcase,
  truck: icons.bus,
  shield: icons.shield,
  loop: icons.refresh,
  download: icons.download,
  upload: icons.cloudUpload,
  'price-tag': icons.pricetag,
  compass2: icons.compass,
  info: icons.informationCircle,
  login: icons.logIn,
  register: icons.personAdd,
};

@Component({
  selector: 'kv-icon',
  imports: [IonIcon],
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: '<ion-icon [icon]="glyphs[name()]" class="color-{{ color() }}" aria-hidden="true" />',
})
export class KvIconComponent {
  readonly name = input('');
  /** A colour of the theme. */
  readonly color = input('');

  protected readonly glyphs = GLYPHS;
}
