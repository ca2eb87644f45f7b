import { Component, OnInit, computed, inject, input } from '@angular/core';
import { EMPTY } from 'rxjs';
import { IosDatePipe } from '../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { SectionComponent } from '../../../components/qirana/section/section';
import { emptyPage } from '../../../models/base/pagination';
import type { DailyInstallmentSummary, MonthlyInstallmentSummary } from '../../../models/funding/installment-summary';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';
import { InstallmentService } from '../../../providers/funding/installment-service';
import { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { Page } from '../../../providers/navigation/page';
import { UserService } from '../../../providers/people/user-service';
import { InstallmentFactsComponent } from '../installment-facts/installment-facts';
import { InstallmentRowComponent } from '../installment-row/installment-row';
import { InstallmentListComponent } from '../installment-list/installment-list';

/** The due dates of one month. */
@Component({
  selector: 'page-day-installment',
  imports: [
    InstallmentFactsComponent,
    InstallmentRowComponent,
    InstallmentListComponent,
    IosDatePipe,
    LocalizedDatePipe,
    PageHeaderComponent,
    PagedContentComponent,
    SectionComponent,
  ],
  template: `
    <qirana-page-header leave="close" [title]="translator.instant('portfolio.installment') + ' ' + month()" />
    <qirana-paged-content [list]="installment">
      @if (monthlyInstallment(); as summary) {
        <qirana-section card heading="Ringkasan" [note]="'Ringkasan angsuran kamu pada bulan ' + month()">
          <installment-facts [installment]="summary" />
        </qirana-section>
      }
      <qirana-section card heading="Jadwal Angsuran" [note]="'Rincian jadwal angsuran kamu pada bulan ' + month()">
        <installment-list [list]="installment" (retry)="bindItems()">
          @for (day of installment.items(); track $index) {
            <installment-row [installment]="day" (chosen)="showInstallment(day)">
              {{ day.due_date | iosDate | localizedDate: 'mediumDate' : 'id' }}
            </installment-row>
          }
        </installment-list>
      </qirana-section>
    </qirana-paged-content>
  `,
  styles: `
    qirana-section:first-of-type {
      margin-top: var(--space-5);
    }
  `,
})
export default class DayInstallmentPage implements OnInit {
  private readonly installmentService = inject(InstallmentService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly run = runUntilDestroyed(this);
  private readonly userService = inject(UserService);
  protected readonly translator = inject(TranslateProvider);

  readonly monthlyInstallment = input<MonthlyInstallmentSummary>();

  /** Such as "Mei 2019". */
  protected readonly month = computed(() => {
    const summary = this.monthlyInstallment();
    return summary ? `${this.translator.instant(`common.month-number.${summary.month}`)} ${summary.year}` : '';
  });
  protected readonly installment = new PagedList<DailyInstallmentSummary>((page) => this.fetchPage(page), {
    aside: true,
  });

  ngOnInit(): void {
    this.bindItems();
  }

  protected bindItems(): void {
    this.run(this.installment.load());
  }

  protected showInstallment(dailyInstallment: DailyInstallmentSummary): void {
    void this.modalCtrl.open(Page.DefaultInstallment, { dailyInstallment });
  }

  private fetchPage(page?: number) {
    const summary = this.monthlyInstallment();
    if (!summary) return EMPTY;
    const { month, year } = summary;
    const query = { month, year, page };
    return this.userService.ofLender(
      (lender) => this.installmentService.getDailyInstallmentSummary(lender, query),
      emptyPage,
    );
  }
}
