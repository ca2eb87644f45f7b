/** Money on its way into a savings plan. */
export interface Deposit {
  /** Whole rupiah, without points. */
  amount: number | string;
}
