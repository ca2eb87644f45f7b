import { Component, OnInit, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonItemDivider } from '@ionic/angular/ion-item-divider';
import { of } from 'rxjs';
import { IosDatePipe } from '../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../../components/qirana/error-card/error-card';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import type { InvestorInstallment } from '../../../models/funding/installment';
import { CollectibilityService } from '../../../providers/funding/collectibility-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { PlaceholderBarsComponent } from '../placeholder-bars/placeholder-bars';

/** What was paid towards one installment, day by day. */
@Component({
  selector: 'page-payment-history',
  imports: [
    IonContent,
    IonItemDivider,
    IosDatePipe,
    LoadFailureComponent,
    LocalizedDatePipe,
    MoneyPipe,
    PageHeaderComponent,
    PlaceholderBarsComponent,
    QiranaErrorCardComponent,
    RefresherComponent,
    TranslatePipe,
  ],
  templateUrl: './payment-history.html',
  styles: `
    .facts,
    placeholder-bars {
      padding: 0 var(--space-4);
    }
    .facts + .facts {
      border-top: 8px solid var(--page);
    }
    placeholder-bars {
      padding-block: var(--space-4);
    }
  `,
})
export default class PaymentHistoryPage implements OnInit {
  private readonly collectibilityService = inject(CollectibilityService);
  private readonly run = runUntilDestroyed(this);

  readonly installment = input<InvestorInstallment>();

  protected readonly collectibilities = new LoadedRecord(() => {
    const installment = this.installment();
    return installment ? this.collectibilityService.listPortfolioInstallmentCollectibility(installment) : of([]);
  });

  ngOnInit(): void {
    this.bindCollectibilities();
  }

  protected bindCollectibilities(): void {
    this.run(this.collectibilities.load());
  }
}
