/*
 * Shows the letter of authority in the signing frame and has its signature verified. It is the
 * last of the steps: the base class calls `complete` after the signed message, and the null that
 * comes back closes the page.
 */
import { Component } from '@angular/core';
import { type Observable, mergeMap } from 'rxjs';
import type { StoredUser } from '../../../models/base/stored-state';
import { SigningFrameComponent } from '../signing-frame/signing-frame';
import { signingResult } from '../signing-result';
import { type NextStep, SigningStep } from '../signing-step';

/** Signs the letter of authority over the lender's fund account. */
@Component({
  selector: 'page-digisign-sign',
  imports: [SigningFrameComponent],
  template: '<app-signing-frame (reload)="reload()" (closed)="dismiss()" />',
})
export default class DigisignSignPage extends SigningStep {
  protected readonly result = signingResult;

  protected address({ investor }: StoredUser): string | null {
    return this.digisignService.signingAddress(investor?.loa_document_id);
  }

  /**
   * The user is fetched again only after the verification, so that the stored record can reflect
   * it.
   */
  protected complete({ investor }: StoredUser): Observable<NextStep> {
    return this.digisignService.verifySignature(investor!.id).pipe(mergeMap(() => this.refresh(null)));
  }
}
