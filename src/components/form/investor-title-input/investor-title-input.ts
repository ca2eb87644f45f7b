/*
 * Lists the titles of an investor in the shared select template; the entries come from the model,
 * with no request to a service.
 */
import { Component, signal } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { investorTitles } from '../../../models/people/investor-title';
import { optionsOf } from '../option-input/option-input';
import { SelectInput } from '../select-input/select-input';

@Component({
  selector: 'app-investor-title-input',
  imports: [IonSelect, IonSelectOption],
  templateUrl: '../select-input/select-input.html',
})
export class InvestorTitleInputComponent extends SelectInput {
  protected readonly placeholder = this.translator.instant('common.profile.title');
  /**
   * The select expects `name` where the model has `text`, which is what `optionsOf` changes.
   */
  protected readonly data = signal(optionsOf(investorTitles));
}
