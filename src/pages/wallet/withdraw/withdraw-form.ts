import { type ErrorMessages, type FormControls, FormRules } from '../../../components/form/form-rules';

export interface WithdrawForm {
  amount: string | null;
  withdraw_reason: number | null;
}

/** The page tests the amount when the form is sent: "100." is no mistake of somebody who is typing "100.000". */
export class WithdrawFormRules extends FormRules<WithdrawForm> {
  readonly errorMessages: ErrorMessages<WithdrawForm> = {
    amount: { pattern: () => 'Tulis jumlahnya dengan angka saja, misalnya 100000 atau 100.000' },
  };

  getFormControls(): FormControls<WithdrawForm> {
    return { amount: [null], withdraw_reason: [null] };
  }
}

/** The rupiah that somebody typed, who may have put points between the thousands; nothing for any other text. */
export function readAmount(typed: string): number | null {
  const text = typed.trim();
  const isNumber = /^\d+$/.test(text) || /^[1-9]\d{0,2}(\.\d{3})+$/.test(text);
  return isNumber ? Number(text.replaceAll('.', '')) : null;
}
