/*
 * Shows the banks as radio buttons and keeps the picked code in a two-way model, so the parent
 * that binds chosen sees the pick and can also set one itself. A radio is checked when its
 * method's code equals chosen, so the mark follows the model and not only the click. While chosen
 * is empty, a warning asks for a choice. A missing list shows the failure text with a button that
 * emits retried; an empty array is truthy, so it shows neither banks nor that failure.
 */
import { Component, input, model, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { PaymentMethodComponent } from '../../../../components/qirana/payment-method/payment-method';
import { SectionComponent } from '../../../../components/qirana/section/section';
import type { DropshipPaymentMethod } from '../../../../models/dropship/dropship-order';

/** The banks to pay by. */
@Component({
  selector: 'payment-choice',
  imports: [IonButton, PaymentMethodComponent, SectionComponent, TranslatePipe],
  template: `
    <qirana-section card [heading]="'order.choose-payment' | translate">
      @if (!chosen()) {
        <p class="text-small color-warning">
          Pilih terlebih dahulu metode pembayaran yang akan kamu gunakan sebelum memproses transaksi ini.
        </p>
      }
      <h3>Virtual Account</h3>
      <small class="text-muted">Transaksi super cepat dan verifikasi otomatis.</small>
      <fieldset class="choices" [attr.aria-label]="'order.choose-payment' | translate">
        @for (method of methods(); track method.code) {
          <label>
            <qirana-payment-method
              [name]="method.name"
              [picture]="method.code && 'assets/banks/' + method.code + '.png'"
            />
            <input
              type="radio"
              name="payment-method"
              [checked]="method.code === chosen()"
              (change)="chosen.set(method.code)"
            />
          </label>
        }
      </fieldset>
      @if (!methods()) {
        <p class="failed">
          Daftar bank tidak dapat dimuat.
          <ion-button fill="outline" size="small" (click)="retried.emit()">Coba Lagi</ion-button>
        </p>
      }
    </qirana-section>
  `,
  styles: `
    p {
      margin: var(--space-3) 0;
    }
    h3 {
      margin: var(--space-3) 0 0;
    }
    .choices {
      padding: 0;
    }
    label {
      min-height: 64px;
    }
    .failed {
      display: flex;
      align-items: center;
      justify-content: space-between;
      gap: var(--space-3);
    }
  `,
})
export class PaymentChoiceComponent {
  /** Missing when they couldn't be loaded. */
  readonly methods = input<readonly DropshipPaymentMethod[]>();
  /** The code of the bank. */
  readonly chosen = model.required<string | undefined>();
  /**
   * Emitted by the button beside the failure text. Nothing is loaded here, so the parent has to
   * fetch the list again and pass it in through methods.
   */
  readonly retried = output();
}
