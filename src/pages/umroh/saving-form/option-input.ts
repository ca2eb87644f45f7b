import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { SelectInput, type SelectOption } from '../../../components/form/select-input/select-input';

/** One of the options that its form has. */
@Component({
  selector: 'option-input',
  imports: [IonSelect, IonSelectOption],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: '../../../components/form/select-input/select-input.html',
})
export class OptionInputComponent extends SelectInput {
  readonly data = input.required<SelectOption[]>();

  protected get placeholder(): string {
    return this.item?.label() ?? '';
  }
}
