import { monthUntilToday, wholeMonth } from './period';

it.each([
  [new Date(2020, 1, 10, 0, 5), '2020-02-01', '2020-02-29', '2020-02-10'],
  [new Date(2021, 3, 1, 23, 55), '2021-04-01', '2021-04-30', '2021-04-01'],
  [new Date(2021, 11, 31), '2021-12-01', '2021-12-31', '2021-12-31'],
])('%s lies in a month of the calendar, whatever the time zone', (today, first, last, day) => {
  const stamp = (date: string) => `${date}T00:00:00.000Z`;
  expect(wholeMonth(today)).toEqual({ start_date: stamp(first), end_date: stamp(last) });
  expect(monthUntilToday(today)).toEqual({ start_date: stamp(first), end_date: stamp(day) });
});
