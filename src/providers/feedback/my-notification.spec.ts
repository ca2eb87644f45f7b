/*
 * Checks which toasts are made, with what text, and how long each is in sight. The Ionic
 * controller is replaced by one that keeps the options of each toast it creates and a list of the
 * messages now visible. The fake clock then steps around the two times that matter: 3000 ms until
 * a toast closes by itself and 1500 ms before the next may take its place.
 */
import { TestBed } from '@angular/core/testing';
import type { ToastOptions } from '@ionic/core/components';
import { catchError, firstValueFrom, throwError } from 'rxjs';
import { MyNotification } from './my-notification';
import { TapGuard } from './tap-guard';

/**
 * Every toast created, while `inSight` holds just those that are open at the moment.
 */
const toasts: ToastOptions[] = [];
const inSight: unknown[] = [];

vi.mock('@ionic/angular/toast-controller', () => ({
  ToastController: class {
    create(toast: ToastOptions) {
      toasts.push(toast);
      const { message, duration } = toast;
      let close: () => void;
      // Settles once, so a toast that is closed by hand and later by its timer leaves the list a
      // single time.
      const closed = new Promise<void>((done) => (close = done)).then(() => {
        inSight.splice(inSight.indexOf(message), 1);
      });
      return Promise.resolve({
        present: () => {
          inSight.push(message);
          if (duration) setTimeout(close, duration);
          return Promise.resolve();
        },
        onWillDismiss: () => closed,
        onDidDismiss: () => closed,
        dismiss: () => Promise.resolve(close()),
      });
    }
  },
}));

beforeEach(() => {
  vi.useFakeTimers();
  // Emptied in place, because the mocked controller writes to these same arrays.
  toasts.length = inSight.length = 0;
});
afterEach(() => vi.useRealTimers());

// Each row gives the error, extra options and the expected text. A plain object may supply its own
// message; an `Error` instance never does, and the connection text stands in for it.
it.each([
  ['the words of the service', { message: 'Saldo kurang', code: 422 }, {}, 'Saldo kurang'],
  ['a time-out', { message: 'Timeout' }, {}, 'Timeout'],
  ['a fixed text', { message: 'X' }, { message: 'Could not load banks' }, 'Could not load banks'],
  [
    'no technical text',
    new SyntaxError('Unexpected token < in https://api.qirana.id'),
    {},
    'Harap Periksa Koneksi Kamu',
  ],
  ['a lost line', { code: 0, status: 0 }, {}, 'Harap Periksa Koneksi Kamu'],
])('tells %s and passes the error on', async (_, error, options, text) => {
  const notificator = TestBed.inject(MyNotification);
  const request = throwError(() => error as unknown).pipe(
    catchError(notificator.errorHandlerToast({ field: 'message', ...options })),
  );
  await expect(firstValueFrom(request)).rejects.toBe(error);
  // Moves no time, but lets the promises run through which a toast is loaded and created.
  await vi.advanceTimersByTimeAsync(0);
  expect(toasts).toHaveLength(1);
  expect(toasts[0]).toMatchObject({ message: text, cssClass: 'toast-error', duration: 3000, position: 'top' });
});

it('tells nothing of a failure that is told in another way', async () => {
  const notificator = TestBed.inject(MyNotification);
  const failures = [{ code: 500 }, { code: 503 }];
  // The toast is asked for when the handler is called; the stream it returns needn't be subscribed
  // to.
  for (const failure of failures) notificator.errorHandlerToast({ message: `Error ${failure.code}` })(failure);
  // Taken back before its turn comes, so this toast is never created. The error below is marked as
  // told and asks for none.
  notificator.takeBack(failures[0]);
  notificator.errorHandlerToast({ message: 'Error 401' })({ code: 401, isTold: true });
  await vi.advanceTimersByTimeAsync(5000);
  expect(toasts.map(({ message }) => message)).toEqual(['Error 503']);
});

it('tells a success and calls back when the toast has closed', async () => {
  const notificator = TestBed.inject(MyNotification);
  const handler = vi.fn();
  notificator.responseHandlerToast({ message: 'Berhasil', handler })({});
  await vi.advanceTimersByTimeAsync(2900);
  expect(handler).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(100);
  expect(handler).toHaveBeenCalledOnce();
  expect(toasts[0]).toMatchObject({ message: 'Berhasil', cssClass: 'toast-success' });
});

it('shows one after the other, each long enough to be read and none twice, and closes what is over', async () => {
  const notificator = TestBed.inject(MyNotification);
  const seen = async (milliseconds: number) => {
    await vi.advanceTimersByTimeAsync(milliseconds);
    return [...inSight];
  };
  // With a duration of 0 it has no timer and stays until `close` is called.
  const close = notificator.showToast({ message: 'Memeriksa', duration: 0 });
  // The second "Gagal" equals the latest toast, which isn't closed yet, and is dropped. That makes
  // three toasts from four calls.
  for (const message of ['Gagal', 'Gagal', 'Berhasil']) notificator.showToast({ message });
  expect(await seen(0)).toEqual(['Memeriksa']);
  close();
  expect(await seen(0)).toEqual(['Gagal']);
  // "Gagal" has the place to itself for 1500 ms; then "Berhasil" closes it, well before its own
  // 3000 ms are over.
  expect(await seen(1400)).toEqual(['Gagal']);
  expect(await seen(100)).toEqual(['Berhasil']);
  expect(await seen(3000)).toEqual([]);
  expect(toasts).toHaveLength(3);
});

it('makes way for a page that is opened once it could be read, and stays when it comes together with one', async () => {
  const notificator = TestBed.inject(MyNotification);
  const { turned$ } = TestBed.inject(TapGuard);
  const seen = async (milliseconds: number) => {
    await vi.advanceTimersByTimeAsync(milliseconds);
    return [...inSight];
  };
  notificator.showToast({ message: 'Tersimpan' });
  // The toast isn't on screen yet, so it belongs to the page that comes with it and keeps its full
  // time.
  turned$.next();
  expect(await seen(2900)).toEqual(['Tersimpan']);
  notificator.showToast({ message: 'Gagal' });
  await seen(100);
  // "Gagal" came at 2900 ms and the page turns at 3000. It may be read until 4400, so it is still
  // there at 4300 and gone 100 ms later.
  turned$.next();
  expect(await seen(1300)).toEqual(['Gagal']);
  expect(await seen(100)).toEqual([]);
});

// For "error.message" there is no `error` step, so the search stays at the whole object and finds
// its `message`, "X".
it('skips the steps of a path that lead to nothing', () => {
  const notificator = TestBed.inject(MyNotification);
  const error = { message: 'X', data: { message: '' } };
  expect(
    ['message', 'error.message', '', 'data.message'].map((path) => notificator.fieldToMessage(error, path)),
  ).toEqual(['X', 'X', error, error.data]);
});
