import { Component, computed, input, output } from '@angular/core';
import { ShortNumberPipe } from '../../../components/pipes/short-number-pipe';
import { QiranaContentLoaderComponent } from '../../../components/qirana/content-loader/content-loader';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { QiranaPaylaterCardComponent } from '../../../components/qirana/paylater-card/paylater-card';
import { QiranaWalletCardComponent } from '../../../components/qirana/wallet-card/wallet-card';
import { QiranaWalletNudgeComponent } from '../../../components/qirana/wallet-nudge/wallet-nudge';
import type { CampaignSummary } from '../../../models/campaigns/campaign-summary';
import type { PaylaterAccount } from '../../../models/paylater/paylater-account';
import { PaylaterStatus } from '../../../models/paylater/paylater-status';
import type { Wallet } from '../../../models/wallet/wallet';
import type { LoadedRecord } from '../../../providers/lists/loaded-record';
import type { TkbReport } from '../../../providers/funding/report-service';

/** The lender's own money, and two figures of the platform. */
@Component({
  selector: 'home-facts',
  imports: [
    LoadFailureComponent,
    ShortNumberPipe,
    QiranaContentLoaderComponent,
    QiranaPaylaterCardComponent,
    QiranaWalletCardComponent,
    QiranaWalletNudgeComponent,
  ],
  templateUrl: './home-facts.html',
  styleUrl: './home-facts.css',
})
export class HomeFactsComponent {
  readonly wallet = input<Wallet>();
  readonly paylaterCard = input<PaylaterAccount | null>();
  /** The loads that bring the card and the wallet. */
  readonly cards = input.required<LoadedRecord<unknown>>();
  readonly user = input.required<LoadedRecord<unknown>>();
  readonly summary = input<CampaignSummary>();
  readonly summaryFailed = input(false);
  readonly tkb = input<TkbReport>();
  readonly tkbFailed = input(false);

  readonly retry = output<LoadedRecord<unknown>>();
  readonly walletClicked = output();
  readonly topupClicked = output<Wallet>();
  readonly paylaterClicked = output();
  readonly summaryClicked = output();
  readonly tkbClicked = output();

  /** A wallet that exists: a guest holds an empty one. */
  protected readonly ownWallet = computed(() => (this.wallet()?.id ? this.wallet() : undefined));
  protected readonly activeCard = computed(() => {
    const card = this.paylaterCard();
    return card?.account_link && card.status === PaylaterStatus.ACTIVATED ? card : undefined;
  });
}
