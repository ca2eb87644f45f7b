/*
 * Drives a followed list with fake time and requests that are answered by hand. Each call of
 * `fetch` files its query with a subject, so a test picks the order of the answers by the index of
 * the request, and `asked` tells what was requested as filter/keyword/page.
 */
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import type { PagedResult } from '../../models/base/pagination';
import { FilteredList, type ListQuery } from './filtered-list';

/** A list whose requests are answered by hand. */
function setUp() {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const requests: (ListQuery<string> & { answer: Subject<PagedResult<string>> })[] = [];
  const fetch = (query: ListQuery<string>) => {
    const answer = new Subject<PagedResult<string>>();
    requests.push({ ...query, answer });
    return answer;
  };
  const list = TestBed.runInInjectionContext(() => new FilteredList<string>(fetch));
  const answer = (request: number, ...data: string[]) => {
    requests[request]!.answer.next({ pagination: { current_page: 1, last_page: 2 }, data });
    requests[request]!.answer.complete();
  };
  const asked = () => requests.map(({ filter = 'all', keyword, page = 1 }) => `${filter}/${keyword}/${page}`);
  return { list, requests, answer, asked, wait: (time: number) => vi.advanceTimersByTime(time) };
}

it('loads after a pause, at once for another tab, and once for several things asked for meanwhile', () => {
  const { list, asked, answer, wait } = setUp();
  const following = list.follow().subscribe();
  expect([list.loading(), asked()]).toEqual([true, []]);
  wait(499);
  // `null` counts as no change of the keyword, so the pause isn't begun again and ends 1 ms later.
  list.keyword.setValue(null); // the field's first report
  wait(1);
  expect(asked()).toEqual(['all//1']);
  answer(0, 'a');

  list.keyword.setValue('b');
  list.keyword.setValue('bc');
  wait(500);
  list.keyword.setValue('c');
  // Loads without a pause and drops the one that 'c' began; the `load` after it goes the same way
  // and asks again. The 500 ms that follow add nothing.
  list.choose('sent');
  list.load().subscribe();
  wait(500);
  expect(asked().slice(1)).toEqual(['all/bc/1', 'sent/c/1', 'sent/c/1']);

  following.unsubscribe();
  expect(list.loading()).toBe(false);
  list.choose();
  expect(list.filter()).toBeUndefined();
});

it('never shows rows of another tab or keyword, whichever answer comes last', () => {
  const { list, asked, requests, answer, wait } = setUp();
  list.follow().subscribe();
  wait(500);
  answer(0, 'all');
  list.more().subscribe();
  // Overtakes page 2 of the former tab, as the next choice overtakes this one: requests 1 and 2
  // have no reader left when they are answered.
  list.choose('sent');
  list.choose('paid');
  answer(3, 'paid');
  answer(1, 'all, page 2');
  answer(2, 'sent');
  expect([list.items(), asked()]).toEqual([['paid'], ['all//1', 'all//2', 'sent//1', 'paid//1']]);

  list.choose('lost');
  // The failure is caught inside the followed stream, so the next choice still loads.
  requests[4]!.answer.error({ code: 500 });
  expect([list.items(), list.failed(), list.loading()]).toEqual([[], true, false]);
  list.choose('sent');
  answer(5, 'sent');
  expect(list.items()).toEqual(['sent']);
});
