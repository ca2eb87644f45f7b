import { Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonContent } from '@ionic/angular/ion-content';
import arrowForward from 'icons/arrow-forward.svg';
import copyOutline from 'icons/copy-outline.svg';
import ellipsisVertical from 'icons/ellipsis-vertical.svg';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { BandComponent } from '../../../components/qirana/band/band';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import type { Wallet } from '../../../models/wallet/wallet';
import { copyText } from '../../../platform/clipboard';
import { MyNotification } from '../../../providers/feedback/my-notification';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { Page } from '../../../providers/navigation/page';

const METHODS = [
  {
    page: Page.AtmTopUpInstruction,
    img: 'assets/images/atm.png',
    title: 'ATM',
    text: 'Di ATM terdekat, banyak pilihan banknya!',
  },
  {
    page: Page.InternetTopUpInstruction,
    img: 'assets/images/mobile-banking.svg',
    title: 'Internet / Mobile Banking',
    text: 'Kapanpun dimanapun lewat PC, Laptop, dan Smartphone!',
  },
  {
    page: Page.TellerTopUpInstruction,
    img: 'assets/images/bank-teller.png',
    title: 'Teller Bank',
    text: 'Di bank manapun yang terdekat!',
  },
] as const;

/** The account to pay into, and how. */
@Component({
  selector: 'page-top-up-form',
  imports: [
    BandComponent,
    IonButton,
    IonCard,
    IonContent,
    PageHeaderComponent,
    QiranaIconComponent,
    QiranaImageComponent,
    TranslatePipe,
  ],
  templateUrl: './top-up-form.html',
  styleUrls: ['../../../components/qirana/choice-cards/choice-cards.css', './top-up-form.css'],
})
export default class TopUpFormPage {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly notificator = inject(MyNotification);

  readonly payment = input<{ account_number?: string; wallet?: Wallet }>();

  protected readonly methods = METHODS;

  constructor() {
    addIcons({ arrowForward, copyOutline, ellipsisVertical });
  }

  protected async copy(): Promise<void> {
    if (await copyText(this.payment()?.account_number)) {
      this.notificator.showToast({ message: 'Copied to clipboard', duration: 2000 });
    }
  }

  protected open(page: (typeof METHODS)[number]['page']): void {
    void this.modalCtrl.open(page);
  }
}
