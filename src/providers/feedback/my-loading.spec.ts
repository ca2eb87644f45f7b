/*
 * Checks when the loading overlay appears and goes, and which taps get through meanwhile. The
 * Ionic controller is replaced by one that records the state of each overlay, and a fake clock is
 * moved past the limits of the service: 1000 ms of patience, 2000 ms after a tap and 30 seconds at
 * most. Most steps go 50 ms beyond a limit, so that the promises behind the timer have settled
 * too. The later group clicks on a small page to bring the tap guard into play.
 */
import { TestBed } from '@angular/core/testing';
import type { LoadingOptions } from '@ionic/core/components';
import { NEVER, Subject, lastValueFrom, of, throwError } from 'rxjs';
import { MyStorage } from '../storage/my-storage';
import { MyLoading } from './my-loading';
import { TapGuard } from './tap-guard';

const overlays: { message: LoadingOptions['message']; state: string }[] = [];
const states = () => overlays.map(({ state }) => state);

// Vitest lifts this call above the imports, so the factory may touch `overlays` only within
// `create`, which runs after the array exists.
vi.mock('@ionic/angular/loading-controller', () => ({
  LoadingController: class {
    create({ message }: LoadingOptions) {
      const overlay = { message, state: 'made' };
      overlays.push(overlay);
      // Makes a method that records the new state when it is called, not when the overlay is
      // built.
      const become = (state: string) => () => Promise.resolve(void (overlay.state = state));
      return Promise.resolve({ present: become('shown'), dismiss: become('closed'), remove: become('removed') });
    }
  },
}));

const after = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

async function setUp() {
  const myStorage = TestBed.inject(MyStorage);
  // Awaited while the real timers still run; the clock is faked only afterwards.
  await myStorage.ready();
  vi.useFakeTimers();
  overlays.length = 0;
  return { myStorage, myLoading: TestBed.inject(MyLoading) };
}

afterEach(() => vi.useRealTimers());

it('is shown when a stream is wrapped, once for all, until any of them answers', async () => {
  const { myLoading } = await setUp();
  const answers = new Subject();
  // Not subscribed to: wrapping alone has to bring up the overlay.
  myLoading.wrap(NEVER);
  myLoading.wrap(answers).subscribe();
  await after(1050);
  expect(states()).toEqual(['shown']);
  answers.next('first');
  await after(1050);
  expect(states()).toEqual(['closed']);
  myLoading.wrap(NEVER);
  // This stream has already answered once, so its later values must not close the overlay that a
  // newer request has opened.
  answers.next('later');
  await after(1050);
  expect(states()).toEqual(['closed', 'shown']);
});

// The requests start at 0, 700 and 1400 ms, and each restarts the patience. At 2100 ms nothing is
// there yet; the overlay is due at 2400 and seen at 2450.
it('waits anew for each further request', async () => {
  const { myLoading } = await setUp();
  for (let request = 0; request < 3; request++) {
    myLoading.wrap(NEVER);
    await after(700);
  }
  expect(states()).toEqual([]);
  await after(350);
  expect(states()).toEqual(['shown']);
});

it('stays away from requests that nobody waits for', async () => {
  const { myLoading } = await setUp();
  myLoading.spare(() => {
    // The inner call must restore the silence of the outer one instead of ending it, or the next
    // `wrap` would show the overlay.
    myLoading.spare(() => undefined);
    myLoading.wrap(NEVER).subscribe();
  });
  await after(1050);
  expect(states()).toEqual([]);
  myLoading.wrap(NEVER);
  await after(1050);
  expect(states()).toEqual(['shown']);
});

// The second call at 20 seconds moves the limit from 30 to 50, so the overlay is still there at
// 40.
it('closes 30 seconds after the latest call', async () => {
  const { myLoading } = await setUp();
  myLoading.wrap(NEVER);
  await after(20_000);
  myLoading.wrap(NEVER);
  await after(20_000);
  expect(states()).toEqual(['shown']);
  await after(10_000);
  expect(states()).toEqual(['closed']);
});

// The error comes on subscription, which ends the wait before any overlay is made.
it('never appears when the answer is faster than the overlay', async () => {
  const { myLoading } = await setUp();
  myLoading.wrap(throwError(() => ({ code: 500 }))).subscribe({ error: () => undefined });
  await after(1050);
  expect(states()).not.toContain('shown');
});

it('closes when the page that waits is left', async () => {
  const { myLoading } = await setUp();
  const waiting = myLoading.wrap(NEVER).subscribe();
  await after(1050);
  // Unsubscribing counts as an answer, since `NEVER` would otherwise hold the overlay until the
  // time limit.
  waiting.unsubscribe();
  await after(1050);
  expect(states()).toEqual(['closed']);
});

it('stays away from a page that comes while the last one still loads, and waits anew for its own requests', async () => {
  const { myLoading } = await setUp();
  myLoading.wrap(NEVER).subscribe();
  await after(900);
  // The new page dismisses the first wait at 900 ms. Its own request starts at 1200, so the
  // overlay is due at 2200: absent at 2100, shown at 2250.
  TestBed.inject(TapGuard).turned$.next();
  await after(300);
  myLoading.wrap(NEVER).subscribe();
  await after(900);
  expect(states()).toEqual([]);
  await after(150);
  expect(states()).toEqual(['shown']);
});

it('speaks the language in use', async () => {
  const { myStorage, myLoading } = await setUp();
  myStorage.language = 'EN';
  myLoading.present();
  await after(1050);
  expect(overlays[0]?.message).toBe('Loading, please wait...');
});

describe('after a tap', () => {
  async function setUpPage() {
    document.body.innerHTML = '<ion-app><main><ion-button><b>Lanjut</b></ion-button><a>Lain</a></main></ion-app>';
    const { myLoading } = await setUp();
    const taps: string[] = [];
    const requests: Subject<unknown>[] = [];
    // Each click that gets past the tap guard leaves its text in `taps` and starts a request of
    // its own, which the test ends by hand.
    document.querySelector('main')!.onclick = ({ target }) => {
      taps.push((target as Element).textContent);
      requests.push(new Subject());
      myLoading.wrap(requests.at(-1)!).subscribe({ error: () => undefined });
    };
    const tap = async (selector: string) => {
      document.querySelector<HTMLElement>(selector)!.click();
      await after(60);
    };
    return { myLoading, taps, requests, tap };
  }

  it('takes all further taps, also while another request is under way', async () => {
    const { myLoading, taps, requests, tap } = await setUpPage();
    myLoading.wrap(NEVER).subscribe();
    await after(60);
    await tap('b');
    await tap('ion-button');
    await tap('a');
    expect(taps).toEqual(['Lanjut']);
    // The failure dismisses the overlay that was still waiting, and with it the block on the whole
    // page.
    requests[0]!.error({ code: 422 });
    await after(0);
    await tap('a');
    expect(taps).toEqual(['Lanjut', 'Lain']);
  });

  it('leaves the answer more time, since the control shows that it is awaited', async () => {
    const { tap } = await setUpPage();
    // The tap itself takes 60 ms, so the checks fall at 1960 and 2060 ms, on either side of the
    // 2000 ms.
    await tap('b');
    await after(1900);
    expect(states()).toEqual([]);
    await after(100);
    expect(states()).toEqual(['shown']);
  });

  it('keeps the tapped control shut until its own request has ended', async () => {
    const { myLoading, taps, requests, tap } = await setUpPage();
    await tap('b');
    // Another stream's answer takes the overlay down and opens the page again, but the button
    // stays held by its own unfinished request. That is why the link works next and the button
    // doesn't.
    myLoading.wrap(of('another answer')).subscribe();
    await after(0);
    await tap('ion-button');
    await tap('a');
    expect(taps).toEqual(['Lanjut', 'Lain']);
    // The request of the link has to end as well, because its tap has shut the page anew.
    for (const request of requests) {
      request.next('done');
      request.complete();
    }
    await after(0);
    await tap('ion-button');
    expect(taps).toEqual(['Lanjut', 'Lain', 'Lanjut']);
  });

  it('tells it at the control until the page has come that the answer leads to', async () => {
    const { requests, tap } = await setUpPage();
    const isMarked = () => !!document.querySelector('ion-button.under-way');
    await tap('b');
    expect(isMarked()).toBe(true);
    const page = new Subject<void>();
    requests[0]!.complete();
    // Begun right after the request completes, so the guard passes from the request to the page
    // and the button stays marked until that page has come.
    void TestBed.inject(TapGuard).coverAll(() => lastValueFrom(page, { defaultValue: undefined }));
    await after(500);
    expect(isMarked()).toBe(true);
    page.complete();
    await after(0);
    expect(isMarked()).toBe(false);
  });
});
