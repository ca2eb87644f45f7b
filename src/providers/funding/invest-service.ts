import { Injectable, inject } from '@angular/core';
import { type Observable, catchError } from 'rxjs';
import type { CurrencyCode } from '../../models/base/money';
import { MyLoading } from '../feedback/my-loading';
import { MyNotification } from '../feedback/my-notification';
import { Page } from '../navigation/page';
import { Api } from '../network/api';
import { path } from '../network/path';
import { Writes } from '../network/writes';

interface Amount {
  amount: number;
  currency: CurrencyCode;
}

/** What it costs and earns to take over the funding of a running loan. */
export interface TakeOverSummary {
  principal_investment: Amount;
  profit_investment: Amount;
  project_fee: number | string;
  installment_fee: number | string;
  total_profit_investment: Amount;
  total_principal_investment: Amount;
}

/** Takes over the funding of a running loan. */
@Injectable({ providedIn: 'root' })
export class InvestService {
  private readonly api = inject(Api);
  private readonly myLoading = inject(MyLoading);
  private readonly notificator = inject(MyNotification);
  private readonly writes = inject(Writes);

  getOrderSummary(loanId: number): Observable<TakeOverSummary> {
    return this.request(this.api.get(path`/invests/loans/${loanId}`));
  }

  fundTakeOver(loanId: number): Observable<unknown> {
    const takeOver = this.writes.once(this.api, 'post', path`/invests/loans/${loanId}`, undefined, {
      what: 'pendanaan sudah diambil alih',
      where: { name: 'Portofolio', page: Page.Portfolio },
    });
    return this.writes.send(takeOver, { unseen: 'Pendanaan berhasil' });
  }

  private request<T>(answer: Observable<T>): Observable<T> {
    return this.myLoading.wrap(answer.pipe(catchError(this.notificator.errorHandlerToast({ field: 'message' }))));
  }
}
