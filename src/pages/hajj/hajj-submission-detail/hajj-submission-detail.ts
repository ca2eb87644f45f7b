/*
 * Shows one financing submission as a set of sections, each complete, open, being checked or
 * waiting for a reload, and leads to the forms that fill them. The submission is loaded first; its
 * answer then starts three availability checks that depend on the applicant's village. The
 * sections and the flags for the template are computed from those records. After an edit the part
 * is noted as edited and the submission is loaded again, and a form that depends on an edited part
 * opens only after that load has answered.
 */
import { Component, OnInit, computed, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonCardContent } from '@ionic/angular/ion-card-content';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import alertCircle from 'icons/alert-circle.svg';
import checkmarkCircle from 'icons/checkmark-circle.svg';
import ellipsisVertical from 'icons/ellipsis-vertical.svg';
import locationOutline from 'icons/location-outline.svg';
import timeOutline from 'icons/time-outline.svg';
import { type Observable, type Subscription, map, mergeMap, share, tap } from 'rxjs';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { RefresherComponent } from '../../../components/qirana/refresher/refresher';
import { TaskComponent } from '../../../components/qirana/task/task';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import { HajjSubmissionStatus } from '../../../models/hajj/hajj-submission-status';
import { MyLoading } from '../../../providers/feedback/my-loading';
import { Question } from '../../../providers/feedback/question';
import { HajjAddressingService, isServed } from '../../../providers/hajj/hajj-addressing-service';
import { HajjFinancingService } from '../../../providers/hajj/hajj-financing-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import type { SubmissionPart } from '../../../providers/navigation/page-params';
import { UmrohService } from '../../../providers/umroh/umroh-service';
import { SubmissionBadgeComponent } from '../submission-badge/submission-badge';

interface Section {
  title: string;
  state: 'complete' | 'open' | 'checked' | 'saved';
  text: string;
  /** The documents have a page of their own. */
  param?: SubmissionPart;
}

/**
 * An undefined flag counts as open, so a section without progress data asks to be filled in. The
 * subject replaces the title in the text only: 'Dokumen' with 'Dokumen pendukung' reads "Lengkapi
 * dokumen pendukung".
 */
const sectionOf = (isComplete: boolean | undefined, title: string, param?: SubmissionPart, subject = title): Section =>
  isComplete
    ? { title, state: 'complete', text: `${subject} sudah lengkap`, param }
    : { title, state: 'open', text: `Lengkapi ${subject.toLowerCase()}`, param };

/** One submission: what is still missing, and the way on from there. */
@Component({
  selector: 'app-hajj-submission-detail',
  imports: [
    IonButton,
    IonCard,
    IonCardContent,
    IonContent,
    IonFooter,
    IonToolbar,
    LoadFailureComponent,
    MoneyPipe,
    PageHeaderComponent,
    QiranaIconComponent,
    RefresherComponent,
    SubmissionBadgeComponent,
    TaskComponent,
  ],
  templateUrl: './hajj-submission-detail.html',
  styleUrls: ['../figures.css', './hajj-submission-detail.css'],
})
export default class HajjSubmissionDetailPage implements OnInit {
  private readonly addressingService = inject(HajjAddressingService);
  private readonly financingService = inject(HajjFinancingService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myLoading = inject(MyLoading);
  private readonly navCtrl = inject(NavController);
  private readonly question = inject(Question);
  private readonly run = runUntilDestroyed(this);
  private readonly umrohService = inject(UmrohService);

  readonly submission = input<Pick<ApplicantFinancing, 'id'>>();

  /**
   * The customer comes first, since the submission is looked up by user id as well as by its own
   * id. The last argument is false on the first load and true once a submission is held.
   */
  protected readonly financing: LoadedRecord<ApplicantFinancing> = new LoadedRecord(() =>
    this.umrohService
      .loadCustomer()
      .pipe(
        mergeMap(({ user_id: userId }) =>
          this.financingService.findApplicantFinancingByUser(userId, this.submission()!.id, !!this.hajjFinancing()),
        ),
      ),
  );
  /**
   * Must stay below the financing field, whose value signal it takes on creation. The loaders
   * above may still refer to it, because they run later.
   */
  protected readonly hajjFinancing = this.financing.value;
  /** Whether financing is offered where the applicant lives. */
  protected readonly checks = {
    city: new LoadedRecord(() =>
      this.financingService
        .findAvailableCityFinancing(this.hajjFinancing()!.financing_id, this.city()!.id, true)
        .pipe(map((answer) => answer?.available === true)),
    ),
    subDistrict: new LoadedRecord(() =>
      this.addressingService.findAvailableSubDistrict(this.village()!.sub_district!.id, true).pipe(map(isServed)),
    ),
    village: new LoadedRecord(() =>
      this.addressingService.findAvailableVillage(this.village()!.id, true).pipe(map(isServed)),
    ),
  };

  /**
   * Undefined as soon as one link is missing, be it the submission, the applicant or the postal
   * code.
   */
  private readonly village = computed(() => this.hajjFinancing()?.applicant?.postal_code?.village);
  /**
   * A city here implies that the village and its sub-district exist too, and the non-null
   * assertions in the checks rely on that.
   */
  protected readonly city = computed(() => this.village()?.sub_district?.city);
  protected readonly isDraft = computed(() => this.hajjFinancing()?.status === HajjSubmissionStatus.DRAFT);
  /**
   * Also true before anything is loaded, because a missing status is not a draft.
   */
  protected readonly isInHistory = computed(() => !!this.hajjFinancing()?.registration_code || !this.isDraft());
  /**
   * A missing amount becomes NaN, and NaN > 0 is false.
   */
  protected readonly hasInstallments = computed(() => Number(this.hajjFinancing()?.installment_amount) > 0);
  /**
   * All three parts must be done; without progress data the answer is false. The participants'
   * data is not asked for here.
   */
  protected readonly isFilledIn = computed(() => {
    const { applicant, document, job } = this.hajjFinancing()?.completed_progress ?? {};
    return !!applicant && !!document && !!job;
  });
  /** Nothing until every answer is there, or one refuses. */
  private readonly isServed = computed(() => {
    // A check without an answer gives undefined, which is kept apart from a refusal.
    const answers = Object.values(this.checks).map((check) => check.value());
    // A refusal wins over answers still to come: false, undefined, true gives false at once. An
    // applicant without a city counts as not served, so the section asks for the data instead of
    // waiting for checks that are not started.
    if (!this.city() || answers.includes(false)) return false;
    return answers.includes(undefined) ? undefined : true;
  });
  /** The last look shows what was saved. */
  protected readonly isReady = computed(
    () => this.isFilledIn() && this.checks.city.value() === true && !this.edited().length,
  );
  /**
   * Not the opposite of being ready: with everything filled in and the city check unanswered, both
   * are false.
   */
  protected readonly isLacking = computed(
    () => !this.isFilledIn() || !this.city() || this.checks.city.value() === false,
  );
  /** Changed, and not loaded anew since: how it is now, and whether it is complete, only the service knows. */
  private readonly edited = signal<readonly (SubmissionPart | 'documents')[]>([]);
  /**
   * The load begun last, shared so that a form waiting for it joins the running request instead of
   * sending another.
   */
  private latest$?: Observable<unknown>;
  /**
   * The form waiting to open, if there is one; a later tap replaces it.
   */
  private opening?: Subscription;
  /**
   * Applicant data that is filled in shows as checked while availability is undecided, and as open
   * again when the region is refused. The participants' section is complete in every case.
   */
  protected readonly sections = computed((): Section[] => {
    const { applicant, job, document } = this.hajjFinancing()?.completed_progress ?? {};
    const sections: Section[] = [
      applicant && this.isServed() === undefined
        ? { title: 'Data Pemohon', state: 'checked', text: this.regionText(), param: 'applicant-data' }
        : sectionOf(applicant && this.isServed(), 'Data Pemohon', 'applicant-data'),
      sectionOf(job, 'Data Pekerjaan', 'job-data'),
      sectionOf(document, 'Dokumen', undefined, 'Dokumen pendukung'),
      sectionOf(true, 'Data Jamaah', 'participant-data'),
    ];
    return sections.map((section) => {
      // The documents section has no param, so it goes by the name 'documents' here.
      const isSaved = this.isAwaited(section.param ?? 'documents');
      // Only an open section is replaced, as it may have been completed by the edit that is being
      // loaded.
      return isSaved && section.state === 'open' ? { ...section, state: 'saved', text: 'Memuat ...' } : section;
    });
  });
  protected readonly icons = {
    complete: 'checkmark-circle',
    open: 'alert-circle',
    checked: 'location-outline',
    saved: 'time-outline',
  };

  constructor() {
    addIcons({ alertCircle, checkmarkCircle, ellipsisVertical, locationOutline, timeOutline });
  }

  ngOnInit(): void {
    this.bindApplicantFinancial();
  }

  /**
   * Loads the submission and then its checks; used for the first load and after edits. Without a
   * submission it does nothing.
   */
  protected bindApplicantFinancial(): void {
    if (!this.submission()) return;
    // Taken before the load replaces the value, so that the old and the new village can be
    // compared afterwards.
    const before = this.village()?.id;
    const bindAvailability = () => {
      // The answer includes what was saved, so no part counts as edited from here on.
      this.edited.set([]);
      const hasMoved = this.village()?.id !== before;
      for (const check of Object.values(this.checks)) {
        // An answer for another village must not stand for the new one. With village 12 before and
        // after, the old answers stay while they are loaded anew; from 12 to 15 they are dropped
        // first.
        if (hasMoved) check.forget();
        if (this.city()) this.run(check.load());
      }
    };
    // The tap stands before share, so it runs once per load however many subscribe, and the edited
    // parts are cleared before a waiting form opens.
    this.latest$ = this.financing.load().pipe(tap(bindAvailability), share());
    this.run(this.latest$);
  }

  /**
   * Both conditions matter: a part stays edited when its reload fails, but is then no longer shown
   * as loading.
   */
  protected isAwaited(part: SubmissionPart | 'documents'): boolean {
    return this.financing.loading() && this.edited().includes(part);
  }

  protected bindAvailableCity(): void {
    this.run(this.checks.city.load());
  }

  /**
   * The controller is imported only when the menu is asked for. Closing the sheet in any way but
   * the destructive button leaves the submission alone.
   */
  protected async showOption(): Promise<void> {
    const { ActionSheetController } = await import('@ionic/angular/action-sheet-controller');
    const sheet = await new ActionSheetController().create({
      buttons: [
        { text: 'Batalkan Pengajuan', role: 'destructive' },
        { text: 'Tutup', role: 'cancel' },
      ],
    });
    await sheet.present();
    const { role } = await sheet.onDidDismiss();
    if (role === 'destructive') await this.onCancel();
  }

  protected showEdit(param: SubmissionPart): void {
    this.whenLatest(param, () => void this.edit(param));
  }

  /** Who is married needs one more. */
  protected showDocument(): void {
    // The applicant's marital status decides which documents are listed, so an edit of that part
    // has to be loaded first, even though another page opens.
    this.whenLatest('applicant-data', () => void this.editDocuments());
  }

  protected showPreview(): void {
    if (!this.isFilledIn()) return;
    const page = this.isDraft() ? Page.Umroh.HajjPreviewSubmission : Page.Umroh.HajjHistorySubmission;
    void this.navCtrl.push(page, { hajjFinancing: this.hajjFinancing() });
  }

  /** A form that began with what was there before the last change would send that back. */
  private whenLatest(part: SubmissionPart, open: () => void): void {
    // Only the form tapped last may open once the load is done.
    this.opening?.unsubscribe();
    // An untouched part opens at once, even while a reload for another part is running.
    if (!this.edited().includes(part)) return open();
    // The part is still marked as edited with no load under way, so the earlier reload brought no
    // answer and is tried again.
    if (!this.financing.loading()) this.bindApplicantFinancial();
    this.opening = this.run(this.myLoading.wrap(this.latest$!).pipe(tap(open)));
  }

  private async edit(param: SubmissionPart): Promise<void> {
    const data = await this.modalCtrl.open(Page.Umroh.HajjEditSubmission, {
      param,
      hajjFinancing: this.hajjFinancing(),
    });
    // A form closed without data saved nothing, so no reload is needed.
    if (data) this.reload(param);
  }

  private async editDocuments(): Promise<void> {
    await this.modalCtrl.open(Page.Umroh.HajjUploadDocument, { hajjFinancing: this.hajjFinancing() });
    // Reloads whatever the outcome, because the documents page hands back no data when it is
    // dismissed.
    this.reload('documents');
  }

  private reload(edited: SubmissionPart | 'documents'): void {
    // Marked before the load starts, so the section can show it is waiting. A part may appear
    // twice, which does no harm: the list is only searched and tested for being empty.
    this.edited.update((parts) => [...parts, edited]);
    this.bindApplicantFinancial();
  }

  private onCancel(): Promise<void> {
    return this.question.ask({
      title: 'Konfirmasi',
      message: 'Apakah kamu yakin akan membatalkan pengajuan pembiayaan ini?',
      no: 'Tidak',
      yes: 'Ya',
      onYes: () => this.cancelFinancing(),
    });
  }

  private cancelFinancing(): void {
    const { id } = this.hajjFinancing()!;
    // The page is left only when the service has answered; a failed cancellation keeps it open.
    this.run(this.financingService.cancelFinancing(id).pipe(tap(() => void this.navCtrl.pop())));
  }

  /**
   * Used only while availability is undecided. One failed check is enough to say so, since without
   * its answer the region cannot be confirmed.
   */
  private regionText(): string {
    const hasFailed = Object.values(this.checks).some((check) => check.failed());
    return hasFailed ? 'Ketersediaan di wilayah ini tidak dapat dimuat' : 'Memeriksa ketersediaan di wilayah ini ...';
  }
}
