import { DestroyRef, Directive, ElementRef, afterNextRender, inject, output } from '@angular/core';
import { focused } from '../../providers/navigation/focus';
import { stackInSight } from '../../providers/navigation/nav-controller';

let dialogs = 0;
const open = new Set<HTMLElement>();

/**
 * The ground of what lies over its page, with one box on it. While it is there, the keyboard and screen readers reach
 * nothing else of the page. A tap beside the box, Escape and the phone's back button ask to leave.
 */
@Directive({
  selector: '[appDialog]',
  host: {
    role: 'dialog',
    'aria-modal': 'true',
    tabindex: '-1',
    '(keydown.escape)': 'leave.emit()',
    '(click)': 'tap($event)',
  },
})
export class DialogDirective {
  protected readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  readonly leave = output();

  constructor() {
    const host = this.host;
    const opener = focused();
    const covered: HTMLElement[] = [];
    const lifted: HTMLElement[] = [];
    afterNextRender(() => {
      const page = host.closest('.ion-page') ?? document.body;
      for (let element = host; element !== page && element.parentElement; element = element.parentElement) {
        const others = [...element.parentElement.children] as HTMLElement[];
        covered.push(...others.filter((other) => other !== element && !other.inert));
        if (element.inert) lifted.push(element); // by the dialog that this one lies over
      }
      for (const element of covered) element.inert = true;
      for (const element of lifted) element.inert = false;
      open.add(host);
      const title = host.querySelector('h1, h2, h3, p');
      if (title) {
        title.id ||= `dialog-title-${++dialogs}`;
        host.setAttribute('aria-labelledby', title.id);
      }
      host.focus({ preventScroll: true });
    });
    inject(DestroyRef).onDestroy(() => {
      open.delete(host);
      for (const element of covered) element.inert = false;
      if (open.size) for (const element of lifted) element.inert = true;
      if (covered.length) opener?.focus({ preventScroll: true });
      setTimeout(() => stackInSight()?.guideFocus()); // what opened it may be gone, or another has taken its place
    });
  }

  /** Returns nothing: a listener that returns false takes the tap from what it was meant for, such as a tick box. */
  protected tap({ target }: Event): void {
    if (target === this.host) this.leave.emit();
  }
}
