/*
 * Holds what a user needs to make a transfer: account number, bank, amount, deadline and the name
 * on the order. The data flows in from the owner, and nothing is loaded here. Three actions lead
 * out: copying the number, which reports back through copied, and opening the contact page or the
 * instructions.
 */
import { Component, inject, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import type { Money } from '../../../models/base/money';
import { copyText } from '../../../platform/clipboard';
import type { HoursAndMinutes } from '../../../providers/lists/countdown';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { CardNumberPipe } from '../../pipes/card-number-pipe';
import { IosDatePipe } from '../../pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../pipes/localized-date-pipe';
import { MoneyPipe } from '../../pipes/money-pipe';
import { TranslatePipe } from '../../pipes/translate-pipe';
import { QiranaImageComponent } from '../image/image';
import { SectionComponent } from '../section/section';
import { TimeLeftComponent } from '../time-left/time-left';

/** Where, how much and until when to transfer. */
@Component({
  selector: 'qirana-virtual-account',
  imports: [
    CardNumberPipe,
    IonButton,
    IosDatePipe,
    LocalizedDatePipe,
    MoneyPipe,
    QiranaImageComponent,
    SectionComponent,
    TimeLeftComponent,
    TranslatePipe,
  ],
  templateUrl: './virtual-account.html',
  styleUrl: './virtual-account.css',
})
export class VirtualAccountComponent {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);

  /**
   * Also what copy puts on the clipboard, just as the owner passed it.
   */
  readonly number = input<string | null>();
  /**
   * Both parts are optional, so a bank may come with a name but no logo, or the other way round.
   */
  readonly bank = input<{ name?: string; logo?: string | null }>();
  /**
   * The deadline as text, apart from left: the time remaining is not worked out from it here but
   * passed in by the owner.
   */
  readonly expiry = input<string | null>();
  /** `null` leaves it out. */
  readonly left = input<HoursAndMinutes | null>();
  /** What hours and minutes are called. */
  readonly units = input<readonly [string, string]>(['jam', 'menit']);
  readonly total = input<Money | null>();
  /** In whose name the order is. */
  readonly holder = input<string | null>();
  /** The number is on the phone's clipboard. */
  readonly copied = output();

  /**
   * Emits copied after copyText has reported success, so an owner that confirms the copy to the
   * user doesn't do so for one that failed.
   */
  protected async copy(): Promise<void> {
    if (await copyText(this.number())) this.copied.emit();
  }

  /**
   * Pushed as a page of its own, so going back returns to the account.
   */
  protected openContact(): void {
    void this.navCtrl.push(Page.Contact);
  }

  /**
   * Goes through the modal registry instead of the page stack, unlike the contact page.
   */
  protected openInstruction(): void {
    void this.modalCtrl.open(Page.TopUpInstruction);
  }
}
