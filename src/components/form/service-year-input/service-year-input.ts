import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { map } from 'rxjs';
import { HajjFinancingService } from '../../../providers/hajj/hajj-financing-service';
import { SelectInput } from '../select-input/select-input';

/** How long somebody has worked. */
@Component({
  selector: 'app-service-year-input',
  imports: [IonSelect, IonSelectOption],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: '../select-input/select-input.html',
})
export class ServiceYearInputComponent extends SelectInput {
  protected readonly placeholder = 'Lama Bekerja';
  protected readonly data = this.listed(
    inject(HajjFinancingService)
      .getServiceYears()
      .pipe(map((years) => years.map(({ id, label }) => ({ id, name: label })))),
  );
}
