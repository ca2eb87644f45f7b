/*
 * Offers the reasons for a withdrawal in the select sheet of `SelectInput`, loaded on creation,
 * with each `text` as the option's name.
 */
import { Component, computed, inject } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { CommonService } from '../../../providers/reference/common-service';
import { SelectInput } from '../select-input/select-input';

@Component({
  selector: 'app-withdrawal-reason-input',
  imports: [IonSelect, IonSelectOption],
  templateUrl: '../select-input/select-input.html',
})
export class WithdrawalReasonInputComponent extends SelectInput {
  /**
   * Handed over as a bare function, so `listWithdrawalReasons` must not need its service as
   * `this`.
   */
  private readonly reasons = this.listed(inject(CommonService).listWithdrawalReasons);

  protected readonly placeholder = this.translator.instant('withdraw.reason');
  /**
   * The same words as the sheet's heading, here for the field itself while nothing is chosen.
   */
  protected override readonly hint = computed(() => this.translator.instant('withdraw.reason'));
  protected readonly data = computed(() => this.reasons().map(({ id, text }) => ({ id, name: text })));
}
