import { Injectable, InjectionToken, Type, inject, reflectComponentType } from '@angular/core';
import { catchError, firstValueFrom, from } from 'rxjs';
import { MyNotification } from '../feedback/my-notification';
import { MyStorage } from '../storage/my-storage';
import { Page, type PageName } from './page';
import type { ShutPage } from './page-params';
import { whenIdle } from './when-idle';

/** Where a page lives: in the start file (`page`) or in a file of its own (`load`). */
export type DeepLink<P extends Type<unknown> = Type<unknown>> = {
  /** The page's part of the address, where it differs from its name. */
  segment?: string;
  /** Where its record is chosen: the address alone doesn't tell which one the page is to show. */
  opener?: PageName;
  /**
   * The page is about whoever is signed in: while that is nobody, or nobody knows who, the guest wall takes its place.
   * "known" is for a page that guests may see too, but not those whose sign-in has expired.
   */
  personal?: true | 'known';
} & ({ page: P } | { load: () => Promise<{ default: P }> });

export const DEEP_LINKS = new InjectionToken<Record<PageName, DeepLink>>('DEEP_LINKS');

export interface View {
  component: Type<unknown>;
  componentProps: Record<string, unknown>;
}

@Injectable({ providedIn: 'root' })
export class PageLoader {
  private readonly links = inject(DEEP_LINKS);
  private readonly myStorage = inject(MyStorage);
  private readonly notificator = inject(MyNotification);

  /** The page's class, with those of the parameters that it takes: openers may hand over more. */
  async load(name: PageName, params: object = {}): Promise<View> {
    const link = this.links[name];
    const component = 'page' in link ? link.page : await this.fetch(link.load);
    // not before: the session may have ended meanwhile
    if (this.isShut(name)) {
      const payload: ShutPage = { shut: name, params, userId: this.myStorage.lastUserId };
      return this.load(Page.BeforeLogin, { payload, full: true });
    }
    const inputs = reflectComponentType(component)?.inputs.map((input) => input.templateName) ?? [];
    const taken = Object.entries(params).filter(([name]) => inputs.includes(name));
    return { component, componentProps: Object.fromEntries(taken) };
  }

  /** It is about somebody who isn't there. */
  isShut(name: PageName): boolean {
    const { personal } = this.links[name];
    const { hasExpired, token, user } = this.myStorage;
    if (!personal || (token && user)) return false;
    return personal !== 'known' || !!token || !!hasExpired;
  }

  /** For the pages that the one in sight leads to: fetches their files while nothing else is to do. */
  preload(...names: PageName[]): void {
    whenIdle(() => {
      for (const name of names) {
        const link = this.links[name];
        if ('load' in link) link.load().catch(() => undefined); // it is fetched again when it is opened
      }
    });
  }

  private async fetch(load: () => Promise<{ default: Type<unknown> }>): Promise<Type<unknown>> {
    const file = from(load()).pipe(catchError(this.notificator.errorHandlerToast({})));
    return (await firstValueFrom(file)).default;
  }

  /** What opens at an address. */
  pageAt(segment: string): PageName | undefined {
    const page = (Object.keys(this.links) as PageName[]).find((name) => this.segmentOf(name) === segment);
    return page && (this.links[page].opener ?? page);
  }

  segmentOf(name: PageName): string {
    return this.links[name].segment ?? name;
  }
}
