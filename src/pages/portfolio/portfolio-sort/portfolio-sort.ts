/*
 * Lets the lender choose the order of the fundings by amount, starting from the order now in use.
 * The choice lives in one writable signal, which both the radio buttons and the reset button set.
 * It reaches the opener only through the apply button; the close button dismisses with undefined,
 * and the list keeps its order.
 */
import { Component, inject, input, linkedSignal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import type { Choices, PortfolioSort } from '../../../models/funding/portfolio-criteria';
import { NavController } from '../../../providers/navigation/nav-controller';
import { RadioChoicesComponent } from '../radio-choices/radio-choices';

/** The order of the lender's fundings. */
@Component({
  selector: 'page-portfolio-sort',
  imports: [IonButton, IonContent, IonFooter, IonToolbar, PageHeaderComponent, RadioChoicesComponent, TranslatePipe],
  template: `
    <qirana-page-header title="Urutkan Katalog" leave="none">
      <ion-button (click)="contributionAmount.set(null)">Reset</ion-button>
      <ion-button (click)="dismiss()">Tutup</ion-button>
    </qirana-page-header>
    <ion-content>
      <radio-choices
        [heading]="'catalog-filter.investment-range' | translate"
        [options]="contributionAmounts"
        [chosen]="contributionAmount() || ''"
        (chosenChange)="contributionAmount.set($event)"
      />
    </ion-content>
    <ion-footer>
      <ion-toolbar><ion-button expand="block" (click)="dismiss(true)">Terapkan Filter</ion-button></ion-toolbar>
    </ion-footer>
  `,
})
export default class PortfolioSortPage {
  private readonly navCtrl = inject(NavController);

  readonly portfolioSort = input<PortfolioSort>();

  protected readonly contributionAmounts = [
    { id: 'asc', text: 'Terendah' },
    { id: 'desc', text: 'Tertinggi' },
    { id: '', text: 'Terakhir diperbaharui' },
  ] as const;
  /**
   * Undefined until an order has been chosen, and null after a reset. The template puts a fallback
   * in place of both for display only; the signal keeps them, so they are also what dismiss()
   * hands back.
   */
  protected readonly contributionAmount = linkedSignal(() => this.portfolioSort()?.contributionAmount);

  /**
   * Closing without applying drops the choice, a reset included, since the signal belongs to this
   * dialog and the opener never sees it.
   */
  protected dismiss(apply = false): void {
    const choices: Choices<PortfolioSort> = [{ key: 'contributionAmount', value: this.contributionAmount() }];
    void this.navCtrl.dismiss(apply ? choices : undefined);
  }
}
