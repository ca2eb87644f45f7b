/*
 * Shows the contracts of a cart with their state of agreement, and the disclaimer beside them. The
 * component keeps no agreement itself: it emits the contract that was chosen, and the confirmed
 * flag comes back through the contracts input. From these flags it derives whether the whole cart
 * is agreed to.
 */
import { Component, computed, input, model, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonCardContent } from '@ionic/angular/ion-card-content';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import checkmarkCircle from 'icons/checkmark-circle.svg';
import radioButtonOn from 'icons/radio-button-on.svg';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { QiranaIconComponent, addIcons } from '../../../../components/qirana/icon/icon';
import { settings } from '../../../../environment/settings';
import type { CartItem } from '../../../../models/funding/cart';

/**
 * Same shape as the rows of Checkout.cartTcs, where confirmed falls back to false once the row's
 * contents, such as qty, differ from what was agreed to.
 */
interface Contract {
  item: CartItem;
  confirmed: boolean;
}

/** The contracts, each of which is read and agreed to, and the disclaimer. */
@Component({
  selector: 'contract-step',
  imports: [IonButton, IonCard, IonCardContent, IonContent, IonFooter, IonToolbar, QiranaIconComponent, TranslatePipe],
  templateUrl: './contract-step.html',
  styleUrl: './contract-step.css',
})
export class ContractStepComponent {
  /** None for donations. */
  readonly contracts = input.required<Contract[]>();
  readonly disclaimer = model.required<boolean>();
  readonly contractChosen = output<Contract>();
  readonly disclaimerChosen = output();
  readonly done = output();

  protected readonly company = settings.companyName;
  /**
   * True for an empty list as well, so a cart of donations alone has nothing to wait for; with one
   * of two contracts confirmed it is false.
   */
  protected readonly allAgreed = computed(() => this.contracts().every(({ confirmed }) => confirmed));

  constructor() {
    addIcons({ checkmarkCircle, radioButtonOn });
  }
}
