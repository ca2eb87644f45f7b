/*
 * Offers the financial sources that `CommonService` lists as the options of a select, and borrows
 * the select's template.
 */
import { Component, inject } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { CommonService } from '../../../providers/reference/common-service';
import { SelectInput } from '../select-input/select-input';

@Component({
  selector: 'app-financial-source-input',
  imports: [IonSelect, IonSelectOption],
  templateUrl: '../select-input/select-input.html',
})
export class FinancialSourceInputComponent extends SelectInput {
  protected readonly placeholder = this.translator.instant('common.profile.financial-source');
  /**
   * The method is handed over, not called here. `inject` works at this place because field
   * initialisers run in an injection context.
   */
  protected readonly data = this.listed(inject(CommonService).listFinancialSources);
}
