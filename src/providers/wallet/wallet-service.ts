import { Injectable, inject } from '@angular/core';
import { EMPTY, type Observable, catchError, map, of, tap } from 'rxjs';
import { PortfolioSummary } from '../../models/funding/portfolio-summary';
import { DateHelper } from '../../models/base/date-helper';
import type { PagedResult } from '../../models/base/pagination';
import { toStamp } from '../../models/base/period';
import { Wallet } from '../../models/wallet/wallet';
import { PaymentAccount, WalletBankAccount } from '../../models/wallet/wallet-accounts';
import { MyLoading } from '../feedback/my-loading';
import { MyNotification } from '../feedback/my-notification';
import { TranslateProvider } from '../feedback/translate-provider';
import { Page } from '../navigation/page';
import { Api, type ApiOptions } from '../network/api';
import { path } from '../network/path';
import { type Meanwhile, rupiah } from '../network/proof';
import { Writes } from '../network/writes';
import { InvestorService } from '../people/investor-service';
import { UserService } from '../people/user-service';
import { MyStorage } from '../storage/my-storage';

type ById = Pick<Wallet, 'id'>;

export interface WithdrawalRequest {
  /** As it was typed: the service reads it. */
  amount: string;
  /** The id of the reason. */
  withdraw_reason: number;
}

/** Movements aren't known to have a number of their own. */
interface Movement {
  id?: number;
  amount_amount: number;
  created_at: string;
}

/** What finds a withdrawal again. */
interface Withdrawal {
  wallet?: number;
  amount: number;
  /** The day from which movements are looked at: the same for each look. */
  since: string;
}

/** For an account at another bank: part of what goes out, or a movement of its own. */
const FEE = 6500;
/** In days: the phone's clock may be wrong by a month. The newest movements come first. */
const MARGIN = 40;
const isSame = (one: Movement) => (other: Movement) =>
  one.id === other.id && one.created_at === other.created_at && one.amount_amount === other.amount_amount;

const daysFromNow = (days: number) => toStamp(DateHelper.toISODateString(new Date(Date.now() + days * 86_400_000)));

@Injectable({ providedIn: 'root' })
export class WalletService {
  private readonly api = inject(Api);
  private readonly investorService = inject(InvestorService);
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly notificator = inject(MyNotification);
  private readonly translateProvider = inject(TranslateProvider);
  private readonly userService = inject(UserService);
  private readonly writes = inject(Writes);

  private readonly withdrawal = this.writes.keeping('withdrawal', ({ wallet, amount, since }: Withdrawal) => {
    const isPayout = (taken: number) => taken === amount || taken === amount + FEE;
    const isNew = (movement: Movement, before: Movement[]) =>
      isPayout(-movement.amount_amount) && !before.some(isSame(movement));
    return {
      what: `penarikan dana ${rupiah(amount)} sudah dibuat`,
      look: (options: ApiOptions) => {
        const period = { page: 1, start_date: since, end_date: daysFromNow(MARGIN) };
        return this.api.get<PagedResult<Movement>>(path`/wallets/${wallet!}/statements`, period, options);
      },
      remember: ({ data }: PagedResult<Movement>) =>
        data.map(({ id, created_at, amount_amount }) => ({ id, created_at, amount_amount })),
      // a deposit or an order may have taken the same amount
      findNew: ({ data }: PagedResult<Movement>, before: Movement[], { spent, maybeSpent }: Meanwhile) => {
        const payouts = data.filter((movement) => isNew(movement, before)).slice(spent.filter(isPayout).length);
        return payouts[maybeSpent.filter(isPayout).length] ?? (payouts.length > 0 && 'unclear');
      },
      takes: amount,
      where: { name: 'Mutasi', page: Page.WalletHistory },
    };
  });

  /** The stored wallet, which is asked for until it is known. Who has none gets one without an id. */
  findWallet(): Observable<Wallet> {
    const { wallet } = this.myStorage;
    if (wallet.id || wallet.balance_amount != null) return of(wallet);
    return this.userService.findMe(true).pipe(map(() => this.myStorage.wallet));
  }

  /** The stored balance follows, also when there was too little, and though the page that asked is left. */
  requestWithdrawal({ id }: ById, body: WithdrawalRequest): Observable<unknown> {
    const proof = this.withdrawal({ wallet: id, amount: Number(body.amount), since: daysFromNow(-MARGIN) });
    const refresh = () => this.investorService.refreshWallet();
    const withdrawal = this.writes
      .once(this.api, 'post', path`/wallets/${id!}/withdraw`, body, proof)
      .pipe(tap({ next: refresh, error: refresh }));
    return this.writes.send(withdrawal, { unseen: this.translateProvider.instant('withdraw.success-title') });
  }

  showWallet({ id }: ById): Observable<Wallet> {
    const wallet = this.api.get<object>(path`/wallets/${id!}`);
    return this.request(wallet.pipe(map((received) => new Wallet(received))), 'Could not load wallet');
  }

  listPaymentAccounts({ id }: ById): Observable<PaymentAccount[]> {
    const accounts = this.api
      .get<object[]>(path`/wallets/${id!}/virtual-accounts`)
      .pipe(map((rows) => rows.map((account) => new PaymentAccount(account))));
    return this.request(accounts, 'Could not load virtual accounts');
  }

  getWalletBankAccounts(investorId: number): Observable<WalletBankAccount[]> {
    const accounts = this.api.get<object[]>(path`/investors/${investorId}/wallet-bank-accounts`);
    return this.request(accounts.pipe(map((rows) => rows.map((account) => new WalletBankAccount(account)))));
  }

  /** Keeps the lender's totals for the whole app. */
  summaryPortfoliosByInvestor(investor: { id: number }): Observable<PortfolioSummary> {
    return this.request(this.loadPortfolios(investor), 'Could not load summary portfolios');
  }

  /** The same for a page that doesn't show them: a failure is told nowhere. */
  followPortfolios(investor: { id: number }): Observable<unknown> {
    return this.loadPortfolios(investor, { failsAtOnce: true }).pipe(catchError(() => EMPTY));
  }

  private loadPortfolios({ id }: { id: number }, options?: ApiOptions): Observable<PortfolioSummary> {
    const isNewest = this.myStorage.asking();
    return this.api.get<object>(path`/investors/${id}/summary-portfolios`, {}, options).pipe(
      map((summary) => new PortfolioSummary(summary)),
      tap((summary) => isNewest('portfolioSummary') && (this.myStorage.portfolioSummary = summary)),
    );
  }

  /** Without a message a failure is told in the words of the service. */
  private request<T>(answer: Observable<T>, message?: string): Observable<T> {
    const toast = this.notificator.errorHandlerToast({ field: 'message', message });
    return this.myLoading.wrap(answer.pipe(catchError(toast)));
  }
}
