/** How much of the cart the wallet can pay: all, a part, or nothing worth offering. */
export function walletOffer(balance: number, total: number): 'full' | 'part' | null {
  if (balance >= total) return 'full';
  return balance > 0 ? 'part' : null;
}
