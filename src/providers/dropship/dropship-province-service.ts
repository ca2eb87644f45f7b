import { Injectable, inject } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { toModel } from '../../models/base/model-mapping';
import { type PagedResult, toPaginated } from '../../models/base/pagination';
import { DropshipProvince } from '../../models/dropship/dropship-region';
import { DropshipApi } from '../network/dropship-api';
import { path } from '../network/path';
import { RequestUtils } from '../network/request-utils';

type Id = number | string;

/** Numbered as the dropship service does it, which isn't how the main service does. */
@Injectable({ providedIn: 'root' })
export class DropshipProvinceService {
  private readonly api = inject(DropshipApi);

  getProvinces(filters: { keyword?: string | null }): Observable<PagedResult<DropshipProvince>> {
    const params = RequestUtils.queryParamsExtractor(filters);
    return this.api.get<PagedResult<object>>('provinces', params).pipe(map(toPaginated(DropshipProvince)));
  }

  getProvince(id: Id): Observable<DropshipProvince> {
    return this.api.get(path`provinces/${id}`).pipe(map(toModel(DropshipProvince)));
  }
}
