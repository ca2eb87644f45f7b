import { Injectable, inject } from '@angular/core';
import { type Observable, catchError, map, of, tap } from 'rxjs';
import { PortfolioSummary } from '../../models/funding/portfolio-summary';
import type { PagedResult } from '../../models/base/pagination';
import { Wallet } from '../../models/wallet/wallet';
import { PaymentAccount, WalletBankAccount } from '../../models/wallet/wallet-accounts';
import { MyLoading } from '../feedback/my-loading';
import { MyNotification } from '../feedback/my-notification';
import { TranslateProvider } from '../feedback/translate-provider';
import { Page } from '../navigation/page';
import { RootNav } from '../navigation/root-nav';
import { Api } from '../network/api';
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

/** The bank's fee is part of what goes out, or a movement of its own. */
const HIGHEST_FEE = 10_000;
const isPayout = ({ amount_amount: moved }: Movement, asked: number) => Math.abs(-moved - asked) <= HIGHEST_FEE;
const isSame = (one: Movement) => (other: Movement) =>
  one.id === other.id && one.created_at === other.created_at && one.amount_amount === other.amount_amount;

@Injectable({ providedIn: 'root' })
export class WalletService {
  private readonly api = inject(Api);
  private readonly investorService = inject(InvestorService);
  private readonly myLoading = inject(MyLoading);
  private readonly myStorage = inject(MyStorage);
  private readonly notificator = inject(MyNotification);
  private readonly rootNav = inject(RootNav);
  private readonly translateProvider = inject(TranslateProvider);
  private readonly userService = inject(UserService);
  private readonly writes = inject(Writes);

  /** The stored wallet, which is asked for until it is known. Who has none gets one without an id. */
  findWallet(): Observable<Wallet> {
    const { token, wallet } = this.myStorage;
    if (!token || wallet.id || wallet.balance_amount != null) return of(wallet);
    return this.userService.findMe(true).pipe(map(() => this.myStorage.wallet));
  }

  /** The stored balance follows, though the page that asked is left. */
  requestWithdrawal({ id }: ById, body: WithdrawalRequest): Observable<unknown> {
    const withdrawal = this.writes
      .once(this.api, 'post', `/wallets/${id}/withdraw`, body, {
        what: 'penarikan dana sudah dibuat',
        look: (options) => this.api.get<PagedResult<Movement>>(`/wallets/${id}/statements`, {}, options),
        findNew: ({ data: now }, { data: before }) =>
          now.find((movement) => isPayout(movement, Number(body.amount)) && !before.some(isSame(movement))),
        where: { name: 'Mutasi', open: () => this.rootNav.navCtrl.push(Page.WalletHistory) },
      })
      .pipe(tap(() => void this.investorService.walletSummary().subscribe({ error: () => undefined })));
    return this.writes.send(withdrawal, { unseen: this.translateProvider.instant('withdraw.success-title') });
  }

  showWallet({ id }: ById): Observable<Wallet> {
    const wallet = this.api.get<object>(`/wallets/${id}`);
    return this.request(wallet.pipe(map((received) => new Wallet(received))), 'Could not load wallet');
  }

  listPaymentAccounts({ id }: ById): Observable<PaymentAccount[]> {
    const accounts = this.api
      .get<object[]>(`/wallets/${id}/virtual-accounts`)
      .pipe(map((rows) => rows.map((account) => new PaymentAccount(account))));
    return this.request(accounts, 'Could not load virtual accounts');
  }

  getWalletBankAccounts(investorId: number): Observable<WalletBankAccount[]> {
    const accounts = this.api.get<object[]>(`/investors/${investorId}/wallet-bank-accounts`);
    return this.request(accounts.pipe(map((rows) => rows.map((account) => new WalletBankAccount(account)))));
  }

  /** Keeps the lender's totals for the whole app. */
  summaryPortfoliosByInvestor({ id }: { id: number }): Observable<void> {
    const isSamePerson = this.myStorage.samePerson();
    const stored = this.api.get<object>(`/investors/${id}/summary-portfolios`).pipe(
      map((summary) => {
        if (isSamePerson()) this.myStorage.portfolioSummary = new PortfolioSummary(summary);
      }),
    );
    return this.request(stored, 'Could not load summary portfolios');
  }

  /** Without a message a failure is told in the words of the service. */
  private request<T>(answer: Observable<T>, message?: string): Observable<T> {
    const toast = this.notificator.errorHandlerToast({ field: 'message', message });
    return this.myLoading.wrap(answer.pipe(catchError(toast)));
  }
}
