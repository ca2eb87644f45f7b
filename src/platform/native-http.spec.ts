import { NativeHttp } from './native-http';

const sendRequest = vi.fn();
const plugin = { setServerTrustMode: (_mode: string, done: () => void) => done(), sendRequest };
const http = new NativeHttp();
const url = 'https://contoh.id/a';

beforeEach(() => {
  vi.stubGlobal('cordova', { plugin: { http: plugin } });
  sendRequest.mockReset();
});

const answer = (type: string, data: string) =>
  sendRequest.mockImplementationOnce((_url, _options, done: (answer: object) => void) =>
    done({ status: 200, headers: { 'content-type': type }, data }),
  );

it.each([
  ['text/html; charset=UTF-8', '<p>1</p>', '<p>1</p>'],
  ['application/json', '{"id":1}', { id: 1 }],
  ['text/plain', 'a', undefined],
])('reads an answer of the type %s', async (type, data, value) => {
  answer(type, data);
  expect(await http.get(url)).toEqual(value);
});

it('leaves out what is missing, and sends one value a header', async () => {
  answer('text/plain', '');
  await http.post(url, { a: 0, b: null, c: undefined }, { headers: { Accept: ['x', 'y'] } });
  const post = { method: 'post', data: { a: 0 }, headers: { Accept: 'x' }, serializer: 'json', readTimeout: 30 };
  expect(sendRequest.mock.lastCall?.[1]).toMatchObject(post);
  answer('text/plain', '');
  await http.delete(url, {});
  expect(sendRequest.mock.lastCall?.[1]).toMatchObject({ method: 'delete', params: {} });
});

it.each([
  [
    { status: 422, headers: { 'content-type': 'application/json' }, error: '{"message":"a"}' },
    { message: 'a', code: 422 },
  ],
  [
    { status: -4, error: 'timeout' },
    { message: 'Unknown Error', code: -4 },
  ],
])('fails with the status as its code', async (received, failure) => {
  sendRequest.mockImplementationOnce((_url, _options, _done, failed: (answer: object) => void) => failed(received));
  await expect(http.get(url)).rejects.toEqual(failure);
});
