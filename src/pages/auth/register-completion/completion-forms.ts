/*
 * Keeps the data of the profile completion in five forms and sends one of them at a time. The page
 * fills the forms from the stored user and the addresses from the loaded investor, then calls
 * `save` with the index of the current step. Each form hands its value to the service call that
 * belongs to it. There is no `providedIn`, so a component has to list this class among its
 * providers.
 */
import { Injectable, inject } from '@angular/core';
import type { Observable } from 'rxjs';
import { StoredForm } from '../../../components/form/stored-form';
import { AddressFormRules, storedAddresses } from '../../../components/profile-form/address-form/address-form-rules';
import { ProfessionFormRules, storedJob } from '../../../components/profile-form/profession-form/profession-form-rules';
import {
  UpdateAccountFormRules,
  storedAccount,
} from '../../../components/profile-form/update-account-form/update-account-form-rules';
import {
  UpdateDocumentFormRules,
  storedDocuments,
} from '../../../components/profile-form/update-document-form/update-document-form-rules';
import {
  UpdateProfileFormRules,
  storedProfile,
} from '../../../components/profile-form/update-profile-form/update-profile-form-rules';
import type { StoredUser } from '../../../models/base/stored-state';
import type { Investor } from '../../../models/people/investor';
import { InvestorService } from '../../../providers/people/investor-service';
import { type UserOrFailure, UserService } from '../../../providers/people/user-service';

/** The forms of the five steps. They live as long as the page, so what was typed in a step is there on the way back. */
@Injectable()
export class CompletionForms {
  private readonly investorService = inject(InvestorService);
  private readonly userService = inject(UserService);

  readonly profile = new StoredForm(new UpdateProfileFormRules());
  readonly addresses = new StoredForm(new AddressFormRules());
  readonly account = new StoredForm(new UpdateAccountFormRules());
  readonly job = new StoredForm(new ProfessionFormRules());
  readonly documents = new StoredForm(new UpdateDocumentFormRules());

  /**
   * The addresses are not touched here, so they have to be filled by a call of their own.
   */
  fill(user: StoredUser): void {
    this.profile.fill(storedProfile(user));
    this.account.fill(storedAccount(user));
    this.job.fill(storedJob(user));
    this.documents.fill(storedDocuments(user));
  }

  /** The stored user knows no regions. */
  fillAddresses(investor: Investor): void {
    this.addresses.fill(storedAddresses(investor));
  }

  /**
   * `step` counts from 0, and the order of the list has to follow that of COMPLETION_STEPS: 2 is
   * the bank account in both. The entries are functions, so picking one does not start the other
   * saves. An index outside 0 to 4 finds no function and throws. The bank account goes through the
   * user service, the other four through the investor service. For the documents, just the four
   * named fields are passed on.
   */
  save(step: number): Observable<UserOrFailure> {
    const saves = [
      () => this.profile.send((profile) => this.investorService.update(profile)),
      () => this.addresses.send((addresses) => this.investorService.update(addresses)),
      () => this.account.send((account) => this.userService.updateBankAccount(account)),
      () => this.job.send((job) => this.investorService.updateJob(job)),
      () =>
        this.documents.send(({ identity_type, identity_number, tax_number, signature_file }) =>
          this.investorService.updateDocument({ identity_type, identity_number, tax_number, signature_file }),
        ),
    ];
    return saves[step]!();
  }
}
