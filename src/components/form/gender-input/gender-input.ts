/*
 * Lists the genders in the shared select template, with each labelled value turned into the `id`
 * and `name` pair that the select works with.
 */
import { Component, signal } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { LabelledGender } from '../../../models/people/gender';
import { SelectInput } from '../select-input/select-input';

@Component({
  selector: 'app-gender-input',
  imports: [IonSelect, IonSelectOption],
  templateUrl: '../select-input/select-input.html',
})
export class GenderInputComponent extends SelectInput {
  protected readonly placeholder = this.translator.instant('common.profile.gender');
  /**
   * Read once, while the component is created, so a later change of the labels isn't followed
   * here.
   */
  protected readonly data = signal(LabelledGender.getValue().map(({ value, label }) => ({ id: value, name: label })));
}
