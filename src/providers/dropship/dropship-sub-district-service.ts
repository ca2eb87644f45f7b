import { Injectable, inject } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { toModel } from '../../models/base/model-mapping';
import { type PagedResult, toPaginated } from '../../models/base/pagination';
import { DropshipSubDistrict } from '../../models/dropship/dropship-region';
import { DropshipApi } from '../network/dropship-api';
import { path } from '../network/path';
import { RequestUtils } from '../network/request-utils';

type Id = number | string;

@Injectable({ providedIn: 'root' })
export class DropshipSubDistrictService {
  private readonly api = inject(DropshipApi);

  getSubDistricts(filters: {
    keyword?: string | null;
    city?: Id | null;
  }): Observable<PagedResult<DropshipSubDistrict>> {
    const params = RequestUtils.queryParamsExtractor(filters);
    return this.api.get<PagedResult<object>>('sub-districts', params).pipe(map(toPaginated(DropshipSubDistrict)));
  }

  getSubDistrict(id: Id): Observable<DropshipSubDistrict> {
    return this.api.get(path`sub-districts/${id}`).pipe(map(toModel(DropshipSubDistrict)));
  }
}
