/*
 * Keeps three loadable records that share one way of fetching and differ in the request they make.
 * The applicant's id comes from a function that is called at loading time, so an instance may be
 * created before the applicant is known. Create it in an injection context, as a field injects the
 * service.
 */
import { inject } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { HajjFinancingService } from '../../providers/hajj/hajj-financing-service';
import { LoadedRecord } from '../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../providers/lists/subscriber-provider';

/** The documents that the service holds of an applicant, as markup that shows them. One that it lacks is an empty text. */
export class ApplicantDocuments {
  private readonly run = runUntilDestroyed(this);
  private readonly service = inject(HajjFinancingService);

  /**
   * The id can't be read yet while these fields are initialized; document() merely wraps the
   * request in a function for later.
   */
  readonly identity = this.document((id) => this.service.getIdentityAttachment(id));
  readonly spouseIdentity = this.document((id) => this.service.getSpouseIdentityAttachment(id));
  readonly familyCard = this.document((id) => this.service.getFamilyCArdAttachment(id));

  constructor(private readonly applicantId: () => number | undefined) {}

  /**
   * Without arguments it loads all three, otherwise just the given ones. An id of undefined or 0
   * loads nothing.
   */
  load(...documents: LoadedRecord<string>[]): void {
    if (!this.applicantId()) return;
    const all = [this.identity, this.familyCard, this.spouseIdentity];
    for (const document of documents.length ? documents : all) this.run(document.load());
  }

  /**
   * The id is asserted to exist because load() checks it first, so start the records through
   * load(). An answer that isn't a string becomes an empty text.
   */
  private document(find: (applicantId: number) => Observable<unknown>): LoadedRecord<string> {
    const textOf = (markup: unknown) => (typeof markup === 'string' ? markup : '');
    return new LoadedRecord(() => find(this.applicantId()!).pipe(map(textOf)));
  }
}
