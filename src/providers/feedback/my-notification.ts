import { Injectable, inject } from '@angular/core';
import { type Observable, throwError } from 'rxjs';
import { TranslateProvider } from './translate-provider';

export interface ToastOptions {
  message?: string;
  /** In milliseconds. */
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

export const fetchToasts = () => import('@ionic/angular/toast-controller');

/** Toasts, and the handlers with which services show how a request went. For an alert see `NotificationService`. */
@Injectable({ providedIn: 'root' })
export class MyNotification {
  private readonly translateProvider = inject(TranslateProvider);

  showToast(options: ToastOptions): void {
    void this.show(options);
  }

  /** For `catchError`: tells the user and passes the error on. */
  errorHandlerToast({ field = '', message, ...toast }: AnswerToastOptions): (error: unknown) => Observable<never> {
    return (error) => {
      this.showToast({ cssClass: 'toast-error', ...toast, message: message ?? this.reason(error, field) });
      return throwError(() => error);
    };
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

  private async show(options: ToastOptions): Promise<void> {
    const { message, duration = 3000, showCloseButton = true, position = 'top', cssClass = '', handler } = options;
    const { ToastController } = await fetchToasts();
    const buttons = showCloseButton ? [{ text: this.translateProvider.instant('common.close'), role: 'cancel' }] : [];
    const toast = await new ToastController().create({ message, duration, position, cssClass, buttons });
    await toast.present();
    await toast.onDidDismiss();
    handler?.();
  }
}
