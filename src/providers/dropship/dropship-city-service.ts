/*
 * Reads the cities of the dropship service, either a filtered page of them or a single one by its
 * id, and maps them to `DropshipCity`. Neither method catches a failure, so callers have to.
 */
import { Injectable, inject } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { toModel } from '../../models/base/model-mapping';
import { type PagedResult, toPaginated } from '../../models/base/pagination';
import { DropshipCity } from '../../models/dropship/dropship-region';
import { DropshipApi } from '../network/dropship-api';
import { path } from '../network/path';
import { RequestUtils } from '../network/request-utils';

type Id = number | string;

@Injectable({ providedIn: 'root' })
export class DropshipCityService {
  private readonly api = inject(DropshipApi);

  /**
   * Both filters are optional and may be null. Page and limit can't be asked for here, so a caller
   * can't rely on getting all cities at once.
   */
  getCities(filters: { keyword?: string | null; province?: Id | null }): Observable<PagedResult<DropshipCity>> {
    const params = RequestUtils.queryParamsExtractor(filters);
    return this.api.get<PagedResult<object>>('cities', params).pipe(map(toPaginated(DropshipCity)));
  }

  getCity(id: Id): Observable<DropshipCity> {
    return this.api.get(path`cities/${id}`).pipe(map(toModel(DropshipCity)));
  }
}
