/*
 * Collects the lender's identity and tax numbers, photos and signature. The stored user fills the
 * form and drives the signals for what is fixed, required and already on file, while the
 * separately loaded record refines whether a tax number is needed. Photo events go straight to
 * their own service calls through upload; the remaining values take the inherited submit, which
 * asks isLocked and then save.
 */
import { Component, computed, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { type Observable, tap } from 'rxjs';
import { StoredForm } from '../../../components/form/stored-form';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { UpdateDocumentFormComponent } from '../../../components/profile-form/update-document-form/update-document-form';
import {
  type DocumentForm,
  UpdateDocumentFormRules,
  storedDocuments,
} from '../../../components/profile-form/update-document-form/update-document-form-rules';
import { FormPageComponent } from '../../../components/qirana/form-page/form-page';
import { CameraInputType } from '../../../models/people/camera-input-type';
import type { Investor } from '../../../models/people/investor';
import { isIdentityFixed, isProfileLocked, needsTaxNumber } from '../../../models/people/lender-checks';
import type { InvestorFile } from '../../../providers/people/investor-service';
import { ProfilePage } from '../profile-page';

/** Photos are sent as they are taken; the numbers and the signature when the page is saved. */
@Component({
  selector: 'page-update-document',
  imports: [FormPageComponent, TranslatePipe, UpdateDocumentFormComponent],
  templateUrl: './update-document.html',
})
export default class UpdateDocumentPage extends ProfilePage<DocumentForm> {
  protected readonly stored = new StoredForm(new UpdateDocumentFormRules());
  /**
   * Undefined until a user has been emitted, hence the optional reads below.
   */
  private readonly user = toSignal(this.user$);
  private readonly token = toSignal(this.myStorage.tokenChanged$);
  private readonly fields = viewChild.required(UpdateDocumentFormComponent);

  protected readonly investor = computed(() => this.user()?.investor);
  protected readonly fixed = computed(() => isIdentityFixed(this.investor()));
  /**
   * Judged by the stored investor until the loaded record arrives, then by the record, so the
   * answer can change while the page is open.
   */
  protected readonly taxRequired = computed(() => needsTaxNumber(this.record.value() ?? this.investor()));
  /**
   * Worked out again whenever the user or the token changes, so a file that becomes filled gets
   * its address without reopening the page.
   */
  protected readonly files = computed(() => ({
    identity: this.file('identity', this.investor()?.identity_file_filled),
    tax: this.file('tax', this.investor()?.tax_file_filled),
    selfPhoto: this.file('self-photo', this.investor()?.self_photo_file_filled),
    signature: this.file('signature', this.investor()?.signature_file_filled),
  }));

  /**
   * Both start on opening and neither waits for the other: the form can be filled before the
   * record is there.
   */
  constructor() {
    super();
    this.run(this.user$.pipe(tap((user) => this.stored.fill(storedDocuments(user)))));
    this.loadRecord();
  }

  /** It only tells whether a tax number is due: where there is none, it isn't. */
  protected override findRecord(lender: number): Observable<Investor> {
    return this.investorService.getInvestor(lender, true);
  }

  /** Whoever was let pass can still add what is missing. */
  protected isLocked(): boolean {
    // All three files must be there for the lock to hold. With identity and self photo filled but
    // no signature, this is false even for a locked profile, and submit goes on. The tax file
    // plays no part.
    const investor = this.investor();
    return (
      isProfileLocked(investor) &&
      !!investor?.identity_file_filled &&
      !!investor.self_photo_file_filled &&
      !!investor.signature_file_filled
    );
  }

  /**
   * Picks the four values by name, so anything else the form holds stays out of the request.
   */
  protected save({ identity_type, identity_number, tax_number, signature_file }: DocumentForm): Observable<unknown> {
    return this.investorService.updateDocument({ identity_type, identity_number, tax_number, signature_file });
  }

  /**
   * The type and number go along as they stand in the form at this moment, not as last saved.
   */
  protected handleIdentityChanged(identity_file: Blob): void {
    const { identity_type, identity_number } = this.stored.value;
    const save = this.investorService.updateIdentityDocument({ identity_type, identity_number, identity_file });
    this.upload(CameraInputType.IDENTITY, save);
  }

  protected handleTaxChanged(tax_file: Blob): void {
    const { tax_number } = this.stored.value;
    this.upload(CameraInputType.TAX, this.investorService.updateTaxDocument({ tax_number, tax_file }));
  }

  protected handleSelfieChanged(self_photo_file: Blob): void {
    this.upload(CameraInputType.SELFIE, this.investorService.updateSelfPhotoDocument({ self_photo_file }));
  }

  /**
   * Deleting takes the same path as a new photo, so a failed deletion also restores the tax photo
   * in the form.
   */
  protected onTaxFileDeleted(): void {
    this.upload(CameraInputType.TAX, this.investorService.deleteDocument('tax'));
  }

  /**
   * On failure the form is told to restore this one photo, so that it doesn't go on showing a
   * change the service refused. The error still passes on to run, since tap doesn't swallow it.
   */
  private upload(photo: CameraInputType, save: Observable<unknown>): void {
    this.run(save.pipe(tap({ error: () => this.fields().restore(photo) })));
  }

  /** For what the service lacks there is no address: it would answer with an error. */
  private file(kind: InvestorFile, filled?: boolean): string | null {
    // Reading the token signal ties the address to the session: a filled file gives null without a
    // token, and an address once there is one.
    return filled && this.token() ? this.investorService.getInvestorFileUrl(kind) : null;
  }
}
