import { Injectable } from '@angular/core';
import { registerPlugin } from '@capacitor/core';

interface Answer {
  status: number;
  type: string;
  body: string;
}

/** Each phone project has its own. */
interface PinnedHttp {
  pin(): Promise<void>;
  send(request: { url: string; method: string; headers: object; body?: string }): Promise<Answer>;
}

export interface NativeRequestOptions {
  /** Of several values the first is sent. */
  headers?: Record<string, string | string[]>;
}

const plugin = registerPlugin<PinnedHttp>('PinnedHttp');

/** From then on the plugin talks to servers whose certificate lies in `src/assets/certificates`, and to no others. */
export const trustPinnedCertificates = () => plugin.pin();

/** The phone's own way to the network, past the web view. */
@Injectable({ providedIn: 'root' })
export class NativeHttp {
  get<T>(url: string, params: object = {}, options?: NativeRequestOptions): Promise<T> {
    return send('GET', withQuery(url, params), undefined, options);
  }

  delete<T>(url: string, params: object = {}, options?: NativeRequestOptions): Promise<T> {
    return send('DELETE', withQuery(url, params), undefined, options);
  }

  post<T>(url: string, body: object = {}, options?: NativeRequestOptions): Promise<T> {
    return send('POST', url, body, options);
  }

  patch<T>(url: string, body: object = {}, options?: NativeRequestOptions): Promise<T> {
    return send('PATCH', url, body, options);
  }

  put<T>(url: string, body: object = {}, options?: NativeRequestOptions): Promise<T> {
    return send('PUT', url, body, options);
  }
}

async function send<T>(
  method: string,
  url: string,
  content: object | undefined,
  { headers = {} }: NativeRequestOptions = {},
): Promise<T> {
  const own = Object.entries(headers).map(([name, value]) => [name, [value].flat()[0]] as const);
  const request = {
    url,
    method,
    headers: { ...(content && { 'Content-Type': 'application/json' }), ...Object.fromEntries(own) },
    body: content && JSON.stringify(Object.fromEntries(filled(content))),
  };
  const { status, type, body } = await trustPinnedCertificates()
    .then(() => plugin.send(request))
    .catch(() => ({ status: 0, type: '', body: '' }));
  const record = type === 'application/json' ? (JSON.parse(body) as object) : undefined;
  // eslint-disable-next-line @typescript-eslint/only-throw-error -- as every failed request
  if (status < 200 || status > 299) throw { ...(record ?? { message: 'Unknown Error' }), code: status };
  return (type === 'text/html; charset=UTF-8' ? body : record) as T;
}

const filled = (values: object) =>
  Object.entries(values as Record<string, unknown>).filter(([, value]) => value != null);

function withQuery(url: string, params: object): string {
  const query = new URLSearchParams(filled(params).map(([name, value]) => [name, String(value)])).toString();
  return query ? `${url}?${query}` : url;
}
