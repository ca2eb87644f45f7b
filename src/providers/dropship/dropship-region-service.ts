import { Injectable, inject } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { toModel } from '../../models/base/model-mapping';
import { type PagedResult, pageOf } from '../../models/base/pagination';
import { DropshipCity, DropshipProvince, DropshipSubDistrict } from '../../models/dropship/dropship-region';
import { DropshipApi } from '../network/dropship-api';
import { path } from '../network/path';
import { RequestUtils } from '../network/request-utils';

type Id = number | string;
type Filters = Record<string, Id | null | undefined>;
type Region<T> = new (data: object) => T;

/** The regions as the dropship service numbers them, which isn't how the main service does. */
@Injectable({ providedIn: 'root' })
export class DropshipRegionService {
  private readonly api = inject(DropshipApi);

  getProvinces(filters: { keyword?: string | null }): Observable<PagedResult<DropshipProvince>> {
    return this.list('provinces', filters, DropshipProvince);
  }

  getCities(filters: { keyword?: string | null; province?: Id | null }): Observable<PagedResult<DropshipCity>> {
    return this.list('cities', filters, DropshipCity);
  }

  getSubDistricts(filters: {
    keyword?: string | null;
    city?: Id | null;
  }): Observable<PagedResult<DropshipSubDistrict>> {
    return this.list('sub-districts', filters, DropshipSubDistrict);
  }

  getProvince(id: Id): Observable<DropshipProvince> {
    return this.api.get(path`provinces/${id}`).pipe(map(toModel(DropshipProvince)));
  }

  getCity(id: Id): Observable<DropshipCity> {
    return this.api.get(path`cities/${id}`).pipe(map(toModel(DropshipCity)));
  }

  getSubDistrict(id: Id): Observable<DropshipSubDistrict> {
    return this.api.get(path`sub-districts/${id}`).pipe(map(toModel(DropshipSubDistrict)));
  }

  private list<T>(name: string, filters: Filters, Row: Region<T>): Observable<PagedResult<T>> {
    return this.api.get<PagedResult<object>>(name, RequestUtils.queryParamsExtractor(filters)).pipe(map(pageOf(Row)));
  }
}
