/*
 * Lists the types of identity document in the shared select template; choosing and reporting are
 * left to `SelectInput`.
 */
import { Component, signal } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { identityTypes } from '../../../models/people/identity-type';
import { optionsOf } from '../option-input/option-input';
import { SelectInput } from '../select-input/select-input';

@Component({
  selector: 'app-identity-type-input',
  imports: [IonSelect, IonSelectOption],
  templateUrl: '../select-input/select-input.html',
})
export class IdentityTypeInputComponent extends SelectInput {
  protected readonly placeholder = this.translator.instant('common.profile.identity.type');
  /**
   * `optionsOf` renames the `text` of each entry to `name`; the signal is never set again in this
   * class.
   */
  protected readonly data = signal(optionsOf(identityTypes));
}
