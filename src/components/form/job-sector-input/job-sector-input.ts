/*
 * Lists the job sectors of the service in the shared select template, using the entries as
 * `listed` gives them.
 */
import { Component, inject } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';
import { CommonService } from '../../../providers/reference/common-service';
import { SelectInput } from '../select-input/select-input';

@Component({
  selector: 'app-job-sector-input',
  imports: [IonSelect, IonSelectOption],
  templateUrl: '../select-input/select-input.html',
})
export class JobSectorInputComponent extends SelectInput {
  protected readonly placeholder = inject(TranslateProvider).instant('common.profile.job-sector');
  /**
   * The method is handed over uncalled, so `listed` decides when to ask for the list. No names are
   * derived here, unlike for incomes.
   */
  protected readonly data = this.listed(inject(CommonService).listJobSectors);
}
