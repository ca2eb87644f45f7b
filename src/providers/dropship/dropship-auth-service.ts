/*
 * Loads the signed-in user of the dropship service. `getMe` only reads, while `userMe` builds on
 * it and writes the result to the `auth` part of the store, from where `AuthRepository` selects
 * it.
 */
import { Injectable, inject } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { toModel } from '../../models/base/model-mapping';
import { DropshipUser } from '../../models/dropship/dropship-user';
import type { ApiOptions } from '../network/api';
import { DropshipApi } from '../network/dropship-api';
import { MyStorage } from '../storage/my-storage';
import { DropshipRootStore } from './dropship-root-store';

@Injectable({ providedIn: 'root' })
export class DropshipAuthService {
  private readonly api = inject(DropshipApi);
  private readonly myStorage = inject(MyStorage);
  private readonly store = inject(DropshipRootStore);

  getMe(options?: ApiOptions): Observable<DropshipUser> {
    return this.api.get('auth/me', undefined, options).pipe(map(toModel(DropshipUser)));
  }

  /** Also keeps the user, together with what the main service knows of him or her. */
  userMe(): Observable<DropshipUser> {
    // The main user is read from storage when the answer arrives, not when `userMe` is called.
    // `AuthRepository` calls it just once, so an earlier read would tie later loads to an old
    // user.
    const withMainUser = (user: DropshipUser) => new DropshipUser({ ...user, qirana_user: this.myStorage.user });
    return this.getMe().pipe(this.store.keep('auth', (user) => ({ user: withMainUser(user) })));
  }
}
