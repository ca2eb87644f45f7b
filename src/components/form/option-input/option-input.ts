import { Component, OnInit, input, output } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import type { EnumOptions } from '../../../models/base/enum-option';
import type { LoadedRecord } from '../../../providers/lists/loaded-record';
import { SelectInput, type SelectOption } from '../select-input/select-input';

export const optionsOf = (options: EnumOptions<unknown>): SelectOption[] =>
  options.getValues().map(({ id, text }) => ({ id, name: text }));

/** A choice among what its form offers. */
@Component({
  selector: 'app-option-input',
  imports: [IonSelect, IonSelectOption],
  templateUrl: '../select-input/select-input.html',
})
export class OptionInputComponent extends SelectInput implements OnInit {
  readonly data = input.required<SelectOption[]>();
  /** Loads the `data` that its form has from the service: asked again when that failed and the field is tapped. */
  readonly list = input<LoadedRecord<unknown>>();
  override readonly hint = input<string>();
  readonly changed = output<SelectOption['id']>();

  ngOnInit(): void {
    this.sheet.source = this.list();
  }

  protected get placeholder(): string {
    return this.item?.label() ?? '';
  }

  override changeSelected(id: SelectOption['id']): void {
    super.changeSelected(id);
    this.changed.emit(id);
  }
}
