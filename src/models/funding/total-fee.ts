/*
 * Adds up the fees of an order or a cart summary as one Money.
 */
import { Money } from '../base/money';
import { toFloat } from '../base/to-number';
import type { Order, OrderSummary } from './order';

/** All that an order costs beside the fundings themselves, without the tax. */
export function totalFee(charges: Order | OrderSummary): Money {
  // The first two count only with a currency, the signature fee only with an amount.
  const charged = [
    charges.fee_currency && charges.fee,
    charges.payment_fee_currency && charges.paymentFee,
    charges.total_digisign_fee_amount && charges.totalDigisignFee,
  ].filter((fee) => fee instanceof Money);
  const total = [...charged, charges.totalRdlFee].reduce((sum, { amount }) => sum + toFloat(amount), 0);
  // Without any of these three, the bill gives the currency.
  return new Money(total, (charged[0] ?? charges.bill).currency);
}
