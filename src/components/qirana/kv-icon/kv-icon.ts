/*
 * Translates the icon names that senders use into those of the bundled icons and draws the result
 * in a theme colour. A name goes through `GLYPHS` first; one that isn't in the table is passed to
 * `qirana-icon` unchanged. The icons themselves are registered in the constructor, so the table
 * and that list have to be kept in step.
 */
import { Component, input } from '@angular/core';
import briefcase from 'icons/briefcase.svg';
import bus from 'icons/bus.svg';
import business from 'icons/business.svg';
import cart from 'icons/cart.svg';
import cloudUpload from 'icons/cloud-upload.svg';
import compass from 'icons/compass.svg';
import download from 'icons/download.svg';
import hammer from 'icons/hammer.svg';
import informationCircle from 'icons/information-circle.svg';
import leaf from 'icons/leaf.svg';
import library from 'icons/library.svg';
import location from 'icons/location.svg';
import logIn from 'icons/log-in.svg';
import personAdd from 'icons/person-add.svg';
import pricetag from 'icons/pricetag.svg';
import refresh from 'icons/refresh.svg';
import restaurant from 'icons/restaurant.svg';
import school from 'icons/school.svg';
import search from 'icons/search.svg';
import settings from 'icons/settings.svg';
import shield from 'icons/shield.svg';
import { QiranaIconComponent, addIcons } from '../icon/icon';

/** The icons that an alert can carry, by the names that its senders use. */
const GLYPHS: Record<string, string | undefined> = {
  office: 'business',
  books: 'library',
  library: 'school',
  cart: 'cart',
  location: 'location',
  search: 'search',
  cogs: 'settings',
  hammer: 'hammer',
  'spoon-knife': 'restaurant',
  leaf: 'leaf',
  briefcase: 'briefcase',
  truck: 'bus',
  shield: 'shield',
  loop: 'refresh',
  download: 'download',
  upload: 'cloud-upload',
  'price-tag': 'pricetag',
  compass2: 'compass',
  info: 'information-circle',
  login: 'log-in',
  register: 'person-add',
};

/**
 * The table goes before the icon's own name: "library" draws the school and only "books" draws the
 * library. A name such as "bus", which is no key of the table, falls through `??` and is drawn as
 * it is.
 */
@Component({
  selector: 'kv-icon',
  imports: [QiranaIconComponent],
  template: '<qirana-icon [name]="glyphs[name()] ?? name()" class="color-{{ color() }}" />',
})
export class KvIconComponent {
  /**
   * Either a key of the table or directly the name of a registered icon.
   */
  readonly name = input('');
  /** A colour of the theme. */
  readonly color = input('');

  /**
   * Held as a field because the template can't see a constant of the module.
   */
  protected readonly glyphs = GLYPHS;

  constructor() {
    // Whatever stands on the right of the table needs its entry here. The keys are in camel case
    // where the table has dashes: `cloudUpload` serves "cloud-upload".
    addIcons({
      briefcase,
      bus,
      business,
      cart,
      cloudUpload,
      compass,
      download,
      hammer,
      informationCircle,
      leaf,
      library,
      location,
      logIn,
      personAdd,
      pricetag,
      refresh,
      restaurant,
      school,
      search,
      settings,
      shield,
    });
  }
}
