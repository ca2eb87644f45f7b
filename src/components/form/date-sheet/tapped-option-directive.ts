import { Directive, ElementRef, inject } from '@angular/core';

type Picked = HTMLElement & { value?: unknown };

const EVENTS = ['pointerdown', 'wheel', 'keydown', 'click', 'ionChange'];

/**
 * What is tapped on the date wheel stays chosen until that column is touched again. By itself the wheel, on its way
 * there, may take what it is just passing; on a slow phone it often does.
 */
@Directive({ selector: 'ion-datetime[appTappedOption]' })
export class TappedOptionDirective {
  private readonly tapped = new Map<Picked, Picked>();

  constructor() {
    const wheel = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    for (const name of EVENTS) {
      wheel.addEventListener(name, (event) => this.follow(event), { capture: true, passive: true });
    }
  }

  private follow(event: Event): void {
    const path = event.composedPath() as Picked[];
    const column = path.find(({ tagName }) => tagName === 'ION-PICKER-COLUMN');
    if (!column) return;
    if (event.type === 'ionChange') return this.keep(column, event);
    const option = path.find(({ tagName }) => tagName === 'ION-PICKER-COLUMN-OPTION');
    if (event.type === 'click' && option) this.tapped.set(column, option);
    else this.tapped.delete(column);
  }

  private keep(column: Picked, change: Event): void {
    const option = this.tapped.get(column);
    if (!option?.isConnected || column.value === option.value) return;
    change.stopImmediatePropagation();
    column.value = option.value;
  }
}
