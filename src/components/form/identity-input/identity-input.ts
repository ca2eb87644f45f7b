/*
 * Gives the masked input the grouping of an identity card's number.
 */
import { Component } from '@angular/core';
import { MaskitoDirective } from '@maskito/angular';
import { FieldDirective } from '../field-directive';
import { MaskedInput } from '../masked-input/masked-input';

/** The number of an identity card. */
@Component({
  selector: 'app-identity-input',
  imports: [FieldDirective, MaskitoDirective],
  templateUrl: '../masked-input/masked-input.html',
})
export class IdentityInputComponent extends MaskedInput {
  constructor() {
    // Groups of 2, 2, 2, 6 and 4 make 16 digits: "1234567890123456" is shown as "12 34 56 789012
    // 3456" and reported without the blanks.
    super('00 00 00 000000 0000');
  }
}
