import { Injectable, inject } from '@angular/core';
import { type Observable, catchError, map } from 'rxjs';
import { toModel, toModelArray } from '../../models/base/model-mapping';
import { City } from '../../models/reference/city';
import { Province } from '../../models/reference/province';
import { SubDistrict } from '../../models/reference/sub-district';
import { Village } from '../../models/reference/village';
import { MyLoading } from '../feedback/my-loading';
import { type AnswerToastOptions, MyNotification } from '../feedback/my-notification';
import { Api } from '../network/api';
import { DropshipApi } from '../network/dropship-api';
import type { Params } from '../network/my-http';
import { path } from '../network/path';

type Id = number | string;
type Model<T> = new (data: object) => T;

/** The dropship service's regions as the main service's records. It tells itself that it loads, and of failures. */
@Injectable({ providedIn: 'root' })
export class RegionListService {
  private readonly api = inject(DropshipApi);
  private readonly myLoading = inject(MyLoading);
  private readonly notificator = inject(MyNotification);

  listCities(keyword?: string, silent = false, others: Params = {}): Observable<(City & { lowercaseName: string })[]> {
    const withLowercase = (city: City) => Object.assign(city, { lowercaseName: city.name.toLowerCase() });
    return this.list(City, 'cities', { keyword, ...others }, silent).pipe(map((cities) => cities.map(withLowercase)));
  }

  fetchCity(id: Id): Observable<City> {
    return this.fetch(City, path`cities/${id}`);
  }

  /** Unlike the other levels they come as a bare list. */
  listProvinces(key?: string, silent = false): Observable<Province[]> {
    const provinces = this.api.get('provinces', Api.extractParams({ key }));
    return this.request(provinces.pipe(map(toModelArray(Province))), { message: 'Could not load provinces' }, silent);
  }

  fetchProvince(id: Id): Observable<Province> {
    return this.fetch(Province, path`provinces/${id}`);
  }

  listSubDistricts(key?: string, silent = false, others: Params = {}): Observable<SubDistrict[]> {
    return this.list(SubDistrict, 'sub-districts', { key, ...others }, silent);
  }

  fetchSubDistrict(id: Id): Observable<SubDistrict> {
    return this.fetch(SubDistrict, path`sub-districts/${id}`);
  }

  listVillages(key?: string, silent = false, others: Params = {}): Observable<Village[]> {
    return this.list(Village, 'villages', { key, ...others }, silent);
  }

  fetchVillage(id: Id): Observable<Village> {
    return this.fetch(Village, path`villages/${id}`);
  }

  private list<T>(Row: Model<T>, from: string, params: Params, silent: boolean): Observable<T[]> {
    const answer = this.api.get<{ data: unknown }>(from, Api.extractParams(params));
    const rows = answer.pipe(map(({ data }) => toModelArray(Row)(data)));
    return this.request(rows, { message: `Could not load ${from.replace('-', ' ')}` }, silent);
  }

  private fetch<T>(Row: Model<T>, from: string): Observable<T> {
    return this.request(this.api.get(from).pipe(map(toModel(Row))), { field: 'message' });
  }

  private request<T>(answer: Observable<T>, failure: AnswerToastOptions, silent = false): Observable<T> {
    const told = answer.pipe(catchError(this.notificator.errorHandlerToast(failure)));
    return silent ? told : this.myLoading.wrap(told);
  }
}
