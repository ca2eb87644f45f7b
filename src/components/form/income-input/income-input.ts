/*
 * Lists income brackets from the service in the shared select template, each named by the range of
 * amounts that it covers.
 */
import { Component, computed, inject } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import type { Income } from '../../../models/reference/list-entry';
import { CommonService } from '../../../providers/reference/common-service';
import { formatAmount } from '../../pipes/format-number';
import { SelectInput } from '../select-input/select-input';

@Component({
  selector: 'app-income-input',
  imports: [IonSelect, IonSelectOption],
  templateUrl: '../select-input/select-input.html',
})
export class IncomeInputComponent extends SelectInput {
  private readonly incomes = this.listed(inject(CommonService).listIncomes);

  protected readonly placeholder = this.translator.instant('common.profile.income');
  /**
   * Computed, so the names are made anew whenever the list behind `incomes` changes.
   */
  protected readonly data = computed(() =>
    this.incomes().map((income) => ({ id: income.id, name: this.range(income) })),
  );

  private range({ min_amount, min_currency, max_amount, max_currency }: Income): string {
    const min = formatAmount(min_amount, min_currency);
    const max = formatAmount(max_amount, max_currency);
    // A bound of 0 or less means that the side is open: from 0 to 500 gives "<= 500", from 500 to
    // 0 gives ">= 500", with each amount as `formatAmount` writes it. If both are 0, the lower one
    // decides.
    if (min_amount <= 0) return `<= ${max}`;
    return max_amount <= 0 ? `>= ${min}` : `${min} - ${max}`;
  }
}
