/*
 * Lists the marital statuses in the shared select template, from entries that the model holds.
 */
import { Component, signal } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { investorMaritalStatuses } from '../../../models/people/investor-marital-status';
import { optionsOf } from '../option-input/option-input';
import { SelectInput } from '../select-input/select-input';

@Component({
  selector: 'app-marital-status-input',
  imports: [IonSelect, IonSelectOption],
  templateUrl: '../select-input/select-input.html',
})
export class MaritalStatusInputComponent extends SelectInput {
  /**
   * Translated once, when the component is created; the text doesn't follow a later change of
   * language.
   */
  protected readonly placeholder = this.translator.instant('common.profile.marital_status');
  protected readonly data = signal(optionsOf(investorMaritalStatuses));
}
