import { Directive, OnDestroy, inject, output, signal } from '@angular/core';
import { type Observable, tap } from 'rxjs';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { type Modal, ModalRegistry } from '../../../providers/navigation/modal-registry';
import { FormInput } from '../form-input';

export type Id = number | string | null;

export interface Picked {
  id: number | string;
  name: string;
}

/**
 * Base of the inputs whose value is the id of a record that is picked in a modal.
 * The form opens it: `<app-bank-input #bank (click)="bank.showAlert()" />`
 */
@Directive()
export abstract class PickedInput extends FormInput<Id> implements OnDestroy {
  protected readonly modalCtrl = inject(ModalRegistry);
  private readonly subscriber = inject(SubscriberProvider);

  readonly changed = output<Picked>();
  protected readonly name = signal<string | undefined>(undefined);

  protected abstract find(id: NonNullable<Id>): Observable<{ name?: string }>;
  protected abstract createPicker(): Promise<Modal<Picked>>;

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  writeValue(id: Id): void {
    this.subscriber.flush(this); // a late answer for the value before
    if (id) this.subscriber.subscribe(this, this.find(id).pipe(tap(({ name }) => this.show(id, name))));
    else this.show(null);
  }

  async showAlert(): Promise<void> {
    if (this.isDisabled()) return;
    const modal = await this.createPicker();
    await modal.present();
    const { data } = await modal.onDidDismiss();
    if (!data) return;
    this.subscriber.flush(this);
    this.name.set(data.name);
    this.changed.emit({ id: data.id, name: data.name });
    this.report(data.id);
  }

  /** Shows what the form wrote. */
  protected show(_id: Id, name?: string): void {
    this.name.set(name);
  }
}
