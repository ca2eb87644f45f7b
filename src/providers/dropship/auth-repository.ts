import { Injectable, inject } from '@angular/core';
import { DropshipAuthService } from './dropship-auth-service';
import { DropshipRootStore } from './dropship-root-store';

@Injectable({ providedIn: 'root' })
export class AuthRepository {
  /** Nothing for guests, and until the user has come. */
  readonly getUser$ = inject(DropshipRootStore).selectLoaded(
    ({ auth }) => auth.user,
    inject(DropshipAuthService).userMe(),
  );
}
