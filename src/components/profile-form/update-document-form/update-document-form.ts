import { Component, booleanAttribute, computed, effect, input, output, untracked, viewChildren } from '@angular/core';
import { ReactiveFormsModule, Validators } from '@angular/forms';
import { CameraInputType } from '../../../models/people/camera-input-type';
import { CameraInputComponent } from '../../form/camera-input/camera-input';
import { FormBase } from '../../form/form-base';
import { FormItemComponent } from '../../form/form-item/form-item';
import { FormRulesDirective } from '../../form/form-rules-directive';
import { IdentityInputComponent } from '../../form/identity-input/identity-input';
import { IdentityTypeInputComponent } from '../../form/identity-type-input/identity-type-input';
import { SignatureInputComponent } from '../../form/signature-input/signature-input';
import { TaxInputComponent } from '../../form/tax-input/tax-input';
import { TranslatePipe } from '../../pipes/translate-pipe';
import type { DocumentForm } from './update-document-form-rules';

type StoredFile = string | Blob | null;

/** Its page sends each photo as soon as the form tells of it, and the rest when the form is sent. */
@Component({
  selector: 'app-update-document-form',
  imports: [
    CameraInputComponent,
    FormItemComponent,
    FormRulesDirective,
    IdentityInputComponent,
    IdentityTypeInputComponent,
    ReactiveFormsModule,
    SignatureInputComponent,
    TaxInputComponent,
    TranslatePipe,
  ],
  templateUrl: './update-document-form.html',
})
export class UpdateDocumentFormComponent extends FormBase<DocumentForm> {
  /** Locks the numbers and the tax card; a photo or signature that the service still lacks can be made. */
  readonly disabled = input(false, { transform: booleanAttribute });
  readonly _taxRequired = input(false, { transform: booleanAttribute });
  readonly identityFile = input<StoredFile>();
  readonly taxFile = input<StoredFile>();
  readonly selfPhotoFile = input<StoredFile>();
  readonly signatureFile = input<StoredFile>();
  readonly identityFilled = input(false, { transform: booleanAttribute });
  readonly selfPhotoFilled = input(false, { transform: booleanAttribute });
  readonly signatureFilled = input(false, { transform: booleanAttribute });
  readonly identityFileChanged = output<Blob>();
  readonly taxFileChanged = output<Blob>();
  readonly selfieFileChanged = output<Blob>();
  readonly taxFileDeleted = output();

  protected readonly cameraInputType = CameraInputType;
  private readonly photos = viewChildren(CameraInputComponent);
  protected readonly isIdentityValid = computed(() => {
    this.value();
    const { identity_type, identity_number } = this.form().formGroup.controls;
    return identity_type.valid && identity_number.valid;
  });
  /** A number that may be left out must still be whole before its card is photographed. */
  protected readonly isTaxNumberValid = computed(() => (this.value().tax_number ?? '').length >= 15);

  constructor() {
    super();
    effect(() => {
      const { tax_number } = this.form().formGroup.controls;
      tax_number.setValidators(this._taxRequired() ? Validators.required : null);
      untracked(() => tax_number.updateValueAndValidity());
    });
  }

  /** The service refused a new photo, or to delete the stored one. */
  restore(type: CameraInputType): void {
    this.photos()
      .find((photo) => photo.type() === type)
      ?.restore();
  }
}
