/** How many digits stand before the comma at least, and behind it at least and at most: "1.0-2". */
export type Digits = `${number}.${number}-${number}`;

/** Each format is made once: that takes longer than all else in a row of a list. */
const formats = new Map<Digits, Intl.NumberFormat>();

/** A number as Indonesians write it: 12.500,5. */
export function formatNumber(value: number, digits: Digits = '1.0-0'): string {
  // the first format takes longer than all else on the first screen, where whole amounts only need their points
  if (Number.isSafeInteger(value) && digits.startsWith('1.0-')) return `${value}`.replace(/\B(?=(\d{3})+$)/g, '.');
  let format = formats.get(digits);
  if (!format) {
    const [minimumIntegerDigits, minimumFractionDigits, maximumFractionDigits] = digits.split(/\D/).map(Number);
    format = new Intl.NumberFormat('id', {
      minimumIntegerDigits,
      minimumFractionDigits,
      maximumFractionDigits,
      signDisplay: 'negative', // no "-0"
    });
    formats.set(digits, format);
  }
  return format.format(value);
}

/** The same with the currency before its digits: Rp12.500, -Rp12.500. */
export function formatAmount(amount: number, currency: string, digits?: Digits): string {
  return formatNumber(amount, digits).replace(/\d/, (first) => currency + first);
}
