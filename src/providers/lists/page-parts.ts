import { Injectable, computed, signal } from '@angular/core';

class Marked {
  private readonly parts = signal<readonly object[]>([]);
  readonly any = computed(() => this.parts().length > 0);

  mark(part: object, isMarked: boolean): void {
    this.parts.update((parts) => [...parts.filter((other) => other !== part), ...(isMarked ? [part] : [])]);
  }
}

/** How the records and lists of a page are: each page has its own, which `qirana-refresher` reads. */
@Injectable({ providedIn: 'root' })
export class PageParts {
  readonly loading = new Marked();
  /** Still shown, though they couldn't be loaded anew. */
  readonly outdated = new Marked();
}
