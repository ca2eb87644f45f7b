/*
 * Checks the border between full and part, and an empty wallet.
 */
import { walletOffer } from './wallet-offer';

it.each([
  [500_000, 500_000, 'full'],
  [499_999, 500_000, 'part'],
  [0, 500_000, null],
])('offers a wallet of %i for a cart of %i', (balance, total, offer) => {
  expect(walletOffer(balance, total)).toBe(offer);
});
