/*
 * Opens a page as a modal on a click, waits for what it closes with and emits that as
 * `pictureTaken`. The kind bound to `camera` chooses the page through `PAGES`, but only where
 * `isNative` holds.
 */
import { Directive, inject, input, output } from '@angular/core';
import { CameraInputType } from '../../models/people/camera-input-type';
import { isNative } from '../../platform/platform';
import { ModalRegistry } from '../../providers/navigation/modal-registry';
import { Page } from '../../providers/navigation/page';

/**
 * A kind that `type` can hold needs its page here, as the lookup in `onClick` has no fallback.
 */
const PAGES = {
  [CameraInputType.IDENTITY]: Page.Camera,
  [CameraInputType.TAX]: Page.CameraTax,
  [CameraInputType.SELFIE]: Page.CameraSelfie,
  [CameraInputType.PROFILE]: Page.CameraProfile,
  [CameraInputType.FAMILY_LETTER]: Page.CameraFamilyLetter,
} as const;

/** A tap takes a picture of the given kind; in a browser one chooses a file instead. */
@Directive({ selector: '[camera]', host: { '(click)': 'onClick()' } })
export class CameraDirective {
  private readonly modalCtrl = inject(ModalRegistry);

  readonly type = input.required<CameraInputType>({ alias: 'camera' });
  readonly pictureTaken = output<Blob>();

  protected async onClick(): Promise<void> {
    const picture = await this.modalCtrl.open(isNative ? PAGES[this.type()] : Page.CameraBrowser);
    // A page left without a picture emits nothing.
    if (picture) this.pictureTaken.emit(picture);
  }
}
