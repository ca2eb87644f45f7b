/*
 * Shows the lender's installments by month for a chosen year, beside a summary of how installments
 * were paid. The two are loaded apart: bindInstallmentSchedule() starts both and returns to the
 * current year, while bindInstallmentScheduleItems() changes the year and loads the list alone.
 * The year signal ties the list to its requests, as a page is asked for with the year it holds at
 * that moment. A single day opens in a modal.
 */
import { Component, inject, signal } from '@angular/core';
import { map } from 'rxjs';
import { IosDatePipe } from '../../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../../components/pipes/localized-date-pipe';
import { TranslatePipe } from '../../../../components/pipes/translate-pipe';
import { BandComponent } from '../../../../components/qirana/band/band';
import { FurtherPagesComponent } from '../../../../components/qirana/further-pages/further-pages';
import { LoadFailureComponent } from '../../../../components/qirana/load-failure/load-failure';
import { QiranaCirclePercentageComponent } from '../../../../components/qirana/circle-percentage/circle-percentage';
import { SectionComponent } from '../../../../components/qirana/section/section';
import { emptyPage } from '../../../../models/base/pagination';
import { CollectibilityStatus } from '../../../../models/funding/collectibility-status';
import { CollectibilitySummary } from '../../../../models/funding/collectibility-summary';
import type { DailyInstallmentSummary } from '../../../../models/funding/installment-summary';
import { InstallmentService, type MonthOfInstallments } from '../../../../providers/funding/installment-service';
import { joinGroups } from '../../../../providers/lists/groups';
import { LoadedRecord } from '../../../../providers/lists/loaded-record';
import { PagedList } from '../../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../../providers/navigation/modal-registry';
import { Page } from '../../../../providers/navigation/page';
import { UserService } from '../../../../providers/people/user-service';
import { InstallmentRowComponent } from '../../installment-row/installment-row';
import { InstallmentListComponent } from '../../installment-list/installment-list';
import { PlaceholderBarsComponent } from '../../placeholder-bars/placeholder-bars';
import { YearPickerComponent } from '../../year-picker/year-picker';

const { EARLY, LATE, ON_TIME, DEFAULTED } = CollectibilityStatus;

/** How the lender's installments were paid, and when the others fall due. */
@Component({
  selector: 'portfolio-schedule',
  imports: [
    BandComponent,
    FurtherPagesComponent,
    InstallmentRowComponent,
    InstallmentListComponent,
    IosDatePipe,
    LoadFailureComponent,
    LocalizedDatePipe,
    PlaceholderBarsComponent,
    QiranaCirclePercentageComponent,
    SectionComponent,
    TranslatePipe,
    YearPickerComponent,
  ],
  templateUrl: './portfolio-schedule.html',
  styleUrls: ['../sheet.css', './portfolio-schedule.css'],
})
export class PortfolioScheduleComponent {
  private readonly installmentService = inject(InstallmentService);
  private readonly modalCtrl = inject(ModalRegistry);
  /**
   * Protected, unlike the services around it, as a template can't reach private members.
   */
  protected readonly run = runUntilDestroyed(this);
  private readonly userService = inject(UserService);

  protected readonly columns = [
    [EARLY, LATE],
    [ON_TIME, DEFAULTED],
  ];
  /**
   * The totals are wrapped in map() after ofLender(), so the empty list given as its second
   * argument would become a summary too, and readers of this record deal with one type only.
   */
  protected readonly collectibility = new LoadedRecord(() =>
    this.userService
      .ofLender((lender) => this.installmentService.investorInstallmentCollectibility(lender), [])
      .pipe(map((totals) => new CollectibilitySummary(totals))),
  );
  /**
   * Has to stand above the list: field initialisers run from top to bottom, and the list is handed
   * this very signal as what it is about.
   */
  protected readonly year = signal(new Date().getFullYear());
  /**
   * The items are whole months, and joinGroups is given as the way to join those of a further page
   * to the ones already there.
   */
  protected readonly installmentSchedule = new PagedList<MonthOfInstallments>(
    (page) =>
      this.userService.ofLender(
        (lender) => this.installmentService.getDailyInstallmentSummarySchedule(lender, { page, year: this.year() }),
        emptyPage,
      ),
    { about: this.year, join: joinGroups },
  );

  /**
   * The year is taken from the clock at each call and not from the signal, so a year picked
   * earlier is given up, and an app left open over New Year moves on to the new one. The
   * collectibility doesn't depend on the year, so picking another one leaves it alone.
   */
  bindInstallmentSchedule(): void {
    this.bindInstallmentScheduleItems(new Date().getFullYear());
    this.run(this.collectibility.load());
  }

  /**
   * The year is set first because the request reads the signal. The other way round, picking 2023
   * while 2024 is shown could ask for 2024 again.
   */
  protected bindInstallmentScheduleItems(year: number): void {
    this.year.set(year);
    this.run(this.installmentSchedule.load());
  }

  /**
   * The modal is given the day's summary as it is. Its result isn't awaited, as nothing here
   * depends on it.
   */
  protected showInstallment(dailyInstallment: DailyInstallmentSummary): void {
    void this.modalCtrl.open(Page.DefaultInstallment, { dailyInstallment });
  }
}
