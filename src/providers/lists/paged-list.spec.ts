/*
 * Checks paging, retries and overtaken requests of a list. `setUp` files the page number of each
 * request with a subject, which a test answers by index and in the order it likes. A call of
 * `more` that asks for nothing leaves no entry, so the recorded pages show that too.
 */
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import type { PagedResult } from '../../models/base/pagination';
import { PagedList, type PagedListOptions } from './paged-list';

type Page = PagedResult<string>;

const page = (current_page: number, last_page: number, ...data: string[]): Page => ({
  pagination: { current_page, last_page },
  data,
});

/** A list whose requests are answered by hand. */
function setUp(options?: PagedListOptions<string>) {
  const requests: { page?: number; answer: Subject<Page> }[] = [];
  const fetchPage = (page?: number) => {
    const answer = new Subject<Page>();
    requests.push({ page, answer });
    return answer;
  };
  const list = TestBed.runInInjectionContext(() => new PagedList<string>(fetchPage, options));
  const answer = (request: number, result: Page) => {
    requests[request]!.answer.next(result);
    requests[request]!.answer.complete();
  };
  const quietly = { error: () => undefined };
  return {
    requests,
    list,
    answer,
    load: () => list.load().subscribe(quietly),
    more: () => list.more().subscribe(quietly),
  };
}

it('loads page by page up to the last one', () => {
  const { requests, list, answer, load, more } = setUp();
  // Before the first page both page numbers count as 0, so there is no more and this asks for
  // nothing.
  more();
  load();
  expect([list.loading(), list.hasMore()]).toEqual([true, false]);
  answer(0, page(1, 2, 'a'));
  expect([list.loading(), list.hasMore()]).toEqual([false, true]);
  more();
  // Nothing comes of it, since page 2 is still on its way.
  more();
  answer(1, page(2, 2, 'b'));
  expect([list.items(), list.hasMore()]).toEqual([['a', 'b'], false]);
  expect(requests.map((request) => request.page)).toEqual([undefined, 2]);
});

it('asks for a failed page again', () => {
  const { requests, list, answer, load, more } = setUp();
  load();
  answer(0, page(1, 3, 'a'));
  more();
  requests[1]!.answer.error({ code: 500 });
  expect([list.hasMore(), list.interrupted(), list.failed()]).toEqual([true, true, false]);
  // The current page is still 1 after the failure, so page 2 is asked for again; the request
  // clears `interrupted` as it begins.
  more();
  expect(list.interrupted()).toBe(false);
  expect(requests.map((request) => request.page)).toEqual([undefined, 2, 2]);
});

it('tells a first load that failed from an empty list, until the next one', () => {
  const { requests, list, answer, load } = setUp();
  load();
  requests[0]!.answer.error({ code: 500 });
  expect([list.failed(), list.loading()]).toEqual([true, false]);
  load();
  expect(list.failed()).toBe(false);
  // A page without rows still sets the current page, and that makes the list loaded.
  answer(1, page(1, 1));
  expect(list.failed()).toBe(false);
});

it('drops what a newer first load overtook', () => {
  const { requests, list, answer, load, more } = setUp();
  load();
  answer(0, page(1, 3, 'old'));
  more();
  load();
  load();
  answer(3, page(1, 1, 'new'));
  // Each load ended what ran before it, so requests 1 and 2 touch neither the rows nor the page
  // numbers.
  answer(1, page(2, 3, 'old'));
  answer(2, page(1, 3, 'old'));
  expect([requests.length, list.items(), list.loading(), list.hasMore()]).toEqual([4, ['new'], false, false]);
});

it('can start with page 1 and end after the last page', () => {
  const { requests, list, answer, load, more } = setUp({ startsWithPage1: true, endsAfterLast: true });
  load();
  answer(0, page(1, 1, 'a'));
  // Page 1 of 1 isn't the end here: 1 <= 1 still means more, and only page 2 of 1 ends the list.
  more();
  answer(1, page(2, 1));
  expect([list.items(), list.hasMore()]).toEqual([['a'], false]);
  load();
  expect(requests.map((request) => request.page)).toEqual([1, 2, 1]);
});

it('keeps its rows while it is loaded anew and when that fails, and none of another tab', () => {
  let tab = 'paid';
  const { requests, list, answer, load, more } = setUp({ about: () => tab });
  load();
  answer(0, page(1, 3, 'a'));
  load();
  requests[1]!.answer.error({ code: 500 });
  expect([list.items(), list.failed()]).toEqual([['a'], false]);
  // The failed refresh left page 1 of 3 in place, so this goes on with page 2.
  more();
  answer(2, page(2, 3, 'b'));
  expect(list.items()).toEqual(['a', 'b']);

  // Another subject empties rows and page numbers as the load begins, so its failure counts as
  // that of a first load.
  tab = 'sent';
  load();
  expect([list.items(), list.loaded(), list.loading()]).toEqual([[], false, true]);
  requests[3]!.answer.error({ code: 500 });
  expect([list.items(), list.failed()]).toEqual([[], true]);
});
