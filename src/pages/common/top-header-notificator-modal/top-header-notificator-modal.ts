/*
 * Works out the one next step that the user has to take and opens the page for it. Every change of
 * the stored user starts a status check of two documents, and the answers land in signals. A
 * computed value combines these with the user and the tests of the notificator service into a
 * step, a loading mark, the contracts or null. Choosing a step opens its landing modal or the
 * profile page and then dismisses this modal.
 */
import { Component, OnInit, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import checkmarkCircleOutline from 'icons/checkmark-circle-outline.svg';
import informationCircle from 'icons/information-circle.svg';
import logIn from 'icons/log-in.svg';
import personCircle from 'icons/person-circle.svg';
import { type Observable, forkJoin, map, of, switchMap, tap } from 'rxjs';
import { ContractsToSignComponent } from '../../../components/qirana/contracts-to-sign/contracts-to-sign';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { TaskComponent } from '../../../components/qirana/task/task';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { RootNav } from '../../../providers/navigation/root-nav';
import { DigisignService } from '../../../providers/people/digisign-service';
import { TopNotificatorService } from '../../../providers/people/top-notificator-service';
import { MyStorage } from '../../../providers/storage/my-storage';

interface Step {
  icon: string;
  heading: string;
  text: string;
  /** The page that leads to it; the profile is completed without one. */
  landing?: 'digisign-landing' | 'digisign-contract-sign-landing' | 'digisign-sign-landing';
}

/**
 * A function, because the texts are looked up with the translator that the caller passes in, at
 * the time a step is worked out.
 */
const stepsOf = (text: (key: string) => string): Record<'profile' | 'activation' | 'contract' | 'letter', Step> => ({
  profile: {
    icon: 'person-circle',
    heading: text('notification.completion.title'),
    text: 'Lengkapi profil kamu untuk proses verifikasi',
  },
  activation: {
    icon: 'information-circle',
    heading: text('digisign.activate'),
    text: text('digisign.activate-desc'),
    landing: Page.DigisignLanding,
  },
  contract: {
    icon: 'log-in',
    heading: 'Tanda Tangan Akad Wakalah',
    text: 'Tandatangani dokumen akad wakalah kamu',
    landing: Page.DigisignContractSignLanding,
  },
  letter: {
    icon: 'log-in',
    heading: text('digisign.sign'),
    text: text('digisign.sign-desc'),
    landing: Page.DigisignSignLanding,
  },
});

/** Behind the bell: the next step that the lender has to take. */
@Component({
  selector: 'page-top-header-notificator-modal',
  imports: [ContractsToSignComponent, IonContent, PageHeaderComponent, QiranaIconComponent, TaskComponent],
  templateUrl: './top-header-notificator-modal.html',
  styleUrl: './top-header-notificator-modal.css',
})
export default class TopHeaderNotificatorModalPage implements OnInit {
  private readonly digisignService = inject(DigisignService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly rootNav = inject(RootNav);
  private readonly run = runUntilDestroyed(this);
  private readonly service = inject(TopNotificatorService);
  private readonly translator = inject(TranslateProvider);

  /**
   * Both flags start as false: a document counts as unsigned until a check says otherwise, also
   * when the check fails.
   */
  private readonly contractSigned = signal(false);
  private readonly letterSigned = signal(false);
  /**
   * Goes to false with the first answer or failure and never back, so a later change of the user
   * keeps the former result on display until the new answers come.
   */
  private readonly loading = signal(true);

  protected readonly user = toSignal(this.myStorage.userChanged$);

  /** What is due: a step, the contracts of orders, or nothing that the lender could do. */
  protected readonly due = computed<Step | 'loading' | 'contracts' | null>(() => {
    // The order of the tests matters: the first one that applies decides, and the later ones may
    // rely on those before.
    const user = this.user();
    if (!user) return null;
    const steps = stepsOf((key) => this.translator.instant(key));
    if (!this.service.isCompleted(user)) return steps.profile;
    const accepted = this.service.isReviewed(user) || this.service.isVerified(user);
    if (accepted && this.service.isDigisignRegistered(user)) return steps.activation;
    if (!accepted || !this.service.isDigisignActivated(user)) return 'contracts';
    // The document flags count from here on, so the earlier steps show without waiting for the
    // checks.
    if (this.loading()) return 'loading';
    // A user without an investor must have left at one of the tests above, or this line throws.
    const { contract_document_id: contract, loa_document_id: letter } = user.investor!;
    // The contract comes before the letter. With contract 1 signed and letter 2 unsigned, this
    // test falls through and the letter is due; with both signed the result is null. A missing id
    // skips its step.
    if (contract && !this.contractSigned()) return steps.contract;
    return letter && !this.letterSigned() ? steps.letter : null;
  });

  constructor() {
    // The steps name these icons with hyphens, such as log-in for logIn.
    addIcons({ checkmarkCircleOutline, informationCircle, logIn, personCircle });
  }

  ngOnInit(): void {
    // Runs after a failure too, otherwise the page would stay on its loading mark.
    const loaded = () => this.loading.set(false);
    // A new user cancels the checks that still run for the former one, so a late answer can't
    // overwrite newer flags. The two checks run side by side and report together; if one fails,
    // neither flag is changed.
    const checked = this.myStorage.userChanged$.pipe(
      switchMap((user) =>
        forkJoin([this.isSigned(user?.investor?.contract_document_id), this.isSigned(user?.investor?.loa_document_id)]),
      ),
      tap(([contract, letter]) => {
        this.contractSigned.set(contract);
        this.letterSigned.set(letter);
      }),
      tap({ next: loaded, error: loaded }),
    );
    this.run(checked);
  }

  protected async open({ landing }: Step): Promise<void> {
    if (landing) {
      // Awaited, so this modal is dismissed once the landing has been presented. If that fails,
      // this one stays open.
      await (await this.modalCtrl.create(landing)).present();
    } else {
      // The profile step has no landing. Its page goes onto the root navigation and not onto the
      // one that is dismissed below.
      void this.rootNav.navCtrl.push(Page.RegisterCompletion);
    }
    void this.navCtrl.dismiss();
  }

  private isSigned(documentId?: number | null): Observable<boolean> {
    // Has to give a value: with an empty stream forkJoin would complete without a result, and the
    // loading would never end. The false does no harm, since a step is due only when its id
    // exists.
    if (!documentId) return of(false);
    return this.digisignService.checkDigisignDocumentStatus(documentId).pipe(map(({ status }) => !!status));
  }
}
