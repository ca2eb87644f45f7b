import type { ModelClass } from '../base/base-model';
import { Money } from '../base/money';

type Pairs<Name extends string> = { readonly [N in Name]: Money | null } & {
  [N in `${Name}_amount`]?: number | null;
} & { [N in `${Name}_currency`]?: string | null };

/** As `withMoney`, for amounts that a record may lack: without a currency there is none, not even one of 0. */
export function withOptionalMoney<Base extends ModelClass, Name extends string>(base: Base, ...names: Name[]) {
  const extended = class extends base {};
  for (const name of names) {
    Object.defineProperty(extended.prototype, name, {
      get(this: Record<string, never>) {
        const currency = this[`${name}_currency`];
        return currency ? new Money(this[`${name}_amount`], currency) : null;
      },
    });
  }
  return extended as unknown as Base & ModelClass<Pairs<Name>>;
}
