import { Component, OnDestroy, OnInit, inject, signal } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { catchError, of, tap } from 'rxjs';
import { PhoneCode } from '../../../models/reference/phone-code';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { MasterService } from '../../../providers/reference/master-service';
import { FieldDirective } from '../field-directive';
import { FormInput } from '../form-input';
import { selectArrow } from '../select-arrow';

const INDONESIA = new PhoneCode({ code: '62', country: { name: 'Indonesia' } });

const bare = (number: string) => number.replace(/[\s().-]/g, '');

/** The form holds the country's code and the number as one text: "62 81234567". */
@Component({
  selector: 'app-mobile-input',
  imports: [FieldDirective, IonSelect, IonSelectOption],
  templateUrl: './mobile-input.html',
  styleUrl: './mobile-input.css',
})
export class MobileInputComponent extends FormInput<string> implements OnInit, OnDestroy {
  private readonly masterService = inject(MasterService);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly translator = inject(TranslateProvider);

  protected readonly chevron = selectArrow;
  protected readonly cancelText = this.translator.instant('common.button.cancel');
  protected readonly placeholder = this.translator.instant('common.mobile.code');
  protected readonly code = signal(INDONESIA.code);
  protected readonly number = signal('');
  protected readonly codeList = signal<PhoneCode[]>([]);

  ngOnInit(): void {
    const codes = this.masterService.listPhones(true).pipe(catchError(() => of([INDONESIA])));
    this.subscriber.subscribe(this, codes.pipe(tap((list) => this.codeList.set(list))));
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  writeValue(value: string | null): void {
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
    if (event.data === '0' && (event.target as HTMLInputElement).selectionStart === 0) event.preventDefault();
  }

  /** Numbers that are pasted or filled in mostly begin with the 0, or with the code itself. */
  protected onNumberChanged(field: HTMLInputElement): void {
    const typed = bare(field.value);
    const leading = this.code() === INDONESIA.code ? /^(0+|62(?=8))/ : /^0+/;
    const number = typed.replace(`+${this.code()}`, '').replace(leading, '');
    if (number !== typed) field.value = number;
    this.onInputChanged('number', field.value);
  }
}
