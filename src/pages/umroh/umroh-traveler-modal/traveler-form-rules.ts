/*
 * Defines what a valid traveler is and turns known data into form values and form values back into
 * a traveler. `knownTraveler` fills the gaps of an earlier entry from the investor's data, or
 * leaves them blank for the validators to catch. The passport number isn't part of the form, so
 * `toTraveler` takes it separately.
 */
import { Validators } from '@angular/forms';
import { type ErrorMessages, type FormControls, FormRules } from '../../../components/form/form-rules';
import { InvestorTitle } from '../../../models/people/investor-title';
import type { Traveler } from '../../../models/umroh/package-order';
import type { KnownTraveler } from '../../../providers/navigation/page-params';

/** The passport's number stands beside the form: it outlasts that its box is unticked. */
export type TravelerForm = Omit<Traveler, 'title' | 'passport_number'> & { title: Traveler['title'] | '' };

export class TravelerFormRules extends FormRules<TravelerForm> {
  readonly errorMessages: ErrorMessages<TravelerForm> = {
    name: { required: () => 'Nama akun tidak boleh kosong' },
    title: { required: () => 'Title tidak boleh kosong' },
    mobile: {
      required: () => 'Nomor handphone tidak boleh kosong',
      // Angular puts the limit of the validator into the error, so the text follows the number in
      // `getFormControls`: `minLength(8)` gives 'Minimum 8 karakter'.
      minlength: ({ requiredLength }) => `Minimum ${requiredLength} karakter`,
      maxlength: ({ requiredLength }) => `Maksimum ${requiredLength} karakter`,
    },
    email: {
      // An empty box gives this message alone, since `Validators.email` lets an empty value pass.
      required: () => 'Email tidak boleh kosong',
      email: () => 'Format email tidak tepat',
    },
    bod: { required: () => 'Tanggal lahir tidak boleh kosong' },
  };

  getFormControls(): FormControls<TravelerForm> {
    return {
      name: ['', Validators.required],
      title: ['', Validators.required],
      // country code and blank included
      mobile: ['', [Validators.required, Validators.minLength(8), Validators.maxLength(16)]],
      email: ['', [Validators.required, Validators.email]],
      bod: ['', Validators.required],
      have_passport: [false],
    };
  }
}

/**
 * Several investor titles fall together here, and 'ms' comes from none of them. A title that isn't
 * listed gives undefined, which `knownTraveler` turns into an empty choice.
 */
const TITLES: Record<string, Traveler['title']> = {
  [InvestorTitle.SIR]: 'mr',
  [InvestorTitle.MISTER]: 'mr',
  [InvestorTitle.MADAM]: 'mrs',
  [InvestorTitle.MIS]: 'mrs',
};

/** Of somebody who was entered before, or of the customer. */
export function knownTraveler(known: KnownTraveler): TravelerForm {
  const { investor } = known;
  // Title and birth date use `||`, so an empty string also falls back to the investor: a title of
  // '' with `InvestorTitle.MADAM` gives 'mrs'. The other texts have no second source.
  return {
    name: known.name ?? '',
    title: known.title || (TITLES[investor?.title ?? ''] ?? ''),
    mobile: known.mobile ?? '',
    email: known.email ?? '',
    bod: known.bod || (investor?.bod ?? ''),
    have_passport: known.have_passport === true,
  };
}

export function toTraveler(form: TravelerForm, passportNumber: string): Traveler {
  const { name, title, mobile, email, bod, have_passport } = form;
  // Picks the fields by name, so nothing else on the form object travels along. The cast holds for
  // a valid form only, since an empty title is still possible in `TravelerForm`.
  const traveler = { name, title: title as Traveler['title'], mobile, email, bod, have_passport };
  // With the box unticked the key is left out altogether, not sent as an empty value, even if a
  // number is still remembered.
  return have_passport ? { ...traveler, passport_number: passportNumber } : traveler;
}
