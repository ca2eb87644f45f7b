import { Component, OnInit, computed, inject, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { SectionComponent } from '../../../components/qirana/section/section';
import { Money } from '../../../models/base/money';
import type { LoanToFund } from '../../../models/funding/loan-to-fund';
import { InvestService } from '../../../providers/funding/invest-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';

/** What the funding of one loan costs and may earn, before its contract. It gives back that the contract was agreed. */
@Component({
  selector: 'page-order-summary',
  imports: [
    IonBadge,
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    LoadFailureComponent,
    MoneyPipe,
    PageHeaderComponent,
    SectionComponent,
    TranslatePipe,
  ],
  templateUrl: './order-summary.html',
  styles: `
    ion-content {
      --padding-top: var(--space-5);
    }
    small {
      display: block;
    }
  `,
})
export default class OrderSummaryPage implements OnInit {
  private readonly investService = inject(InvestService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);

  readonly loan = input<LoanToFund>();

  protected readonly summary = new LoadedRecord(() => this.investService.getOrderSummary(this.loan()!.id));
  protected readonly months = computed(() => {
    const { status, term_investment: months } = this.loan() ?? {};
    return !status && months && months >= 1 ? months : null;
  });

  ngOnInit(): void {
    if (this.loan()) this.load();
  }

  protected load(): void {
    this.run(this.summary.load());
  }

  protected money({ amount, currency }: Pick<Money, 'amount' | 'currency'>): Money {
    return new Money(amount, currency);
  }

  protected async next(): Promise<void> {
    const agreed = await this.modalCtrl.open(Page.TC.Invest, { loan: this.loan() });
    if (agreed) void this.navCtrl.dismiss(agreed);
  }
}
