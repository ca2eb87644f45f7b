import { ChangeDetectionStrategy, Component, OnDestroy, OnInit, computed, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonCardContent } from '@ionic/angular/ion-card-content';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import alertCircle from 'icons/alert-circle.svg';
import checkmarkCircle from 'icons/checkmark-circle.svg';
import ellipsisVertical from 'icons/ellipsis-vertical.svg';
import locationOutline from 'icons/location-outline.svg';
import { type Observable, finalize, tap } from 'rxjs';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/qirana-icon/qirana-icon';
import { TaskComponent } from '../../../components/qirana/task/task';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import { HajjSubmissionStatus } from '../../../models/hajj/hajj-submission-status';
import { Question } from '../../../providers/feedback/question';
import { HajjAddressingService, isServed } from '../../../providers/hajj/hajj-addressing-service';
import { HajjFinancingService } from '../../../providers/hajj/hajj-financing-service';
import type { Refresher } from '../../../providers/lists/paged-list';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import type { SubmissionPart } from '../../../providers/navigation/page-params';
import { MyStorage } from '../../../providers/storage/my-storage';
import { SubmissionBadgeComponent } from '../submission-badge/submission-badge';

interface Section {
  title: string;
  /** What is complete, where that has another name than the title. */
  subject?: string;
  complete: boolean;
  todo?: string;
  /** The documents have a page of their own. */
  param?: SubmissionPart;
}

/** One submission: what is still missing, and the way on from there. */
@Component({
  selector: 'app-hajj-submission-detail',
  imports: [
    IonButton,
    IonCard,
    IonCardContent,
    IonContent,
    IonFooter,
    IonRefresher,
    IonRefresherContent,
    IonToolbar,
    MoneyPipe,
    PageHeaderComponent,
    QiranaIconComponent,
    SubmissionBadgeComponent,
    TaskComponent,
  ],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './hajj-submission-detail.html',
  styleUrls: ['../figures.css', './hajj-submission-detail.css'],
})
export default class HajjSubmissionDetailPage implements OnInit, OnDestroy {
  private readonly addressingService = inject(HajjAddressingService);
  private readonly financingService = inject(HajjFinancingService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly question = inject(Question);
  private readonly subscriber = inject(SubscriberProvider);

  readonly submission = input<Pick<ApplicantFinancing, 'id'>>();

  protected readonly hajjFinancing = signal<ApplicantFinancing | undefined>(undefined);
  protected readonly loading = signal(false);
  /** Which regions are served, as far as the service was asked. The applicant may have moved since. */
  private readonly served = signal<Readonly<Record<string, boolean>>>({});

  private readonly village = computed(() => this.hajjFinancing()?.applicant?.postal_code?.village);
  protected readonly city = computed(() => this.village()?.sub_district?.city);
  protected readonly isDraft = computed(() => this.hajjFinancing()?.status === HajjSubmissionStatus.DRAFT);
  protected readonly isInHistory = computed(() => !!this.hajjFinancing()?.registration_code || !this.isDraft());
  protected readonly hasInstallments = computed(() => Number(this.hajjFinancing()?.installment_amount) > 0);
  protected readonly isFilledIn = computed(() => {
    const { applicant, document, job } = this.hajjFinancing()?.completed_progress ?? {};
    return !!applicant && !!document && !!job;
  });
  private readonly isCityServed = computed(() => this.served()[`city ${this.city()?.id}`] === true);
  protected readonly isReady = computed(() => this.isFilledIn() && this.isCityServed());
  protected readonly sections = computed((): Section[] => {
    const progress = this.hajjFinancing()?.completed_progress;
    const lives = this.village();
    const isRegionServed =
      this.isCityServed() &&
      this.served()[`sub-district ${lives?.sub_district?.id}`] === true &&
      this.served()[`village ${lives?.id}`] === true;
    return [
      {
        title: 'Data Pemohon',
        complete: !!progress?.applicant && isRegionServed,
        todo: 'Lengkapi data pemohon',
        param: 'applicant-data',
      },
      { title: 'Data Pekerjaan', complete: !!progress?.job, todo: 'Lengkapi data pekerjaan', param: 'job-data' },
      {
        title: 'Dokumen',
        subject: 'Dokumen pendukung',
        complete: !!progress?.document,
        todo: 'Lengkapi dokumen pendukung',
      },
      { title: 'Data Jamaah', complete: true, param: 'participant-data' },
    ];
  });

  constructor() {
    addIcons({ alertCircle, checkmarkCircle, ellipsisVertical, locationOutline });
  }

  ngOnInit(): void {
    this.bindApplicantFinancial();
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  /** After a failure the placeholders stay until the page is pulled down. */
  protected bindApplicantFinancial(silent = false, refresher?: Refresher): void {
    const { customer } = this.myStorage;
    const submission = this.submission();
    if (!customer || !submission) return void refresher?.complete();
    this.loading.set(true);
    this.run(
      this.financingService.findApplicantFinancingByUser(customer.user_id, submission.id, silent).pipe(
        tap((found) => {
          this.hajjFinancing.set(found);
          this.loading.set(false);
          this.bindAvailability(found.financing_id);
        }),
        finalize(() => void refresher?.complete()),
      ),
    );
  }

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

  protected async showEdit(param: SubmissionPart): Promise<void> {
    const modal = await this.modalCtrl.create(Page.Umroh.HajjEditSubmission, {
      param,
      hajjFinancing: this.hajjFinancing(),
    });
    await modal.present();
    const { data } = await modal.onDidDismiss();
    if (data) this.bindApplicantFinancial(true);
  }

  protected async showDocument(): Promise<void> {
    const modal = await this.modalCtrl.create(Page.Umroh.HajjUploadDocument, { hajjFinancing: this.hajjFinancing() });
    await modal.present();
    await modal.onDidDismiss();
    this.bindApplicantFinancial(true);
  }

  protected showPreview(): void {
    if (!this.isFilledIn()) return;
    const page = this.isDraft() ? Page.Umroh.HajjPreviewSubmission : Page.Umroh.HajjHistorySubmission;
    void this.navCtrl.push(page, { hajjFinancing: this.hajjFinancing() });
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
    this.run(this.financingService.cancelFinancing(id).pipe(tap(() => void this.navCtrl.pop())));
  }

  private bindAvailability(financingId: number): void {
    const village = this.village();
    const subDistrict = village?.sub_district;
    const city = this.city();
    if (!village || !subDistrict || !city) return;
    const heard = (region: string, answer: boolean) =>
      this.served.update((before) => ({ ...before, [region]: answer }));
    this.run(
      this.financingService
        .findAvailableCityFinancing(financingId, city.id)
        .pipe(tap((answer) => heard(`city ${city.id}`, answer?.available === true))),
    );
    this.run(
      this.addressingService
        .findAvailableSubDistrict(subDistrict.id)
        .pipe(tap((answer) => heard(`sub-district ${subDistrict.id}`, isServed(answer)))),
    );
    this.run(
      this.addressingService
        .findAvailableVillage(village.id)
        .pipe(tap((answer) => heard(`village ${village.id}`, isServed(answer)))),
    );
  }

  private run(request: Observable<unknown>): void {
    this.subscriber.subscribe(this, request);
  }
}
