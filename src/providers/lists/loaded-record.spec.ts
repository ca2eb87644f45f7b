import { Subject } from 'rxjs';
import { LoadedRecord } from './loaded-record';

/** A record whose requests are answered by hand. */
function setUp() {
  const answers: Subject<string>[] = [];
  const record = new LoadedRecord(() => {
    const answer = new Subject<string>();
    answers.push(answer);
    return answer;
  });
  const refresher = { complete: vi.fn() };
  const load = () => record.load(refresher).subscribe({ error: () => undefined });
  const state = () => [record.value(), record.loading(), record.failed()];
  return { answers, load, record, refresher, state };
}

it('is unknown until it has come, and stays when only a refresh fails', () => {
  const { answers, load, refresher, state } = setUp();
  expect(state()).toEqual([undefined, false, false]);
  load();
  answers[0]!.error({ code: 500 });
  expect([state(), refresher.complete.mock.calls.length]).toEqual([[undefined, false, true], 1]);
  load();
  expect(state()).toEqual([undefined, true, false]);
  answers[1]!.next('a');
  answers[1]!.complete();
  load();
  expect(state()).toEqual(['a', true, false]);
  answers[2]!.error({ code: 500 });
  expect(state()).toEqual(['a', false, true]);
});

it('drops what a newer load overtook, and what was asked for before it was forgotten', () => {
  const { answers, load, record, state } = setUp();
  load();
  load();
  answers[1]!.next('new');
  answers[0]!.next('old');
  expect(state()).toEqual(['new', true, false]);
  load();
  record.forget();
  answers[2]!.next('of another');
  expect(state()).toEqual([undefined, false, false]);
});
