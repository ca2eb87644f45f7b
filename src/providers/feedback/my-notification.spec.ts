import { TestBed } from '@angular/core/testing';
import type { ToastOptions } from '@ionic/core/components';
import { catchError, firstValueFrom, throwError } from 'rxjs';
import { MyNotification } from './my-notification';

const toasts: ToastOptions[] = [];
const dismiss = vi.hoisted(() => vi.fn(() => Promise.resolve(true)));

vi.mock('@ionic/angular/toast-controller', () => ({
  ToastController: class {
    create(toast: ToastOptions) {
      toasts.push(toast);
      return Promise.resolve({ present: () => Promise.resolve(), onDidDismiss: () => Promise.resolve(), dismiss });
    }
  },
}));

beforeEach(() => (toasts.length = 0));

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
  await vi.waitFor(() => expect(toasts).toHaveLength(1));
  expect(toasts[0]).toMatchObject({ message: text, cssClass: 'toast-error', duration: 3000, position: 'top' });
});

it('tells a success and calls back when the toast has closed', async () => {
  const notificator = TestBed.inject(MyNotification);
  const handler = vi.fn();
  notificator.responseHandlerToast({ message: 'Berhasil', handler })({});
  await vi.waitFor(() => expect(handler).toHaveBeenCalledOnce());
  expect(toasts[0]).toMatchObject({ message: 'Berhasil', cssClass: 'toast-success' });
});

it('skips the steps of a path that lead to nothing', () => {
  const notificator = TestBed.inject(MyNotification);
  const error = { message: 'X', data: { message: '' } };
  expect(
    ['message', 'error.message', '', 'data.message'].map((path) => notificator.fieldToMessage(error, path)),
  ).toEqual(['X', 'X', error, error.data]);
});
