import { Component, computed, inject, input, output } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { tap } from 'rxjs';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import type { FinancialPlanner } from '../../../models/umroh/financial-planner';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { MyStorage } from '../../../providers/storage/my-storage';
import { UmrohService } from '../../../providers/umroh/umroh-service';

/** Asks once more before money goes from the lender's fund account into the savings plan, and sends it there. */
@Component({
  selector: 'deposit-summary',
  imports: [IonButton, MoneyPipe],
  template: `
    <img src="assets/images/umroh/tabungan-umrah.png" alt="" />
    <h1>Setor menggunakan saldo RDL kamu?</h1>
    <dl class="facts">
      <div>
        <dt>Saldo RDL</dt>
        <dd class="amount">{{ (balance() | money) || '–' }}</dd>
      </div>
      <div>
        <dt>Total Setoran</dt>
        <dd class="amount text-danger">- {{ amount() | money }}</dd>
      </div>
      <div>
        <dt>Sisa Saldo RDL</dt>
        <dd class="amount">{{ (rest() | money) || '–' }}</dd>
      </div>
    </dl>
    <div class="pair">
      <ion-button color="light" (click)="cancelled.emit()">Batal</ion-button>
      <ion-button color="secondary" [disabled]="!plan() || !amount() || rest() < 0" (click)="onSubmit()"
        >Setor</ion-button
      >
    </div>
  `,
  styles: `
    :host {
      display: flex;
      flex: 1;
      flex-direction: column;
    }
    img {
      align-self: center;
      width: min(240px, 60%);
      margin-bottom: var(--space-5);
    }
    h1 {
      text-align: center;
      text-wrap: balance;
    }
    .pair {
      margin-top: auto;
      padding-top: var(--space-6);
    }
  `,
})
export class DepositSummaryComponent {
  private readonly run = runUntilDestroyed(this);
  private readonly umrohService = inject(UmrohService);
  private readonly wallet = toSignal(inject(MyStorage).walletChanged$);

  readonly plan = input.required<FinancialPlanner | null | undefined>();
  /** Whole rupiah, without points. */
  readonly amount = input.required<number | string | undefined>();
  readonly cancelled = output();
  readonly deposited = output();

  protected readonly balance = computed(() => this.wallet()?.balance.amount ?? NaN);
  protected readonly rest = computed(() => Number(this.balance()) - Number(this.amount() ?? 0));

  protected onSubmit(): void {
    const [plan, amount] = [this.plan(), this.amount()];
    if (!plan || !amount) return;
    const deposit = this.umrohService.depositFinancialPlanner(plan.wallet_id, { amount });
    this.run(deposit.pipe(tap(() => this.deposited.emit())));
  }
}
