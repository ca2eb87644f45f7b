import { Directive, inject, signal } from '@angular/core';
import { type Observable, filter, of, tap } from 'rxjs';
import type { FormPayload } from '../../components/form/form-base';
import type { StoredForm } from '../../components/form/stored-form';
import { Investor } from '../../models/people/investor';
import { MyLoading } from '../../providers/feedback/my-loading';
import { LoadedRecord } from '../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../providers/lists/subscriber-provider';
import { NavController } from '../../providers/navigation/nav-controller';
import { InvestorService } from '../../providers/people/investor-service';
import { MyStorage } from '../../providers/storage/my-storage';

/** Base of the pages that each change a part of what the service holds of a lender. */
@Directive()
export abstract class ProfilePage<Value extends object> {
  protected readonly investorService = inject(InvestorService);
  protected readonly myStorage = inject(MyStorage);
  private readonly myLoading = inject(MyLoading);
  private readonly navCtrl = inject(NavController);
  protected readonly run = runUntilDestroyed(this);

  protected readonly readyForSubmit = signal(false);
  /** The stored user, at once and after each change; the last one stays when the session ends. */
  protected readonly user$ = this.myStorage.userChanged$.pipe(filter((user) => !!user));
  /** The lender's own record, which tells more than the stored user does. */
  protected readonly record = new LoadedRecord(() => {
    const { token, user } = this.myStorage;
    return token && user?.investor ? this.findRecord(user.investor.id) : of(new Investor({ id: 0 })); // a guest has none
  });

  protected abstract readonly stored: StoredForm<Value>;

  /** Nothing is saved while it is, whichever way the form is sent. */
  protected abstract isLocked(): boolean;
  protected abstract save(value: Value): Observable<unknown>;

  protected findRecord(lender: number): Observable<Investor> {
    return this.investorService.getInvestor(lender);
  }

  protected submit({ status }: FormPayload<Value>): void {
    if (status !== 'VALID' || this.isLocked()) return;
    this.run(this.stored.send((value) => this.save(value)).pipe(tap(() => void this.navCtrl.pop())));
  }

  /** Without the overlay: the page shows by itself what it waits for. */
  protected loadRecord(arrive: (investor: Investor) => void = () => undefined): void {
    this.myLoading.spare(() => this.run(this.record.load().pipe(tap(arrive))));
  }
}
