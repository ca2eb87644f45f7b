import { registerLocaleData } from '@angular/common';
import id from '@angular/common/locales/id';
import { LOCALE_ID, type Provider } from '@angular/core';

registerLocaleData(id);
Element.prototype.scrollIntoView ??= () => undefined; // jsdom lays nothing out

/** What every test has of the app's own providers. */
export default [{ provide: LOCALE_ID, useValue: 'id' }] satisfies Provider[];
