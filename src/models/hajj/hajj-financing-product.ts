export interface HajjFinancingProduct {
  id: number;
  title: string;
  logo: string;
  /** In rupiah, like the down payments that can be chosen. */
  total_amount: number | string;
  down_payments: number[];
  /** In months. */
  terms: number[];
  /** HTML. */
  disclaimer?: string | null;
  phone: string;
  email: string;
}
