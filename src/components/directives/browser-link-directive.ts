/*
 * A click on an element with `url` passes the address and `target` to `openBrowser`, but only if
 * the address is set and `isSafeLink` accepts it; otherwise nothing happens.
 */
import { Directive, input } from '@angular/core';
import { isSafeLink } from '../../models/base/outside-address';
import { openBrowser } from '../../platform/browser';

@Directive({ selector: '[url]', host: { '(click)': 'open()' } })
export class BrowserLinkDirective {
  readonly url = input<string | null>();
  /** "_system" leaves the app for the phone's own browser. */
  readonly target = input<string>();

  protected open(): void {
    const url = this.url();
    if (url && isSafeLink(url)) void openBrowser(url, this.target());
  }
}
