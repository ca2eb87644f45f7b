/*
 * Walks a lender through the steps in COMPLETION_STEPS: one signal holds the index of the step in
 * view, and one CompletionForms holds what is typed in them all. On opening, the user at hand
 * fills the forms and picks the step, while the full record loads alongside and fills the
 * addresses when it arrives. Saving a step looks again at what the account still lacks, so the
 * page can skip steps or return to an earlier one. Photos are uploaded apart from the step's own
 * save, each through the same helper that handles a refusal.
 */
import { Component, OnInit, computed, inject, input, signal, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import type { FormControlStatus } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import close from 'icons/close.svg';
import { type Observable, tap } from 'rxjs';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { AddressFormComponent } from '../../../components/profile-form/address-form/address-form';
import { ProfessionFormComponent } from '../../../components/profile-form/profession-form/profession-form';
import { UpdateAccountFormComponent } from '../../../components/profile-form/update-account-form/update-account-form';
import { UpdateDocumentFormComponent } from '../../../components/profile-form/update-document-form/update-document-form';
import { UpdateProfileFormComponent } from '../../../components/profile-form/update-profile-form/update-profile-form';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { CameraInputType } from '../../../models/people/camera-input-type';
import type { Investor } from '../../../models/people/investor';
import { isProfileLocked, needsTaxNumber } from '../../../models/people/lender-checks';
import { ProductReturn } from '../../../providers/dropship/product-return';
import { MyLoading } from '../../../providers/feedback/my-loading';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { SubscriberProvider, runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { NavController } from '../../../providers/navigation/nav-controller';
import { type InvestorFile, InvestorService } from '../../../providers/people/investor-service';
import { TopNotificatorProvider } from '../../../providers/people/top-notificator-provider';
import { type UserOrFailure, UserService, isUser } from '../../../providers/people/user-service';
import { MyStorage } from '../../../providers/storage/my-storage';
import { CompletionForms } from './completion-forms';
import { COMPLETION_STEPS } from './completion-steps';

/** Leads a lender through what the platform must know before anybody may fund. Each step saves itself. */
@Component({
  selector: 'page-register-completion',
  imports: [
    AddressFormComponent,
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    LoadFailureComponent,
    PageHeaderComponent,
    ProfessionFormComponent,
    QiranaIconComponent,
    TranslatePipe,
    UpdateAccountFormComponent,
    UpdateDocumentFormComponent,
    UpdateProfileFormComponent,
  ],
  providers: [CompletionForms],
  templateUrl: './register-completion.html',
  styleUrl: './register-completion.css',
})
export default class RegisterCompletionPage implements OnInit {
  private readonly investorService = inject(InvestorService);
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly productReturn = inject(ProductReturn);
  private readonly run = runUntilDestroyed(this);
  private readonly subscriber = inject(SubscriberProvider);
  private readonly topNotificator = inject(TopNotificatorProvider);
  private readonly userService = inject(UserService);
  /**
   * Provided by this component itself, so each opened page starts with forms of its own.
   */
  protected readonly forms = inject(CompletionForms);
  private readonly navCtrl = inject(NavController);
  private readonly content = viewChild(IonContent);
  private readonly documentForm = viewChild(UpdateDocumentFormComponent);

  /** A product of the reseller's shop is shown again when the page closes. */
  readonly payload = input<unknown>();

  /**
   * Read once while the page is created; later navigation doesn't change it.
   */
  protected readonly hasPageBehind = this.navCtrl.canGoBack();
  protected readonly steps = COMPLETION_STEPS;
  protected readonly lastStep = COMPLETION_STEPS.length - 1;
  /**
   * An index into `steps`, so it must stay between 0 and `lastStep`.
   */
  protected readonly step = signal(0);
  /** For each step; one that was never shown isn't ready. */
  protected readonly readyForSubmits = signal(COMPLETION_STEPS.map(() => false));
  /** The lender's own record, which alone tells the regions. */
  protected readonly record = new LoadedRecord(() =>
    this.investorService.getInvestor(this.userService.user.investor!.id),
  );
  private readonly user = toSignal(this.myStorage.userChanged$);
  /**
   * Until the record has loaded, the investor inside the stored user stands in for it, so both
   * checks below already have something to judge.
   */
  protected readonly investor = computed(() => this.record.value() ?? this.user()?.investor);
  protected readonly disabled = computed(() => isProfileLocked(this.investor()));
  protected readonly taxRequired = computed(() => needsTaxNumber(this.investor()));

  constructor() {
    addIcons({ close });
  }

  /**
   * The step and the forms are taken from the user at hand without waiting for the load that
   * updateUser() starts. If the user carries no list of missing fields, the page stays at step 0.
   */
  ngOnInit(): void {
    this.updateUser();
    this.updateStep();
    this.forms.fill(this.userService.user);
    this.topNotificator.close();
  }

  /**
   * The navigation's own back would leave the whole page; while this one is in view, back goes one
   * step down instead.
   */
  ionViewWillEnter(): void {
    this.navCtrl.backAction = () => this.customBackAction();
  }

  /**
   * Must be cleared, or going back on the next page would still move the steps of this one.
   */
  ionViewWillLeave(): void {
    this.navCtrl.backAction = undefined;
  }

  protected setReady(step: number, status: FormControlStatus): void {
    // `with` returns a new array, which the signal needs to notice the change. PENDING and
    // DISABLED count as not ready, just like INVALID.
    this.readyForSubmits.update((ready) => ready.with(step, status === 'VALID'));
  }

  protected next(): void {
    // Kept from before the save, so that the answer is judged by the step that was saved, even if
    // somebody has gone back meanwhile.
    const step = this.step();
    const leave = (result: UserOrFailure) => {
      if (step === this.lastStep) this.dismiss();
      else if (isUser(result)) this.refresh(step + 1);
      else this.show(step + 1); // saved, but what is still missing can't be told
    };
    this.run(this.forms.save(step).pipe(tap(leave)));
  }

  protected customBackAction(): void {
    // Only index 0 closes the page. From step 2 one gets to step 1, whether or not anything is
    // missing there.
    if (!this.step()) return this.dismiss();
    this.show(this.step() - 1);
  }

  protected dismiss(): void {
    this.subscriber.flush(this);
    this.topNotificator.close();
    void this.navCtrl.dismiss();
    this.productReturn.open(this.payload());
  }

  protected handleIdentityChanged(identity_file: Blob): void {
    // Taken from the form as it stands now, so the photo travels with a number that may not have
    // been saved by its step yet.
    const { identity_type, identity_number } = this.forms.documents.value;
    const save = this.investorService.updateIdentityDocument({ identity_type, identity_number, identity_file });
    this.upload(CameraInputType.IDENTITY, save);
  }

  protected handleTaxChanged(tax_file: Blob): void {
    const { tax_number } = this.forms.documents.value;
    this.upload(CameraInputType.TAX, this.investorService.updateTaxDocument({ tax_number, tax_file }));
  }

  protected handleSelfieChanged(self_photo_file: Blob): void {
    const { identity_type, identity_number, tax_number } = this.forms.documents.value;
    this.upload(
      CameraInputType.SELFIE,
      this.investorService.updateSelfPhotoDocument({ identity_type, identity_number, tax_number, self_photo_file }),
    );
  }

  protected onTaxFileDeleted(): void {
    // Goes the same way as an upload, so a refused deletion brings the photo back too.
    this.upload(CameraInputType.TAX, this.investorService.deleteDocument('tax'));
  }

  /** For what the service lacks there is no address: it would answer with an error. */
  protected file(kind: InvestorFile, filled: 'identity' | 'tax' | 'signature' | 'self_photo'): string | null {
    // The flag's name is built from `filled`: 'self_photo' reads `self_photo_file_filled`. Without
    // an investor the result is null as well.
    return this.investor()?.[`${filled}_file_filled`] ? this.investorService.getInvestorFileUrl(kind) : null;
  }

  /** At its top, before it is seen. */
  private show(step: number): void {
    this.step.set(step);
    // The first call comes from ngOnInit, when the view doesn't exist yet and `content()` is
    // undefined.
    void this.content()?.scrollToTop();
  }

  private upload(photo: CameraInputType, save: Observable<UserOrFailure>): void {
    // The document form may be out of view by the time the service refuses, hence the optional
    // call. `tap` only looks on: the error still travels on to `run`.
    const refused = () => this.documentForm()?.restore(photo);
    this.run(save.pipe(tap({ next: () => this.updateUser(), error: refused })));
  }

  private refresh(nextStep: number): void {
    // Expects the user service to hold the saved state already, since the forms are filled from it
    // at once and not after the reload.
    this.updateUser();
    this.forms.fill(this.userService.user);
    this.updateStep(nextStep);
  }

  /** Without the overlay: the step that waits for it shows that by itself. */
  protected updateUser(): void {
    // Guards the `investor!.id` in the record's loader, which would throw for a user without an
    // investor.
    if (!this.userService.user.investor || !this.myStorage.token) return;
    const fill = (investor: Investor) => this.forms.fillAddresses(investor);
    this.myLoading.spare(() => this.run(this.record.load().pipe(tap(fill))));
  }

  /** Shows the first step that lacks something; `otherwise` when the service misses what no step asks for. */
  private updateStep(otherwise = 0): void {
    const missing = this.userService.user.investor?.progress_count?.null_fields;
    if (!missing) return;
    // An empty list means that nothing is missing and leads to the last step. If step 1 was just
    // saved and the list names only fields that no step has, the search gives -1 and `otherwise`,
    // here 2, is shown.
    const active = missing.length ? this.getActiveStep(missing) : this.lastStep;
    this.show(active < 0 ? otherwise : active);
  }

  private getActiveStep(missing: string[]): number {
    // The order of the steps decides, not that of the missing fields: if steps 1 and 3 both lack
    // something, the result is 1.
    return this.steps.findIndex(({ fields }) => fields.some((field) => missing.includes(field)));
  }
}
