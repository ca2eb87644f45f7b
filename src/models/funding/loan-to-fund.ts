/** A loan whose funding a lender can take over. */
export interface LoanToFund {
  id: number;
  status?: string | null;
  /** Months. */
  term_investment?: number | null;
}
