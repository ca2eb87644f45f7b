/*
 * Offers the titles a traveler can have as a select box, on top of the shared `SelectInput` and
 * its template.
 */
import { Component, signal } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { SelectInput } from '../../../components/form/select-input/select-input';

@Component({
  selector: 'traveler-title-input',
  imports: [IonSelect, IonSelectOption],
  templateUrl: '../../../components/form/select-input/select-input.html',
  styles: `
    ion-select {
      text-transform: capitalize;
    }
  `,
})
export class TravelerTitleInputComponent extends SelectInput {
  protected readonly placeholder = '';
  /**
   * Id and name are the same lower-case text; the capital is styling only, so 'mr' shows as 'Mr'
   * while its id stays 'mr'.
   */
  protected readonly data = signal(['mr', 'mrs', 'ms'].map((title) => ({ id: title, name: title })));
}
