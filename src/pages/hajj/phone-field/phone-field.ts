import { Component, booleanAttribute, inject, input, output } from '@angular/core';
import { type FormControl, ReactiveFormsModule } from '@angular/forms';
import chevronDown from 'icons/chevron-down.svg';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { TextInputComponent } from '../../../components/form/text-input/text-input';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { Page } from '../../../providers/navigation/page';

/** The number of a fixed line, beside its area code, which is picked. */
@Component({
  selector: 'hajj-phone-field',
  imports: [FormItemComponent, QiranaIconComponent, ReactiveFormsModule, TextInputComponent],
  template: `
    <app-form-item [label]="label()" [control]="phone()" [disabled]="disabled()">
      <div>
        <button
          type="button"
          class="input-box"
          aria-haspopup="dialog"
          [attr.aria-label]="'Kode area ' + (code() ?? '')"
          [disabled]="disabled()"
          (click)="handlePhoneAreaCodeClicked()"
        >
          <span>{{ code() || (failed() ? '–' : '') }}</span> <qirana-icon name="chevron-down" />
        </button>
        <app-text-input type="number" [formControl]="phone()" />
      </div>
    </app-form-item>
  `,
  styles: `
    div {
      display: flex;
      gap: var(--space-2);
    }
    button {
      flex: 0 0 6.5rem;
      width: auto;
    }
    span,
    app-text-input {
      flex: 1;
      min-width: 0;
    }
  `,
})
export class PhoneFieldComponent {
  private readonly modalCtrl = inject(ModalRegistry);

  readonly label = input.required<string>();
  readonly areaCode = input.required<FormControl<string | null>>();
  /** What it holds. */
  readonly code = input<string | null>();
  /** The usual code couldn't be had. Who taps it then has it loaded again. */
  readonly failed = input(false);
  readonly retry = output();
  readonly phone = input.required<FormControl<string | null>>();
  readonly disabled = input(false, { transform: booleanAttribute });

  constructor() {
    addIcons({ chevronDown });
  }

  protected async handlePhoneAreaCodeClicked(): Promise<void> {
    if (!this.code() && this.failed()) return this.retry.emit();
    const { HajjPhoneAreaCode } = Page.Umroh.HajjAddressing;
    const data = await this.modalCtrl.open(HajjPhoneAreaCode, undefined, { cssClass: 'hajj-search-modal' });
    if (data) this.areaCode().reset(data.code);
  }
}
