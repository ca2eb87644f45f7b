import { Injectable } from '@angular/core';

type Verb = 'get' | 'delete' | 'post' | 'patch' | 'put';
type Texts = Record<string, string>;

interface Answer {
  status: number;
  headers: Texts;
  data?: string;
  error?: string;
}

interface HttpPlugin {
  setServerTrustMode(mode: 'pinned', done: () => void, failed: (reason: unknown) => void): void;
  sendRequest(url: string, options: object, done: (answer: Answer) => void, failed: (answer: Answer) => void): void;
}

export interface NativeRequestOptions {
  /** Of several values the first is sent. */
  headers?: Record<string, string | string[]>;
}

const SECONDS = 30;

const plugin = () => (globalThis as unknown as { cordova: { plugin: { http: HttpPlugin } } }).cordova.plugin.http;

/** From then on the plugin talks only to servers whose certificate comes with the app. */
export function trustPinnedCertificates(): Promise<void> {
  return new Promise((done, failed) => plugin().setServerTrustMode('pinned', done, failed));
}

/** The phone's own way to the network, past the web view. */
@Injectable({ providedIn: 'root' })
export class NativeHttp {
  get<T>(url: string, params: object = {}, options?: NativeRequestOptions): Promise<T> {
    return this.send('get', url, { params: toTexts(params) }, options);
  }

  delete<T>(url: string, params: object = {}, options?: NativeRequestOptions): Promise<T> {
    return this.send('delete', url, { params: toTexts(params) }, options);
  }

  post<T>(url: string, body: object = {}, options?: NativeRequestOptions): Promise<T> {
    return this.send('post', url, { data: filled(body) }, options);
  }

  patch<T>(url: string, body: object = {}, options?: NativeRequestOptions): Promise<T> {
    return this.send('patch', url, { data: filled(body) }, options);
  }

  put<T>(url: string, body: object = {}, options?: NativeRequestOptions): Promise<T> {
    return this.send('put', url, { data: filled(body) }, options);
  }

  private async send<T>(
    method: Verb,
    url: string,
    content: object,
    { headers = {} }: NativeRequestOptions = {},
  ): Promise<T> {
    await trustPinnedCertificates();
    const request = {
      method,
      ...content,
      headers: Object.fromEntries(Object.entries(headers).map(([name, value]) => [name, [value].flat()[0]])),
      serializer: 'json',
      connectTimeout: SECONDS,
      readTimeout: SECONDS,
    };
    return new Promise((resolve, reject) => {
      plugin().sendRequest(
        url,
        request,
        (answer) => resolve(decode(answer) as T),
        // eslint-disable-next-line @typescript-eslint/prefer-promise-reject-errors -- as every failed request
        (answer) => reject(failureOf(answer)),
      );
    });
  }
}

function decode({ headers, data = '' }: Answer): unknown {
  if (headers['content-type'] === 'text/html; charset=UTF-8') return data;
  return headers['content-type'] === 'application/json' ? JSON.parse(data) : undefined;
}

function failureOf({ status, headers, error = '' }: Answer): object {
  const isJson = headers?.['content-type'] === 'application/json';
  return { ...(isJson ? (JSON.parse(error) as object) : { message: 'Unknown Error' }), code: status };
}

const filled = (values: object) => Object.fromEntries(Object.entries(values).filter(([, value]) => value != null));

const toTexts = (params: object) =>
  Object.fromEntries(Object.entries(filled(params)).map(([name, value]) => [name, String(value)]));
