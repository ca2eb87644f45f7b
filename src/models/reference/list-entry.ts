/** One choice of a reference list. */
export interface ListEntry {
  id: number;
  name: string;
}

export interface WithdrawalReason {
  id: number;
  text: string;
}

export interface Profession extends ListEntry {
  title?: string;
  /** Asks for the name and the address of an employer. */
  institution: boolean;
  /** Asks for the sector of the job. */
  sector: boolean;
  tax_required: boolean;
}

/** A range of monthly incomes; a bound of 0 is none. */
export interface Income extends ListEntry {
  min_amount: number;
  min_currency: string;
  max_amount: number;
  max_currency: string;
}
