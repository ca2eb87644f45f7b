import { Injectable, inject } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { Referral } from '../../models/people/referral';
import { Api } from '../network/api';

@Injectable({ providedIn: 'root' })
export class ReferralService {
  private readonly api = inject(Api);

  /** Fails for a code that nobody has. */
  checkReferralCode(code: string): Observable<Referral> {
    return this.api.get<object>('/referrals/check', { code }).pipe(
      map((answer) => {
        if (Array.isArray(answer)) throw new Error('The data is an array');
        return new Referral(answer);
      }),
    );
  }
}
