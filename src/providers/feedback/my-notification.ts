import { Injectable, inject } from '@angular/core';
import { type Observable, throwError } from 'rxjs';
import { TapGuard } from './tap-guard';
import { TranslateProvider } from './translate-provider';

export interface ToastOptions {
  message?: string;
  /** In milliseconds; 0 stays until it is closed. */
  duration?: number;
  showCloseButton?: boolean;
  position?: 'top' | 'middle' | 'bottom';
  cssClass?: string;
  /** Called when the toast has closed. */
  handler?: () => void;
}

export interface AnswerToastOptions extends ToastOptions {
  /** Dotted path of the text within the answer or error. */
  field?: string;
}

interface Shown {
  message?: string;
  toast?: HTMLIonToastElement;
  /** It closes by itself, and can be read by now. */
  isPassing?: boolean;
  isClosed?: boolean;
}

/** So long each toast is there alone, in milliseconds, before the next takes its place. */
const READING_TIME = 1500;

export const fetchToasts = () => import('@ionic/angular/toast-controller');

/** Toasts, and the handlers with which services show how a request went. For an alert see `NotificationService`. */
@Injectable({ providedIn: 'root' })
export class MyNotification {
  private readonly translateProvider = inject(TranslateProvider);
  private latest: Shown = { isClosed: true };
  /** What closes the toast that told a failure. */
  private readonly told = new WeakMap<object, () => void>();
  /** Fulfilled when the next one may come. */
  private turn: Promise<unknown> = Promise.resolve();

  constructor() {
    // it would lie over what the person opens next; one that comes together with a page stays
    inject(TapGuard).turned$.subscribe(() => {
      const { latest } = this;
      if (latest.isPassing) void this.turn.then(() => this.close(latest));
    });
  }

  /** One after the other, and none twice at a time. What it returns closes the toast. */
  showToast(options: ToastOptions): () => void {
    const { message } = options;
    if (this.latest.isClosed || this.latest.message !== message || options.handler) {
      const [shown, before] = [{ message } as Shown, this.latest];
      this.latest = shown;
      this.turn = this.turn.then(() => this.show(options, shown, before)).catch(() => this.close(shown));
    }
    return this.close.bind(this, this.latest);
  }

  /** For `catchError`: tells the user, unless somebody else has, and passes the error on. */
  errorHandlerToast({ field = '', message, ...toast }: AnswerToastOptions): (error: unknown) => Observable<never> {
    return (error) => {
      const { isTold } = Object(error) as { isTold?: boolean };
      if (!isTold) {
        const options = { cssClass: 'toast-error', ...toast, message: message ?? this.reason(error, field) };
        this.told.set(Object(error) as object, this.showToast(options));
      }
      return throwError(() => error);
    };
  }

  /** For who tells the failure in another way. */
  takeBack(error: unknown): void {
    this.told.get(Object(error) as object)?.();
  }

  /** For `tap`. */
  responseHandlerToast({ field = '', message, ...toast }: AnswerToastOptions): (value: unknown) => void {
    return (value) => {
      const text = message ?? this.fieldToMessage(value, field);
      if (typeof text === 'string') this.showToast({ cssClass: 'toast-success', ...toast, message: text });
    };
  }

  /** Follows a dotted path; a step that leads to nothing is skipped. */
  fieldToMessage(value: unknown, path: string): unknown {
    return path
      .split('.')
      .reduce((found, name) => (found as Record<string, unknown> | null | undefined)?.[name] || found, value);
  }

  /** Only the service's own words: an `Error` speaks of addresses and parsers. */
  private reason(error: unknown, field: string): string {
    const text = error instanceof Error ? undefined : this.fieldToMessage(error, field);
    return typeof text === 'string' ? text : this.translateProvider.instant('error.connection');
  }

  private close(shown: Shown): void {
    shown.isClosed = true;
    void shown.toast?.dismiss();
  }

  private async show({ handler, ...options }: ToastOptions, shown: Shown, before: Shown): Promise<void> {
    const { message, duration = 3000, showCloseButton = true, position = 'top', cssClass = '' } = options;
    const { ToastController } = await fetchToasts();
    this.close(before);
    if (shown.isClosed) return handler?.();
    const close = { text: this.translateProvider.instant('common.close'), role: 'cancel' };
    const buttons = showCloseButton ? [close] : [];
    shown.toast = await new ToastController().create({ message, duration, position, cssClass, buttons });
    await shown.toast.present();
    shown.isPassing = duration > 0;
    if (shown.isClosed) this.close(shown);
    void shown.toast.onWillDismiss().then(() => (shown.isClosed = true)); // the same may be told again
    const closed = shown.toast.onDidDismiss().then(() => handler?.());
    await Promise.race([closed, new Promise((done) => setTimeout(done, READING_TIME))]);
  }
}
