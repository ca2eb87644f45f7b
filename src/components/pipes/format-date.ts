export type DateLocale = 'id' | 'en-US';

type Part = (date: Date, locale: DateLocale) => string | number;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Each format is made once: that takes longer than all else in a row of a list. */
function inWords(options: Intl.DateTimeFormatOptions): Part {
  const formats: Partial<Record<DateLocale, Intl.DateTimeFormat>> = {};
  return (date, locale) => (formats[locale] ??= new Intl.DateTimeFormat(locale, options)).format(date);
}

const PARTS: Record<string, Part | undefined> = {
  fullDate: inWords({ dateStyle: 'full' }),
  longDate: inWords({ dateStyle: 'long' }),
  mediumDate: inWords({ dateStyle: 'medium' }),
  yyyy: (date) => date.getFullYear(),
  yy: (date) => twoDigits(date.getFullYear() % 100),
  MMMM: inWords({ month: 'long' }),
  MMM: inWords({ month: 'short' }),
  MM: (date) => twoDigits(date.getMonth() + 1),
  dd: (date) => twoDigits(date.getDate()),
  HH: (date) => twoDigits(date.getHours()),
  hh: (date) => twoDigits(date.getHours() % 12 || 12),
  mm: (date) => twoDigits(date.getMinutes()),
  ss: (date) => twoDigits(date.getSeconds()),
  a: (date) => (date.getHours() < 12 ? 'AM' : 'PM'),
};

/** A date with the parts that the format names, such as "longDate", "dd MMMM yyyy" or "mediumDate HH:mm:ss". */
export function formatDate(date: Date, format: string, locale: DateLocale): string {
  return format.replace(/[a-z]+/gi, (name) => String(PARTS[name]?.(date, locale) ?? name));
}
