/*
 * Checks on entry whether the stored user may open a shop, and turns a valid form into a new
 * merchant. Whoever lacks a login or a proven profile is led away with a way back here; a missing
 * signature or verification is kept in a signal instead. Meanwhile the page waits for a shop to
 * turn up in the repository and leaves once one does. Submitting ends that wait, creates the
 * merchant, reads the user's shops anew and sets the active user type before leaving. The created
 * flag links repeated submissions, so a failure after the creation can be followed by another try.
 */
import { Component, OnInit, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { type Observable, catchError, combineLatest, filter, of, switchMap, take, tap } from 'rxjs';
import { MerchantFormComponent } from '../../../components/dropship/merchant-form/merchant-form';
import { type MerchantForm, MerchantFormRules } from '../../../components/dropship/merchant-form/merchant-form-rules';
import { type FormPayload, createForm } from '../../../components/form/form-base';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { FormPageComponent } from '../../../components/qirana/form-page/form-page';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { NoticeComponent } from '../../../components/qirana/notice/notice';
import { QiranaPanelComponent } from '../../../components/qirana/panel/panel';
import { UnverifiedNoticeComponent } from '../../../components/qirana/unverified-notice/unverified-notice';
import { hasProvenProfile, hasSigned, isReviewed, isVerified } from '../../../models/people/lender-checks';
import { MerchantRepository } from '../../../providers/dropship/merchant-repository';
import { MerchantService } from '../../../providers/dropship/merchant-service';
import { UserMerchantService } from '../../../providers/dropship/user-merchant-service';
import { MyNotification } from '../../../providers/feedback/my-notification';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { SubscriberProvider, runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { UserModalHandlerProvider } from '../../../providers/people/user-modal-handler-provider';
import { MyStorage } from '../../../providers/storage/my-storage';

/** Where whoever must do something else first is led back to. */
const HERE = { page: Page.Dropship.Merchant.Register };

/** A verified lender opens the first shop, and acts as that shop from then on. */
@Component({
  selector: 'page-dropship-merchant-register',
  imports: [
    FormPageComponent,
    IonButton,
    LoadFailureComponent,
    MerchantFormComponent,
    NoticeComponent,
    QiranaPanelComponent,
    TranslatePipe,
    UnverifiedNoticeComponent,
  ],
  templateUrl: './dropship-merchant-register.html',
})
export default class QiranaDropshipMerchantRegisterPage implements OnInit {
  private readonly merchantRepository = inject(MerchantRepository);
  private readonly merchantService = inject(MerchantService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly notificator = inject(MyNotification);
  private readonly run = runUntilDestroyed(this);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly userMerchantService = inject(UserMerchantService);
  private readonly userModalHandler = inject(UserModalHandlerProvider);

  protected readonly form = createForm(new MerchantFormRules());
  protected readonly readyForSubmit = signal(false);
  /** What keeps the lender from opening a shop. */
  protected readonly missing = signal<'signature' | 'verification' | null>(null);
  /** Until they are known nobody opens one: it might be one too many, and can't be closed. */
  protected readonly shops = new LoadedRecord(() => this.userMerchantService.loadMerchants().pipe(take(1)));
  /**
   * Turns true once createMerchant has answered and is not reset while the page lives. It is what
   * handleRegister looks at to tell a first try from a further one.
   */
  private created = false;

  /**
   * The check comes before the guard on purpose: a visitor without a stored user must still be
   * sent to the login, but has no shops to load or to wait for.
   */
  ngOnInit(): void {
    this.handleValidateUser();
    if (!this.myStorage.user) return;
    this.loadShops();
    // A null or empty list is passed over, so only a list with at least one shop counts. take(1)
    // makes the page pop once, even if the repository goes on emitting.
    const owned = this.merchantRepository.getUserMerchants$.pipe(
      filter((shops) => !!shops?.length),
      take(1),
    );
    this.run(owned.pipe(tap(() => void this.navCtrl.pop())));
  }

  protected loadShops(): void {
    this.run(this.shops.load());
  }

  /**
   * The first case that matches wins, so the order matters. A lender who is reviewed but hasn't
   * signed gets 'signature', even if isVerified is false as well; 'verification' is left for those
   * whom the earlier cases didn't catch. When nothing matches, missing stays null and the form can
   * be used.
   */
  private handleValidateUser(): void {
    const lender = this.myStorage.user?.investor;
    if (!this.myStorage.token) {
      // The login is pushed only after the way back to the root is done, so that it lies over the
      // root and not over this page. HERE travels along as the payload.
      void this.toRoot().then(() => this.navCtrl.push(Page.BeforeLogin, { payload: HERE, full: true }));
    } else if (!hasProvenProfile(lender)) {
      void this.toRoot().then(() => this.openCompletion());
    } else if (isReviewed(lender) && !hasSigned(lender)) {
      this.missing.set('signature');
    } else if (!isVerified(lender)) {
      this.missing.set('verification');
    }
  }

  /**
   * Giving up clears the reason before the page goes, and steps back a single page, unlike
   * handleVerifyUser, which goes down to the root.
   */
  protected handleUnverifiedClicked(): void {
    this.missing.set(null);
    void this.navCtrl.pop();
  }

  /**
   * The navigation is awaited first: the reason stays set until the root is reached, and the user
   * modal is started only then, with HERE as the place to return to.
   */
  protected async handleVerifyUser(): Promise<void> {
    await this.toRoot();
    this.missing.set(null);
    this.userModalHandler.initialize(HERE, true);
  }

  protected handleRegister({ data, status }: FormPayload<MerchantForm>): void {
    if (status !== 'VALID') return;
    this.subscriber.flush(this); // else the page would be left as soon as there is a shop
    // of(null) still emits once, so the switchMap below runs for a shop that exists already.
    // Example: the first try creates the shop but reading the lists fails; the second finds
    // created true, sends no createMerchant and goes straight to becomeShop.
    const shop: Observable<unknown> = this.created
      ? of(null)
      : this.merchantService.createMerchant(data).pipe(tap(() => this.keep()));
    // This has to follow the flush above, which would otherwise end the new subscription along
    // with the old ones. On a first try keep() has run by now, so the earlier shop is cleared
    // before becomeShop asks for the current one.
    this.run(shop.pipe(switchMap(() => this.becomeShop())));
  }

  /** A further try doesn't open another shop. One that was chosen earlier is gone. */
  private keep(): void {
    this.created = true;
    this.myStorage.dropshipMerchant = null;
  }

  /**
   * Forgets what was loaded before, then asks for the list of shops and for the current one.
   * combineLatest waits until both have emitted, and take(1) ends it with that first pair, so
   * later changes don't navigate again.
   */
  private becomeShop(): Observable<unknown> {
    this.userMerchantService.forget();
    return combineLatest([
      this.userMerchantService.getUserMerchants(),
      this.userMerchantService.getUserMerchant(),
    ]).pipe(
      take(1),
      catchError(this.notificator.errorHandlerToast({ field: 'message' })),
      tap((shops) => {
        // The user type is set as soon as a pair arrives; leaving takes more, as both values must
        // be truthy. With [[shop], null] the page stays open, and a further submission asks again.
        this.myStorage.dropshipActiveUserType = 'merchant';
        if (shops.every(Boolean)) void this.navCtrl.pop();
      }),
    );
  }

  /** Opened by its address the page has none beneath it, and the tab page takes its place. */
  private toRoot(): Promise<boolean> {
    return this.navCtrl.canGoBack() ? this.navCtrl.popToRoot() : this.navCtrl.pop();
  }

  /**
   * Called only once toRoot has settled, so the modal opens over the page that remains and not
   * over this one.
   */
  private openCompletion(): void {
    void this.modalCtrl.open(Page.RegisterCompletionModal, { payload: HERE });
  }
}
