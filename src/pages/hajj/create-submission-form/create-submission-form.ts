import { ChangeDetectionStrategy, Component, OnDestroy, OnInit, computed, inject, input, signal } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import chevronForward from 'icons/chevron-forward.svg';
import informationCircle from 'icons/information-circle.svg';
import { finalize, tap } from 'rxjs';
import { FormBase } from '../../../components/form/form-base';
import { FormItemComponent } from '../../../components/form/form-item/form-item';
import { FormRulesDirective } from '../../../components/form/form-rules-directive';
import { IdentityInputComponent } from '../../../components/form/identity-input/identity-input';
import { OptionInputComponent, optionsOf } from '../../../components/form/option-input/option-input';
import { TextInputComponent } from '../../../components/form/text-input/text-input';
import { IosDatePipe } from '../../../components/pipes/ios-date-pipe';
import { LocalizedDatePipe } from '../../../components/pipes/localized-date-pipe';
import { MoneyPipe } from '../../../components/pipes/money-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/qirana-icon/qirana-icon';
import { QiranaImageComponent } from '../../../components/qirana/qirana-image/qirana-image';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import type { HajjFinancingProduct } from '../../../models/hajj/hajj-financing-product';
import { participantTitleOf, participantTitles } from '../../../models/hajj/participant-title';
import { SubmissionType } from '../../../models/hajj/submission-type';
import { HajjFinancingService } from '../../../providers/hajj/hajj-financing-service';
import { SubscriberProvider } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { Page } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';
import { type Level, RegionCascade, regionsOf } from '../region-cascade/region-cascade';
import { RegionFieldsComponent } from '../region-fields/region-fields';
import { SubmissionBadgeComponent } from '../submission-badge/submission-badge';
import { SubmissionFactsComponent } from '../submission-facts/submission-facts';
import type { CreateSubmissionForm } from './create-submission-form-rules';

const PARTICIPANT = ['title', 'name', 'identity_number', 'address', 'rt', 'rw'] as const;

/** An earlier submission holds amounts as texts, and maybe some that the product doesn't offer any more. */
function withHeld(offered: number[] = [], held: number | string | null): (number | string)[] {
  if (held === null || held === '') return offered;
  const isHeld = (one: number) => Number(one) === Number(held);
  return offered.some(isHeld) ? offered.map((one) => (isHeld(one) ? held : one)) : [...offered, held];
}

/** What is financed, on which terms, and who the pilgrim is. */
@Component({
  selector: 'app-hajj-create-submission-form',
  imports: [
    FormItemComponent,
    FormRulesDirective,
    IdentityInputComponent,
    IosDatePipe,
    LoadFailureComponent,
    LocalizedDatePipe,
    MoneyPipe,
    OptionInputComponent,
    QiranaIconComponent,
    QiranaImageComponent,
    ReactiveFormsModule,
    RegionFieldsComponent,
    SubmissionBadgeComponent,
    SubmissionFactsComponent,
    TextInputComponent,
  ],
  providers: [MoneyPipe],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './create-submission-form.html',
  styleUrls: ['../../../components/qirana/choice-cards/choice-cards.css', './create-submission-form.css'],
})
export class HajjCreateSubmissionFormComponent extends FormBase<CreateSubmissionForm> implements OnInit, OnDestroy {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly money = inject(MoneyPipe);
  private readonly myStorage = inject(MyStorage);
  private readonly service = inject(HajjFinancingService);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly user = this.myStorage.user;

  readonly submissionType = input<SubmissionType>();

  readonly hajjFinance = signal<HajjFinancingProduct | undefined>(undefined);
  readonly hajjPreviousFinance = signal<ApplicantFinancing | undefined>(undefined);
  protected readonly previousFinancing = signal<ApplicantFinancing[]>([]);
  /** For each month; nothing until the terms are chosen. */
  protected readonly simulation = signal<number | undefined>(undefined);
  protected readonly loadingPrevious = signal(false);
  protected readonly failedPrevious = signal(false);
  protected readonly loadingPreviousFinancing = signal(false);
  protected readonly loadingContent = signal(false);

  protected readonly isAdditional = computed(() => this.submissionType() === SubmissionType.ADDITIONAL);
  protected readonly disabled = computed(() => !this.hajjFinance() && !this.hajjPreviousFinance());
  protected readonly titles = optionsOf(participantTitles);
  protected readonly downPayments = computed(() =>
    withHeld(this.hajjFinance()?.down_payments, this.value().down_payment).map((amount) => ({
      id: amount,
      name: this.money.transform(amount),
    })),
  );
  protected readonly terms = computed(() =>
    withHeld(this.hajjFinance()?.terms, this.value().term).map((term) => ({ id: term, name: `${term} Bulan` })),
  );
  protected readonly cascade = new RegionCascade({
    control: (level) => this.form().formGroup.controls[level === 'postal_code' ? 'participant_postal_code' : level],
    editable: () => true,
    product: () => this.hajjFinance(),
    picksProduct: true,
  });

  constructor() {
    super();
    addIcons({ chevronForward, informationCircle });
  }

  ngOnInit(): void {
    this.bindPreviousFinancing();
  }

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  /** A simulation that failed is tried again. */
  override onSubmit(): void {
    if (this.simulation() === undefined) this.bindFinancingSimulation();
    super.onSubmit();
  }

  protected bindPreviousFinancing(): void {
    const { customer } = this.myStorage;
    if (!this.user || !customer) return;
    this.loadingPrevious.set(true);
    this.failedPrevious.set(false);
    const previous = this.service.findPreviousApplicantFinancings(customer.user_id).pipe(
      tap({
        next: ({ data }) => {
          this.previousFinancing.set(data);
          this.loadingPrevious.set(false);
        },
        error: () => this.failedPrevious.set(true),
      }),
    );
    this.subscriber.subscribe(this, previous);
  }

  protected getPreviousFinancing(submission: ApplicantFinancing): void {
    const { controls } = this.form().formGroup;
    this.subscriber.flush(this); // an earlier choice must not answer for this one
    this.loadingPreviousFinancing.set(true);
    this.hajjPreviousFinance.set(submission);
    this.hajjFinance.set(undefined);
    this.showSimulation(undefined);
    controls.applicant.setValue(submission.applicant_id);
    controls.down_payment.setValue(String(submission.down_payment_amount).split('.')[0]!);
    controls.term.setValue(submission.term);
    const products = this.service.getFinancings({}, true).pipe(
      finalize(() => this.loadingPreviousFinancing.set(false)),
      tap(({ data }) => {
        this.hajjFinance.set(data.find(({ id }) => id === submission.financing_id));
        this.bindFinancingSimulation();
      }),
    );
    this.subscriber.subscribe(this, products);
  }

  protected async openProductModal(): Promise<void> {
    const modal = await this.modalCtrl.create(Page.Umroh.HajjProductFinancingModal, { finance: this.hajjFinance() });
    await modal.present();
    const { data } = await modal.onDidDismiss();
    if (!data || (this.isAdditional() && !this.hajjPreviousFinance())) return;
    const { down_payment, term } = this.form().formGroup.controls;
    this.hajjFinance.set(data);
    down_payment.reset();
    term.reset();
    this.showSimulation(undefined);
  }

  /** Works out the installment as soon as the down payment, which may be 0, and the term are chosen. */
  protected bindFinancingSimulation(): void {
    const { down_payment: downPayment, term } = this.getValue().data;
    const product = this.hajjFinance();
    this.showSimulation(undefined);
    if (!product || !term || downPayment === null || downPayment === '') return;
    this.loadingContent.set(true);
    const simulation = this.service.getFinancingSimulation({ term, down_payment: downPayment }, product.id).pipe(
      finalize(() => this.loadingContent.set(false)),
      tap(({ installment }) => this.showSimulation(installment)),
    );
    this.subscriber.subscribe(this, simulation);
  }

  /** The lender is the pilgrim: what the profile knows needn't be typed. */
  protected getUserQirana(isPilgrim: boolean): void {
    const { controls } = this.form().formGroup;
    if (!isPilgrim) {
      for (const name of PARTICIPANT) controls[`participant_${name}`].reset();
      return this.cascade.clear();
    }
    const { investor } = this.user ?? {};
    const [rt, rw] = investor?.identity_community_and_neighbouring_housing?.split('/') ?? [];
    const known = {
      title: participantTitleOf(investor?.title),
      name: this.user?.name,
      identity_number: investor?.identity_number,
      address: investor?.identity_address,
      rt,
      rw,
    };
    for (const name of PARTICIPANT) controls[`participant_${name}`].reset(known[name] ?? null);
    this.fillRegions();
  }

  private fillRegions(): void {
    const { investor } = this.user ?? {};
    const regions = regionsOf(investor?.identity_village);
    if (!this.hajjFinance()) return this.cascade.hold({ province: regions.province });
    this.cascade.hold({ ...regions, postal_code: null });
    for (const level of ['sub_district', 'village', 'city'] satisfies Level[]) this.cascade.check(level);
    this.cascade.findPostalCode(investor?.identity_postal_code);
  }

  private showSimulation(installment: number | undefined): void {
    this.simulation.set(installment);
    this.form().formGroup.controls.installment.setValue(this.money.transform(installment));
  }
}
