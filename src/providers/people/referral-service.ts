import { Injectable, inject } from '@angular/core';
import { type Observable, map, mergeMap, of, throwError } from 'rxjs';
import { toModel } from '../../models/base/model-mapping';
import { Referral } from '../../models/people/referral';
import { Api } from '../network/api';
import type { RequestFailure } from '../network/my-http';

const UNKNOWN: RequestFailure = { code: 404, message: 'Kode referral tidak ditemukan' };

@Injectable({ providedIn: 'root' })
export class ReferralService {
  private readonly api = inject(Api);

  /** Fails for a code that nobody has, also where the service only answers with nothing. */
  checkReferralCode(code: string): Observable<Referral> {
    return this.api.get<object | null>('/referrals/check', { code }, { optional: true }).pipe(
      mergeMap((found) => (found ? of(found) : throwError(() => UNKNOWN))),
      map(toModel(Referral)),
    );
  }
}
