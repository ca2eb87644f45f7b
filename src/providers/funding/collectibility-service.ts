/*
 * Loads the payments of one installment, turns them into their model and gathers them under the
 * day they were made. A failure is told in a toast, and the loading display spans the whole
 * request.
 */
import { Injectable, inject } from '@angular/core';
import { type Observable, catchError, map } from 'rxjs';
import type { InvestorInstallment } from '../../models/funding/installment';
import { InstallmentCollectibility } from '../../models/funding/installment-collectibility';
import { MyLoading } from '../feedback/my-loading';
import { MyNotification } from '../feedback/my-notification';
import { type Group, groupRows } from '../lists/groups';
import { Api } from '../network/api';
import { path } from '../network/path';

/** The payments towards an installment. */
@Injectable({ providedIn: 'root' })
export class CollectibilityService {
  private readonly api = inject(Api);
  private readonly myLoading = inject(MyLoading);
  private readonly notificator = inject(MyNotification);

  /** By the day on which they were made. */
  listPortfolioInstallmentCollectibility({
    id,
  }: Pick<InvestorInstallment, 'id'>): Observable<Group<InstallmentCollectibility>[]> {
    // Needs an installment with an id, though its type leaves that optional. Only neighbouring
    // rows share a group, so the order received is kept and a day can head two groups when another
    // row stands between.
    const payments = this.api.get<object[]>(path`/portfolio-installments/${id!}/collectibilities`).pipe(
      map((rows) => rows.map((payment) => new InstallmentCollectibility(payment))),
      map((rows) => groupRows(rows, ({ created_at: day }) => day)),
      catchError(this.notificator.errorHandlerToast({ field: 'message' })),
    );
    return this.myLoading.wrap(payments);
  }
}
