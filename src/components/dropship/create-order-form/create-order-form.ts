/*
 * Puts the quantity field between two buttons that change the same control by one. A click and
 * each repeat of a long press call the same handler, so a tap is one step and a held button goes
 * on; `LongPressDirective` swallows the click that ends a hold, which would be a further step.
 * Typing writes into that control too, so a step starts from whatever stands in the field.
 */
import { Component } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import add from 'icons/add.svg';
import remove from 'icons/remove.svg';
import { toInt } from '../../../models/base/to-number';
import type { OrderItemBody } from '../../../providers/dropship/dropship-order-service';
import { LongPressDirective } from '../../directives/long-press-directive';
import { FormBase } from '../../form/form-base';
import { TextInputComponent } from '../../form/text-input/text-input';
import { QiranaIconComponent, addIcons } from '../../qirana/icon/icon';

/** How many: a number between minus and plus, which go on while they are held. */
@Component({
  selector: 'qirana-dropship-create-order-form',
  imports: [IonButton, LongPressDirective, QiranaIconComponent, ReactiveFormsModule, TextInputComponent],
  template: `
    <form [formGroup]="form().formGroup" (ngSubmit)="onSubmit()">
      <ion-button color="blur-light" aria-label="Kurangi" (click)="handleSub()" (longPress)="handleSub()">
        <qirana-icon slot="icon-only" name="remove" />
      </ion-button>
      <app-text-input type="tel" nativeClass="text-center" formControlName="qty" />
      <ion-button color="blur-light" aria-label="Tambah" (click)="handleAdd()" (longPress)="handleAdd()">
        <qirana-icon slot="icon-only" name="add" />
      </ion-button>
      <button type="submit" hidden></button>
    </form>
  `,
  styles: `
    form {
      display: flex;
      align-items: center;
    }
    app-text-input {
      flex: 1;
    }
  `,
})
export class QiranaDropshipCreateOrderFormComponent extends FormBase<OrderItemBody> {
  constructor() {
    super();
    addIcons({ add, remove });
  }

  /**
   * The count that `longPress` emits is left aside: each repeat is one step, however long the
   * button is held.
   */
  protected handleSub(): void {
    this.step(-1);
  }

  protected handleAdd(): void {
    this.step(1);
  }

  private step(change: number): void {
    const { qty } = this.form().formGroup.controls;
    // Typed values are text, and "5" + 1 would be "51", hence `toInt` first. The floor is 0
    // although the rules ask for at least 1, so a step down from 1 gives 0 and an invalid field.
    // `reset` also marks the control as pristine and untouched, which `setValue` would not.
    if (qty.value !== null) qty.reset(Math.max(toInt(qty.value) + change, 0));
  }
}
