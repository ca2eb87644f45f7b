/*
 * Offers the service years in the select sheet of `SelectInput`. The list is fetched when the
 * component is created, and each entry's `label` becomes the `name` that the shared template works
 * with.
 */
import { Component, computed, inject } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { HajjFinancingService } from '../../../providers/hajj/hajj-financing-service';
import { SelectInput } from '../select-input/select-input';

/** How long somebody has worked. */
@Component({
  selector: 'app-service-year-input',
  imports: [IonSelect, IonSelectOption],
  templateUrl: '../select-input/select-input.html',
})
export class ServiceYearInputComponent extends SelectInput {
  private readonly hajjFinancingService = inject(HajjFinancingService);
  /**
   * `listed` starts loading while this field is being initialised, and the callback reads the
   * service, so the service's field has to stay above.
   */
  private readonly years = this.listed(() => this.hajjFinancingService.getServiceYears());

  protected readonly placeholder = 'Lama Bekerja';
  /**
   * Empty until the list has come, and computed again when it does.
   */
  protected readonly data = computed(() => this.years().map(({ id, label }) => ({ id, name: label })));
}
