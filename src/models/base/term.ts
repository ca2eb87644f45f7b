import type { ModelClass } from './base-model';

/** A duration: a number and the service's text for its unit. */
export class Term {
  constructor(
    readonly termValue?: number | null,
    readonly termUnit?: string | null,
  ) {}

  get term() {
    return this.termValue;
  }

  get unit() {
    return this.termUnit;
  }
}

type TermPairs<Name extends string> = Record<Name, Term> &
  Partial<Record<`${Name}_term`, number | null> & Record<`${Name}_unit`, string | null>>;

/** As `withMoney`, for a duration x that comes as `x_term` and `x_unit`. */
export function withTerm<Base extends ModelClass, Name extends string>(base: Base, ...names: Name[]) {
  const extended = class extends base {};
  for (const name of names) {
    Object.defineProperty(extended.prototype, name, {
      get(this: Record<string, never>) {
        return new Term(this[`${name}_term`], this[`${name}_unit`]);
      },
      set(this: Record<string, unknown>, term: Term) {
        this[`${name}_term`] = term.term;
        this[`${name}_unit`] = term.unit;
      },
    });
  }
  return extended as unknown as Base & ModelClass<TermPairs<Name>>;
}
