/*
 * A select whose options come from its parent through an input, while the behaviour and the
 * template are those of the shared base.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { SelectInput, type SelectOption } from '../../../components/form/select-input/select-input';

/** Offers the list that it is given. */
@Component({
  selector: 'app-select-input',
  imports: [IonSelect, IonSelectOption],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: '../../../components/form/select-input/select-input.html',
})
export class SelectInputComponent extends SelectInput {
  /**
   * Required, so leaving it out of a template is a build error.
   */
  readonly data = input.required<SelectOption[]>();
  /** Also heads the sheet. */
  override readonly hint = input('');

  /**
   * Follows the hint, and is empty when none is given.
   */
  protected get placeholder(): string {
    return this.hint();
  }
}
