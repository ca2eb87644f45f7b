import { Directive, OnDestroy, inject, signal } from '@angular/core';
import { EMPTY, type Observable, catchError, filter, tap } from 'rxjs';
import type { FormPayload } from '../../components/form/form-base';
import type { Investor } from '../../models/people/investor';
import { SubscriberProvider } from '../../providers/lists/subscriber-provider';
import { NavController } from '../../providers/navigation/nav-controller';
import { InvestorService } from '../../providers/people/investor-service';
import { MyStorage } from '../../providers/storage/my-storage';

/** Base of the pages that each change a part of what the service holds of a lender. */
@Directive()
export abstract class ProfilePage<Value extends object> implements OnDestroy {
  protected readonly investorService = inject(InvestorService);
  protected readonly myStorage = inject(MyStorage);
  private readonly navCtrl = inject(NavController);
  private readonly subscriber = inject(SubscriberProvider);

  protected readonly readyForSubmit = signal(false);
  /** The stored user, at once and after each change; the last one stays when the session ends. */
  protected readonly user$ = this.myStorage.userChanged$.pipe(filter((user) => !!user));

  protected abstract save(value: Value): Observable<unknown>;

  ngOnDestroy(): void {
    this.subscriber.flush(this);
  }

  protected submit({ data, status }: FormPayload<Value>): void {
    if (status === 'VALID') this.run(this.save(data).pipe(tap(() => void this.navCtrl.pop())));
  }

  /** The lender's own record, which tells more than the stored user does. */
  protected fetchInvestor(): Observable<Investor> {
    const { token, user } = this.myStorage;
    if (!token || !user?.investor) return EMPTY;
    return this.investorService.getInvestor(user.investor.id).pipe(catchError(() => EMPTY)); // the service has told it
  }

  protected run(request: Observable<unknown>): void {
    this.subscriber.subscribe(this, request);
  }
}
