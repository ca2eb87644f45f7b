/*
 * Shows the totals of the lender's portfolio, the installments month by month for a year, and a
 * chart of profit. The totals come from the storage where it has them and otherwise from the
 * record loaded here, and the derived signals read that one combined value. bindSummary() starts
 * all three loads and needs the view to be there, since the chart is a child component. Choosing
 * another year for the list reloads the list alone.
 */
import { Component, computed, inject, signal, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { MoneyPipe } from '../../../../components/pipes/money-pipe';
import { ShortNumberPipe } from '../../../../components/pipes/short-number-pipe';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { BandComponent } from '../../../../components/qirana/band/band';
import { FurtherPagesComponent } from '../../../../components/qirana/further-pages/further-pages';
import { KvPriceComponent } from '../../../../components/qirana/kv-price/kv-price';
import { SectionComponent } from '../../../../components/qirana/section/section';
import { emptyPage } from '../../../../models/base/pagination';
import type { MonthlyInstallmentSummary } from '../../../../models/funding/installment-summary';
import { PortfolioSummary } from '../../../../models/funding/portfolio-summary';
import { InstallmentService } from '../../../../providers/funding/installment-service';
import { LoadedRecord } from '../../../../providers/lists/loaded-record';
import { PagedList } from '../../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../../providers/navigation/modal-registry';
import { Page } from '../../../../providers/navigation/page';
import { UserService } from '../../../../providers/people/user-service';
import { MyStorage } from '../../../../providers/storage/my-storage';
import { WalletService } from '../../../../providers/wallet/wallet-service';
import { LoadFailureComponent } from '../../../../components/qirana/load-failure/load-failure';
import { InstallmentRowComponent } from '../../installment-row/installment-row';
import { InstallmentListComponent } from '../../installment-list/installment-list';
import { YearPickerComponent } from '../../year-picker/year-picker';
import { ProfitTrendComponent } from '../profit-trend/profit-trend';

/** What the lender earned, what is still to come, and the installments of each month. */
@Component({
  selector: 'portfolio-summary',
  imports: [
    BandComponent,
    FurtherPagesComponent,
    InstallmentRowComponent,
    InstallmentListComponent,
    KvPriceComponent,
    LoadFailureComponent,
    MoneyPipe,
    ProfitTrendComponent,
    SectionComponent,
    ShortNumberPipe,
    TranslatePipe,
    YearPickerComponent,
  ],
  templateUrl: './portfolio-summary.html',
  host: { '[class.unknown]': 'unknown()' },
  styleUrls: ['../sheet.css', './portfolio-summary.css'],
})
export class PortfolioSummaryComponent {
  private readonly installmentService = inject(InstallmentService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  protected readonly run = runUntilDestroyed(this);
  private readonly userService = inject(UserService);
  private readonly walletService = inject(WalletService);
  /**
   * Public, as the page calls cancel() on the chart when it is left. Being required, the query
   * throws if it is read before the view has been made.
   */
  readonly trend = viewChild.required(ProfitTrendComponent);

  /** Other pages show them too, so they are read from the storage. */
  private readonly stored = toSignal(this.myStorage.portfolioSummaryChanged$);
  /**
   * Has to stand below stored, which is handed over while the fields are set up and would still be
   * undefined further up.
   */
  protected readonly totals = new LoadedRecord(
    () =>
      this.userService.ofLender(
        (lender) => this.walletService.summaryPortfoliosByInvestor(lender),
        new PortfolioSummary(),
      ),
    { held: this.stored },
  );
  /**
   * A stored summary wins over the loaded one, so a change in the storage shows at once. The
   * loaded one counts only while the storage signal holds null or undefined.
   */
  protected readonly summary = computed(() => this.stored() ?? this.totals.value());
  /**
   * True only while there is neither a summary nor a failure, and set as a class on the host. A
   * failed load ends it, so the component doesn't look as if it were still waiting; a stored
   * summary keeps it false whether the load succeeds or not.
   */
  protected readonly unknown = computed(() => !this.summary() && !this.totals.failed());
  /**
   * Without a summary there is no range. The amounts are compared as numbers, so '100' and
   * '100.00' are one value and not a span.
   */
  protected readonly hasRange = computed(() => {
    const summary = this.summary();
    return !!summary && Number(summary.total_min_profit.amount) !== Number(summary.total_max_profit.amount);
  });
  protected readonly year = signal(new Date().getFullYear());
  /**
   * Further pages are asked for with the year held at that moment, so they continue the year that
   * is shown. The signal is also handed over itself and has to be declared first.
   */
  protected readonly installment = new PagedList<MonthlyInstallmentSummary>(
    (page) =>
      this.userService.ofLender(
        (lender) => this.installmentService.getMonthlyInstallmentSummary(lender, { page, year: this.year() }),
        emptyPage,
      ),
    { about: this.year },
  );

  /** The list goes back to this year; the chart keeps the one that was chosen. */
  bindSummary(): void {
    // None of the three loads is awaited, so list and chart don't depend on the totals having
    // arrived.
    this.run(this.totals.load());
    this.bindMonthlyInstallmentSummaries(new Date().getFullYear());
    this.trend().bindPortfolioPaidProfitByYear();
  }

  /**
   * The signal has to change before the load, which reads it for the request. Totals and chart
   * aren't touched from here.
   */
  protected bindMonthlyInstallmentSummaries(year: number): void {
    this.year.set(year);
    this.run(this.installment.load());
  }

  /**
   * The month's summary is handed over whole, so the modal can start from it without a request
   * made here.
   */
  protected showDayInstallment(monthlyInstallment: MonthlyInstallmentSummary): void {
    void this.modalCtrl.open(Page.DayInstallment, { monthlyInstallment });
  }
}
