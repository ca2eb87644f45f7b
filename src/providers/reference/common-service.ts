import { Injectable, inject } from '@angular/core';
import { type Observable, catchError, map, of, tap } from 'rxjs';
import { toKnown } from '../../models/base/model-mapping';
import { BankAccount } from '../../models/people/bank-account';
import type { Income, ListEntry, Profession, WithdrawalReason } from '../../models/reference/list-entry';
import { MyLoading } from '../feedback/my-loading';
import { MyNotification } from '../feedback/my-notification';
import { Api } from '../network/api';
import { MyHttp, type Params } from '../network/my-http';
import { path } from '../network/path';
import { Writes } from '../network/writes';

/** A list that the app keeps while it runs: from the second time on it is given at once and fetched anew behind. */
class KeptList<T> {
  private held?: T[];

  constructor(
    private readonly answer: () => Observable<T[]>,
    private readonly myLoading: MyLoading,
  ) {}

  readonly fetch = (): Observable<T[]> => this.answer().pipe(tap((list) => (this.held = list)));

  readonly list = (): Observable<T[]> => {
    if (!this.held) return this.myLoading.wrap(this.fetch());
    this.fetch().subscribe({ error: () => undefined });
    return of(this.held);
  };
}

export interface ContactMessage {
  name: string;
  email: string;
  mobile: string;
  title: string;
  message: string;
}

export interface Announcement {
  _id: string;
  image: string;
}

interface Answer<T> {
  data: T;
}

/**
 * What forms let people choose from, public settings and what the platform tells everybody. Its cities are plain
 * choices, kept while the app runs; those with their province, and a search, come from `MasterService`.
 */
@Injectable({ providedIn: 'root' })
export class CommonService {
  private readonly api = inject(Api);
  private readonly myHttp = inject(MyHttp);
  private readonly myLoading = inject(MyLoading);
  private readonly notificator = inject(MyNotification);
  private readonly writes = inject(Writes);

  private readonly withdrawalReasons = new KeptList<WithdrawalReason>(
    () => this.told(this.api.get('/withdraw-reasons'), 'Could not load Withdrawal Reasons'),
    this.myLoading,
  );
  readonly fetchWithdrawalReasons = this.withdrawalReasons.fetch;
  readonly listWithdrawalReasons = this.withdrawalReasons.list;

  private readonly educations = this.keep('/educations', 'educations');
  readonly fetchEducations = this.educations.fetch;
  readonly listEducations = this.educations.list;

  private readonly religions = this.keep('/religions', 'religions');
  readonly fetchReligions = this.religions.fetch;
  readonly listReligions = this.religions.list;

  private readonly jobSectors = this.keep('/job-sectors', 'jobSectors');
  readonly fetchJobSectors = this.jobSectors.fetch;
  readonly listJobSectors = this.jobSectors.list;

  private readonly financialSources = this.keep('/financial-sources', 'financialSources');
  readonly fetchFinancialSources = this.financialSources.fetch;
  readonly listFinancialSources = this.financialSources.list;

  private readonly incomes = this.keep<Income>('/incomes', 'incomes');
  readonly fetchIncomes = this.incomes.fetch;
  readonly listIncomes = this.incomes.list;

  private readonly relationships = this.keep('/relationships', 'relationships');
  readonly fetchRelationships = this.relationships.fetch;
  readonly listRelationships = this.relationships.list;

  private readonly professions = this.keep<Profession>('/professions', 'professions');
  readonly fetchProfessions = this.professions.fetch;
  readonly listProfessions = this.professions.list;

  private readonly positions = this.keep('/positions', 'positions');
  readonly fetchPositions = this.positions.fetch;
  readonly listPositions = this.positions.list;

  private readonly cities = this.keep('/cities', 'cities');
  readonly fetchCities = this.cities.fetch;
  readonly listCities = this.cities.list;

  /** Gives false when this version of the app is no longer supported, often nothing when it is. */
  checkMinimumApiVersion(version: string): Observable<unknown> {
    return this.api
      .raw('get', '/minimum_version', { version })
      .pipe(catchError(this.notificator.errorHandlerToast({ field: 'message' })));
  }

  listBanks(keyword?: string, silent = false): Observable<ListEntry[]> {
    const banks = this.told(this.rows<ListEntry>('/banks', { keyword }), 'Could not load banks');
    return silent ? banks : this.myLoading.wrap(banks);
  }

  findBank(bankId: number | string): Observable<BankAccount> {
    const bank = this.api.get<object>(path`/banks/${bankId}`).pipe(map((received) => new BankAccount(received)));
    return this.told(bank, 'Could not load bank');
  }

  contactUs(message: ContactMessage): Observable<unknown> {
    const sending = this.writes.once(this.myHttp, 'post', this.api.getUrl('/helps'), message, {
      what: 'pesan kamu terkirim',
    });
    return this.writes.send(sending, { message: 'Could not send your requests' });
  }

  /** Without the overlay: nobody waits for them. */
  getAnnouncements(filter: object): Observable<Answer<Announcement[]>> {
    return this.myHttp.get(this.api.getUrl('/announcements'), Api.extractParams(filter));
  }

  /** Ready-made comments for the review of a campaign. */
  getTemplateReviews(): Observable<{ text: string }[]> {
    return this.myLoading.wrap(this.told(this.api.get('/template-reviews'), 'Could not load comments'));
  }

  getMinimalWithdrawAmountSetting(): Observable<{ value: number }> {
    return this.setting('minimal_withdraw_amount', 'Could not load minimal withdraw amount');
  }

  getMinimumOrderAmountSetting(): Observable<{ value: number }> {
    return this.setting('minimum_order_amount', 'Could not load minimal order amount');
  }

  getPic(): Observable<unknown> {
    return this.myHttp.get<Answer<unknown>>(this.api.getUrl('/settings/pic')).pipe(map(({ data }) => data));
  }

  private setting(name: string, message: string): Observable<{ value: number }> {
    return this.myLoading.wrap(this.told(this.api.get(path`/public-settings/${name}`), message));
  }

  private keep<T = ListEntry>(path: string, name: string): KeptList<T> {
    return new KeptList(() => this.told(this.rows<T>(path), `Could not load ${name}`), this.myLoading);
  }

  private rows<T>(path: string, params?: Params): Observable<T[]> {
    return this.myHttp.get<Answer<T[]>>(this.api.getUrl(path), params).pipe(map(({ data }) => toKnown(data)));
  }

  private told<T>(answer: Observable<T>, message: string): Observable<T> {
    return answer.pipe(catchError(this.notificator.errorHandlerToast({ message })));
  }
}
