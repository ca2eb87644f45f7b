import { Injectable, inject } from '@angular/core';
import { type Observable, Subject, catchError, mergeMap, of, tap, throwError, timeout } from 'rxjs';
import { fromFetch } from 'rxjs/fetch';
import { MyStorage } from '../storage/my-storage';

export type Verb = 'get' | 'post' | 'patch' | 'put' | 'delete';

export type Value = string | number | boolean | null | undefined;

/** Without values that are null or undefined; a list repeats its key. */
export type Params = Record<string, Value | readonly Value[]>;

export interface RequestOptions {
  headers?: HeadersInit;
  /** Query parameters, for any verb. */
  params?: Params;
  /**
   * Only what the service itself says counts. A text is the page of a hotspot or an operator, and no answer; a 404 may be
   * a gateway's, and is no proof that there is nothing.
   */
  isData?: boolean;
}

/**
 * What a failed request delivers: the service's own error with the status as `code`, 0 when no answer came,
 * or "Timeout" without a code. An answer that can't be read delivers an `Error`.
 */
export interface RequestFailure {
  code?: number;
  message?: string;
  [field: string]: unknown;
}

/** The service itself said no. A 5xx or a time-out can come from a gateway, while the service did its work. */
export const isRefusal = ({ code = 0, isUndone }: RequestFailure) =>
  isUndone === true || (code >= 400 && code < 500 && code !== 408);

const lost = (): RequestFailure => ({ code: 0, status: 0 });

const TIME_LIMIT = 30_000;

const DOCUMENT = /^text\/html; ?charset=utf-8$/i;

/** The way to the services. Their pictures load past it. */
@Injectable({ providedIn: 'root' })
export class MyHttp {
  private readonly myStorage = inject(MyStorage);

  /** A service has answered: the line holds. */
  readonly reached$ = new Subject<void>();

  get<T>(url: string, params: Params | null = {}, options?: RequestOptions): Observable<T> {
    return this.raw('get', withQuery(url, params), undefined, options);
  }

  delete<T>(url: string, params: Params | null = {}, options?: RequestOptions): Observable<T> {
    return this.raw('delete', withQuery(url, params), undefined, options);
  }

  post<T>(url: string, body?: unknown, options?: RequestOptions): Observable<T> {
    return this.raw('post', url, body, options);
  }

  patch<T>(url: string, body?: unknown, options?: RequestOptions): Observable<T> {
    return this.raw('patch', url, body, options);
  }

  put<T>(url: string, body?: unknown, options?: RequestOptions): Observable<T> {
    return this.raw('put', url, body, options);
  }

  raw<T>(verb: Verb, url: string, body?: unknown, options: RequestOptions = {}): Observable<T> {
    const headers = new Headers(options.headers);
    headers.append('Accept-Language', (this.myStorage.language ?? 'ID').toLowerCase());
    if (!headers.has('Accept')) headers.set('Accept', 'application/json');
    return this.handleRaw(verb, url, body, { ...options, headers });
  }

  handleRaw<T>(
    verb: Verb,
    url: string,
    body?: unknown,
    { headers, params, isData }: RequestOptions = {},
  ): Observable<T> {
    const request = new Headers(headers);
    const isJson = body != null && typeof body !== 'string' && !(body instanceof FormData || body instanceof Blob);
    if (isJson) request.set('Content-Type', 'application/json');
    return fromFetch(params ? withQuery(url, params) : url, {
      method: verb.toUpperCase(),
      headers: request,
      body: isJson ? JSON.stringify(body) : (body as BodyInit | null | undefined),
      cache: 'no-store', // what is personal must not outlast the sign-out
      selector: async (answer) => ({ answer, text: await answer.text() }),
    }).pipe(
      catchError(() => throwError(lost)),
      mergeMap(({ answer, text }) => decode<T>(answer, text)),
      mergeMap((body) => (isData ? toData(body, verb) : of(body))),
      tap(() => this.reached$.next()),
      timeout({ first: TIME_LIMIT, with: () => throwError((): RequestFailure => ({ message: 'Timeout' })) }),
    );
  }
}

function decode<T>(answer: Response, text: string): Observable<T> {
  if (answer.ok && DOCUMENT.test(answer.headers.get('Content-Type') ?? '')) return of(text as T);
  const body = (JSON.parse(text || 'null') ?? {}) as T;
  return answer.ok ? of(body) : throwError((): RequestFailure => ({ ...body, code: answer.status }));
}

function toData<T>(body: T, verb: Verb): Observable<T> {
  const content = typeof body === 'string' ? body.trim() : body;
  if (content && typeof content === 'string') return throwError(lost);
  if (Array.isArray(content) || Object.keys(Object(content) as object).length) return of(body);
  // a service may have nothing to say when it has done something, but not when it is asked
  return verb === 'get' ? throwError(() => new Error('The answer is empty')) : of({} as T);
}

function withQuery(url: string, params: Params | null): string {
  if (params && !Object.keys(params).length) return url;
  const pairs = Object.entries(params ?? {}).flatMap(([key, value]) =>
    [value]
      .flat()
      .filter((one) => one != null)
      .map((one) => `${encodeURIComponent(key)}=${encodeURIComponent(one)}`),
  );
  return `${url}${url.includes('?') ? '&' : '?'}${pairs.join('&')}`;
}
