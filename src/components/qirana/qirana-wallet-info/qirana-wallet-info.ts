/*
 * Gathers figures from storage and one report into signals, which the template reads. Token,
 * wallet and campaign summary follow the storage streams, so a change there redraws the view
 * although change detection is OnPush. The report is requested once, while the fields are set up,
 * and its loading flag comes from the same service instance, as the component provides its own.
 * Taps on the wallet and the report lead away through the two handlers, while a tap on the summary
 * is left to the parent.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import informationCircle from 'icons/information-circle.svg';
import { catchError, of } from 'rxjs';
import { ReportService } from '../../../providers/funding/report-service';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';
import { ShortNumberPipe } from '../../pipes/short-number-pipe';
import { TranslatePipe } from '../../pipes/translate-pipe';
import { QiranaIconComponent, addIcons } from '../qirana-icon/qirana-icon';

/**
 * A type without an entry here gives undefined, which the value type admits so that the lookup has
 * to supply a default.
 */
const LABELS: Record<string, string | undefined> = {
  waqf: 'discover.available-waqf',
  donation: 'discover.available-donation',
  'last-funded': 'discover.funded-prospect',
};

/** Side by side: the lender's balance, what the listed campaigns come to, and the platform's success rate. */
@Component({
  selector: 'qirana-wallet-info',
  imports: [QiranaIconComponent, ShortNumberPipe, TranslatePipe],
  changeDetection: ChangeDetectionStrategy.OnPush,
  providers: [ReportService],
  templateUrl: './qirana-wallet-info.html',
  styleUrl: './qirana-wallet-info.css',
})
export class QiranaWalletInfoComponent {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly reportService = inject(ReportService);

  readonly campaignType = input<string | null>();
  readonly radius = input(false);
  readonly campaignSummaryClicked = output();

  protected readonly token = toSignal(this.myStorage.tokenChanged$);
  protected readonly wallet = toSignal(this.myStorage.walletChanged$);
  protected readonly campaignSummary = toSignal(this.myStorage.campaignSummaryChanged$);
  /**
   * 'waqf' gives 'discover.available-waqf'; null, undefined or a type that isn't listed falls back
   * to 'discover.available-prospect'.
   */
  protected readonly label = computed(() => LABELS[this.campaignType() ?? ''] ?? 'discover.available-prospect');
  /**
   * Undefined while the answer is awaited, null once the request has failed. Without the catch,
   * reading the signal after a failure would throw inside the template.
   */
  protected readonly tkbReport = toSignal(this.reportService.tkbReport().pipe(catchError(() => of(null))));
  protected readonly tkbLoading = toSignal(this.reportService.tkbLoading$);

  constructor() {
    addIcons({ informationCircle });
  }

  protected openWallet(): void {
    void this.navCtrl.push(Page.Wallet);
  }

  protected async handleTkb(): Promise<void> {
    // Creating the modal doesn't show it yet; it has to be there before it can be presented.
    const modal = await this.modalCtrl.create(Page.TkbInformation);
    await modal.present();
  }
}
