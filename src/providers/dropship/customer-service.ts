import { Injectable, inject } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { toModel } from '../../models/base/model-mapping';
import { type PagedResult, pageOf } from '../../models/base/pagination';
import { DropshipCustomer } from '../../models/dropship/dropship-customer';
import { DropshipApi } from '../network/dropship-api';
import { path } from '../network/path';
import { RequestUtils } from '../network/request-utils';
import { Writes } from '../network/writes';
import type { Coordinate } from '../reference/map-service';
import { withPositionText } from './position-text';

type Id = number | string;

export interface CustomerBody {
  id?: Id | null;
  merchant: Id | null;
  name: string;
  phone: string;
  email: string | null;
  address: string;
  postal_code: string;
  province?: Id | null;
  city?: Id | null;
  sub_district: Id | null;
  latitude: Coordinate;
  longitude: Coordinate;
}

/** To whom a shop sells. */
@Injectable({ providedIn: 'root' })
export class CustomerService {
  private readonly api = inject(DropshipApi);
  private readonly writes = inject(Writes);

  getMerchantCustomers(
    merchantId: Id,
    filters: { keyword?: string | null; limit?: number; page?: number },
  ): Observable<PagedResult<DropshipCustomer>> {
    const params = RequestUtils.queryParamsExtractor(filters);
    return this.api
      .get<PagedResult<object>>(path`merchants/${merchantId}/customers`, params)
      .pipe(map(pageOf(DropshipCustomer)));
  }

  createCustomer(body: CustomerBody): Observable<DropshipCustomer> {
    return this.send(this.api.post('customers', withPositionText(body), { once: true }));
  }

  updateCustomer(id: Id, body: CustomerBody): Observable<DropshipCustomer> {
    return this.send(this.api.patch(path`customers/${id}`, withPositionText(body)));
  }

  deleteCustomer(id: Id): Observable<DropshipCustomer> {
    return this.send(this.api.delete(path`customers/${id}`));
  }

  private send(write: Observable<unknown>): Observable<DropshipCustomer> {
    return this.writes.send(write.pipe(map(toModel(DropshipCustomer))));
  }
}
