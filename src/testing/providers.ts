import { registerLocaleData } from '@angular/common';
import id from '@angular/common/locales/id';
import { LOCALE_ID, type Provider } from '@angular/core';

registerLocaleData(id);
// jsdom lays nothing out.
Element.prototype.scrollIntoView ??= () => undefined;
const seesNothing = { observe: () => undefined, disconnect: () => undefined };
globalThis.IntersectionObserver ??= function () {
  return seesNothing;
} as unknown as typeof IntersectionObserver;

/** What every test has of the app's own providers. */
export default [{ provide: LOCALE_ID, useValue: 'id' }] satisfies Provider[];
