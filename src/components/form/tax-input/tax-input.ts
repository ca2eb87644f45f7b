/*
 * A masked text field that adds only its mask to the base class: fifteen places, split by dots and
 * a dash.
 */
import { Component } from '@angular/core';
import { MaskitoDirective } from '@maskito/angular';
import { FieldDirective } from '../field-directive';
import { MaskedInput } from '../masked-input/masked-input';

/** The number of a tax registration. */
@Component({
  selector: 'app-tax-input',
  imports: [FieldDirective, MaskitoDirective],
  templateUrl: '../masked-input/masked-input.html',
})
export class TaxInputComponent extends MaskedInput {
  constructor() {
    super('00.000.000.0-000.000');
  }
}
