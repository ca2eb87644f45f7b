import { Directive, inject, signal } from '@angular/core';
import { type Observable, tap } from 'rxjs';
import { MyNotification } from '../../../providers/feedback/my-notification';
import { Question } from '../../../providers/feedback/question';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import type { PageName } from '../../../providers/navigation/page';
import type { ModalResults, ParamsOf } from '../../../providers/navigation/page-params';

interface Saved {
  success: boolean;
}

/** The modals that tell whether they saved anything. */
type FormName = { [N in PageName & keyof ModalResults]: ModalResults[N] extends Saved ? N : never }[PageName &
  keyof ModalResults];

/** Base of the lists whose records are shown in a panel, and added, changed and deleted from there. */
@Directive()
export abstract class RecordList<T> {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly notificator = inject(MyNotification);
  private readonly question = inject(Question);
  protected readonly run = runUntilDestroyed(this);

  /** What the panel shows. */
  protected readonly detail = signal<T | null>(null);

  /** A record was added, changed or deleted: what the list showed isn't true any more. */
  protected abstract handleReload(): void;

  /** True when something was saved; the list is loaded anew then. */
  protected async openForm<N extends FormName>(page: N, params?: ParamsOf<N>): Promise<boolean> {
    const data = await this.modalCtrl.open(page, params);
    const { success = false } = (data ?? {}) as Partial<Saved>;
    if (success) this.handleReload();
    return success;
  }

  /** Asks first; what `write` shows while it waits must not lie over the question. */
  protected change(message: string, write: () => Observable<unknown>, done: string): void {
    const finish = () => {
      this.detail.set(null);
      this.handleReload();
      this.notificator.showToast({ message: done, cssClass: 'toast-success' });
    };
    void this.question.ask({
      title: 'Konfirmasi',
      message,
      no: 'Tidak',
      yes: 'Ya',
      onYes: () => void this.run(write().pipe(tap(finish))),
    });
  }
}
