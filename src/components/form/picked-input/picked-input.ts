/*
 * Holds the id that the form has, beside the name that is shown for it. For an id from the form,
 * `writeValue` gets the name through `find`; for a choice by the user, `showAlert` gets both from
 * `openPicker` and reports the id. Both drop a pending lookup first, so that its answer can't put
 * the name of a former id in place.
 */
import { Directive, computed, inject, output, signal } from '@angular/core';
import { type Observable, tap } from 'rxjs';
import { MyLoading } from '../../../providers/feedback/my-loading';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { SubscriberProvider, runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { FormInput, UNKNOWN } from '../form-input';

export type Id = number | string | null;

export interface Picked {
  id: number | string;
  name: string;
}

/**
 * Base of the inputs whose value is the id of a record that is picked in a modal. They share the template beside this
 * file. The form opens it: `<app-bank-input #bank (click)="bank.showAlert()" />`
 */
@Directive()
export abstract class PickedInput extends FormInput<Id> {
  protected readonly modalCtrl = inject(ModalRegistry);
  private readonly myLoading = inject(MyLoading);
  private readonly run = runUntilDestroyed(this);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly translator = inject(TranslateProvider);

  readonly changed = output<Picked>();
  protected readonly name = signal<string | undefined>(undefined);
  private id: Id = null;
  /**
   * `find` is called at each load and not here: it reads the id of that moment, and a subclass
   * that defines `find` as a field hasn't set it yet.
   */
  protected readonly record = new LoadedRecord(() => this.find(this.id!));
  protected readonly hint = computed(() => {
    if (this.record.failed()) return UNKNOWN;
    return this.record.loading() ? `${this.translator.instant('common.loading')}...` : '';
  });

  protected abstract find(id: NonNullable<Id>): Observable<{ name?: string }>;
  /**
   * Undefined when the modal is closed without a choice; the value then stays.
   */
  protected abstract openPicker(): Promise<Picked | undefined>;

  writeValue(id: Id): void {
    this.subscriber.flush(this); // a late answer for the value before
    this.record.forget();
    // The same id written again keeps its name in view while it is looked up anew.
    if (id !== this.id) this.name.set(undefined);
    this.id = id;
    // An empty id needs no lookup and is shown at once.
    if (id) this.load();
    else this.show(null);
  }

  async showAlert(): Promise<void> {
    // Stands before the check for a disabled field, so a failed name is asked for again in either
    // case.
    if (this.record.failed()) this.load();
    if (this.isDisabled()) return;
    const picked = await this.openPicker();
    if (!picked) return;
    this.subscriber.flush(this);
    this.record.forget();
    // Listeners get these two alone, whatever else the picked record carries.
    const { id, name } = picked;
    this.id = id;
    this.name.set(name);
    // Told before the form gets the id, so a listener can still read the former value there.
    this.changed.emit({ id, name });
    this.report(id);
  }

  private load(): void {
    // Kept for the callback, so that the name is shown with the id it was loaded for.
    const { id } = this;
    const named = this.record.load().pipe(tap(({ name }) => this.show(id, name)));
    this.myLoading.spare(() => this.run(named));
  }

  /** Shows what the form wrote. */
  protected show(_id: Id, name?: string): void {
    this.name.set(name);
  }
}
