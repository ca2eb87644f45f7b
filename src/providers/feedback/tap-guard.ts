import { Injectable } from '@angular/core';

/** While a page is on its way, taps on what lies beneath it are ignored: a double tap opens one page. */
@Injectable({ providedIn: 'root' })
export class TapGuard {
  private readonly covered = new Set<readonly Element[]>();
  private tapped: Element[] = [];

  constructor() {
    const stop = (event: Event) => {
      const target = event.target as Element;
      if ([...this.covered].some((beneath) => beneath.some((element) => element.contains(target)))) {
        event.stopImmediatePropagation();
        event.preventDefault();
      } else {
        this.tapped = [target];
      }
    };
    document.addEventListener('click', stop, { capture: true });
  }

  async cover<T>(beneath: readonly Element[], opening: () => Promise<T>): Promise<T> {
    this.covered.add(beneath);
    try {
      return await opening();
    } finally {
      this.covered.delete(beneath);
    }
  }

  /** Only what was tapped last: it can't start the same again before the overlay lies over it. */
  coverTapped<T>(opening: () => Promise<T>): Promise<T> {
    return this.cover(this.tapped, opening);
  }
}
