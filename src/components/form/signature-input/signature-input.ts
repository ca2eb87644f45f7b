/*
 * Shows a signature in a document box and opens the signature modal when its button is tapped.
 * What the modal returns goes to `take`, inherited from `DocumentInput`, which also supplies the
 * content and the disabled state. The button shows an icon only while the box is empty, but stays
 * there afterwards, so a signature can be replaced.
 */
import { Component, inject } from '@angular/core';
import addCircle from 'icons/add-circle.svg';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { Page } from '../../../providers/navigation/page';
import { TranslatePipe } from '../../pipes/translate-pipe';
import { QiranaIconComponent, addIcons } from '../../qirana/icon/icon';
import { DocumentBoxComponent } from '../document-input/document-box';
import { DocumentInput } from '../document-input/document-input';
import { FieldDirective } from '../field-directive';

/** A box for a signature, which is drawn in a modal. */
@Component({
  selector: 'app-signature-input',
  imports: [DocumentBoxComponent, FieldDirective, QiranaIconComponent, TranslatePipe],
  template: `
    <app-document-box alt="Tanda tangan" [disabled]="isDisabled()" [(content)]="content" (retry)="showStored()">
      <button
        appField
        type="button"
        [class]="content() ? 'image-box-message' : 'image-box-text'"
        [disabled]="isDisabled()"
        (click)="openModal()"
      >
        @if (!content()) {
          <qirana-icon name="add-circle" />
        }
        <span>{{ 'signature.instruction' | translate }}</span>
      </button>
    </app-document-box>
  `,
})
export class SignatureInputComponent extends DocumentInput {
  private readonly modalCtrl = inject(ModalRegistry);

  constructor() {
    super();
    // The template asks for this icon as "add-circle", the dashed form of the name given here.
    addIcons({ addCircle });
  }

  /** Closing the pad without saving changes nothing. */
  async openModal(): Promise<void> {
    // Waits as long as the modal is open. The result is the blob that `SignatureInputModalPage`
    // passes to `dismiss`, or nothing.
    const signature = await this.modalCtrl.open(Page.SignatureInputModal);
    // Undefined and null both end here, so an earlier signature stays and nothing is reported. A
    // blob is an object and passes whatever its size.
    if (signature) this.take(signature);
  }
}
