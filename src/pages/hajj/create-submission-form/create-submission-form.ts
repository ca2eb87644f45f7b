/*
 * Collects a financing submission: the product, its terms, the installment worked out from them,
 * and the pilgrim. A product that is picked, or found for an earlier submission, is set through
 * take(), and bindFinancingSimulation() then empties the installment and requests a new one. The
 * region cascade reads the same product for its checks. Checks and simulation run asynchronously,
 * so sending waits for both. An additional submission needs an earlier one first, which brings its
 * terms along before its product is known.
 */
import { Component, OnInit, computed, inject, input, signal } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import chevronForward from 'icons/chevron-forward.svg';
import informationCircle from 'icons/information-circle.svg';
import { map, mergeMap, tap } from 'rxjs';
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
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { QiranaImageComponent } from '../../../components/qirana/image/image';
import type { ApplicantFinancing } from '../../../models/hajj/applicant-financing';
import type { HajjFinancingProduct } from '../../../models/hajj/hajj-financing-product';
import { participantTitleOf, participantTitles } from '../../../models/hajj/participant-title';
import { SubmissionType } from '../../../models/hajj/submission-type';
import { HajjFinancingService } from '../../../providers/hajj/hajj-financing-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { Page } from '../../../providers/navigation/page';
import { MyStorage } from '../../../providers/storage/my-storage';
import { UmrohService } from '../../../providers/umroh/umroh-service';
import { type Level, RegionCascade, regionsOf } from '../region-cascade/region-cascade';
import { RegionFieldsComponent } from '../region-fields/region-fields';
import { SubmissionBadgeComponent } from '../submission-badge/submission-badge';
import { SubmissionFactsComponent } from '../submission-facts/submission-facts';
import type { CreateSubmissionForm } from './create-submission-form-rules';

/**
 * Control names without their participant_ prefix, used both to fill and to empty the fields. The
 * postal code is missing because the cascade looks after it.
 */
const PARTICIPANT = ['title', 'name', 'identity_number', 'address', 'rt', 'rw'] as const;

/** An earlier submission may hold what the product doesn't offer any more. */
function withHeld(offered: number[] = [], held: number | string | null): (number | string)[] {
  // A held 0 is a real amount, so the test is for null and an empty text and not for truth.
  if (held === null || held === '') return offered;
  // Compared as text, because the form may hold "5000000" where the product offers 5000000. With
  // [0, 5000000] on offer the list stays as it is, while "7000000" would be added at the end.
  return offered.some((one) => String(one) === String(held)) ? offered : [...offered, held];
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
  templateUrl: './create-submission-form.html',
  styleUrls: ['../../../components/qirana/choice-cards/choice-cards.css', './create-submission-form.css'],
})
export class HajjCreateSubmissionFormComponent extends FormBase<CreateSubmissionForm> implements OnInit {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly money = inject(MoneyPipe);
  private readonly myStorage = inject(MyStorage);
  private readonly run = runUntilDestroyed(this);
  private readonly service = inject(HajjFinancingService);
  private readonly umrohService = inject(UmrohService);
  /**
   * Read once, at construction: a user stored later isn't noticed.
   */
  private readonly user = this.myStorage.user;

  readonly submissionType = input<SubmissionType>();

  /**
   * Undefined until a product was picked or found, and again after an earlier submission is
   * chosen, until its product is found.
   */
  readonly hajjFinance = signal<HajjFinancingProduct | undefined>(undefined);
  readonly hajjPreviousFinance = signal<ApplicantFinancing | undefined>(undefined);
  /**
   * The requests follow one another, since the submissions are searched by the user_id of the
   * loaded customer.
   */
  protected readonly previousFinancing = new LoadedRecord(() =>
    this.umrohService.loadCustomer().pipe(
      mergeMap(({ user_id: userId }) => this.service.findPreviousApplicantFinancings(userId)),
      map(({ data }) => data),
    ),
  );
  /** The fields are on the screen, and can be sent. */
  readonly isShown = computed(() => !this.previousFinancing.loading() && !this.previousFinancing.failed());
  /** What can be applied for; an earlier submission only tells the number of its product. */
  protected readonly products = new LoadedRecord(() =>
    this.service.getFinancings({}, true).pipe(map(({ data }) => data)),
  );
  /** What is to be paid each month. */
  protected readonly simulation = new LoadedRecord(() => {
    // The assertions rest on bindFinancingSimulation(), which returns unless product, term and
    // down payment are there. Start this record through that method.
    const { term, down_payment } = this.getValue().data;
    const simulation = this.service.getFinancingSimulation(
      { term: term!, down_payment: down_payment! },
      this.hajjFinance()!.id,
      true,
    );
    return simulation.pipe(map(({ installment }) => Number(installment)));
  });
  /**
   * Remembered for take(), which may have to add the regions of the profile once a product is
   * known.
   */
  private isPilgrim = false;
  /** The user wants to go on without having chosen a product. */
  private readonly asked = signal(false);

  protected readonly isAdditional = computed(() => this.submissionType() === SubmissionType.ADDITIONAL);
  protected readonly disabled = computed(() => !this.hajjFinance() && !this.hajjPreviousFinance());
  /**
   * Null until the user tries to go on. An additional submission is first told of the lacking
   * earlier one, and of the product after that.
   */
  protected readonly missing = computed(() => {
    if (!this.asked()) return null;
    if (this.isAdditional() && !this.hajjPreviousFinance()) return 'Pilih pengajuan sebelumnya terlebih dahulu';
    return this.hajjFinance() ? null : 'Pilih produk pembiayaan terlebih dahulu';
  });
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
  /**
   * The product is passed as a function, so that the cascade sees a later choice. Just the postal
   * code has a control of another name than its level.
   */
  protected readonly cascade = new RegionCascade({
    control: (level) => this.form().formGroup.controls[level === 'postal_code' ? 'participant_postal_code' : level],
    editable: () => true,
    product: () => this.hajjFinance(),
    picksProduct: true,
  });
  /** What is applied for isn't known to the end yet. */
  private readonly isAwaited = computed(() => this.cascade.isChecking() || this.simulation.loading());

  constructor() {
    super();
    addIcons({ chevronForward, informationCircle });
  }

  /**
   * Not done in the constructor, as the submission type is an input and has no value there yet.
   */
  ngOnInit(): void {
    this.bindPreviousFinancing();
  }

  /** A simulation that failed is tried again. Who can't choose the terms yet isn't blamed for them. */
  override onSubmit(): void {
    // While a check or a simulation is running, sending is put off: the cascade gets the condition
    // to wait for, and onSubmit then starts from the top with the new state.
    if (this.isAwaited()) {
      return this.cascade.actOnce(
        () => !this.isAwaited(),
        () => this.onSubmit(),
      );
    }
    const { down_payment, term, installment } = this.form().formGroup.controls;
    this.asked.set(true);
    // Undefined means that there is no result; an installment of 0 is one and isn't requested
    // again. The new attempt empties the installment first, so the form is invalid while the
    // answer is outstanding.
    if (this.simulation.value() === undefined) this.bindFinancingSimulation();
    super.onSubmit();
    // Comes after the submit of the base class, so that these three end up pristine whatever it
    // did to them.
    if (this.disabled()) for (const control of [down_payment, term, installment]) control.markAsPristine();
  }

  protected bindPreviousFinancing(): void {
    if (this.user && this.isAdditional()) this.run(this.previousFinancing.load());
  }

  /**
   * The order keeps old and new apart. The product is removed before the new terms are set, so the
   * first simulation call just empties the installment and sends nothing. The request is made by
   * bindPreviousProduct(), after it has found the product.
   */
  protected getPreviousFinancing(submission: ApplicantFinancing): void {
    const { controls } = this.form().formGroup;
    this.asked.set(false);
    this.hajjPreviousFinance.set(submission);
    this.hajjFinance.set(undefined);
    controls.applicant.setValue(submission.applicant_id);
    // Cuts off the decimals without rounding: "5000000.00" becomes "5000000".
    controls.down_payment.setValue(String(submission.down_payment_amount).split('.')[0]!);
    controls.term.setValue(submission.term);
    this.bindFinancingSimulation();
    this.bindPreviousProduct(submission);
  }

  protected bindPreviousProduct({ financing_id: held }: ApplicantFinancing): void {
    const take = (products: HajjFinancingProduct[]) => {
      // Ids are compared as text, so 1 and "1" match. If the product isn't in the list,
      // hajjFinance stays undefined and the call below sends no request.
      const product = products.find(({ id }) => String(id) === String(held));
      if (product) this.take(product);
      this.bindFinancingSimulation();
    };
    this.run(this.products.load().pipe(tap(take)));
  }

  /**
   * The flag is raised before the guard, so that stopping there shows what is missing, and lowered
   * again before the modal opens, so that closing it brings no complaint.
   */
  protected async openProductModal(): Promise<void> {
    this.asked.set(true);
    if (this.isAdditional() && !this.hajjPreviousFinance()) return;
    this.asked.set(false);
    const data = await this.modalCtrl.open(Page.Umroh.HajjProductFinancingModal, { finance: this.hajjFinance() });
    // Closed without a choice: product, terms and installment stay as they were.
    if (!data) return;
    const { down_payment, term } = this.form().formGroup.controls;
    this.products.forget();
    // The terms belonged to the former product. With both empty, the simulation below just clears
    // the installment, and a request has to wait until both are chosen again.
    down_payment.reset();
    term.reset();
    this.take(data);
    this.bindFinancingSimulation();
  }

  /** Works out the installment as soon as the down payment, which may be 0, and the term are chosen. */
  protected bindFinancingSimulation(): void {
    const { down_payment: downPayment, term } = this.getValue().data;
    const show = (installment?: number) =>
      this.form().formGroup.controls.installment.setValue(this.money.transform(installment));
    // Forgetting and emptying come before the check for complete terms. Otherwise the old
    // installment would stay beside changed terms whenever no request follows or the request
    // fails.
    this.simulation.forget();
    show();
    // The down payment is compared with null and an empty text because 0 has to pass; the term is
    // tested for truth, so 0 doesn't count as one.
    if (!this.hajjFinance() || !term || downPayment === null || downPayment === '') return;
    this.run(this.simulation.load().pipe(tap(show)));
  }

  /** The lender is the pilgrim: what the profile knows needn't be typed. */
  protected getUserQirana(isPilgrim: boolean): void {
    const { controls } = this.form().formGroup;
    this.isPilgrim = isPilgrim;
    if (!isPilgrim) {
      // Also empties what was typed by hand, since no record is kept of where a value came from.
      for (const name of PARTICIPANT) controls[`participant_${name}`].reset();
      return this.cascade.clear();
    }
    const { investor } = this.user ?? {};
    // "003/004" gives RT 003 and RW 004. Without the text both are undefined and become null
    // below.
    const [rt, rw] = investor?.identity_community_and_neighbouring_housing?.split('/') ?? [];
    const known = {
      title: participantTitleOf(investor?.title),
      name: this.user?.name,
      identity_number: investor?.identity_number,
      address: investor?.identity_address,
      rt,
      rw,
    };
    // Resets every one of these fields, the unknown ones to null, so that nothing typed earlier is
    // left among the data of the profile.
    for (const name of PARTICIPANT) controls[`participant_${name}`].reset(known[name] ?? null);
    this.fillRegions();
  }

  /** Where the pilgrim's city waited for a product, it follows, unless the province was changed meanwhile. */
  private take(product: HajjFinancingProduct): void {
    const home = regionsOf(this.user?.investor?.identity_village);
    // Set before fillRegions(), which goes no further than the province while there is no product.
    this.hajjFinance.set(product);
    // The city counts as waiting if it is empty and the province is still that of the profile.
    // With province 11 held and no city, a product brings city 12; if the user moved on to another
    // province, that choice is kept.
    const isWaiting = !this.cascade.region('city') && this.cascade.region('province')?.id === home.province?.id;
    if (this.isPilgrim && isWaiting) this.fillRegions();
  }

  private fillRegions(): void {
    const { investor } = this.user ?? {};
    const regions = regionsOf(investor?.identity_village);
    // Cities are checked for a certain product, so without one just the province is filled in.
    if (!this.hajjFinance()) return this.cascade.hold({ province: regions.province });
    // The id of the postal code isn't known yet, so it is held as null until findPostalCode() has
    // looked up the code, as "12810" leads to id 5 in the tests.
    this.cascade.hold({ ...regions, postal_code: null });
    // All levels are held by now, so the checks meet the complete set of regions.
    for (const level of ['sub_district', 'village', 'city'] satisfies Level[]) this.cascade.check(level);
    this.cascade.findPostalCode(investor?.identity_postal_code);
  }
}
