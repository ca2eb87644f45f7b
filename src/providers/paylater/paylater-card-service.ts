import { Injectable, type Provider, inject } from '@angular/core';
import { type Observable, catchError, of, tap } from 'rxjs';
import type { PaylaterAccount } from '../../models/paylater/paylater-account';
import type { PaylaterRegisterToken } from '../../models/paylater/paylater-register-token';
import type { RequestFailure } from '../network/my-http';
import { MyStorage } from '../storage/my-storage';
import { PaylaterCardClient } from './paylater-card-client';
import { PaylaterCardStore } from './paylater-card-store';

/** Shows neither overlay nor toast: its pages have spinners of their own. */
@Injectable()
export class PaylaterCardService {
  private readonly client = inject(PaylaterCardClient);
  private readonly myStorage = inject(MyStorage);
  private readonly store = inject(PaylaterCardStore);

  getAuthCards(): Observable<PaylaterAccount[]> {
    const isSamePerson = this.myStorage.samePerson();
    return this.client.getAuthCards().pipe(tap((cards) => isSamePerson() && this.keep(cards)));
  }

  resetAuthCards(): Observable<null> {
    return of(null).pipe(tap(() => this.keep([])));
  }

  /** Never fails: a failure is the result, and takes the pay-later token away. */
  registerUser(body: { pin: string; pin_confirmation: string }): Observable<PaylaterRegisterToken | RequestFailure> {
    const isSamePerson = this.myStorage.samePerson();
    const keepToken = (token: string | null) => {
      if (isSamePerson()) this.myStorage.paylaterToken = token;
    };
    return this.client.registerUser(body).pipe(
      tap(({ token }) => keepToken(token)),
      catchError((failure: RequestFailure) => {
        keepToken(null);
        return of(failure);
      }),
    );
  }

  sendRegisterOtp(cardId: number): Observable<PaylaterAccount> {
    return this.client.sendRegisterOtp(cardId);
  }

  authorizeRegister(cardId: number, body: { otp: string }): Observable<PaylaterAccount> {
    return this.client.authorizeRegister(cardId, body);
  }

  private keep(cards: PaylaterAccount[]): void {
    this.store.setState((state) => ({ ...state, cards }));
  }
}

/** For the `providers` of a page with pay-later cards; each page holds a list of its own. */
export const paylaterCards: Provider[] = [PaylaterCardStore, PaylaterCardService];
