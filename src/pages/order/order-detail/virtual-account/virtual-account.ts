/*
 * Shows the transfer details of the order it is given and copies the invoice number on request. It
 * loads nothing itself: the order and the time left come in from the parent, and the two choices
 * of the user go back out as events.
 */
import { DatePipe } from '@angular/common';
import { ChangeDetectionStrategy, Component, inject, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { CardNumberPipe } from '../../../../components/pipes/card-number-pipe';
import { IosDatePipe } from '../../../../components/pipes/ios-date-pipe';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { QiranaImageComponent } from '../../../../components/qirana/qirana-image/qirana-image';
import { SectionComponent } from '../../../../components/qirana/section/section';
import { TimeLeftComponent } from '../../../../components/qirana/time-left/time-left';
import type { Order } from '../../../../models/funding/order';
import { copyText } from '../../../../platform/clipboard';
import { MyNotification } from '../../../../providers/feedback/my-notification';
import type { HoursAndMinutes } from '../../../../providers/lists/countdown';

/** Where, how much and until when to transfer. */
@Component({
  selector: 'virtual-account',
  imports: [
    CardNumberPipe,
    DatePipe,
    IonButton,
    IosDatePipe,
    MoneyPipe,
    QiranaImageComponent,
    SectionComponent,
    TimeLeftComponent,
    TranslatePipe,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './virtual-account.html',
  styleUrl: './virtual-account.css',
})
export class VirtualAccountComponent {
  private readonly notificator = inject(MyNotification);

  /**
   * Required, so the template and copy() can read it without a check for undefined.
   */
  readonly order = input.required<Order>();
  /**
   * Optional: it is undefined when the parent has no time to show.
   */
  readonly left = input<HoursAndMinutes>();
  /**
   * Carries no value, like the output below; what opens is up to the parent.
   */
  readonly instructionChosen = output();
  readonly helpChosen = output();

  /**
   * What goes to the clipboard is the invoice number alone. The toast waits for the result and is
   * left out when copying did not succeed, so the user is not told of a copy that was not made.
   */
  protected async copy(): Promise<void> {
    const copied = await copyText(this.order().invoice_no);
    if (copied) this.notificator.showToast({ message: 'Copied to clipboard', duration: 2000 });
  }
}
