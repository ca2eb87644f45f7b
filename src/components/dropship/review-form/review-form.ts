/*
 * Lets a product be rated with five star buttons and a comment. The stars aren't a form control of
 * their own: they are lit from `value()`, and a tap writes to the `rating` control through
 * `setRating`. With a rating of 3 the first three are lit, but only the third is announced as
 * checked. The form has no submit handler or button, so sending it is up to whoever owns `form()`.
 */
import { Component, booleanAttribute, input } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import star from 'icons/star.svg';
import type { ReviewBody } from '../../../providers/dropship/review-service';
import { FormBase } from '../../form/form-base';
import { FormItemComponent } from '../../form/form-item/form-item';
import { FormRulesDirective } from '../../form/form-rules-directive';
import { TextInputComponent } from '../../form/text-input/text-input';
import { QiranaIconComponent, addIcons } from '../../qirana/icon/icon';

/** Stars and a comment for what was bought. */
@Component({
  selector: 'qirana-dropship-review-form',
  imports: [FormItemComponent, FormRulesDirective, QiranaIconComponent, ReactiveFormsModule, TextInputComponent],
  template: `
    <form [formGroup]="form().formGroup" [rules]="form().rules">
      <app-form-item class="text-center" [control]="form().formGroup.controls.rating">
        <div class="stars" role="radiogroup" aria-label="Penilaian">
          @for (rating of [1, 2, 3, 4, 5]; track rating) {
            <button
              type="button"
              role="radio"
              [class.lit]="rating <= (value().rating ?? 0)"
              [attr.aria-checked]="rating === value().rating"
              [attr.aria-label]="rating + ' bintang'"
              (click)="setRating(rating)"
            >
              <qirana-icon name="star" />
            </button>
          }
        </div>
      </app-form-item>
      <app-form-item label="Komentar">
        <app-text-input type="textarea" nativeStyle="height: 100px" formControlName="comment" [readonly]="readonly()" />
      </app-form-item>
    </form>
  `,
  styles: `
    .stars button {
      width: 44px;
      height: 44px;
      padding: 0;
      color: var(--ion-color-blur-dark);
      font-size: 24px;
    }
    .stars .lit {
      color: var(--ion-color-material-gold);
    }
  `,
})
export class ReviewFormComponent extends FormBase<ReviewBody> {
  /**
   * Locks the comment through its input and the stars through the check in `setRating`; the star
   * buttons themselves aren't disabled.
   */
  readonly readonly = input(false, { transform: booleanAttribute });

  constructor() {
    super();
    // Registers the picture under the name that the template's `qirana-icon` asks for.
    addIcons({ star });
  }

  /**
   * `setValue` runs the validators, so the first tap clears the `required` error; a later tap
   * replaces the rating, and none takes it back to null.
   */
  protected setRating(rating: number): void {
    if (!this.readonly()) this.form().formGroup.controls.rating.setValue(rating);
  }
}
