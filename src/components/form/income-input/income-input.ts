import { formatCurrency } from '@angular/common';
import { ChangeDetectionStrategy, Component, LOCALE_ID, computed, inject } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import type { Income } from '../../../models/reference/list-entry';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';
import { CommonService } from '../../../providers/reference/common-service';
import { SelectInput, listed } from '../select-input/select-input';

@Component({
  selector: 'app-income-input',
  imports: [IonSelect, IonSelectOption],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: '../select-input/select-input.html',
})
export class IncomeInputComponent extends SelectInput {
  private readonly locale = inject(LOCALE_ID);
  private readonly incomes = listed(inject(CommonService).listIncomes());

  protected readonly placeholder = inject(TranslateProvider).instant('common.profile.income');
  protected readonly data = computed(() =>
    this.incomes().map((income) => ({ id: income.id, name: this.range(income) })),
  );

  private range({ min_amount, min_currency, max_amount, max_currency }: Income): string {
    const min = this.amount(min_amount, min_currency);
    const max = this.amount(max_amount, max_currency);
    if (min_amount <= 0) return `<= ${max}`;
    return max_amount <= 0 ? `>= ${min}` : `${min} - ${max}`;
  }

  private amount(amount: number, currency: string): string {
    return formatCurrency(amount, this.locale, currency, currency, '1.0-0').replace(/\s/g, '');
  }
}
