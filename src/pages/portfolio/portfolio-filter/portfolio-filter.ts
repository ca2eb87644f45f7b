/*
 * Lets the lender choose a status and a kind of campaign in a dialog and hands both back when it
 * closes. The choices are kept in writable signals that start from the inputs, so the opener's
 * filter doesn't change while the dialog is open. The apply button passes them on as a list of
 * keys and values; the close button passes undefined, which the opener takes as nothing chosen.
 */
import { Component, inject, input, linkedSignal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { CampaignableType } from '../../../models/campaigns/campaignable-type';
import type { Choices, PortfolioFilter } from '../../../models/funding/portfolio-criteria';
import { type PortfolioStatus, portfolioStatuses } from '../../../models/funding/portfolio-status';
import { NavController } from '../../../providers/navigation/nav-controller';
import { RadioChoicesComponent } from '../radio-choices/radio-choices';

/** Which of the lender's fundings are listed: one status, and one kind of campaign or all. */
@Component({
  selector: 'page-portfolio-filter',
  imports: [IonButton, IonContent, IonFooter, IonToolbar, PageHeaderComponent, RadioChoicesComponent, TranslatePipe],
  template: `
    <qirana-page-header [title]="'catalog-filter.title' | translate" leave="none">
      <ion-button (click)="dismiss()">Tutup</ion-button>
    </qirana-page-header>
    <ion-content>
      <radio-choices heading="Status" [options]="portfolioStatus" [(chosen)]="status" />
      <radio-choices heading="Tipe" [options]="campaigntype" [(chosen)]="type" />
    </ion-content>
    <ion-footer>
      <ion-toolbar><ion-button expand="block" (click)="dismiss(true)">Terapkan Filter</ion-button></ion-toolbar>
    </ion-footer>
  `,
})
export default class PortfolioFilterPage {
  private readonly navCtrl = inject(NavController);

  readonly portfolioFilter = input<PortfolioFilter>();
  /** The status that the list shows, whichever was chosen here last. */
  readonly statusFilter = input<PortfolioStatus>();

  protected readonly portfolioStatus = portfolioStatuses.getValues() as { id: PortfolioStatus; text: string }[];
  /**
   * The id 'null' is a word and not the value null: it makes "all kinds" an option like the
   * others, and the list of fundings turns it into no type when it builds its query.
   */
  protected readonly campaigntype = [
    { id: 'null', text: 'Semua Tipe' },
    { id: CampaignableType.FINANCING, text: 'Pembiayaan' },
    { id: CampaignableType.WAQF, text: 'Wakaf / Infak' },
  ] as const;
  /**
   * The radio buttons write to this signal; a new value of the input replaces what they chose.
   */
  protected readonly status = linkedSignal<PortfolioStatus | null | undefined>(() => this.statusFilter());
  /**
   * A missing or empty type falls back to 'null', so 'Semua Tipe' is marked when no filter has
   * been set yet.
   */
  protected readonly type = linkedSignal<PortfolioFilter['typeFilter']>(
    () => this.portfolioFilter()?.typeFilter || 'null',
  );

  protected dismiss(apply = false): void {
    // Both keys are handed back even if only one was changed, because the opener replaces its
    // former filter as a whole.
    const choices: Choices<PortfolioFilter> = [
      { key: 'statusFilter', value: this.status() },
      { key: 'typeFilter', value: this.type() },
    ];
    void this.navCtrl.dismiss(apply ? choices : undefined);
  }
}
