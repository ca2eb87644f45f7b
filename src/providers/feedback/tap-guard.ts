import { Injectable } from '@angular/core';

const CONTROLS = 'a, button, ion-button, ion-item';

/** While a page is on its way, or a request, taps on what lies beneath are ignored: a double tap does one thing. */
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
        this.tapped = [target.closest(CONTROLS) ?? target];
        setTimeout(() => (this.tapped = []));
      }
    };
    document.addEventListener('click', stop, { capture: true });
  }

  /** What the user has just tapped; nothing when the app acts by itself. */
  get control(): readonly Element[] {
    return this.tapped;
  }

  /** Lasts until the function that it returns is called. */
  shut(beneath: readonly Element[]): () => void {
    const cover = [...beneath];
    this.covered.add(cover);
    return () => void this.covered.delete(cover);
  }

  async cover<T>(beneath: readonly Element[], opening: () => Promise<T>): Promise<T> {
    const open = this.shut(beneath);
    try {
      return await opening();
    } finally {
      open();
    }
  }

  coverAll<T>(opening: () => Promise<T>): Promise<T> {
    return this.cover([...(document.querySelector('ion-app')?.children ?? [])], opening);
  }
}
