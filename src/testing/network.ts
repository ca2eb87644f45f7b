import { TestBed } from '@angular/core/testing';
import { MyLoading } from '../providers/feedback/my-loading';
import { MyNotification, type ToastOptions } from '../providers/feedback/my-notification';
import { ModalRegistry } from '../providers/navigation/modal-registry';
import { MyStorage } from '../providers/storage/my-storage';

export const page = (...data: unknown[]) => ({ pagination: { current_page: 1, last_page: 1 }, data });
export const refusal = (message: string, status = 422) => Response.json({ message }, { status });

/**
 * Stands in for the main service, with lender 7 signed in. "GET /banks" leads to the data of the answer, to a
 * `Response`, to an `Error` for a lost line, or to a function that gives one of these. Modals close at once, each
 * with its result, if any.
 */
export async function serve(answers: Record<string, unknown>, results: Record<string, unknown> = {}) {
  onTestFinished(() => void vi.unstubAllGlobals());
  const requests: string[] = [];
  const toasts: (string | undefined)[] = [];
  const pages: string[] = [];
  vi.stubGlobal('fetch', (url: string, { method = 'GET', body }: RequestInit = {}) => {
    const request = `${method} ${decodeURIComponent(url.replace(/^.*\/v\d(?=\/)/, ''))}`;
    requests.push(typeof body === 'string' ? `${request} ${body}` : request);
    const found = answers[request.replace(/\?.*/, '')];
    const answer = typeof found === 'function' ? (found as () => unknown)() : found;
    if (answer instanceof Error) return Promise.reject(answer);
    if (answer instanceof Response) return Promise.resolve(answer.clone());
    const { pagination, data } = Object(answer) as { pagination?: object; data?: unknown };
    return Promise.resolve(Response.json(pagination ? { data, meta: { pagination } } : { data: answer, meta: {} }));
  });
  const open = (name: string) => {
    pages.push(name);
    return Promise.resolve(results[name]);
  };
  const create = (name: string) => {
    const closed = open(name).then((data) => ({ data }));
    return Promise.resolve({ present: () => Promise.resolve(), onDidDismiss: () => closed });
  };
  const myLoading = {
    wrap: (stream: unknown) => stream,
    spare: (begin: () => void) => begin(),
    present: () => undefined,
    dismiss: () => undefined,
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: MyLoading, useValue: myLoading },
      { provide: ModalRegistry, useValue: { create, open } },
    ],
  });
  const notification = TestBed.inject(MyNotification);
  vi.spyOn(notification, 'showToast').mockImplementation(({ message }: ToastOptions) => {
    toasts.push(message);
    return () => undefined;
  });
  const myStorage = TestBed.inject(MyStorage);
  await myStorage.ready();
  const signIn = (id: number) => {
    myStorage.loginData = { username: `lender-${id}`, password: 'x' };
    myStorage.token = `token-${id}`;
    myStorage.user = { id, investor: { id } };
  };
  signIn(7);
  return { requests, toasts, pages, myStorage, signIn };
}
