/*
 * Brings together figures from three sources: the wallet from storage, the campaign summary from a
 * record the owner passes in, and the TKB report, which the component loads for itself. The label
 * over the summary follows the campaign type. Storage pushes its changes through signals, while
 * the report is fetched on init and then kept. Presses lead to the wallet page, to an explanation
 * of the TKB, or back to the owner.
 */
import { Component, OnInit, computed, inject, input, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import informationCircle from 'icons/information-circle.svg';
import type { CampaignSummary } from '../../../models/campaigns/campaign-summary';
import { ReportService } from '../../../providers/funding/report-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';
import { ShortNumberPipe } from '../../pipes/short-number-pipe';
import { TranslatePipe } from '../../pipes/translate-pipe';
import { QiranaContentLoaderComponent } from '../content-loader/content-loader';
import { QiranaIconComponent, addIcons } from '../icon/icon';

/**
 * Translation keys for the types that have a label of their own; any other type gets the default
 * in label. The undefined in the type makes the compiler insist on that fallback.
 */
const LABELS: Record<string, string | undefined> = {
  waqf: 'discover.available-waqf',
  donation: 'discover.available-donation',
  'last-funded': 'discover.funded-prospect',
};

/** Side by side: the lender's balance, what the listed campaigns come to, and the platform's success rate. */
@Component({
  selector: 'qirana-wallet-info',
  imports: [QiranaContentLoaderComponent, QiranaIconComponent, ShortNumberPipe, TranslatePipe],
  providers: [ReportService],
  templateUrl: './wallet-info.html',
  styleUrl: './wallet-info.css',
})
export class QiranaWalletInfoComponent implements OnInit {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly reportService = inject(ReportService);
  private readonly run = runUntilDestroyed(this);

  readonly campaignType = input<string | null>();
  /** What the campaigns of that type come to. */
  readonly summary = input.required<LoadedRecord<CampaignSummary>>();
  /** Brings the balance. */
  readonly account = input.required<LoadedRecord<unknown>>();
  readonly radius = input(false);
  /**
   * Carries no value: the owner already knows the type and the summary it passed in.
   */
  readonly campaignSummaryClicked = output();

  /**
   * This and wallet follow the storage, so signing in or a new balance shows without a reload.
   * Both are undefined until their stream has emitted.
   */
  protected readonly token = toSignal(this.myStorage.tokenChanged$);
  protected readonly wallet = toSignal(this.myStorage.walletChanged$);
  /**
   * "waqf" gives discover.available-waqf. A missing type becomes an empty key, which LABELS
   * doesn't have, so it ends at discover.available-prospect like an unknown one.
   */
  protected readonly label = computed(() => LABELS[this.campaignType() ?? ''] ?? 'discover.available-prospect');
  /**
   * Made here and not passed in like summary and account, so its state lasts as long as this
   * component.
   */
  protected readonly tkb = new LoadedRecord(() => this.reportService.tkbReport());

  constructor() {
    addIcons({ informationCircle });
  }

  ngOnInit(): void {
    this.loadTkb();
  }

  /** Once is enough: it changes from day to day. */
  loadTkb(): void {
    // Calling again is harmless: a report that is there or on its way is not asked for twice. If a
    // load ended without a value, the next call starts another. The load goes through run, which
    // ties it to the life of this component.
    if (!this.tkb.value() && !this.tkb.loading()) this.run(this.tkb.load());
  }

  protected openWallet(): void {
    // A page on the stack, whereas the explanation of the TKB opens as a modal.
    void this.navCtrl.push(Page.Wallet);
  }

  protected handleTkb(): void {
    void this.modalCtrl.open(Page.TkbInformation);
  }
}
