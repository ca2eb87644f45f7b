import { Subject } from 'rxjs';
import type { PagedResult } from '../../models/base/pagination';
import { FilteredList, type ListQuery } from './filtered-list';

/** A list whose requests are answered by hand. */
function setUp() {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const requests: (ListQuery<string> & { answer: Subject<PagedResult<string>> })[] = [];
  const list = new FilteredList<string>(
    (query) => {
      const answer = new Subject<PagedResult<string>>();
      requests.push({ ...query, answer });
      return answer;
    },
    { keepsItems: true },
  );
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
  list.keyword.setValue(null); // the field's first report
  wait(1);
  expect(asked()).toEqual(['all//1']);
  answer(0, 'a');

  const pull = { complete: vi.fn() };
  list.load(pull).subscribe();
  list.keyword.setValue('b');
  expect([list.loading(), pull.complete.mock.calls.length]).toEqual([true, 0]);
  wait(500);
  expect([asked().slice(1), pull.complete.mock.calls.length]).toEqual([['all/b/1'], 1]);

  list.keyword.setValue('c');
  list.choose('sent');
  expect(asked().slice(2)).toEqual(['sent/c/1']);
  wait(500);
  expect(asked()).toHaveLength(3);

  following.unsubscribe();
  expect(list.loading()).toBe(false);
  list.choose();
  list.load(pull).subscribe();
  expect(list.filter()).toBeUndefined();
});

it('never shows rows of another tab or keyword, whichever answer comes last', () => {
  const { list, asked, requests, answer, wait } = setUp();
  list.follow().subscribe();
  wait(500);
  answer(0, 'all');
  list.more().subscribe();
  list.choose('sent');
  list.choose('paid');
  answer(3, 'paid');
  answer(1, 'all, page 2');
  answer(2, 'sent');
  expect([list.items(), asked()]).toEqual([['paid'], ['all//1', 'all//2', 'sent//1', 'paid//1']]);

  list.choose('lost');
  requests[4]!.answer.error({ code: 500 });
  expect([list.items(), list.loading()]).toEqual([['paid'], false]);
  list.choose('sent');
  answer(5, 'sent');
  expect(list.items()).toEqual(['sent']);
});
