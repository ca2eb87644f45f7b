import { Injectable, inject } from '@angular/core';
import { type Observable, catchError, map, shareReplay } from 'rxjs';
import { BaseModel } from '../../models/base/base-model';
import type { PagedResult } from '../../models/base/pagination';
import { Collateral } from '../../models/campaigns/collateral';
import { Grade } from '../../models/campaigns/grade';
import { Payment } from '../../models/funding/payment';
import { BankAccount } from '../../models/people/bank-account';
import { City } from '../../models/reference/city';
import { PhoneCode } from '../../models/reference/phone-code';
import { PostalCode } from '../../models/reference/postal-code';
import { Province } from '../../models/reference/province';
import { Sector } from '../../models/reference/sector';
import { SubDistrict } from '../../models/reference/sub-district';
import { Village } from '../../models/reference/village';
import { MyLoading } from '../feedback/my-loading';
import { type AnswerToastOptions, MyNotification } from '../feedback/my-notification';
import { Api } from '../network/api';
import type { Params } from '../network/my-http';
import { path } from '../network/path';

type Model<T> = new (data: object) => T;

/**
 * Regions, country codes and the other lists that the platform's records refer to, as records, searched and filtered
 * by the service. The short lists of forms come from `CommonService`.
 */
@Injectable({ providedIn: 'root' })
export class MasterService {
  private readonly api = inject(Api);
  private readonly myLoading = inject(MyLoading);
  private readonly notificator = inject(MyNotification);
  private readonly regions = new Map<string, Observable<unknown>>();

  listProvinces(key?: string, silent = false): Observable<Province[]> {
    return this.list(Province, '/provinces', 'provinces', { key }, silent);
  }

  fetchProvince(id: number | string): Observable<Province> {
    return this.region(Province, path`/provinces/${id}`);
  }

  /** `others` are further filters, such as a province. */
  listCities(keyword?: string, silent = false, others: Params = {}): Observable<City[]> {
    return this.list(City, '/cities', 'cities', { keyword, ...others }, silent);
  }

  fetchCity(id: number | string): Observable<City> {
    return this.region(City, path`/cities/${id}`);
  }

  listSubDistricts(key?: string, silent = false, others: Params = {}): Observable<SubDistrict[]> {
    return this.list(SubDistrict, '/sub-districts', 'sub districts', { key, ...others }, silent);
  }

  fetchSubDistrict(id: number | string): Observable<SubDistrict> {
    return this.region(SubDistrict, path`/sub-districts/${id}`);
  }

  listVillages(key?: string, silent = false, others: Params = {}): Observable<Village[]> {
    return this.list(Village, '/villages', 'villages', { key, ...others }, silent);
  }

  fetchVillage(id: number | string): Observable<Village> {
    return this.region(Village, path`/villages/${id}`);
  }

  fetchPostalCodes(key?: string): Observable<PostalCode[]> {
    return this.records(PostalCode, '/postal-codes', key ? { key } : {}, { field: 'message' });
  }

  fetchPostalCode(id: number | string): Observable<PostalCode> {
    return this.fetch(PostalCode, path`/postal-codes/${id}`);
  }

  listPhones(silent = false, others: Params = {}): Observable<PhoneCode[]> {
    return this.list(PhoneCode, '/phone-codes', 'phone codes', others, silent);
  }

  listSectors(): Observable<Sector[]> {
    return this.list(Sector, '/sectors', 'sectors');
  }

  fetchPayments(): Observable<Payment[]> {
    return this.myLoading.wrap(this.records(Payment, '/payments', {}, { field: 'message' }));
  }

  listBanks(): Observable<BankAccount[]> {
    return this.list(BankAccount, '/banks', 'banks');
  }

  listCollaterals(): Observable<Collateral[]> {
    return this.list(Collateral, '/collaterals', 'collaterals');
  }

  listContracts(): Observable<BaseModel[]> {
    return this.list(BaseModel, '/contracts', 'contracts');
  }

  listScoringGrades(): Observable<Grade[]> {
    return this.list(Grade, '/scoring-grades', 'scoring grades');
  }

  private list<T>(model: Model<T>, path: string, name: string, params: Params = {}, silent = false): Observable<T[]> {
    const records = this.records(model, path, params, { message: `Could not load ${name}` });
    return silent ? records : this.myLoading.wrap(records);
  }

  /** Some lists are paged, others plain. */
  private records<T>(model: Model<T>, path: string, params: Params, failure: AnswerToastOptions): Observable<T[]> {
    return this.api.get<object[] | PagedResult<object>>(path, params).pipe(
      map((answer) => (Array.isArray(answer) ? answer : answer.data).map((record) => new model(record))),
      catchError(this.notificator.errorHandlerToast(failure)),
    );
  }

  /** Each is asked for once: both addresses of a lender mostly lie in the same. */
  private region<T>(model: Model<T>, path: string): Observable<T> {
    const region = (this.regions.get(path) ?? this.fetch(model, path).pipe(shareReplay(1))) as Observable<T>;
    this.regions.set(path, region);
    return region;
  }

  private fetch<T>(model: Model<T>, path: string): Observable<T> {
    return this.myLoading.wrap(
      this.api.get<object>(path).pipe(
        map((record) => new model(record)),
        catchError(this.notificator.errorHandlerToast({ field: 'message' })),
      ),
    );
  }
}
