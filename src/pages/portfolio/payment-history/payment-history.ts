import { ChangeDetectionStrategy, Component, OnDestroy, OnInit, inject, input, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonItemDivider } from '@ionic/angular/ion-item-divider';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { finalize, tap } from 'rxjs';
import { IosDatePipe } from '../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaErrorCardComponent } from '../../../components/qirana/qirana-error-card/qirana-error-card';
import type { InvestorInstallment } from '../../../models/funding/installment';
import type { InstallmentCollectibility } from '../../../models/funding/installment-collectibility';
import { CollectibilityService } from '../../../providers/funding/collectibility-service';
import type { Group } from '../../../providers/lists/groups';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { PlaceholderBarsComponent } from '../placeholder-bars/placeholder-bars';

/** What was paid towards one installment, day by day. */
@Component({
  selector: 'page-payment-history',
  imports: [
    IonContent,
    IonItemDivider,
    IonRefresher,
    IonRefresherContent,
    IosDatePipe,
    LoadFailureComponent,
    LocalizedDatePipe,
    MoneyPipe,
    PageHeaderComponent,
    PlaceholderBarsComponent,
    QiranaErrorCardComponent,
    TranslatePipe,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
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
export default class PaymentHistoryPage implements OnInit, OnDestroy {
  private readonly collectibilityService = inject(CollectibilityService);
  private readonly subscriber = inject(SubscriberProvider);

  readonly installment = input<InvestorInstallment>();

  protected readonly loading = signal(false);
  protected readonly failed = signal(false);
  protected readonly collectibilities = signal<Group<InstallmentCollectibility>[]>([]);

  ngOnInit(): void {
    this.bindCollectibilities();
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  protected bindCollectibilities(refresher?: IonRefresher): void {
    const installment = this.installment();
    if (!installment) return void refresher?.complete();
    this.collectibilities.set([]);
    this.loading.set(true);
    this.failed.set(false);
    this.subscriber.subscribe(
      this,
      this.collectibilityService.listPortfolioInstallmentCollectibility(installment).pipe(
        tap({ next: (groups) => this.collectibilities.set(groups), error: () => this.failed.set(true) }),
        finalize(() => {
          this.loading.set(false);
          void refresher?.complete();
        }),
      ),
    );
  }
}
