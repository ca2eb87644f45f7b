import { Component, input, model } from '@angular/core';
import { TranslatePipe } from '../../pipes/translate-pipe';

/** A free text, for which its writer has to answer. */
@Component({
  selector: 'qirana-statement',
  imports: [TranslatePipe],
  template: `
    <div class="input-box">
      <textarea
        #field
        [value]="text()"
        [placeholder]="placeholder()"
        [attr.aria-label]="placeholder() || 'Komentar'"
        (input)="text.set(field.value)"
      ></textarea>
    </div>
    <label class="tick">
      <input #tick type="checkbox" [checked]="agreed()" (change)="agreed.set(tick.checked)" />
      <span [innerHTML]="'campaign.review-disclaimer' | translate"></span>
    </label>
  `,
  styles: `
    :host {
      display: block;
    }
    .input-box textarea {
      min-height: 7.5rem;
    }
    .tick {
      margin-top: var(--space-2);
    }
  `,
})
export class StatementComponent {
  readonly placeholder = input('');
  readonly text = model('');
  /** The tick by which the writer takes the text upon himself. */
  readonly agreed = model(false);
}
