import { Component } from '@angular/core';
import { MaskitoDirective } from '@maskito/angular';
import { FieldDirective } from '../field-directive';
import { MaskedInput } from '../masked-input/masked-input';

/** The two units of a neighbourhood, RT and RW. The form holds them as they are shown: "004/007". */
@Component({
  selector: 'app-community-housing-input',
  imports: [FieldDirective, MaskitoDirective],
  templateUrl: '../masked-input/masked-input.html',
})
export class CommunityHousingInputComponent extends MaskedInput {
  constructor() {
    super('000/000');
  }

  protected override onInputChange(text: string): void {
    this.value.set(text);
    this.report(text);
  }
}
