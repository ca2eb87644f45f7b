import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { MyLoading } from '../feedback/my-loading';
import { ModalRegistry } from '../navigation/modal-registry';
import { MyStorage } from '../storage/my-storage';
import { Api } from './api';
import { DropshipApi } from './dropship-api';
import { MyHttp } from './my-http';
import { PaylaterApi } from './paylater-api';
import { UmrohApi } from './umroh-api';

type Answer = [status: number, body?: unknown, contentType?: string] | 'lost';

const envelope = (data: unknown, meta: object = {}): Answer => [200, { data, meta }];
const main = `${location.origin}/sandbox/main/v3`;

/** Answers one request after the other, and closes each failure page as soon as it is shown. */
async function setUp(...answers: Answer[]) {
  const requests: string[] = [];
  const pages: string[] = [];
  const fetch = vi.fn((url: string, { method, headers, body }: RequestInit) => {
    const bearer = (headers as Headers).get('Authorization');
    const parts = [method, url.replace(main, ''), bearer, body as string | null];
    requests.push(parts.filter((part) => part != null).join(' '));
    const answer = answers.shift() ?? 'lost';
    if (answer === 'lost') return Promise.reject(new TypeError('Failed to fetch'));
    const [status, content, contentType = 'application/json'] = answer;
    const text = typeof content === 'string' ? content : JSON.stringify(content ?? null);
    return Promise.resolve(new Response(text, { status, headers: { 'Content-Type': contentType } }));
  });
  vi.stubGlobal('fetch', fetch);
  const open = (page: string) => {
    pages.push(page);
    return new Promise((closed) => setTimeout(closed));
  };
  const myLoading = { dismiss: vi.fn() };
  TestBed.configureTestingModule({
    providers: [
      { provide: ModalRegistry, useValue: { open } },
      { provide: MyLoading, useValue: myLoading },
    ],
  });
  const myStorage = TestBed.inject(MyStorage);
  await myStorage.ready();
  myStorage.user = { id: 1 };
  myStorage.token = 'old';
  myStorage.loginData = { username: 'ani', password: 'x' };
  return { requests, pages, fetch, myLoading, myStorage, api: TestBed.inject(Api) };
}

afterEach(() => vi.unstubAllGlobals());

const login = 'POST /auth {"username":"ani","password":"x"}';

it.each<[string, Answer, unknown]>([
  ['its data', envelope(5), 5],
  ['a page', envelope([1], { pagination: { current_page: 1 } }), { pagination: { current_page: 1 }, data: [1] }],
  ['a body without meta', [200, { data: false }], { data: false }],
  ['a document', [200, '<p>Akad</p>', 'text/html; charset=UTF-8'], '<p>Akad</p>'],
  ['one whose type is written in another way', [200, '<p>Akad</p>', 'text/html;charset=utf-8'], '<p>Akad</p>'],
  ['nothing', [204], {}],
])('delivers %s', async (_, answer, delivered) => {
  const { api } = await setUp(answer[0] === 204 ? [200, ''] : answer);
  await expect(firstValueFrom(api.get('/x'))).resolves.toEqual(delivered);
});

it('takes nothing for an answer only where there may be none', async () => {
  const { api } = await setUp(envelope(null), envelope(null), [404], [404]);
  await expect(firstValueFrom(api.get('/wallets/3'))).rejects.toBeInstanceOf(Error);
  await expect(firstValueFrom(api.get('/carts/3', {}, { optional: true }))).resolves.toBeNull();
  await expect(firstValueFrom(api.get('/carts/3', {}, { optional: true }))).resolves.toBeNull();
  const proof = { optional: true, isData: true };
  await expect(firstValueFrom(api.get('/carts/3', {}, proof))).rejects.toMatchObject({ code: 404 });
});

describe('after a 401', () => {
  const failures: [string, Answer[], object, string[]][] = [
    [
      'refuses again',
      [[401], envelope({ token: 'new' }), [401, { message: 'X' }]],
      { code: 401, message: 'X' },
      ['new'],
    ],
    ['is in maintenance', [[401], envelope({ token: 'new' }), [503, {}]], { code: 503 }, ['new']],
    ['renews nothing', [[401], [500, {}]], { code: 500, isUndone: true }, []],
  ];

  it('renews the token once and repeats the request with it', async () => {
    const { api, requests, myStorage } = await setUp([401], envelope({ token: 'new' }), envelope('done'));
    await expect(firstValueFrom(api.get('/x', { page: 1 }))).resolves.toBe('done');
    expect(requests).toEqual(['GET /x?page=1 Bearer old', login, 'GET /x?page=1 Bearer new']);
    expect(myStorage.user).not.toBeNull();
  });

  it.each(failures)('fails without a page when the service %s', async (_, answers, failure, repeated) => {
    const { api, requests, pages, myStorage } = await setUp(...answers);
    await expect(firstValueFrom(api.get('/x'))).rejects.toEqual(failure);
    expect(requests.slice(2)).toEqual(repeated.map((token) => `GET /x Bearer ${token}`));
    expect(pages).toEqual([]);
    expect(myStorage.user).not.toBeNull(); // the sign-in itself was just accepted, or nobody knows
  });

  it.each([401, 429])('signs out when the renewal is refused with %i, and repeats as a guest', async (status) => {
    const { api, requests, myStorage } = await setUp([401], [status, {}], [401, { message: 'Masuk dulu' }]);
    await expect(firstValueFrom(api.get('/x'))).rejects.toEqual({ code: 401, message: 'Masuk dulu', isTold: true });
    expect(requests[2]).toBe('GET /x');
    expect([myStorage.token, myStorage.loginData, myStorage.user]).toEqual([null, null, null]);
  });

  it('stays signed in when one of two renewals is refused', async () => {
    const answers = [[401], [401], envelope({ token: 'new' }), [429, {}], envelope('a'), envelope('b')] as Answer[];
    const { api, requests, myStorage } = await setUp(...answers);
    const both = Promise.all([firstValueFrom(api.get('/a')), firstValueFrom(api.get('/b'))]);
    await expect(both).resolves.toEqual(['a', 'b']);
    expect(requests.slice(4)).toEqual(['GET /a Bearer new', 'GET /b Bearer new']);
    expect([myStorage.token, myStorage.user?.id]).toEqual(['new', 1]);
  });

  it('keeps the remembered login up to date', async () => {
    const { api, myStorage } = await setUp([401], envelope({ token: 'new', remember_token: 'r2' }), envelope(1));
    myStorage.loginData = { type: 'remember_token', username: 'ani', token: 'r1' };
    await firstValueFrom(api.get('/x'));
    expect(myStorage.loginData).toEqual({ type: 'remember_token', username: 'ani', token: 'r2' });
  });

  it('signs out who has no login to renew, and tells guests in the words of the service', async () => {
    const refused: Answer = [401, { message: 'Masuk dulu' }];
    const { api, requests, myStorage } = await setUp(refused, refused);
    myStorage.loginData = null;
    await expect(firstValueFrom(api.get('/x'))).rejects.toHaveProperty('isTold');
    await expect(firstValueFrom(api.get('/x'))).rejects.toEqual({ code: 401, message: 'Masuk dulu' });
    expect([requests.length, myStorage.token, myStorage.user]).toEqual([2, null, null]);
  });

  it('signs nobody in again who signed out meanwhile', async () => {
    const { api, fetch, requests, myStorage } = await setUp([401]);
    fetch.mockResolvedValueOnce(new Response('{}', { status: 401 })).mockImplementationOnce(() => {
      myStorage.loginData = myStorage.token = null;
      return Promise.resolve(Response.json({ data: { token: 'new' } }));
    });
    await expect(firstValueFrom(api.get('/x'))).rejects.toMatchObject({ code: 401 });
    expect([requests, myStorage.token]).toEqual([['GET /x'], null]);
  });

  it('leaves who has signed in anew alone, though an earlier request is refused only then', async () => {
    const { api, fetch, myStorage } = await setUp();
    const { loginData, user } = myStorage;
    const refused = () => Promise.resolve(new Response('{}', { status: 401 }));
    fetch.mockImplementationOnce(refused).mockImplementationOnce(refused);
    fetch.mockImplementationOnce(() => {
      Object.assign(myStorage, { loginData, token: 'new', user });
      return refused();
    });
    await expect(firstValueFrom(api.get('/x'))).rejects.toEqual({ code: 401 });
    expect(myStorage.user).toEqual(user);
  });
});

describe('without a service', () => {
  it.each<[string, Answer, string]>([
    ['in maintenance', [503, { message: 'Sebentar' }], 'service-unavailable'],
    ['that can not be reached', 'lost', 'connection-error'],
  ])('%s, shows one page for all requests and repeats each', async (_, failure, page) => {
    const { api, requests, pages, myLoading } = await setUp(failure, failure, envelope('a'), envelope('b'));
    const both = Promise.all([firstValueFrom(api.get('/a')), firstValueFrom(api.get('/b'))]);
    await expect(both).resolves.toEqual(['a', 'b']);
    expect(pages).toEqual([page]);
    expect(requests).toHaveLength(4);
    expect(myLoading.dismiss).toHaveBeenCalledOnce();
  });

  it.each<Answer>(['lost', [503, {}]])('passes the failure of what is sent once on: %j', async (failure) => {
    const { api, requests, pages } = await setUp(failure, envelope('twice'));
    await expect(firstValueFrom(api.post('/orders', {}, { failsAtOnce: true }))).rejects.toHaveProperty('code');
    expect([pages, requests.length]).toEqual([[], 1]);
  });

  it('passes a maintenance answer on that is not JSON', async () => {
    const { api, pages } = await setUp([503, '<h1>Bad gateway</h1>', 'text/html']);
    const failure: unknown = await firstValueFrom(api.get('/x')).catch((error: unknown) => error);
    expect(failure).toBeInstanceOf(Error);
    expect(failure).not.toHaveProperty('code');
    expect(pages).toEqual([]);
  });

  it('gives up after 30 seconds without a page', async () => {
    const { api, fetch, pages } = await setUp();
    vi.useFakeTimers();
    fetch.mockReturnValue(new Promise(() => undefined));
    const result = firstValueFrom(api.get('/x')).catch((error: unknown) => error);
    await vi.advanceTimersByTimeAsync(30_000);
    vi.useRealTimers();
    expect(await result).toEqual({ message: 'Timeout' });
    expect(fetch.mock.lastCall?.[1].signal?.aborted).toBe(true);
    expect(pages).toEqual([]);
  });
});

describe('a write', () => {
  it('runs on without its page, and an equal one gets its answer alone', async () => {
    const { api, requests } = await setUp(envelope('first'), envelope('second'));
    const told: unknown[] = [];
    const order = (name: string) => api.post('/orders', { a: 1 }).subscribe((answer) => told.push([name, answer]));
    order('left').unsubscribe();
    order('tapped');
    order('tapped again');
    await vi.waitFor(() => expect(told).toEqual([['tapped again', 'first']]));
    expect(requests).toHaveLength(1);
    order('later');
    await vi.waitFor(() => expect(told.at(-1)).toEqual(['later', 'second']));
  });

  it('is sent again when another one came between', async () => {
    const { api, requests } = await setUp(envelope(1), envelope(2), envelope(3));
    await Promise.all([3, 2, 3].map((qty) => firstValueFrom(api.patch('/carts/1/qty', { qty }))));
    expect(requests.map((request) => request.slice(-2, -1))).toEqual(['3', '2', '3']);
  });

  it('of one person is never repeated for the next', async () => {
    const { api, requests, myStorage } = await setUp([401], envelope('for the wrong one'));
    const withdrawal = firstValueFrom(api.post('/wallets/3/withdraw'));
    myStorage.loginData = { username: 'budi', password: 'y' };
    await expect(withdrawal).rejects.toMatchObject({ code: 401 });
    expect([requests.length, myStorage.user]).toEqual([1, { id: 1 }]);
  });
});

describe('the other services', () => {
  it('have addresses of their own and renew the token of the main one', async () => {
    const { requests } = await setUp([401], envelope({ token: 'new' }), envelope(1), envelope(2), envelope(3));
    await firstValueFrom(TestBed.inject(DropshipApi).get('categories'));
    await firstValueFrom(TestBed.inject(UmrohApi).get('/package-highlights'));
    await firstValueFrom(TestBed.inject(PaylaterApi).get('qirana/auth/cards'));
    const sandbox = `${location.origin}/sandbox`;
    expect(requests).toEqual([
      `GET ${sandbox}/dropship/v1/categories Bearer old`,
      login,
      `GET ${sandbox}/dropship/v1/categories Bearer new`,
      `GET ${sandbox}/umroh/v1/package-highlights Bearer new`,
      `GET ${sandbox}/paylater/api/v1/qirana/auth/cards Bearer new`,
    ]);
  });

  it('umroh: fails an answer without meta, and shows no page for maintenance', async () => {
    const { pages } = await setUp([200, { data: 1 }], [503, { message: 'X' }]);
    const umrohApi = TestBed.inject(UmrohApi);
    await expect(firstValueFrom(umrohApi.get('/x'))).rejects.toBeInstanceOf(Error);
    await expect(firstValueFrom(umrohApi.get('/x'))).rejects.toEqual({ code: 503, message: 'X' });
    expect(pages).toEqual([]);
  });

  it('pay-later: prefers its own token and drops it once it is refused for good', async () => {
    const { requests, myStorage } = await setUp([401], envelope({ token: 'new' }), [401], envelope(1));
    myStorage.paylaterToken = 'card';
    const paylaterApi = TestBed.inject(PaylaterApi);
    await expect(firstValueFrom(paylaterApi.get('x'))).rejects.toEqual({ code: 401 });
    expect(myStorage.user).not.toBeNull();
    await firstValueFrom(paylaterApi.get('x'));
    expect(requests.map((request) => request.split('Bearer ')[1])).toEqual(['card', undefined, 'card', 'new']);
  });
});

it('sends language, kind of answer and body', async () => {
  const { fetch, myStorage } = await setUp(envelope(1), envelope(1), envelope(1));
  myStorage.language = 'EN';
  const myHttp = TestBed.inject(MyHttp);
  await firstValueFrom(
    myHttp.get('/x', { keyword: 'a b', none: undefined, q: '' }, { params: { 'status[]': ['a', 'b'] } }),
  );
  await firstValueFrom(myHttp.patch('/x', { a: 1 }, { headers: { Accept: 'text/html' } }));
  await firstValueFrom(myHttp.post('/x', new FormData()));
  const [[url, get], [, patch], [, post]] = fetch.mock.calls as [Call, Call, Call];
  expect(url).toBe('/x?keyword=a%20b&q=&status%5B%5D=a&status%5B%5D=b');
  expect([...get.headers]).toEqual([
    ['accept', 'application/json'],
    ['accept-language', 'en'],
  ]);
  expect([patch.method, patch.headers.get('Accept'), patch.headers.get('Content-Type'), patch.body]).toEqual([
    'PATCH',
    'text/html',
    'application/json',
    '{"a":1}',
  ]);
  expect(post.headers.has('Content-Type')).toBe(false);
});

type Call = [string, RequestInit & { headers: Headers }];

it('flattens parameters and forms', async () => {
  const { api } = await setUp();
  expect(Api.extractParams({ page: 0, status: ['a', 'b'], none: [], q: null, n: 3 })).toEqual({
    page: '',
    'status[0]': 'a',
    'status[1]': 'b',
    q: '',
    n: 3,
  });
  const photo = new File(['x'], 'ktp.png');
  const form = api.dataToFormData({
    photo,
    scan: new Blob(['y']),
    address: { city: 'Bogor', zip: '' },
    note: null,
    n: 2,
  });
  const parts = [...form].map(([name, value]) => [name, value instanceof File ? value.name : value]);
  expect(parts).toEqual([
    ['photo', 'ktp.png'],
    ['scan', 'file.jpg'],
    ['address[city]', 'Bogor'],
    ['n', '2'],
  ]);
});
