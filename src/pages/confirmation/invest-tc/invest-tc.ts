/*
 * Shows the contract for funding a campaign or a loan and is dismissed with true when the user
 * agrees. The input that the opener gave decides which service delivers the HTML, and a loaded
 * record keeps the value or the failure for the template. The button stays disabled until there is
 * a contract, and also when the user had agreed before. The first load and the retry take the same
 * path.
 */
import { Component, OnInit, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { SafeHtmlPipe } from '../../../components/pipes/safe-html-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import type { Campaign } from '../../../models/campaigns/campaign';
import type { ContractTerms } from '../../../models/funding/cart';
import type { LoanToFund } from '../../../models/funding/loan-to-fund';
import { CampaignService } from '../../../providers/campaigns/campaign-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { InvestorService } from '../../../providers/people/investor-service';
import { MyStorage } from '../../../providers/storage/my-storage';

/** The contract of a funding. It gives back true when the lender agrees, which takes that it was shown. */
@Component({
  selector: 'page-invest-tc',
  imports: [
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    LoadFailureComponent,
    PageHeaderComponent,
    SafeHtmlPipe,
    TranslatePipe,
  ],
  template: `
    <qirana-page-header leave="close" [title]="'invest-tc.title' | translate" />
    <ion-content class="ion-padding">
      @if (contract.value(); as html) {
        <article [innerHTML]="html | safeHtml"></article>
      } @else if (contract.failed()) {
        <qirana-load-failure what="Akad" (retry)="load()" />
      } @else {
        Loading...
      }
    </ion-content>
    <ion-footer class="ion-no-border">
      <ion-toolbar>
        <ion-button expand="block" color="secondary" [disabled]="!contract.value() || confirmed()" (click)="continue()">
          {{ (confirmed() ? 'invest-tc.done' : 'invest-tc.agree') | translate }}
        </ion-button>
      </ion-toolbar>
    </ion-footer>
  `,
})
export default class InvestTcPage implements OnInit {
  private readonly campaignService = inject(CampaignService);
  private readonly investorService = inject(InvestorService);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);

  readonly campaign = input<Campaign>();
  /** The lender has agreed before. */
  readonly confirmed = input<boolean>();
  /**
   * Goes along with a campaign; a loan doesn't use it. The service gets a shallow copy, which is
   * an empty object when no terms were given.
   */
  readonly funding = input<ContractTerms>();
  /** In place of a campaign. */
  readonly loan = input<LoanToFund>();

  /** HTML. */
  protected readonly contract = new LoadedRecord(() => {
    // The inputs are read when the record loads, as they have no value yet when the field is
    // created. If both are given, the loan wins over the campaign.
    const loan = this.loan();
    return loan
      ? this.investorService.loanAkadHtml(loan.id)
      : this.campaignService.fetchContract(this.campaign()!, { ...this.funding() });
  });

  ngOnInit(): void {
    // Guards the assertion in the contract loader: without a loan there must be a campaign. It
    // also takes a stored user with an investor. If either is missing, nothing is requested and
    // the button stays disabled.
    if ((this.campaign() || this.loan()) && this.myStorage.user?.investor) this.load();
  }

  /**
   * The retry is offered after a failed load, so the conditions of ngOnInit were met before.
   */
  protected load(): void {
    this.run(this.contract.load());
  }

  protected continue(): void {
    // True comes from this button alone. Closing by the header doesn't pass here, so the opener
    // has to test for true and not just for the modal being gone.
    void this.navCtrl.dismiss(true);
  }
}
