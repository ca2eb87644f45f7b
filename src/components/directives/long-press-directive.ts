import { DestroyRef, Directive, ElementRef, inject, output } from '@angular/core';

/** Milliseconds that tell a press from a tap, and between the events of a press. */
const HOLD = 250;
const STEP = 50;

/** Repeats an event, counted from 0, while its element is held. A tap stays a click. */
@Directive({
  selector: '[longPress]',
  host: {
    style: 'touch-action: manipulation; user-select: none; -webkit-touch-callout: none',
    '(pointerdown)': 'start($event)',
    '(pointerup)': 'stop()',
    '(pointercancel)': 'stop()',
    '(pointerleave)': 'stop()',
    '(contextmenu)': '$event.preventDefault()',
  },
})
export class LongPressDirective {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private hold?: ReturnType<typeof setTimeout>;
  private repeat?: ReturnType<typeof setInterval>;
  private held = false;

  readonly longPress = output<number>();

  constructor() {
    // The end of a press is a click as well, which would be one step too many. Those of a keyboard have no `detail`.
    const swallow = (event: MouseEvent) => this.held && event.detail && event.stopImmediatePropagation();
    this.host.addEventListener('click', swallow, { capture: true });
    inject(DestroyRef).onDestroy(() => this.stop());
  }

  protected start(event: PointerEvent): void {
    this.stop();
    this.held = false;
    // A finger belongs to what it touched first; only one that is let go can slip off.
    const touched = event.target as Element;
    if (touched.hasPointerCapture(event.pointerId)) touched.releasePointerCapture(event.pointerId);
    this.hold = setTimeout(() => {
      let count = 0;
      this.held = true;
      this.repeat = setInterval(() => this.longPress.emit(count++), STEP);
    }, HOLD);
  }

  protected stop(): void {
    clearTimeout(this.hold);
    clearInterval(this.repeat);
  }
}
