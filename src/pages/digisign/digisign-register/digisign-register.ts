/*
 * Has the lender activate a signing account in the frame, and then prepares the contract that the
 * next page shows. The base class drives it; this class supplies the address, reads the messages
 * and names the next step.
 */
import { Component } from '@angular/core';
import { type Observable, mergeMap } from 'rxjs';
import type { StoredUser } from '../../../models/base/stored-state';
import { Page } from '../../../providers/navigation/page';
import { SigningFrameComponent } from '../signing-frame/signing-frame';
import { SIGNED } from '../signing-result';
import { type NextStep, SigningStep } from '../signing-step';

/** Activates the lender's account for electronic signatures. */
@Component({
  selector: 'page-digisign-register',
  imports: [SigningFrameComponent],
  template: '<app-signing-frame (reload)="reload()" (closed)="dismiss()" />',
})
export default class DigisignRegisterPage extends SigningStep {
  protected address(): string | null {
    return this.digisignService.activationAddress();
  }

  /** This page speaks in JSON, and doesn't tell that the lender left. */
  protected result(data: unknown): string | undefined {
    // '{"rc":"00"}' gives '00' and goes on. Another code gives an empty string, which ends the
    // listening without a next step. Text that isn't JSON gives undefined, and the listening
    // continues.
    try {
      const { rc } = JSON.parse(data as string) as { rc?: string };
      return rc === SIGNED ? rc : '';
    } catch {
      return undefined;
    }
  }

  /**
   * The order matters: the account is verified, then the contract sent, then the user fetched, so
   * that the next page finds the contract's id.
   */
  protected complete({ id, investor }: StoredUser): Observable<NextStep> {
    return this.digisignService.verifyUser(id).pipe(
      mergeMap(() => this.digisignService.sendContract(investor!.id, true)),
      mergeMap(() => this.refresh(Page.DigisignContractSign)),
    );
  }
}
