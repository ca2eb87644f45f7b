const two = (value: number) => String(value).padStart(2, '0');

/** "2021-03-04", local time. */
export function day(date: Date): string {
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}

/** "2021-03-04 10:20:30", local time: the only form that the app reads. */
export function stamp(date: Date): string {
  return `${day(date)} ${two(date.getHours())}:${two(date.getMinutes())}:${two(date.getSeconds())}`;
}

export function addDays(date: Date, days: number): Date {
  const moved = new Date(date);
  moved.setDate(moved.getDate() + days);
  return moved;
}

/** The same day of a later month, or that month's last day. */
export function addMonths(date: Date, months: number): Date {
  const moved = new Date(date);
  moved.setDate(1);
  moved.setMonth(moved.getMonth() + months);
  const last = new Date(moved.getFullYear(), moved.getMonth() + 1, 0).getDate();
  moved.setDate(Math.min(date.getDate(), last));
  return moved;
}

/** An amount travels as two fields. */
export function money<N extends string>(name: N, amount: number) {
  return { [`${name}_amount`]: amount, [`${name}_currency`]: 'IDR' } as Record<`${N}_amount`, number> &
    Record<`${N}_currency`, string>;
}

/** A duration travels as two fields. */
export function term<N extends string>(name: N, value: number, unit = 'month') {
  return { [`${name}_term`]: value, [`${name}_unit`]: unit } as Record<`${N}_term`, number> &
    Record<`${N}_unit`, string>;
}

export const sum = <T>(rows: Iterable<T>, amount: (row: T) => number): number => {
  let total = 0;
  for (const row of rows) total += amount(row);
  return total;
};
