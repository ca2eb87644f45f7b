/*
 * Adds the camera to DocumentInput: a photo goes first to the base class through take and then to
 * the listeners of changed. The inputs settle the kind of document, the wording, and whether the
 * picture can be deleted.
 */
import { Component, booleanAttribute, input, output } from '@angular/core';
import addCircle from 'icons/add-circle.svg';
import close from 'icons/close.svg';
import { CameraInputType } from '../../../models/people/camera-input-type';
import { CameraDirective } from '../../directives/camera-directive';
import { TranslatePipe } from '../../pipes/translate-pipe';
import { QiranaIconComponent, addIcons } from '../../qirana/icon/icon';
import { DocumentBoxComponent } from '../document-input/document-box';
import { DocumentInput } from '../document-input/document-input';
import { FieldDirective } from '../field-directive';

/** A box for the photo of a document. */
@Component({
  selector: 'app-camera-input',
  imports: [CameraDirective, DocumentBoxComponent, FieldDirective, QiranaIconComponent, TranslatePipe],
  templateUrl: './camera-input.html',
})
export class CameraInputComponent extends DocumentInput {
  readonly type = input(CameraInputType.IDENTITY);
  /** Completes "Tekan untuk ...". */
  readonly label = input<string>();
  readonly deleteable = input(false, { transform: booleanAttribute });
  readonly nativeClass = input<string | string[] | Record<string, boolean>>('');
  readonly changed = output<Blob>();
  /**
   * Carries nothing; the form has been told null by then.
   */
  readonly deleted = output();

  constructor() {
    super();
    addIcons({ addCircle, close });
  }

  /**
   * take comes first, so that the form has already been given the new picture when a listener of
   * changed acts on it.
   */
  protected onPictureTaken(picture: Blob): void {
    this.take(picture);
    this.changed.emit(picture);
  }
}
