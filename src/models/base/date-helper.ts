const FOUR_WEEKS = 28 * 24 * 60 * 60 * 1000;

const twoDigits = (value: number) => String(value).padStart(2, '0');

export const DateHelper = {
  /** The calendar date on this phone, such as 2021-03-04. */
  toISODateString(date: Date): string {
    return new Date(date.getTime() - date.getTimezoneOffset() * 60_000).toISOString().slice(0, 10);
  },

  /** Such as "2021-01-05 09:03:07 +7". */
  toDateWithTimezone(date: Date | null | undefined): string | null {
    if (!date) return null;
    const day = [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('-');
    const time = [date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':');
    const hours = -date.getTimezoneOffset() / 60;
    return `${day} ${time} ${hours > 0 ? '+' : '-'}${Math.abs(hours)}`;
  },

  /** Months of four weeks, at least one. */
  getMonthDuration(from: Date, to: Date): number {
    return Math.max(1, Math.round((to.getTime() - from.getTime()) / FOUR_WEEKS));
  },

  /** Reads a time of the services ("2021-03-04 10:20:30"), which iOS takes only with slashes; null when it is none. */
  iosDate(value: string | Date | null | undefined): Date | null {
    if (!value) return null;
    const date = value instanceof Date ? value : new Date(value.replaceAll('-', '/'));
    return Number.isNaN(date.getTime()) ? null : date;
  },
};
