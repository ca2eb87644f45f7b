import { Injectable } from '@angular/core';

export interface Tabs {
  select(index: number): Promise<void>;
}

/** Lets any page choose a tab: home 0, discover 1, portfolio 2, account 3. */
@Injectable({ providedIn: 'root' })
export class TabBar {
  private readonly shown: Tabs[] = [];

  /** A new tab page takes the place of the last while that is still there. */
  async select(index: number): Promise<void> {
    await this.shown.at(-1)?.select(index);
  }

  add(tabs: Tabs): void {
    this.shown.push(tabs);
  }

  remove(tabs: Tabs): void {
    this.shown.splice(this.shown.indexOf(tabs), 1);
  }
}
