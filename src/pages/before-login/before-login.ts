import { Component, type OnDestroy, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import logoApple from 'icons/logo-apple.svg';
import logoFacebook from 'icons/logo-facebook.svg';
import logoGoogle from 'icons/logo-google.svg';
import { type Subscription, tap } from 'rxjs';
import { TranslatePipe } from '../../components/pipes/translate-pipe';
import { QiranaIconComponent, addIcons } from '../../components/qirana/icon/icon';
import { isAndroid } from '../../platform/platform';
import type { SocialProvider } from '../../platform/social-login';
import { SubscriberProvider } from '../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../providers/navigation/modal-registry';
import { NavController } from '../../providers/navigation/nav-controller';
import { Page } from '../../providers/navigation/page';
import type { SignInPayload } from '../../providers/navigation/page-params';
import { AuthService } from '../../providers/people/auth-service';
import { SignInReturn } from '../../providers/people/sign-in-return';
import { MyStorage } from '../../providers/storage/my-storage';

/** What a guest meets in place of something that needs a signed-in user: a page, or the whole content of a tab. */
@Component({
  selector: 'page-before-login',
  imports: [IonButton, IonContent, QiranaIconComponent, TranslatePipe],
  templateUrl: './before-login.html',
  styleUrl: './before-login.css',
})
export default class BeforeLoginPage implements OnDestroy {
  private readonly authService = inject(AuthService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly signInReturn = inject(SignInReturn);
  private readonly subscriber = inject(SubscriberProvider);

  readonly payload = input<SignInPayload>();
  readonly full = input<boolean>();
  /** Set by the tab that shows the guest wall in its place, with the tab to choose after the sign-in. */
  readonly tabable = input<boolean>();
  readonly tabIndex = input<number>();

  /** Opened by its address it has no parameters, yet is a page of its own. */
  protected readonly isPage = computed(() => this.full() ?? !this.tabable());
  protected readonly hasExpired = toSignal(this.myStorage.hasExpiredChanged$);
  protected readonly isAndroid = isAndroid;
  private signIn?: Subscription;

  constructor() {
    addIcons({ logoApple, logoFacebook, logoGoogle });
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  protected onLogin(): void {
    const params = { payload: this.payload(), tabable: this.tabable(), tabIndex: this.tabIndex() };
    void (this.isPage() ? this.navCtrl.swap(Page.Login, params) : this.navCtrl.push(Page.Login, params));
  }

  protected onBack(): void {
    void this.signInReturn.fromWall(this.navCtrl, this.payload());
  }

  protected loginSocial(provider: SocialProvider): void {
    if (this.signIn && !this.signIn.closed) return; // a double tap would ask the provider twice
    const signIn = this.authService.loginSocial(provider, this.myStorage.client);
    this.signIn = this.subscriber.subscribe(this, signIn.pipe(tap(() => void this.leave())));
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
