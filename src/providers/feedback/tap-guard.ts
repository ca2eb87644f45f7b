import { Injectable } from '@angular/core';
import { Subject } from 'rxjs';

const CONTROLS = 'a, button, ion-button, ion-item';
/** The longest pause within a double tap. */
export const DOUBLE_TAP = 300;

/** While a page is on its way, or a request, taps on what lies beneath are ignored: a double tap does one thing. */
@Injectable({ providedIn: 'root' })
export class TapGuard {
  private readonly covered = new Set<readonly Element[]>();
  private readonly held = new Set<() => void>();
  private tapped: Element[] = [];
  /** Fulfilled once no page is on its way. */
  private settled: Promise<unknown> = Promise.resolve();

  /** Another page comes into sight. */
  readonly turned$ = new Subject<void>();

  constructor() {
    const stop = (event: Event) => {
      const target = event.target as Element;
      if ([...this.covered].some((beneath) => beneath.some((element) => element.contains(target)))) {
        event.stopImmediatePropagation();
        event.preventDefault();
      } else {
        this.tapped = [target.closest(CONTROLS) ?? target];
        setTimeout(() => this.forget());
      }
    };
    document.addEventListener('click', stop, { capture: true });
  }

  /** What was tapped for whatever begins now; nothing when the app acts by itself. */
  get control(): readonly Element[] {
    return this.tapped;
  }

  /** What `act` begins was asked for by these too, such as the button that led to a question. */
  during(controls: readonly Element[], act: () => void): void {
    this.tapped.push(...controls);
    act();
  }

  get everything(): readonly Element[] {
    return [...(document.querySelector('ion-app')?.children ?? [])];
  }

  /** The tap has led to another page: what that page begins isn't the control's doing. */
  forget(): void {
    this.tapped = [];
  }

  /** Lasts until the function that it returns is called. */
  shut(beneath: readonly Element[]): () => void {
    const cover = [...beneath];
    this.covered.add(cover);
    return () => void this.covered.delete(cover);
  }

  /** As `shut`, for what has something under way: it shows that, until the page that it leads to has come. */
  hold(controls: readonly Element[]): () => void {
    const open = this.shut(controls);
    for (const control of controls) control.classList.add('under-way');
    const isHeld = (control: Element) => [...this.covered].some((beneath) => beneath.includes(control));
    const clear = () => {
      for (const control of controls) if (!isHeld(control)) control.classList.remove('under-way');
    };
    const letGo = () => {
      open();
      this.held.delete(letGo);
      setTimeout(() => void this.settled.then(clear)); // the page begins to come by then
    };
    this.held.add(letGo);
    return letGo;
  }

  /** What is held can be used again, though nobody knows when it will end. */
  release(): void {
    this.held.forEach((letGo) => letGo());
  }

  /** While a page opens. What was tapped for it stays pressed until then. */
  async cover<T>(beneath: readonly Element[], opening: () => Promise<T>): Promise<T> {
    const pressed = this.tapped;
    for (const control of pressed) control.classList.add('pressed');
    this.forget();
    this.turned$.next();
    const open = this.shut(beneath);
    try {
      const opened = opening();
      this.settled = Promise.allSettled([this.settled, opened]);
      return await opened;
    } finally {
      open();
      for (const control of pressed) control.classList.remove('pressed');
    }
  }

  coverAll<T>(opening: () => Promise<T>): Promise<T> {
    return this.cover(this.everything, opening);
  }
}
