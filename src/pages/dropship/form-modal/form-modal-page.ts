/*
 * Takes a form from submission to the closing of its modal. A subclass supplies `save` and may set
 * `message` and `stays`; once the save emits, `saved` is set, the toast is shown and the modal
 * closes unless it stays. The back action runs through the same `close`, so the opener gets `{
 * success: true }` if `saved` is set and undefined otherwise.
 */
import { Directive, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { type Observable, tap } from 'rxjs';
import type { FormPayload } from '../../../components/form/form-base';
import { MyNotification } from '../../../providers/feedback/my-notification';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Writes } from '../../../providers/network/writes';

/** Base of the modals that are one form. However they are closed, they tell their opener whether anything may be saved. */
@Directive()
export abstract class FormModalPage<Value extends object> {
  private readonly navCtrl = inject(NavController);
  private readonly notificator = inject(MyNotification);
  private readonly run = runUntilDestroyed(this);

  /** Told after each save. */
  protected readonly message?: string;
  /** Stays open for further changes. */
  protected readonly stays: boolean = false;
  private saved = false;

  /**
   * An emission of `unsure$` counts as saved, so the opener reloads rather than trusting data that
   * may have changed.
   */
  constructor() {
    inject(Writes)
      .unsure$.pipe(takeUntilDestroyed())
      .subscribe(() => (this.saved = true));
  }

  protected abstract save(value: Value): Observable<unknown>;

  ionViewWillEnter(): void {
    this.navCtrl.backAction = () => this.close();
  }

  /**
   * Taken back on leaving, or the back action would still call `close` of a modal that is gone.
   */
  ionViewWillLeave(): void {
    this.navCtrl.backAction = undefined;
  }

  protected submit({ data, status }: FormPayload<Value>): void {
    if (status !== 'VALID') return;
    // `tap` acts on emissions, so a save that fails never reaches `handleSaved`, and the modal
    // isn't closed by it.
    this.run(this.save(data).pipe(tap(() => this.handleSaved())));
  }

  private handleSaved(): void {
    this.saved = true;
    if (this.message) this.notificator.showToast({ message: this.message, cssClass: 'toast-success' });
    if (!this.stays) this.close();
  }

  private close(): void {
    void this.navCtrl.dismiss(this.saved ? { success: true } : undefined);
  }
}
