import { Injectable, inject } from '@angular/core';
import { BehaviorSubject, type Observable, map, tap } from 'rxjs';
import { toFloat } from '../../models/base/to-number';
import { Api } from '../network/api';

/** In percent: what was repaid within 90 days, and what wasn't. */
export interface TkbReport {
  tkb90: number;
  npl90: number;
}

/** Each component that shows the report provides its own, whose flag tells of its own request. */
@Injectable()
export class ReportService {
  private readonly api = inject(Api);
  private readonly tkbLoading = new BehaviorSubject(false);

  readonly tkbLoading$ = this.tkbLoading.asObservable();

  tkbReport(): Observable<TkbReport> {
    return this.api.get<{ tkb90?: string; npl90?: string }>('/reports/tkb').pipe(
      map(({ tkb90, npl90 }) => ({ tkb90: toFloat(tkb90, '%'), npl90: toFloat(npl90, '%') })),
      tap({ subscribe: () => this.tkbLoading.next(true), finalize: () => this.tkbLoading.next(false) }),
    );
  }
}
