import { Injectable, inject } from '@angular/core';
import type { LoadingOptions } from '@ionic/core/components';
import { type Observable, defer, finalize, tap } from 'rxjs';
import { MyStorage } from '../storage/my-storage';
import { TapGuard } from './tap-guard';

const TIME_LIMIT = 30_000;
/** An answer on a usual mobile line comes without a flash of the overlay. */
const PATIENCE = 1000;
/** Who has tapped sees at the control that something is under way. */
const PATIENCE_AFTER_TAP = 2000;
const TEXTS = { ID: 'Memuat, mohon menunggu...', EN: 'Loading, please wait...' };

interface Showing {
  close?: () => unknown;
  /** The overlay isn't there yet: each further request gets the whole patience. */
  wait?: () => void;
  /** Fulfilled once the overlay lies over the page, or isn't needed any more. */
  settled?: Promise<void>;
}

/** The one loading overlay of the app. */
@Injectable({ providedIn: 'root' })
export class MyLoading {
  private readonly tapGuard = inject(TapGuard);
  private options: LoadingOptions = { spinner: 'crescent' };
  /** Held while the overlay is shown, which begins before its code has arrived. */
  private shown?: Showing;
  private limit?: ReturnType<typeof setTimeout>;
  private silent = false;

  constructor() {
    inject(MyStorage).languageChanged$.subscribe((language) => {
      if (language && TEXTS[language]) this.change({ message: TEXTS[language] });
    });
    // nobody waits any more for what the last page began
    this.tapGuard.turned$.subscribe(() => this.dismiss());
  }

  /**
   * Shows the overlay now and takes it down when any wrapped stream first answers, fails or is given up. The control
   * that was tapped for this one stays shut, and dimmed, until its own end.
   */
  wrap<T>(stream: Observable<T>): Observable<T> {
    if (this.silent) return stream;
    const { control } = this.tapGuard;
    this.present();
    let answered = false;
    const answer = () => {
      if (!answered) this.dismiss();
      answered = true;
    };
    return defer(() =>
      stream.pipe(tap({ next: answer, error: answer, unsubscribe: answer }), finalize(this.tapGuard.hold(control))),
    );
  }

  /** For requests that nobody waits for: those that `begin` sends at once don't show the overlay. */
  spare<T>(begin: () => T): T {
    const before = this.silent;
    this.silent = true;
    try {
      return begin();
    } finally {
      this.silent = before;
    }
  }

  present(): void {
    clearTimeout(this.limit);
    this.limit = setTimeout(() => this.dismiss(), TIME_LIMIT);
    const isTapped = this.tapGuard.control.length > 0;
    if (!this.shown) {
      const showing: Showing = (this.shown = {});
      const patience = isTapped ? PATIENCE_AFTER_TAP : PATIENCE;
      showing.settled = this.show(showing, patience).catch(() => undefined); // without a line its file doesn't come
    }
    this.shown.wait?.();
    // pages that load by themselves can be used until the overlay is seen; who has just tapped waits
    const { settled } = this.shown;
    if (isTapped) void settled?.finally(this.tapGuard.shut(this.tapGuard.everything));
  }

  dismiss(): void {
    this.shown?.close?.();
    this.shown = undefined;
  }

  /** Takes effect when the overlay is shown next. */
  change(options: LoadingOptions): void {
    this.options = { ...this.options, ...options };
  }

  private async show(showing: Showing, patience: number): Promise<void> {
    await new Promise<void>((done) => {
      let timer: ReturnType<typeof setTimeout>;
      showing.close = done;
      showing.wait = () => {
        clearTimeout(timer);
        timer = setTimeout(done, patience);
      };
    });
    if (this.shown !== showing) return;
    const { LoadingController } = await import('@ionic/angular/loading-controller');
    const overlay = await new LoadingController().create(this.options);
    if (this.shown !== showing) return overlay.remove();
    showing.close = () => overlay.dismiss();
    await overlay.present();
  }
}
