import { Injectable, inject } from '@angular/core';
import { DropshipAuthService } from './dropship-auth-service';
import { DropshipRootStore } from './dropship-root-store';

@Injectable({ providedIn: 'root' })
export class AuthRepository {
  private readonly user = inject(DropshipRootStore).selectLoaded(
    ({ auth }) => auth.user,
    inject(DropshipAuthService).userMe(),
  );

  /** Nothing for guests, and until the user has come. */
  readonly getUser$ = this.user.shown$;
  /** For requests that need the user: fails when the user can't be loaded. */
  readonly neededUser$ = this.user.needed$;
}
