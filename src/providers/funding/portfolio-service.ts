import { Injectable, inject } from '@angular/core';
import { type Observable, catchError, map } from 'rxjs';
import { ENV } from '../../environment/env';
import { type PagedResult, toPaginated } from '../../models/base/pagination';
import { Portfolio } from '../../models/funding/portfolio';
import { PortfolioPaidProfit } from '../../models/funding/portfolio-paid-profit';
import { MyLoading } from '../feedback/my-loading';
import { MyNotification } from '../feedback/my-notification';
import { Api } from '../network/api';
import type { Params } from '../network/my-http';
import { path } from '../network/path';
import { MyStorage } from '../storage/my-storage';

type RatedPortfolioPage = PagedResult<Portfolio> & { maxRating: number };

/** A lender's fundings. */
@Injectable({ providedIn: 'root' })
export class PortfolioService {
  private readonly api = inject(Api);
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly notificator = inject(MyNotification);

  listPortfolios({ id }: { id: number }, params: Params, silent = false): Observable<RatedPortfolioPage> {
    const portfolios = this.api
      .get<PagedResult<object>>(path`/investors/${id}/portfolios`, Api.extractParams(params))
      .pipe(
        map(toPaginated(Portfolio)),
        map((page) => ({ ...page, maxRating: ENV.PARTNER_MIN_RATING })),
        catchError(this.notificator.errorHandlerToast({ message: 'Could not fetch portfolios' })),
      );
    return silent ? portfolios : this.myLoading.wrap(portfolios);
  }

  showPortfolio({ id }: Pick<Portfolio, 'id'>, params: Params = {}): Observable<Portfolio> {
    const portfolio = this.api.get<object>(
      path`/investors/${this.investorId}/portfolios/${id}`,
      Api.extractParams(params),
    );
    return this.request(portfolio.pipe(map((received) => new Portfolio(received))));
  }

  portfolioPaidProfitByYear(year: number): Observable<PortfolioPaidProfit[]> {
    const months = this.api.get<object[]>(path`/investors/${this.investorId}/portfolio-paid-profit`, { year });
    return this.request(months.pipe(map((rows) => rows.map((month) => new PortfolioPaidProfit(month)))));
  }

  private get investorId(): number {
    return this.myStorage.user?.investor?.id ?? 0;
  }

  private request<T>(answer: Observable<T>): Observable<T> {
    const toast = this.notificator.errorHandlerToast({ message: 'Could not show portfolio' });
    return this.myLoading.wrap(answer.pipe(catchError(toast)));
  }
}
