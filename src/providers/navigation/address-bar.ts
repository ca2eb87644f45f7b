import { Injectable, inject } from '@angular/core';
import { Page, type PageName } from './page';
import { PageLoader } from './page-loader';
import type { Step } from './page-params';

const TABS: PageName[] = [Page.Home, Page.Discover, Page.Portfolio, Page.Account];

/** The address follows the page in sight, and the app can be opened at the address of any page. */
@Injectable({ providedIn: 'root' })
export class AddressBar {
  private readonly pageLoader = inject(PageLoader);

  /** Of the page in sight. */
  address = '';

  show(page: PageName): void {
    // The tab page shows the address of the page in its chosen tab.
    if (page === Page.Tab) return;
    this.address = `#/${this.pageLoader.segmentOf(page)}`;
    history.replaceState(history.state, '', this.address);
  }

  /** The page whose address the app was opened at, if any. */
  asked(): Step | undefined {
    const page = this.pageLoader.pageAt(location.hash.replace(/^#\/?/, ''));
    if (!page) return undefined;
    return TABS.includes(page) ? { page: Page.Tab, params: { selectedIndex: TABS.indexOf(page) } } : page;
  }
}
