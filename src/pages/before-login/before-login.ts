import { Component, OnInit, computed, inject, input, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import logoApple from 'icons/logo-apple.svg';
import logoFacebook from 'icons/logo-facebook.svg';
import logoGoogle from 'icons/logo-google.svg';
import { Subject, filter, finalize, merge, skip, tap } from 'rxjs';
import { TranslatePipe } from '../../components/pipes/translate-pipe';
import { QiranaIconComponent, addIcons } from '../../components/qirana/icon/icon';
import { LoadFailureComponent } from '../../components/qirana/load-failure/load-failure';
import { returned$ } from '../../platform/foreground';
import { isAndroid } from '../../platform/platform';
import type { SocialProvider } from '../../platform/social-login';
import { TapGuard } from '../../providers/feedback/tap-guard';
import { LoadedRecord } from '../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../providers/navigation/modal-registry';
import { NavController } from '../../providers/navigation/nav-controller';
import { Page } from '../../providers/navigation/page';
import type { SignInPayload } from '../../providers/navigation/page-params';
import { AuthService } from '../../providers/people/auth-service';
import { SignInReturn } from '../../providers/people/sign-in-return';
import { UserService } from '../../providers/people/user-service';
import { MyStorage } from '../../providers/storage/my-storage';

/**
 * What a guest meets in place of something that needs a signed-in user: a page, or the whole content of a tab. Who is
 * signed in, but whose account couldn't be loaded yet, has that loaded here.
 */
@Component({
  selector: 'page-before-login',
  imports: [IonButton, IonContent, LoadFailureComponent, QiranaIconComponent, TranslatePipe],
  templateUrl: './before-login.html',
  styleUrl: './before-login.css',
})
export default class BeforeLoginPage implements OnInit {
  private readonly authService = inject(AuthService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly signInReturn = inject(SignInReturn);
  private readonly userService = inject(UserService);

  readonly payload = input<SignInPayload>();
  readonly full = input<boolean>();
  /** Set by the tab that shows the guest wall in its place, with the tab to choose after the sign-in. */
  readonly tabable = input<boolean>();
  readonly tabIndex = input<number>();

  /** Opened by its address it has no parameters, yet is a page of its own. */
  protected readonly isPage = computed(() => this.full() ?? !this.tabable());
  protected readonly hasExpired = toSignal(this.myStorage.hasExpiredChanged$);
  protected readonly isAndroid = isAndroid;
  protected readonly account = new LoadedRecord(() => this.userService.findMe(true));
  private readonly token = toSignal(this.myStorage.tokenChanged$);
  private readonly user = toSignal(this.myStorage.userChanged$);
  private readonly isSigningIn = signal(false);
  /** Somebody has come back to the page: the provider may never answer. */
  private isBack = false;
  private readonly askedAnew = new Subject<void>();
  /** The account is there now, and the page leaves. */
  protected readonly isFound = signal(false);
  protected readonly isUnknown = computed(
    () => !!this.token() && !this.isSigningIn() && (!this.user() || this.isFound()),
  );

  constructor() {
    addIcons({ logoApple, logoFacebook, logoGoogle });
    this.run(merge(returned$, inject(TapGuard).turned$).pipe(tap(() => (this.isBack = true))));
  }

  ngOnInit(): void {
    if (this.isUnknown()) this.loadAccount();
    if (!this.isPage()) return;
    const found = this.myStorage.userChanged$.pipe(
      skip(1),
      filter((user) => !!user && !this.isSigningIn()),
    );
    const leave = () => {
      this.isFound.set(true);
      void this.leave();
    };
    this.run(found.pipe(tap(leave)));
  }

  protected onLogin(): void {
    const params = { payload: this.payload(), tabable: this.tabable(), tabIndex: this.tabIndex() };
    void (this.isPage() ? this.navCtrl.swap(Page.Login, params) : this.navCtrl.push(Page.Login, params));
  }

  protected onBack(): void {
    void (this.isUnknown() ? this.navCtrl.pop() : this.signInReturn.fromWall(this.navCtrl, this.payload()));
  }

  protected loadAccount(): void {
    this.run(this.account.load());
  }

  /** An account that never loads would let nobody in, nor out. */
  protected logout(): void {
    this.authService.logout();
    setTimeout(() => this.navCtrl.guideFocus()); // the wall takes the place of what was tapped
  }

  protected loginSocial(provider: SocialProvider): void {
    if (this.isBack) this.askedAnew.next();
    if (this.isSigningIn()) return; // a double tap would ask the provider twice
    this.isBack = false;
    this.isSigningIn.set(true);
    const signIn = this.authService.loginSocial(provider, this.myStorage.client, this.askedAnew).pipe(
      tap(() => void this.leave()),
      finalize(() => this.isSigningIn.set(false)),
    );
    this.run(signIn);
  }

  protected openTermAndCondition(): void {
    void this.modalCtrl.open(Page.TermsConditions);
  }

  protected openPrivacy(): void {
    void this.modalCtrl.open(Page.Privacy);
  }

  private async leave(): Promise<void> {
    if (this.isPage()) await this.signInReturn.fromWall(this.navCtrl, this.payload());
    else await this.navCtrl.toTab();
    this.signInReturn.loadCart();
  }
}
