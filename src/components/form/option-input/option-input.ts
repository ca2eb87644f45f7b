import { ChangeDetectionStrategy, Component, input, output } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import type { EnumOptions } from '../../../models/base/enum-option';
import { SelectInput, type SelectOption } from '../select-input/select-input';

export const optionsOf = (options: EnumOptions<unknown>): SelectOption[] =>
  options.getValues().map(({ id, text }) => ({ id, name: text }));

/** A choice among what its form offers. */
@Component({
  selector: 'app-option-input',
  imports: [IonSelect, IonSelectOption],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: '../select-input/select-input.html',
})
export class OptionInputComponent extends SelectInput {
  readonly data = input.required<SelectOption[]>();
  override readonly hint = input<string>();
  readonly changed = output<SelectOption['id']>();

  protected get placeholder(): string {
    return this.item?.label() ?? '';
  }

  override changeSelected(id: SelectOption['id']): void {
    super.changeSelected(id);
    this.changed.emit(id);
  }
}
