/*
 * Checks what a page sees of a record through loads, failures, overtaken requests and a change of
 * user. `setUp` makes the record in an injection context and keeps a subject per request, which a
 * test answers by index; `state` reads value, loading, failed and outdated in that order. The last
 * comes from `PageParts`, which the records of one test share.
 */
import { TestBed } from '@angular/core/testing';
import { Subject, of } from 'rxjs';
import { MyLoading } from '../feedback/my-loading';
import { LoadedRecord, type LoadedRecordOptions } from './loaded-record';
import { MyStorage } from '../storage/my-storage';
import { PageParts } from './page-parts';

/** A record whose requests are answered by hand. */
function setUp(options?: LoadedRecordOptions) {
  const answers: Subject<string>[] = [];
  const fetch = () => {
    const answer = new Subject<string>();
    answers.push(answer);
    return answer;
  };
  const record = TestBed.runInInjectionContext(() => new LoadedRecord(fetch, options));
  const { outdated } = TestBed.inject(PageParts);
  // `load` passes a failure on, so it needs a handler here, or RxJS would report it as unhandled.
  const load = () => record.load().subscribe({ error: () => undefined });
  const state = () => [record.value(), record.loading(), record.failed(), outdated.any()];
  return { answers, load, record, state };
}

it('is unknown until it has come, and stays when only a refresh fails, which its page is told', () => {
  const { answers, load, state } = setUp();
  expect(state()).toEqual([undefined, false, false, false]);
  load();
  answers[0]!.error({ code: 500 });
  expect(state()).toEqual([undefined, false, true, false]);
  load();
  expect(state()).toEqual([undefined, true, false, false]);
  answers[1]!.next('a');
  answers[1]!.complete();
  load();
  expect(state()).toEqual(['a', true, false, false]);
  answers[2]!.error({ code: 500 });
  expect(state()).toEqual(['a', false, false, true]);
  load();
  expect(state()).toEqual(['a', true, false, false]);
  answers[3]!.next('b');
  // Loading ends with the stream, not with its first value, and this subject isn't completed.
  expect(state()).toEqual(['b', true, false, false]);
});

it('shows the overlay only while there is nothing to read', () => {
  const myLoading = TestBed.inject(MyLoading);
  const present = vi.spyOn(myLoading, 'present').mockReturnValue();
  const create = (aside: boolean) =>
    TestBed.runInInjectionContext(() => new LoadedRecord(() => myLoading.wrap(of('a')), { aside }));
  create(true).load().subscribe();
  expect(present).not.toHaveBeenCalled();
  const record = create(false);
  // This load has nothing to show yet and presents the overlay; the next finds 'a' there and is
  // spared it.
  record.load().subscribe();
  record.load().subscribe();
  expect(present).toHaveBeenCalledOnce();
});

it('drops what a newer load overtook, and what was asked for before it was forgotten', () => {
  const { answers, load, record, state } = setUp();
  load();
  load();
  answers[1]!.next('new');
  answers[0]!.next('old');
  expect(state()).toEqual(['new', true, false, false]);
  load();
  record.forget();
  // `forget` has ended the request, so this value reaches nobody, and loading is over without an
  // answer.
  answers[2]!.next('of another');
  expect(state()).toEqual([undefined, false, false, false]);
});

it('is emptied before another period, and is as old as what the app holds of it', () => {
  let month = 5;
  const ofMonth = setUp({ about: () => ({ month }) });
  ofMonth.load();
  ofMonth.answers[0]!.next('May');
  ofMonth.load();
  expect(ofMonth.record.value()).toBe('May');
  // `about` gives a new object each time, but its JSON is compared: the load before this kept
  // 'May', the next one empties the record.
  month = 6;
  ofMonth.load();
  ofMonth.answers[2]!.error({ code: 500 });
  expect(ofMonth.state()).toEqual([undefined, false, true, false]);

  let balance: number | null = null;
  const held = setUp({ held: () => balance });
  held.load();
  held.answers[0]!.error({ code: 500 });
  expect(held.record.failed()).toBe(true);
  // 0 counts as held, since only null and undefined mean that nothing is there. A failure now
  // marks the record as outdated instead of failed, though `value` stays undefined.
  balance = 0;
  held.load();
  held.answers[1]!.error({ code: 500 });
  expect(held.state()).toEqual([undefined, false, false, true]);
});

it("doesn't say to the next person what failed for the last, unless it is the same for everybody", () => {
  // Only a record with `held` heeds a change of user at all; `isPublic` then exempts the second
  // one.
  const records = [false, true].map((isPublic) => setUp({ held: () => null, isPublic }));
  const myStorage = TestBed.inject(MyStorage);
  myStorage.user = { id: 1 };
  for (const { answers, load } of records) {
    load();
    answers[0]!.error({ code: 500 });
  }
  myStorage.user = null;
  expect(records.map(({ record }) => record.failed())).toEqual([false, true]);
});
