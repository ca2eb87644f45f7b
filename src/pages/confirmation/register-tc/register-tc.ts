/*
 * Shows the contract of a registration and tells the opener whether the user goes on. The HTML is
 * loaded on init for the given investor, and a loaded record keeps it or its failure for the
 * template. Both buttons dismiss the modal with an object of the same shape: true from the footer,
 * false from the cross. The header's own way to leave is switched off in favour of that cross, so
 * that closing gives an answer as well.
 */
import { Component, OnInit, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import close from 'icons/close.svg';
import { SafeHtmlPipe } from '../../../components/pipes/safe-html-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { InvestorService } from '../../../providers/people/investor-service';

/** The agency contract of a lender's registration. */
@Component({
  selector: 'page-register-confirmation',
  imports: [
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    LoadFailureComponent,
    PageHeaderComponent,
    QiranaIconComponent,
    SafeHtmlPipe,
    TranslatePipe,
  ],
  template: `
    <qirana-page-header leave="none" [title]="'register-tc.title' | translate">
      <ion-button aria-label="Tutup" (click)="dismiss()"><qirana-icon slot="icon-only" name="close" /></ion-button>
    </qirana-page-header>
    <ion-content class="ion-padding">
      @if (contract.failed()) {
        <qirana-load-failure what="Akad" (retry)="load()" />
      } @else {
        <article [innerHTML]="contract.value() | safeHtml"></article>
      }
    </ion-content>
    <ion-footer class="ion-no-border">
      <ion-toolbar>
        <ion-button expand="block" (click)="continue()">{{ 'common.button.continue' | translate }}</ion-button>
      </ion-toolbar>
    </ion-footer>
  `,
})
export default class RegisterConfirmationPage implements OnInit {
  private readonly investorService = inject(InvestorService);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);

  /**
   * The type asks for no more than an id, so the opener can pass a larger record or a bare object.
   */
  readonly investor = input<{ id: number }>();

  /** HTML. */
  protected readonly contract = new LoadedRecord(() => this.investorService.getAkadRegistrationHtml(this.investor()!));

  constructor() {
    // The cross in the header refers to this icon by name.
    addIcons({ close });
  }

  ngOnInit(): void {
    // Guards the assertion in the contract loader. Without an investor no request is made.
    if (this.investor()) this.load();
  }

  /**
   * Also behind the retry, which replaces the article after a failure.
   */
  protected load(): void {
    this.run(this.contract.load());
  }

  protected continue(): void {
    // The opener has to read isContinue: the result is an object in both cases, so a mere test for
    // a truthy result would take the cross for consent.
    void this.navCtrl.dismiss({ isContinue: true });
  }

  protected dismiss(): void {
    void this.navCtrl.dismiss({ isContinue: false });
  }
}
