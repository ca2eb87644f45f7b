import { NativeHttp } from './native-http';

const plugin = vi.hoisted(() => ({ pin: vi.fn(() => Promise.resolve()), send: vi.fn() }));
vi.mock('@capacitor/core', () => ({ registerPlugin: () => plugin }));

const http = new NativeHttp();
const url = 'https://contoh.id/a';

it.each([
  ['text/html; charset=UTF-8', '<p>1</p>', '<p>1</p>'],
  ['application/json', '{"id":1}', { id: 1 }],
  ['text/plain', 'a', undefined],
])('reads an answer of the type %s', async (type, body, value) => {
  plugin.send.mockResolvedValue({ status: 200, type, body });
  expect(await http.get(url)).toEqual(value);
});

it('leaves out what is missing, and sends one value a header', async () => {
  plugin.send.mockResolvedValue({ status: 200, type: '', body: '' });
  await http.post(url, { a: 0, b: null, c: undefined }, { headers: { Accept: ['x', 'y'] } });
  const headers = { 'Content-Type': 'application/json', Accept: 'x' };
  expect(plugin.send).toHaveBeenLastCalledWith({ url, method: 'POST', headers, body: '{"a":0}' });
  await http.get(url, { a: 0, b: null, c: 'd e' });
  expect(plugin.send).toHaveBeenLastCalledWith({ url: `${url}?a=0&c=d+e`, method: 'GET', headers: {} });
  await http.delete(url, {});
  expect(plugin.send).toHaveBeenLastCalledWith({ url, method: 'DELETE', headers: {} });
});

it('fails with the status as its code', async () => {
  plugin.send.mockResolvedValue({ status: 422, type: 'application/json', body: '{"message":"a"}' });
  await expect(http.get(url)).rejects.toEqual({ message: 'a', code: 422 });
  plugin.send.mockRejectedValue(new Error('timeout'));
  await expect(http.get(url)).rejects.toEqual({ message: 'Unknown Error', code: 0 });
});
