/*
 * Checks which of the four photo and signature boxes can be opened, depending on the numbers
 * filled in and on the inputs that lock the form. Each row gives values, component inputs, the
 * boxes expected to be open and whether the tax number is valid.
 */
import { TestBed } from '@angular/core/testing';
import { serve } from '../../../testing/network';
import { createForm } from '../../form/form-base';
import { UpdateDocumentFormComponent } from './update-document-form';
import { UpdateDocumentFormRules } from './update-document-form-rules';

const KTP = '3174045704910001';
/**
 * The expected lists follow this order, so both have to change together.
 */
const BOXES = ['identity_file', 'tax_file', 'self_photo_file', 'signature_file'];

/** Which boxes open, in the order of the screen. */
it.each([
  ['numbers are missing', { identity_number: '', tax_number: '' }, {}, [false, false, true, true], true],
  ['the tax number is cut short', { tax_number: '09123456701200' }, {}, [true, false, true, true], true],
  ['both numbers are whole', { tax_number: '091234567012000' }, {}, [true, true, true, true], true],
  ['a missing tax number is asked for', { tax_number: '' }, { _taxRequired: true }, [true, false, true, true], false],
  [
    'it is locked but for what the service lacks',
    { tax_number: '091234567012000' },
    { disabled: true, identityFilled: true, signatureFilled: true },
    [false, false, true, false],
    true,
  ],
])('opens its boxes when %s', async (_, value, inputs, open, isTaxFine) => {
  await serve({});
  const form = createForm(new UpdateDocumentFormRules());
  // The row's values come last and win: an empty identity_number replaces the whole one and closes
  // the first box.
  form.formGroup.patchValue({ identity_type: 10, identity_number: KTP, ...value });
  const fixture = TestBed.createComponent(UpdateDocumentFormComponent);
  for (const [name, input] of Object.entries({ form, ...inputs })) fixture.componentRef.setInput(name, input);
  await fixture.whenStable();
  const element = fixture.nativeElement as HTMLElement;
  const buttons = BOXES.map((name) => element.querySelector<HTMLButtonElement>(`[formControlName=${name}] button`)!);
  // A tax number of 14 characters keeps the second box shut and one of 15 opens it, as
  // isTaxNumberValid asks for at least 15.
  expect(buttons.map(({ disabled }) => !disabled)).toEqual(open);
  // Being too short doesn't make the control invalid; only an empty number does, and only with
  // _taxRequired.
  expect(form.formGroup.controls.tax_number.valid).toBe(isTaxFine);
});
