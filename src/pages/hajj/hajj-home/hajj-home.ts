/*
 * Gathers the user's hajj submissions, savings plan and highlighted umroh packages on one page,
 * and leads on to the pages behind them. Each time the page is entered it follows the signed-in
 * user's id, and each id that arrives starts the loads. Highlights are loaded for everybody;
 * submissions and plan need a customer, whose lookup they share through customer$. That field must
 * therefore be set before either of them is loaded.
 */
import { Component, OnInit, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonContent } from '@ionic/angular/ion-content';
import type { ScrollCustomEvent } from '@ionic/core/components';
import arrowForward from 'icons/arrow-forward.svg';
import { type Observable, type Subscription, map, mergeMap, of, shareReplay, tap } from 'rxjs';
import { IosDatePipe } from '../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { BandComponent } from '../../../components/qirana/band/band';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PackageHighlightsComponent } from '../../../components/qirana/package-highlights/package-highlights';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { SectionComponent } from '../../../components/qirana/section/section';
import { SlidesComponent } from '../../../components/qirana/slides/slides';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import { hasProvenProfile, isReviewed, isVerified } from '../../../models/people/lender-checks';
import type { UmrohCustomer } from '../../../models/umroh/umroh-customer';
import type { UmrohPackage } from '../../../models/umroh/umroh-package';
import { HajjFinancingService } from '../../../providers/hajj/hajj-financing-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { SubscriberProvider, runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page, type PageName } from '../../../providers/navigation/page';
import type { ParamsOf } from '../../../providers/navigation/page-params';
import { UserModalHandlerProvider } from '../../../providers/people/user-modal-handler-provider';
import { UserService } from '../../../providers/people/user-service';
import { MyStorage } from '../../../providers/storage/my-storage';
import { UmrohService } from '../../../providers/umroh/umroh-service';
import { SubmissionBadgeComponent } from '../submission-badge/submission-badge';
import { SubmissionFactsComponent } from '../submission-facts/submission-facts';

/** Where the ways to Mecca begin: financing for the hajj, saving, and journeys. */
@Component({
  selector: 'app-hajj-home',
  imports: [
    BandComponent,
    IonButton,
    IonCard,
    IonContent,
    IosDatePipe,
    LoadFailureComponent,
    LocalizedDatePipe,
    PackageHighlightsComponent,
    PageHeaderComponent,
    QiranaIconComponent,
    RefresherComponent,
    SectionComponent,
    SlidesComponent,
    SubmissionBadgeComponent,
    SubmissionFactsComponent,
  ],
  // Of its own, so that an account that isn't activated is led to its activation again.
  providers: [UserService],
  templateUrl: './hajj-home.html',
  styleUrl: './hajj-home.css',
})
export default class HajjHomePage implements OnInit {
  private readonly financingService = inject(HajjFinancingService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly umrohService = inject(UmrohService);
  private readonly userModalHandler = inject(UserModalHandlerProvider);
  private readonly userService = inject(UserService);

  /** Over so many pixels the greeting gives way to the bar. */
  protected readonly range = 235;
  private readonly scrollTop = signal(0);
  /**
   * The share of the range that has been scrolled: 47 pixels give 47 / 235 = 0.2. It isn't capped,
   * so 470 pixels give 2, and whoever uses it must allow for values above 1.
   */
  protected readonly scrolled = computed(() => this.scrollTop() / this.range);
  /**
   * Undefined until the storage has emitted a user, and also read by hasNoPlan.
   */
  protected readonly user = toSignal(this.myStorage.userChanged$);
  /**
   * Stands for "no customer" until load replaces it, so ofCustomer can be called at any time and
   * then yields its empty value.
   */
  private customer$: Observable<UmrohCustomer | null> = of(null);
  /**
   * Looked up by the customer's user_id, whereas the plan below goes by the customer's own id; the
   * two aren't interchangeable. At most five are asked for.
   */
  protected readonly submissions = new LoadedRecord(() =>
    this.ofCustomer([], ({ user_id: userId }) =>
      this.financingService.findPreviousApplicantFinancings(userId, { limit: 5 }, true).pipe(map(({ data }) => data)),
    ),
  );
  /**
   * Null means that there is no customer or that no plan was found. hasNoPlan tests for exactly
   * null, so a signed-in user whose plan value is still undefined isn't offered a new one.
   */
  private readonly plan = new LoadedRecord(() =>
    this.ofCustomer(null, ({ id }) => this.umrohService.findFinancialPlannerByCustomer(id, true)),
  );
  protected readonly umrohPackageHighlight = new LoadedRecord(() =>
    this.umrohService.getPackageHighlights(true).pipe(map(({ data }) => data)),
  );
  private readonly financialPlanner = toSignal(this.myStorage.financialPlannerChanged$);
  /** Who may have a plan isn't offered a new one. */
  protected readonly hasNoPlan = computed(
    () => !this.financialPlanner() && (!this.user() || this.plan.value() === null),
  );
  /**
   * Each entry carries its own action as an arrow function, so `this` is still the page when the
   * action is called from the entry.
   */
  protected readonly entries = [
    {
      img: 'pembiayaan-haji.png',
      title: 'Pembiayaan Haji',
      note: 'Pembiayaan untuk daftar porsi ibadah Haji',
      open: () => this.showFormSubmission(),
    },
    {
      img: 'perencanaan-haji.png',
      title: 'Perencanaan Haji & Umroh',
      note: 'Perencanaan untuk impian menuju Baitullah',
      open: () => this.showPlanner(),
    },
    {
      img: 'umrah-wisata-halal.png',
      title: 'Umroh & Wisata Halal',
      note: 'Cari dan beli paket umroh atau wisata halal',
      open: () => this.showUmrohPackage(),
    },
  ];
  /**
   * The running subscription to the user's id, kept so that bindContent can replace it.
   */
  private content?: Subscription;

  constructor() {
    addIcons({ arrowForward });
    // Lives as long as the page itself and not just while it is in view, so one user's data is
    // also dropped when they sign out from elsewhere. takeUntilDestroyed without an argument needs
    // an injection context, so this has to stay in the constructor.
    this.myStorage.userGone$.pipe(takeUntilDestroyed()).subscribe(() => {
      this.submissions.forget();
      this.plan.forget();
    });
  }

  ngOnInit(): void {
    // Once for each page instance, unlike the content, which is bound again on each entry.
    this.bindCustomer();
  }

  ionViewWillEnter(): void {
    this.bindContent();
  }

  ionViewWillLeave(): void {
    // Counterpart of ionViewWillEnter, which binds the content anew when the page is shown again.
    this.subscriber.flush(this);
  }

  protected handleScroll({ detail }: ScrollCustomEvent): void {
    this.scrollTop.set(detail.scrollTop);
  }

  /** Loads anew when somebody else signs in. */
  protected bindContent(): void {
    // Ends the previous subscription first; otherwise a second call would leave two, and each new
    // id would load everything twice.
    this.content?.unsubscribe();
    // Only undefined counts as signed out; an id of 0 would still count as signed in.
    this.content = this.run(this.myStorage.userId$.pipe(tap((id) => this.load(id !== undefined))));
  }

  protected bindSubmissions(): void {
    this.run(this.submissions.load());
  }

  protected bindHighlights(): void {
    this.run(this.umrohPackageHighlight.load());
  }

  /** Financing is for lenders who are known. */
  protected showFormSubmission(): void {
    // The first branch that fits wins, so the order matters: an investor for whom isReviewed holds
    // goes to the handler and never reaches the prompt for the unverified. Somebody who isn't
    // signed in goes straight to the list, before any check of the investor.
    const { user } = this.myStorage;
    const investor = user?.investor;
    if (!user) void this.navCtrl.push(Page.Umroh.HajjSubmissionList);
    else if (!hasProvenProfile(investor)) this.prompt(Page.RegisterCompletionModal, { payload: 1 });
    else if (isReviewed(investor)) this.userModalHandler.initialize({ page: Page.Umroh.HajjHome }, true);
    else if (!isVerified(investor)) this.prompt(Page.Dropship.User.Modal.Unverified);
    else {
      // The list is pushed first so that it lies beneath the new application, and going back from
      // there leads to the list instead of this page.
      void this.navCtrl.push(Page.Umroh.HajjSubmissionList);
      void this.navCtrl.push(Page.Umroh.HajjBeforeCreateSubmission);
    }
  }

  protected showPlanner(): void {
    void this.navCtrl.push(Page.Umroh.UmrohSaving);
  }

  protected showUmrohPackage(): void {
    void this.navCtrl.push(Page.Umroh.UmrohPackage);
  }

  protected showInfo(): void {
    this.prompt(Page.Umroh.UmrohInformationPlannerModal);
  }

  protected handleSubmissionClicked(): void {
    void this.navCtrl.push(Page.Umroh.HajjSubmissionList);
  }

  protected submissionDetail(submission: ApplicantFinancing): void {
    void this.navCtrl.push(Page.Umroh.HajjSubmissionDetail, { submission });
  }

  protected handlePackageClicked(): void {
    void this.navCtrl.push(Page.Umroh.UmrohPackageList);
  }

  protected packageDetail(umrohPackage: UmrohPackage): void {
    void this.navCtrl.push(Page.Umroh.UmrohPackageDetail, { umrohPackage });
  }

  /** Whoever looks at this becomes a customer of the umroh service. */
  private bindCustomer(): void {
    // Without a token there is no account to look up or register.
    if (!this.myStorage.token) return;
    this.run(this.userService.userMe(true));
    // Looks before it registers: a customer who is found is only updated, and umrohRegister is
    // called just when authMe yields nothing. The second request waits for the answer to the
    // first.
    const customer = this.umrohService
      .authMe(true)
      .pipe(
        mergeMap((found) => (found ? this.umrohService.updateCustomer(found.id) : this.umrohService.umrohRegister())),
      );
    this.run(customer);
  }

  /**
   * Runs for each id that arrives. The highlights come before the check because they need no user.
   */
  private load(isSignedIn: boolean): void {
    this.bindHighlights();
    if (!isSignedIn) return;
    // Has to precede both loads below, which read this field. With shareReplay they use one lookup
    // between them, and a later retry of the submissions gets the same customer replayed. A lookup
    // that failed isn't kept, so the next load asks again.
    this.customer$ = this.umrohService.knownCustomer().pipe(shareReplay(1));
    this.bindSubmissions();
    this.run(this.plan.load());
  }

  /** Who isn't a customer yet has `nothing`. */
  private ofCustomer<T>(nothing: T, find: (customer: UmrohCustomer) => Observable<T>): Observable<T> {
    // `nothing` has the type of the real result, so callers needn't tell the cases apart: without
    // a customer the submissions become [] and the plan null, and `find` isn't called.
    return this.customer$.pipe(mergeMap((customer) => (customer ? find(customer) : of(nothing))));
  }

  /**
   * The type parameter ties the params to the page, so the compiler rejects params that belong to
   * another one.
   */
  private prompt<N extends PageName>(page: N, params?: ParamsOf<N>): void {
    void this.modalCtrl.open(page, params);
  }
}
