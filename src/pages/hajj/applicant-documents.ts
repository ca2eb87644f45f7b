import { DestroyRef, inject, signal } from '@angular/core';
import { type Observable, forkJoin, tap } from 'rxjs';
import { HajjFinancingService } from '../../providers/hajj/hajj-financing-service';
import { SubscriberProvider } from '../../providers/lists/subscriber-provider';

/**
 * The documents that the service holds of an applicant, as markup that shows them. One that it lacks is an empty text;
 * one that hasn't come, or couldn't be had, is missing.
 */
export class ApplicantDocuments {
  private readonly service = inject(HajjFinancingService);
  private readonly subscriber = inject(SubscriberProvider);

  readonly identity = signal<string | undefined>(undefined);
  readonly spouseIdentity = signal<string | undefined>(undefined);
  readonly familyCard = signal<string | undefined>(undefined);

  constructor() {
    inject(DestroyRef).onDestroy(() => this.subscriber.flush(this));
  }

  /** The first one that fails ends the others. */
  load(applicantId: number): void {
    const { service } = this;
    const into = (document: typeof this.identity, markup: Observable<unknown>) =>
      markup.pipe(tap((received) => document.set(typeof received === 'string' ? received : undefined)));
    this.subscriber.flush(this);
    this.subscriber.subscribe(
      this,
      forkJoin([
        into(this.identity, service.getIdentityAttachment(applicantId)),
        into(this.familyCard, service.getFamilyCArdAttachment(applicantId)),
        into(this.spouseIdentity, service.getSpouseIdentityAttachment(applicantId)),
      ]),
    );
  }
}
