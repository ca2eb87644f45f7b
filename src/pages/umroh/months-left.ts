/** From this month of the phone's calendar to that of a departure; less than 0 once it has passed. */
export function countMonth(month: number | string, year: number, today = new Date()): number {
  return Number(month) - (today.getMonth() + 1) + 12 * (year - today.getFullYear());
}
