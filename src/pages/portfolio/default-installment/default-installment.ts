import { Component, OnInit, inject, input } from '@angular/core';
import { EMPTY } from 'rxjs';
import { IosDatePipe } from '../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { ShortNumberPipe } from '../../../components/pipes/short-number-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PagedContentComponent } from '../../../components/qirana/paged-content/paged-content';
import { SectionComponent } from '../../../components/qirana/section/section';
import { emptyPage } from '../../../models/base/pagination';
import type { InvestorInstallment } from '../../../models/funding/installment';
import type { DailyInstallmentSummary } from '../../../models/funding/installment-summary';
import { InstallmentService } from '../../../providers/funding/installment-service';
import { PagedList } from '../../../providers/lists/paged-list';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { UserService } from '../../../providers/people/user-service';
import { InstallmentBadgeComponent } from '../installment-badge/installment-badge';
import { InstallmentFactsComponent } from '../installment-facts/installment-facts';
import { InstallmentListComponent } from '../installment-list/installment-list';
import { ProfitShareComponent } from '../profit-share/profit-share';

/** The installments that fall due on one day. */
@Component({
  selector: 'page-default-installment',
  imports: [
    InstallmentBadgeComponent,
    InstallmentFactsComponent,
    InstallmentListComponent,
    IosDatePipe,
    LocalizedDatePipe,
    PageHeaderComponent,
    PagedContentComponent,
    ProfitShareComponent,
    SectionComponent,
    ShortNumberPipe,
    TranslatePipe,
  ],
  templateUrl: './default-installment.html',
  styleUrl: './default-installment.css',
})
export default class DefaultInstallmentPage implements OnInit {
  private readonly installmentService = inject(InstallmentService);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly userService = inject(UserService);

  readonly dailyInstallment = input<DailyInstallmentSummary>();

  protected readonly installment = new PagedList<InvestorInstallment>((page) => this.fetchPage(page), { aside: true });

  ngOnInit(): void {
    this.bindItems();
  }

  protected bindItems(): void {
    this.run(this.installment.load());
  }

  /** Above this modal, so that going back leads to the list as it was. */
  protected showPortfolio({ portfolio }: InvestorInstallment): void {
    if (portfolio) void this.navCtrl.push(Page.PortfolioDetail, { portfolio });
  }

  private fetchPage(page?: number) {
    const day = this.dailyInstallment();
    if (!day) return EMPTY;
    const query = { due_date: day.due_date, page };
    return this.userService.ofLender(
      (lender) => this.installmentService.getInstallmentSummary(lender, query),
      emptyPage,
    );
  }
}
