/*
 * Supplies the controls and error texts of a review. The rating starts as null rather than 0,
 * because `required` accepts 0 and would let a review without stars pass.
 */
import { Validators } from '@angular/forms';
import type { ReviewBody } from '../../../providers/dropship/review-service';
import { type ErrorMessages, type FormControls, FormRules } from '../../form/form-rules';

export class DropshipReviewFormRules extends FormRules<ReviewBody> {
  readonly errorMessages: ErrorMessages<ReviewBody> = {
    rating: { required: () => 'Rating tidak boleh kosong' },
    comment: { required: () => 'Komentar tidak boleh kosong' },
  };

  getFormControls(): FormControls<ReviewBody> {
    return { rating: [null, Validators.required], comment: ['', Validators.required] };
  }
}
