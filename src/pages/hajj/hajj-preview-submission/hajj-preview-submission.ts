/*
 * Shows a submission for a last check and sends it once the user confirms. It serves two cases: a
 * draft of its own, or a direct application that reuses the applicant of an earlier submission.
 * Whether the payload holds data decides between them, for the figures, the participant and the
 * way of sending alike. Both ways end in showApplied.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonCardContent } from '@ionic/angular/ion-card-content';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { tap } from 'rxjs';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { SectionComponent } from '../../../components/qirana/section/section';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import type { FinancingApplication } from '../../../models/hajj/financing-application';
import type { HajjFinancingProduct } from '../../../models/hajj/hajj-financing-product';
import { participantTitles } from '../../../models/hajj/participant-title';
import type { PostalCode } from '../../../models/reference/postal-code';
import { Question } from '../../../providers/feedback/question';
import { HajjAddressingService } from '../../../providers/hajj/hajj-addressing-service';
import { HajjFinancingService } from '../../../providers/hajj/hajj-financing-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { HajjApplicantDataComponent } from '../applicant-data/applicant-data';
import { HajjDocumentComponent } from '../document-data/document-data';
import { streetFact } from '../hajj-facts/address-facts';
import { type Fact, HajjFactsComponent } from '../hajj-facts/hajj-facts';
import { HajjJobDataComponent } from '../job-data/job-data';
import { showApplied } from '../show-applied';
import { SubmissionBadgeComponent } from '../submission-badge/submission-badge';

/** The last look at a draft, or at what is applied for with the applicant of an earlier submission. */
@Component({
  selector: 'app-hajj-preview-submission',
  imports: [
    HajjApplicantDataComponent,
    HajjDocumentComponent,
    HajjFactsComponent,
    HajjJobDataComponent,
    IonButton,
    IonCard,
    IonCardContent,
    IonContent,
    IonFooter,
    IonToolbar,
    LoadFailureComponent,
    MoneyPipe,
    PageHeaderComponent,
    SectionComponent,
    SubmissionBadgeComponent,
  ],
  templateUrl: './hajj-preview-submission.html',
  styleUrls: ['../figures.css', './hajj-preview-submission.css'],
})
export default class HajjPreviewSubmissionPage {
  private readonly addressingService = inject(HajjAddressingService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);
  private readonly question = inject(Question);
  private readonly run = runUntilDestroyed(this);
  private readonly service = inject(HajjFinancingService);

  /** A draft. */
  readonly hajjFinancing = input<ApplicantFinancing>();
  /** The earlier submission, and what is applied for with its applicant. */
  readonly preview = input<ApplicantFinancing>();
  readonly payload = input<{ data: FinancingApplication; status: string }>();
  /** What is applied for, where it isn't the product of the earlier submission. */
  readonly product = input<HajjFinancingProduct>();

  /**
   * The record behind the page in either case; a draft wins if both are passed.
   */
  protected readonly financing = computed(() => this.hajjFinancing() ?? this.preview());
  /**
   * Undefined for a draft, which is how the rest of the class tells the two cases apart.
   */
  protected readonly application = computed(() => this.payload()?.data);
  /**
   * Set only when the product really differs from that of the earlier submission. The ids are
   * compared as text, so 7 and '7' are the same product and give undefined.
   */
  private readonly otherProduct = computed(() => {
    const product = this.product();
    return product && String(product.id) !== String(this.financing()?.financing_id) ? product : undefined;
  });
  /**
   * Needs an application, whose village is read without a check; it must not be loaded for a
   * draft.
   */
  protected readonly postalCodes = new LoadedRecord(() =>
    this.addressingService.getPostalCodes({ village: this.application()!.village }),
  );

  /**
   * The total comes from the other product, if there is one, and otherwise from the submission.
   * The remaining figures come wholly from the application when it exists: a term missing there
   * stays missing and isn't filled in from the earlier submission.
   */
  protected readonly terms = computed(() => {
    const [financing, application] = [this.financing(), this.application()];
    const installment = application ? application.installment : financing?.installment_amount;
    // An installment of zero becomes null. Number() turns '0', '0.00' and null into 0, so all of
    // these give null, while undefined gives NaN and stays undefined.
    return {
      total: this.otherProduct()?.total_amount ?? financing?.total_amount,
      downPayment: application ? application.down_payment : financing?.down_payment_amount,
      installment: Number(installment) === 0 ? null : installment,
      term: application ? application.term : financing?.term,
    };
  });
  protected readonly participant = computed((): Fact[] => {
    // Application and submission name their participant fields alike, so either can fill the rows.
    const who = this.application() ?? this.financing();
    if (!who) return [];
    const title = participantTitles.find(who.participant_title)?.text;
    // Renamed to the fields that streetFact takes.
    const { participant_address: address, participant_rt: rt, participant_rw: rw } = who;
    // An unknown title is filtered out before joining, so the name doesn't start with a space.
    return [
      { label: 'Nama', value: [title, who.participant_name].filter(Boolean).join(' '), name: true },
      streetFact('Alamat', { address, rt, rw }),
      { label: 'Kode Pos', value: this.postalCode()?.code },
    ];
  });

  ionViewWillEnter(): void {
    // The inputs are set by now. Codes that were loaded are kept when the page is entered again,
    // and even an empty list counts as loaded, since an empty array is truthy.
    if (this.application()?.village && !this.postalCodes.value()) this.loadPostalCodes();
  }

  protected loadPostalCodes(): void {
    this.run(this.postalCodes.load());
  }

  protected handleApplicantDetail(): void {
    const { HajjApplicantDetailModal } = Page.Umroh.HajjPreviewModal;
    // For a direct application this is the earlier submission, from which the applicant is taken
    // over; the job detail below gets the same.
    void this.modalCtrl.open(HajjApplicantDetailModal, { hajjFinancing: this.financing() });
  }

  protected handleJobDetail(): void {
    const { HajjJobDetailModal } = Page.Umroh.HajjPreviewModal;
    void this.modalCtrl.open(HajjJobDetailModal, { hajjFinancing: this.financing() });
  }

  protected onSubmit(): Promise<void> {
    return this.question.ask({
      title: 'Konfirmasi',
      message: 'Apakah kamu yakin akan mengirim pengajuan pembiayaan ini?',
      no: 'Tidak',
      yes: 'Ya',
      // Nothing is sent before the user agrees, and which way is taken is decided only then.
      onYes: () => (this.application() ? this.handleDirectSubmitSubmission() : this.handleSubmitSubmission()),
    });
  }

  private handleSubmitSubmission(): void {
    const financing = this.financing();
    // A draft whose completed_progress isn't set stays unsent, even after the user has agreed.
    if (!financing?.completed_progress) return;
    const sending = this.service.sendApplicantFinancing(financing.id);
    // Passes on the draft as it was before sending, whereas a direct application passes on what
    // the service returned.
    this.run(sending.pipe(tap(() => showApplied(this.navCtrl, financing))));
  }

  private handleDirectSubmitSubmission(): void {
    // A direct application can't do without the earlier submission, so the opener has to pass
    // `preview` along with the payload.
    const financing = this.financing()!;
    // With another product 9 chosen over an earlier 7, 9 is sent; without one, the earlier 7 is
    // used again.
    const product = this.otherProduct()?.id ?? financing.financing_id;
    const submission = this.service.sendDirectApplicantFinancing(product, this.application()!);
    this.run(submission.pipe(tap((applied) => showApplied(this.navCtrl, applied))));
  }

  /**
   * A draft carries its postal code as a record, while an application has only an id to be found
   * among the loaded codes. With codes 3 and 4, an id of '4' gives the second, and an unknown '9'
   * falls back to the first. Until the codes are loaded the result is undefined. As it is called
   * within `participant`, that is recomputed when they arrive.
   */
  private postalCode(): PostalCode | null | undefined {
    const application = this.application();
    if (!application) return this.financing()?.participant_postal_code;
    const codes = this.postalCodes.value() ?? [];
    return codes.find(({ id }) => String(id) === String(application.participant_postal_code)) ?? codes[0];
  }
}
