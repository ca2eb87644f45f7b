/*
 * Reads what a lender is to receive by month, by day or by single installment, and the counts by
 * collectibility. The calls share one private request, which builds the address, shows the loading
 * and tells failures; the paged answers are then turned into their models. Nothing is kept between
 * calls, so the lender is handed in each time.
 */
import { Injectable, inject } from '@angular/core';
import { type Observable, catchError, map } from 'rxjs';
import { type PagedResult, toPaginated } from '../../models/base/pagination';
import type { CollectibilityCount } from '../../models/funding/collectibility-summary';
import { InvestorInstallment } from '../../models/funding/installment';
import { DailyInstallmentSummary, MonthlyInstallmentSummary } from '../../models/funding/installment-summary';
import { MyLoading } from '../feedback/my-loading';
import { MyNotification } from '../feedback/my-notification';
import { type Group, groupRows } from '../lists/groups';
import { Api } from '../network/api';
import { path } from '../network/path';

interface Lender {
  id: number;
}
/**
 * Undefined still goes out, as an empty page parameter.
 */
type Page = number | undefined;

/** The due dates of one month. */
export type MonthOfInstallments = Group<DailyInstallmentSummary, number>;

/** What a lender is to receive, and when. */
@Injectable({ providedIn: 'root' })
export class InstallmentService {
  private readonly api = inject(Api);
  private readonly loader = inject(MyLoading);
  private readonly notificator = inject(MyNotification);

  getMonthlyInstallmentSummary(
    lender: Lender,
    params: { page: Page; year: number },
  ): Observable<PagedResult<MonthlyInstallmentSummary>> {
    const months = this.request<PagedResult<object>>(lender, 'monthly-installment-summary', params);
    return months.pipe(map(toPaginated(MonthlyInstallmentSummary)));
  }

  getDailyInstallmentSummary(
    lender: Lender,
    params: { month?: number; year: number; page: Page },
  ): Observable<PagedResult<DailyInstallmentSummary>> {
    const days = this.request<PagedResult<object>>(lender, 'daily-installment-summary', params);
    return days.pipe(map(toPaginated(DailyInstallmentSummary)));
  }

  getDailyInstallmentSummarySchedule(
    lender: Lender,
    params: { page: Page; year: number },
  ): Observable<PagedResult<MonthOfInstallments>> {
    // Groups are made within one page, so a month that runs over its end turns up again on the
    // next page, and whoever joins pages has to expect that. The header is the month's number
    // alone: 5 and 20 January and 5 February give 1 with two days and 2 with one.
    return this.getDailyInstallmentSummary(lender, params).pipe(
      map(({ data, pagination }) => ({ pagination, data: groupRows(data, ({ month }) => month) })),
    );
  }

  getInstallmentSummary(
    lender: Lender,
    params: { due_date?: string; page: Page },
  ): Observable<PagedResult<InvestorInstallment>> {
    const installments = this.request<PagedResult<object>>(lender, 'installments', params);
    return installments.pipe(map(toPaginated(InvestorInstallment)));
  }

  investorInstallmentCollectibility(lender: Lender): Observable<CollectibilityCount[]> {
    // Comes without pages and is passed on as received, with no model made of it.
    return this.request(lender, 'installment-collectibility-summary');
  }

  private request<T>(lender: Lender, part: string, params?: object): Observable<T> {
    const answer = this.api.get<T>(path`/investors/${lender.id}/${part}`, params && Api.extractParams(params));
    // The toast tells the failure but doesn't swallow it: the error still reaches the caller, who
    // has to handle it.
    return this.loader.wrap(answer.pipe(catchError(this.notificator.errorHandlerToast({ field: 'message' }))));
  }
}
