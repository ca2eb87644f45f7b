/*
 * Shows the contract in the signing frame and, once that is signed, works out whether the letter
 * of authority still has to be signed too. The base class loads the frame, hears its messages and
 * calls `complete`, whose value decides between opening the next page and closing.
 */
import { Component } from '@angular/core';
import { EMPTY, type Observable, catchError, map, mergeMap, of } from 'rxjs';
import type { StoredUser } from '../../../models/base/stored-state';
import { Page } from '../../../providers/navigation/page';
import { SigningFrameComponent } from '../signing-frame/signing-frame';
import { signingResult } from '../signing-result';
import { type NextStep, SigningStep } from '../signing-step';

/** Signs the contract by which the lender lets Qirana place the money. */
@Component({
  selector: 'page-digisign-contract-sign',
  imports: [SigningFrameComponent],
  template: '<app-signing-frame (reload)="reload()" (closed)="dismiss()" />',
})
export default class DigisignContractSignPage extends SigningStep {
  protected readonly result = signingResult;

  protected address({ investor }: StoredUser): string | null {
    return this.digisignService.signingAddress(investor?.contract_document_id);
  }

  /**
   * A signed letter ends the steps with null. Otherwise the letter is sent first and the user
   * fetched after it, because the next page takes the letter's id from the user's record.
   */
  protected complete({ investor }: StoredUser): Observable<NextStep> {
    const { id, loa_document_id: letter } = investor!;
    return this.isSigned(letter).pipe(
      mergeMap((signed) =>
        signed
          ? this.digisignService.verifySignature(id).pipe(mergeMap(() => this.refresh(null)))
          : this.digisignService.sendDocument(id).pipe(mergeMap(() => this.refresh(Page.DigisignSign))),
      ),
    );
  }

  /** Where it can't be told, the page stays: it can be loaded again. */
  private isSigned(letter?: number | null): Observable<boolean> {
    // No letter yet counts as unsigned, without asking the service.
    if (!letter) return of(false);
    return this.digisignService.checkDigisignDocumentStatus(letter).pipe(
      map(({ status }) => !!status),
      catchError(() => EMPTY),
    );
  }
}
