/**
 * Lists the virtual accounts a lender can pay through, each with the fee that an order adds when
 * the wallet falls short.
 */
export interface PaymentMethod {
  id: number;
  name: string;
  biller: string;
  fee: number;
}

/**
 * The biller comes from the name: BNI Virtual Account becomes bni_virtual_account.
 */
const method = (id: number, name: string, fee: number): PaymentMethod => ({
  id,
  name,
  biller: name.toLowerCase().replace(/\W+/g, '_'),
  fee,
});

/** Virtual accounts. */
export const paymentMethods = [
  method(21, 'BNI Virtual Account', 3_000),
  method(22, 'BRI Virtual Account', 4_000),
  method(23, 'Mandiri Virtual Account', 4_500),
  method(24, 'BSI Virtual Account', 0),
  method(25, 'Permata Virtual Account', 4_000),
];
