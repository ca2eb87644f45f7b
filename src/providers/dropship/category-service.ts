/*
 * Reads the dropship categories as a page of `DropshipCategory` models.
 */
import { Injectable, inject } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { type PagedResult, toPaginated } from '../../models/base/pagination';
import { DropshipCategory } from '../../models/dropship/dropship-category';
import { DropshipApi } from '../network/dropship-api';
import { RequestUtils } from '../network/request-utils';

@Injectable({ providedIn: 'root' })
export class CategoryService {
  private readonly api = inject(DropshipApi);

  /**
   * The query may be left out altogether; then neither page nor limit is named here. A failure
   * isn't caught, so it is left to the caller.
   */
  getCategories(query: { page?: number; limit?: number } = {}): Observable<PagedResult<DropshipCategory>> {
    const params = RequestUtils.queryParamsExtractor(query);
    return this.api.get<PagedResult<object>>('categories', params).pipe(map(toPaginated(DropshipCategory)));
  }
}
