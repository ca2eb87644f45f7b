import { DateHelper } from './date-helper';

/** The first and the last day whose movements are asked for. */
export interface Period {
  start_date: string;
  end_date: string;
}

/** A day such as "2021-03-04" as the service reads it: a day of the phone's calendar, though it looks like a time. */
export const toStamp = (day: string) => `${day}T00:00:00.000Z`;

/** The day of such a text, which no time zone shifts. */
export const toDay = (stamp: string) => stamp.slice(0, 10);

const period = (first: Date, last: Date): Period => ({
  start_date: toStamp(DateHelper.toISODateString(first)),
  end_date: toStamp(DateHelper.toISODateString(last)),
});

export function wholeMonth(today = new Date()): Period {
  const [year, month] = [today.getFullYear(), today.getMonth()];
  return period(new Date(year, month, 1), new Date(year, month + 1, 0));
}

export function monthUntilToday(today = new Date()): Period {
  return period(new Date(today.getFullYear(), today.getMonth(), 1), today);
}
