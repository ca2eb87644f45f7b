import { Component, OnDestroy, OnInit, effect, inject, signal, viewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { type Observable, filter, finalize, mergeMap, take, tap } from 'rxjs';
import { type FormPayload, createForm } from '../../../components/form/form-base';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { NoticeComponent } from '../../../components/qirana/notice/notice';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaPanelComponent } from '../../../components/qirana/panel/panel';
import { ZervLoaderComponent } from '../../../components/qirana/zerv-loader-component/zerv-loader-component';
import { PaylaterRegisterToken } from '../../../models/paylater/paylater-register-token';
import { hasProvenProfile, isReviewed } from '../../../models/people/lender-checks';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { RootNav } from '../../../providers/navigation/root-nav';
import { PaylaterCardService, paylaterCards } from '../../../providers/paylater/paylater-card-service';
import { MyStorage } from '../../../providers/storage/my-storage';
import { type Benefit, BenefitsComponent } from '../benefits';
import { type OtpForm, OtpFormRules, QiranaPaylaterOtpFormComponent } from './otp-form';
import { type PinForm, PinFormRules, QiranaPaylaterRegisterUserFormComponent } from './pin-form';

const BENEFITS: Benefit[] = [
  {
    img: 'cepat.png',
    heading: '5  Menit Untuk Daftar',
    text: 'Mudah dan cepat, semua prosesnya online dan tanpa survey',
  },
  {
    img: 'tanpa-bunga.png',
    heading: 'Tanpa Bunga Tanpa Jaminan ',
    text: 'Bayar tagihanmu sesuai dengan waktu yang telah ditentukan',
  },
  {
    img: 'syariah.png',
    heading: '100% Syariah',
    text: 'Transaksi lebih aman nyaman dan berkah sesuai dengan Fatwa DSN MUI dan Otoritas Jasa Keuangan (OJK)',
  },
];

/** The application for a pay-later card: a PIN opens the card, a code that the service sends confirms it. */
@Component({
  selector: 'page-paylater-register',
  imports: [
    BenefitsComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    NoticeComponent,
    PageHeaderComponent,
    QiranaPanelComponent,
    QiranaPaylaterOtpFormComponent,
    QiranaPaylaterRegisterUserFormComponent,
    TranslatePipe,
    ZervLoaderComponent,
  ],
  providers: paylaterCards,
  templateUrl: './paylater-register.html',
  styleUrl: '../paylater.css',
})
export default class PaylaterRegisterPage implements OnInit, OnDestroy {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly paylaterCardService = inject(PaylaterCardService);
  private readonly rootNav = inject(RootNav);
  private readonly run = runUntilDestroyed(this);
  protected readonly registerFormTpl = viewChild(QiranaPaylaterRegisterUserFormComponent);
  protected readonly otpFormTpl = viewChild(QiranaPaylaterOtpFormComponent);

  protected readonly benefits = BENEFITS;
  protected readonly registerForm = createForm(new PinFormRules());
  protected readonly otpForm = createForm(new OtpFormRules());
  /** The application has begun: the PIN is asked for, then the code. */
  protected readonly show = signal(false);
  protected readonly card = signal<number | undefined>(undefined);
  protected readonly loading = signal(false);
  protected readonly otpLoading = signal(false);
  protected readonly unverified = signal(false);

  constructor() {
    effect(() => (this.navCtrl.backAction = this.show() ? () => this.show.set(false) : undefined));
  }

  ngOnInit(): void {
    this.handleRefresh();
  }

  ngOnDestroy(): void {
    this.navCtrl.backAction = undefined;
  }

  protected async handleRegister(): Promise<void> {
    const { token, user } = this.myStorage;
    if (!token) {
      void this.navCtrl.dismiss();
      await this.rootNav.navCtrl.push(Page.BeforeLogin, { full: true });
    } else if (!hasProvenProfile(user?.investor)) {
      await this.modalCtrl.open(Page.RegisterCompletionModal);
    } else if (isReviewed(user?.investor)) {
      this.show.set(true);
    } else {
      this.unverified.set(true);
    }
  }

  protected handleSubmitRegister({ data, status }: FormPayload<PinForm>): void {
    if (status !== 'VALID') return;
    this.load(
      this.paylaterCardService
        .registerUser(data)
        .pipe(tap((reply) => reply instanceof PaylaterRegisterToken && this.card.set(reply.card_id))),
    );
  }

  protected handleSendOtp(card: number): void {
    this.otpLoading.set(true);
    const sending = this.paylaterCardService.sendRegisterOtp(card);
    this.run(sending.pipe(finalize(() => this.otpLoading.set(false))));
  }

  protected handleAuthorizeRegister(card: number, { data, status }: FormPayload<OtpForm>): void {
    if (status !== 'VALID') return;
    this.load(
      this.paylaterCardService.authorizeRegister(card, data).pipe(
        tap(({ card_id }) => {
          this.card.set(card_id);
          this.handleRefresh();
          void this.navCtrl.dismiss({ success: true });
        }),
      ),
    );
  }

  /** Waits for the token that a registration brings, where there is none yet. */
  private handleRefresh(): void {
    const cards = this.myStorage.paylaterTokenChanged$.pipe(
      filter((token) => !!token),
      take(1),
      tap(() => this.loading.set(true)),
      mergeMap(() => this.paylaterCardService.getAuthCards()),
      tap(([first]) => first && this.card.set(first.card_id)),
    );
    this.run(cards.pipe(finalize(() => this.loading.set(false))));
  }

  private load(request: Observable<unknown>): void {
    this.loading.set(true);
    this.run(request.pipe(finalize(() => this.loading.set(false))));
  }
}
