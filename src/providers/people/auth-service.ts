import { Injectable, inject } from '@angular/core';
import {
  NEVER,
  type Observable,
  catchError,
  defer,
  filter,
  finalize,
  map,
  merge,
  mergeMap,
  skip,
  take,
  takeUntil,
  tap,
  throwError,
} from 'rxjs';
import { toDocument } from '../../models/base/model-mapping';
import type { StoredState } from '../../models/base/stored-state';
import { type SocialAccount, SocialLogin, type SocialProvider } from '../../platform/social-login';
import { MyLoading } from '../feedback/my-loading';
import { MyNotification } from '../feedback/my-notification';
import { StandingMessages } from '../feedback/standing-messages';
import { ModalRegistry } from '../navigation/modal-registry';
import { Page } from '../navigation/page';
import { Api } from '../network/api';
import { MyHttp, type RequestFailure } from '../network/my-http';
import { Writes } from '../network/writes';
import { MyStorage } from '../storage/my-storage';
import { UserModalHandlerProvider } from './user-modal-handler-provider';
import { type UserOrFailure, UserService, isUser } from './user-service';

export interface Credentials {
  username: string;
  password: string;
}

interface SignedIn {
  data: { token: string; remember_token: string; username: string };
}

/** What the service knows of a provider's account. */
interface KnownAccount {
  email?: string | null;
  user?: object | null;
}

interface Addition {
  email?: string;
  referral_code?: string;
}

const gaveUp = (): RequestFailure => ({ message: 'close' });

/** Signs in and out. Its requests carry no token. */
@Injectable({ providedIn: 'root' })
export class AuthService {
  private readonly api = inject(Api);
  private readonly messages = inject(StandingMessages);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myHttp = inject(MyHttp);
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly notificator = inject(MyNotification);
  private readonly socialLogin = inject(SocialLogin);
  private readonly userModalHandler = inject(UserModalHandlerProvider);
  private readonly userService = inject(UserService);
  private readonly writes = inject(Writes);

  login(credentials: Credentials): Observable<UserOrFailure> {
    // with it any refused request would sign that person in, also after this attempt has failed
    this.myStorage.loginData = null;
    this.myStorage.dropshipActiveUserType ??= 'user';
    return this.myLoading.wrap(
      this.authorize(credentials).pipe(
        tap(({ data }) => {
          this.myStorage.loginData = credentials;
          this.myStorage.token = data.token;
        }),
        mergeMap(() => this.loadUser(2)),
      ),
    );
  }

  /**
   * Fails without a toast when the user gives up, at the provider or on a page of ours. A provider that hasn't answered
   * by the time of `giveUp$` isn't waited for any more.
   */
  loginSocial(
    provider: SocialProvider,
    clientId?: StoredState['client'],
    giveUp$: Observable<unknown> = NEVER,
  ): Observable<UserOrFailure> {
    return defer(() => this.socialLogin.signIn(provider)).pipe(
      takeUntil(giveUp$),
      mergeMap((account) =>
        account ? this.myLoading.wrap(this.enter(provider, account, clientId)) : throwError(gaveUp),
      ),
    );
  }

  logout(): void {
    this.myStorage.forget('sign-out');
  }

  fetchSocialLoginDisclaimer(): Observable<string> {
    return this.document('/term-conditions', 'Could not get term & conditions');
  }

  fetchSocialLoginPrivacyPolicies(): Observable<string> {
    return this.document('/privacy-policies', 'Could not get privacy policies');
  }

  private authorize(body: object): Observable<SignedIn> {
    return this.myHttp.post<Partial<SignedIn>>(this.api.getUrl('/auth'), body).pipe(
      map(({ data }) => {
        if (!data?.token) throw new Error('Answer without a token');
        return { data };
      }),
      catchError(this.notificator.errorHandlerToast({ field: 'message' })),
    );
  }

  private enter(
    type: SocialProvider,
    { token, name }: SocialAccount,
    client_id: StoredState['client'] | undefined,
  ): Observable<UserOrFailure> {
    return this.myHttp.get<KnownAccount>(this.api.getUrl('/users-social/check'), { type, token }).pipe(
      catchError(this.notificator.errorHandlerToast({ field: 'message' })),
      mergeMap((account) => this.complete(account)),
      mergeMap((added) => {
        if (!added) return throwError(gaveUp);
        this.myLoading.present();
        return this.authorize(withoutEmpty({ type, token, name, ...added, client_id }));
      }),
      tap(({ data }) => {
        this.myStorage.token = data.token;
        this.myStorage.loginData = { type: 'remember_token', token: data.remember_token, username: data.username };
        this.myStorage.dropshipActiveUserType ??= 'user';
      }),
      mergeMap(() => this.loadUser()),
      finalize(() => void this.socialLogin.signOut()),
    );
  }

  /** Who got in is signed in, though nothing more is known yet, and though the page was left meanwhile. */
  private loadUser(retries = 0): Observable<UserOrFailure> {
    return this.writes.send(
      this.userService.userMe(true, retries).pipe(
        tap((result) => {
          if (isUser(result)) this.userModalHandler.initialize();
          else if (this.myStorage.token) this.offerUser();
        }),
      ),
    );
  }

  private offerUser(): void {
    const takeAway = () => this.messages.remove('account');
    const retry = () => {
      takeAway();
      this.loadUser().subscribe();
    };
    this.messages.show({
      about: 'account',
      text: 'Kamu sudah masuk, tetapi akunmu belum dapat dimuat.',
      action: { text: 'Coba Lagi', handler: retry },
    });
    merge(this.myStorage.userChanged$.pipe(filter((user) => !!user)), this.myStorage.tokenChanged$.pipe(skip(1)))
      .pipe(take(1))
      .subscribe(takeAway);
  }

  /** Asks a new user for what the provider doesn't tell; gives nothing when the user gives up. */
  private async complete({ email, user }: KnownAccount): Promise<Addition | undefined> {
    if (email && user) return {};
    this.myLoading.dismiss(); // it would lie over the page
    if (email) return { referral_code: (await this.modalCtrl.open(Page.Auth.Referral))?.referral_code };
    const answer = await this.modalCtrl.open(Page.SocialLoginDisclaimer);
    return answer?.submitted ? { email: answer.emailValue, referral_code: answer.referral_code } : undefined;
  }

  private document(path: string, message: string): Observable<string> {
    return this.myLoading.wrap(
      this.myHttp
        .get(this.api.getUrl(path), {}, { headers: { Accept: 'text/html' } })
        .pipe(map(toDocument), catchError(this.notificator.errorHandlerToast({ message }))),
    );
  }
}

const withoutEmpty = (body: object) => Object.fromEntries(Object.entries(body).filter(([, value]) => value));
