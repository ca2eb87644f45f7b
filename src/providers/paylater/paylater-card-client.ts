import { Injectable, inject } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { toModel, toModelArray } from '../../models/base/model-mapping';
import { PaylaterAccount } from '../../models/paylater/paylater-account';
import { PaylaterRegisterToken } from '../../models/paylater/paylater-register-token';
import { path } from '../network/path';
import { PaylaterApi } from '../network/paylater-api';

@Injectable({ providedIn: 'root' })
export class PaylaterCardClient {
  private readonly client = inject(PaylaterApi);

  getAuthCards(): Observable<PaylaterAccount[]> {
    return this.client.get('qirana/auth/cards').pipe(map(toModelArray(PaylaterAccount)));
  }

  registerUser(body: { pin: string; pin_confirmation: string }): Observable<PaylaterRegisterToken> {
    return this.client.post('qirana/users/register', body).pipe(map(toModel(PaylaterRegisterToken)));
  }

  sendRegisterOtp(cardId: number): Observable<PaylaterAccount> {
    return this.client.post(path`qirana/cards/${cardId}/send-register-otp`).pipe(map(toModel(PaylaterAccount)));
  }

  authorizeRegister(cardId: number, body: { otp: string }): Observable<PaylaterAccount> {
    return this.client.patch(path`qirana/cards/${cardId}/authorize-register`, body).pipe(map(toModel(PaylaterAccount)));
  }
}
