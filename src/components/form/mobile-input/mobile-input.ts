/*
 * Joins a select for the country's code and a field for the number into one text for the form.
 * `writeValue` splits that text at the blank into the two signals, and `onInputChanged` sets one
 * of them and reports both together. What is entered in the number field is first cleared of a
 * leading 0 or a repeated code.
 */
import { Component, inject, signal, viewChild } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';
import { MasterService } from '../../../providers/reference/master-service';
import { FieldDirective } from '../field-directive';
import { FormInput } from '../form-input';
import { selectArrow } from '../select-arrow';
import { AwaitedSheet } from '../select-input/awaited-sheet';

const INDONESIA = '62';

/**
 * Takes out blanks, brackets, dots and hyphens but leaves a "+", which `onNumberChanged` needs to
 * find the code.
 */
const bare = (number: string) => number.replace(/[\s().-]/g, '');

/** The form holds the country's code and the number as one text: "62 81234567". */
@Component({
  selector: 'app-mobile-input',
  imports: [FieldDirective, IonSelect, IonSelectOption],
  templateUrl: './mobile-input.html',
  styleUrl: './mobile-input.css',
})
export class MobileInputComponent extends FormInput<string> {
  private readonly masterService = inject(MasterService);
  private readonly translator = inject(TranslateProvider);

  protected readonly chevron = selectArrow;
  protected readonly cancelText = this.translator.instant('common.button.cancel');
  protected readonly placeholder = this.translator.instant('common.mobile.code');
  protected readonly code = signal(INDONESIA);
  protected readonly number = signal('');
  private readonly select = viewChild.required(IonSelect);
  /**
   * Gets the signal and not its value, as the select can't be read before the view exists.
   */
  protected readonly sheet = new AwaitedSheet(this.select, this.isDisabled);
  protected readonly codeList = this.sheet.listed(() => this.masterService.listPhones(true));

  writeValue(value: string | null): void {
    // An empty value keeps the code that is chosen and clears the number. A text without a blank
    // goes to the code as a whole.
    const [code, number = ''] = value ? value.split(' ') : [this.code()];
    this.code.set(code!);
    this.number.set(number);
  }

  protected onInputChanged(part: 'code' | 'number', text: string): void {
    this[part].set(text);
    this.report(`${this.code()} ${bare(this.number())}`); // a second blank would cut the number short
  }

  /** The country's code stands in place of a leading 0. */
  protected disableZero(event: InputEvent): void {
    // Stops the key before the field changes, and only at the very start: a 0 further on belongs
    // to the number.
    if (event.data === '0' && (event.target as HTMLInputElement).selectionStart === 0) event.preventDefault();
  }

  /** Numbers that are pasted or filled in mostly begin with the 0, or with the code itself. */
  protected onNumberChanged(field: HTMLInputElement): void {
    const typed = bare(field.value);
    // For 62 the code is cut only before an 8: "628123" becomes "8123", but "62123" stays. Other
    // codes lose just the zeros.
    const leading = this.code() === INDONESIA ? /^(0+|62(?=8))/ : /^0+/;
    // The code with its "+" goes first, so that a 0 behind it is cut as well: "+62 0812" becomes
    // "0812" and then "812".
    const number = typed.replace(`+${this.code()}`, '').replace(leading, '');
    // Written back only when something was cut; otherwise blanks that were typed would vanish and
    // the caret would jump.
    if (number !== typed) field.value = number;
    this.onInputChanged('number', field.value);
  }
}
