import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { KvPriceComponent } from '../../../components/qirana/kv-price/kv-price';
import type { InstallmentSummary } from '../../../models/funding/installment-summary';

/** The sums of a month or a day: what is due, and what has been paid. */
@Component({
  selector: 'installment-facts',
  imports: [KvPriceComponent, TranslatePipe],
  template: `
    <dl>
      @for (fact of facts(); track fact.label) {
        <div>
          <dt>{{ 'portfolio.' + fact.label | translate }}</dt>
          <dd>
            @for (money of fact.amounts; track $index) {
              <span>
                @if ($index) {
                  -
                }
                <kv-price parsed [value]="money.amount" [symbol]="money.currency" />
              </span>
            }
          </dd>
        </div>
      }
    </dl>
  `,
  styles: `
    dl {
      display: grid;
      grid-template-columns: repeat(auto-fit, minmax(min(8rem, 100%), 1fr));
      gap: var(--space-4);
      margin: 0;
      padding: var(--space-3) 0;
    }
    dt {
      color: var(--ion-color-light-dark);
      font-size: var(--text-xs);
      font-weight: 600;
      text-transform: uppercase;
    }
    dd {
      display: flex;
      flex-wrap: wrap;
      align-items: center;
      gap: 0 var(--space-1);
      margin: 0;
    }
    span {
      display: flex;
      align-items: center;
      gap: var(--space-1);
    }
  `,
})
export class InstallmentFactsComponent {
  readonly installment = input.required<InstallmentSummary>();

  protected readonly facts = computed(() => {
    const {
      principal,
      paid_principal: paidPrincipal,
      min_profit: min,
      max_profit: max,
      paid_profit: paidProfit,
    } = this.installment();
    const hasRange = Number(min.amount) !== Number(max.amount);
    return [
      { label: 'principal', amounts: [principal] },
      { label: 'paid_principal', amounts: [paidPrincipal] },
      { label: 'profit_estimate', amounts: hasRange ? [min, max] : [min] },
      { label: 'profit_received', amounts: [paidProfit] },
    ];
  });
}
