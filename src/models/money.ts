import type { ModelClass } from './base-model';

const SYMBOLS: Record<string, string | undefined> = { IDR: 'Rp' };

export class Money {
  readonly MAPS = SYMBOLS;
  readonly currency?: string;

  /** `code` is a currency code; the symbol itself, which a record holds once an amount was assigned to it, also does. */
  constructor(
    readonly amount?: number | null,
    code?: string | null,
  ) {
    this.currency = Object.values(SYMBOLS).find((symbol) => symbol === code) ?? SYMBOLS[code ?? ''];
  }
}

export enum CurrencyCode {
  IDR = 'IDR',
  USD = 'USD',
  EUR = 'EUR',
}

type MoneyPairs<Name extends string> = Record<Name, Money> &
  Partial<Record<`${Name}_amount`, number | null> & Record<`${Name}_currency`, string | null>>;

/**
 * Services send an amount x as `x_amount` and `x_currency`. The class that this returns also has it as `x`, a `Money`:
 * `class Wallet extends withMoney(PlainModel, 'balance') {}`.
 */
export function withMoney<Base extends ModelClass, Name extends string>(base: Base, ...names: Name[]) {
  const extended = class extends base {};
  for (const name of names) {
    Object.defineProperty(extended.prototype, name, {
      get(this: Record<string, never>) {
        return new Money(this[`${name}_amount`], this[`${name}_currency`]);
      },
      set(this: Record<string, unknown>, money: Money) {
        this[`${name}_amount`] = money.amount;
        this[`${name}_currency`] = money.currency;
      },
    });
  }
  return extended as unknown as Base & ModelClass<MoneyPairs<Name>>;
}
