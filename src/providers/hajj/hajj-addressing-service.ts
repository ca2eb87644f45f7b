import { Injectable, inject } from '@angular/core';
import { type Observable, catchError, map } from 'rxjs';
import type { PagedResult } from '../../models/base/pagination';
import { City } from '../../models/reference/city';
import { PhoneAreaCode } from '../../models/reference/phone-area-code';
import { PostalCode } from '../../models/reference/postal-code';
import { Province } from '../../models/reference/province';
import { SubDistrict } from '../../models/reference/sub-district';
import { Village } from '../../models/reference/village';
import { MyLoading } from '../feedback/my-loading';
import { type AnswerToastOptions, MyNotification } from '../feedback/my-notification';
import type { Params } from '../network/my-http';
import { path } from '../network/path';
import { RequestUtils } from '../network/request-utils';
import { UmrohApi } from '../network/umroh-api';

type Id = number | string;
type Model<T> = new (data: object) => T;
/** What is missing isn't asked for. */
type Criteria<Name extends string> = Partial<Record<Name, Id | null>>;

/** Whether hajj financing is offered somewhere. The service has used two names for the same flag. */
export interface RegionAvailability {
  zeduzad_available?: boolean;
  kelvara_available?: boolean;
}

export const isServed = (answer?: RegionAvailability | null): boolean =>
  (answer?.zeduzad_available ?? answer?.kelvara_available) === true;

/** The regions as the umroh service numbers them, and where hajj financing is offered. */
@Injectable({ providedIn: 'root' })
export class HajjAddressingService {
  private readonly api = inject(UmrohApi);
  private readonly myLoading = inject(MyLoading);
  private readonly notificator = inject(MyNotification);

  getProvinces(criteria?: Criteria<'key'>, silent = false): Observable<Province[]> {
    const provinces = this.api.get<object[]>('/provinces', RequestUtils.queryParamsExtractor(criteria));
    const message = 'Could not load provinces';
    return this.request(provinces.pipe(map((rows) => rows.map((row) => new Province(row)))), silent, { message });
  }

  getProvince(id: Id): Observable<Province> {
    return this.request(this.api.get<object>(path`/provinces/${id}`).pipe(map((row) => new Province(row))), true);
  }

  getCities(criteria?: Criteria<'province' | 'keyword'>, silent = false): Observable<City[]> {
    return this.list(City, '/cities', criteria, silent, { message: 'Could not load cities' });
  }

  getSubDistricts(criteria?: Criteria<'city' | 'keyword'>, silent = false): Observable<SubDistrict[]> {
    return this.list(SubDistrict, '/sub-districts', criteria, silent, { message: 'Could not load sub districts' });
  }

  getVillages(criteria?: Criteria<'sub_district' | 'keyword'>, silent = false): Observable<Village[]> {
    return this.list(Village, '/villages', criteria, silent, { message: 'Could not load villages' });
  }

  getPostalCodes(criteria?: Criteria<'village' | 'key'>, silent = false): Observable<PostalCode[]> {
    return this.list(PostalCode, '/postal-codes', criteria, silent, { message: 'Could not load postal codes' });
  }

  getPhoneAreaCodes(criteria?: Criteria<'key'>, silent = false): Observable<PhoneAreaCode[]> {
    return this.list(PhoneAreaCode, '/phone-area-codes', criteria, silent);
  }

  findAvailableSubDistrict(id: Id, silent = false): Observable<RegionAvailability> {
    return this.request(this.api.get(path`/sub-districts/${id}/available`), silent);
  }

  findAvailableVillage(id: Id, silent = false): Observable<RegionAvailability> {
    return this.request(this.api.get(path`/villages/${id}/available`), silent);
  }

  findAvailableCity(financingId: Id, cityId: Id, silent = false): Observable<{ available?: boolean }> {
    return this.request(this.api.get(path`/financings/${financingId}/cities/${cityId}/available`), silent);
  }

  /** The first page: whoever needs others types more. */
  private list<T>(model: Model<T>, name: string, criteria: Params = {}, silent: boolean, toast?: AnswerToastOptions) {
    const page = this.api.get<PagedResult<object>>(name, RequestUtils.queryParamsExtractor(criteria));
    return this.request(page.pipe(map(({ data }) => data.map((row) => new model(row)))), silent, toast);
  }

  private request<T>(
    answer: Observable<T>,
    silent: boolean,
    toast: AnswerToastOptions = { field: 'message' },
  ): Observable<T> {
    const told = answer.pipe(catchError(this.notificator.errorHandlerToast(toast)));
    return silent ? told : this.myLoading.wrap(told);
  }
}
