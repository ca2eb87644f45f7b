/** The digits of an amount that somebody types, with the points between the thousands. What follows a comma are cents. */
export const format = (text?: string | null): string => unFormat(text).replace(/\B(?=(\d{3})+$)/g, '.');

/** The digits alone, as the service reads them. */
export const unFormat = (text?: string | null): string =>
  (text ?? '').replace(/,.*/, '').replace(/\D/g, '').replace(/^0+/, '');

/** A whole amount of the service, which comes with its cents: 750000.00 is 750.000. */
export const textOf = (amount?: number | string | null): string => format(String(amount ?? '').split('.')[0]);
