import type { ModelClass } from './base-model';
import { toFloat } from './to-number';

const SYMBOLS: Record<string, string | undefined> = { IDR: 'Rp' };

export class Money {
  readonly MAPS = SYMBOLS;
  readonly amount?: number | null;
  readonly currency?: string;

  /**
   * Services also send the amount as a text. `code` is a currency code; the symbol itself, which a record holds once an
   * amount was assigned to it, also does.
   */
  constructor(amount?: number | string | null, code?: string | null) {
    this.amount = typeof amount === 'string' ? (amount ? Number(amount) : null) : amount;
    this.currency = Object.values(SYMBOLS).find((symbol) => symbol === code) ?? SYMBOLS[code ?? ''];
  }

  times(count: number): Money {
    return new Money(this.amount == null ? this.amount : toFloat(this.amount) * count, this.currency);
  }
}

export enum CurrencyCode {
  IDR = 'IDR',
  USD = 'USD',
  EUR = 'EUR',
}

type MoneyPairs<Names extends Record<string, string>> = Record<keyof Names, Money> &
  Partial<
    Record<`${Names[keyof Names]}_amount`, number | null> & Record<`${Names[keyof Names]}_currency`, string | null>
  >;

/**
 * Services send an amount x as `x_amount` and `x_currency`. The class that this returns also has it as `x`, a `Money`:
 * `class Wallet extends withMoney(PlainModel, 'balance') {}`.
 */
export function withMoney<Base extends ModelClass, Name extends string>(base: Base, ...names: Name[]) {
  return withNamedMoney(base, Object.fromEntries(names.map((name) => [name, name])) as { [N in Name]: N });
}

/** As `withMoney`, for amounts that have another name here than at the service: `{ bill: 'bill_amount' }`. */
export function withNamedMoney<Base extends ModelClass, const Names extends Record<string, string>>(
  base: Base,
  names: Names,
) {
  const extended = class extends base {};
  for (const [name, field] of Object.entries(names)) {
    Object.defineProperty(extended.prototype, name, {
      get(this: Record<string, never>) {
        return new Money(this[`${field}_amount`], this[`${field}_currency`]);
      },
      set(this: Record<string, unknown>, money: Money) {
        this[`${field}_amount`] = money.amount;
        this[`${field}_currency`] = money.currency;
      },
    });
  }
  return extended as unknown as Base & ModelClass<MoneyPairs<Names>>;
}
