/*
 * Lists, adds, changes and removes the customers of a shop. Adding and removing go through
 * `Writes.once`, which is given a way to look at the customer list and to tell from it whether the
 * write took effect. The same list method therefore serves both the callers and these checks.
 * Changing is a plain patch without such a check.
 */
import { Injectable, inject } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { toModel } from '../../models/base/model-mapping';
import { type PagedResult, toPaginated } from '../../models/base/pagination';
import { DropshipCustomer } from '../../models/dropship/dropship-customer';
import type { ApiOptions } from '../network/api';
import { DropshipApi } from '../network/dropship-api';
import { path } from '../network/path';
import { RequestUtils } from '../network/request-utils';
import { holds, isGone } from '../network/proof';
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

  /**
   * `options` is there for the checks of `Writes`, which hand in their own for the request.
   */
  getMerchantCustomers(
    merchantId: Id,
    filters: { keyword?: string | null; limit?: number; page?: number },
    options?: ApiOptions,
  ): Observable<PagedResult<DropshipCustomer>> {
    const params = RequestUtils.queryParamsExtractor(filters);
    return this.api
      .get<PagedResult<object>>(path`merchants/${merchantId}/customers`, params, options)
      .pipe(map(toPaginated(DropshipCustomer)));
  }

  createCustomer(body: CustomerBody): Observable<DropshipCustomer> {
    // A new customer has no id yet that could be looked up, so name, phone and address together
    // have to tell it.
    const isSame = holds(body, 'name', 'phone', 'address');
    // Coordinates go out as texts: -6.2 becomes "-6.2", and 0 becomes null.
    const customer = this.writes.once(this.api, 'post', 'customers', withPositionText(body), {
      what: 'pelanggan sudah ditambahkan',
      look: (options) => this.getMerchantCustomers(body.merchant ?? '', { keyword: body.name }, options),
      find: ({ data }) => data.find(isSame),
    });
    return this.writes.send(customer.pipe(map(toModel(DropshipCustomer))), { unseen: 'Berhasil menambah pelanggan' });
  }

  /**
   * The path takes `id`, not the optional `body.id`; the body goes along as it is apart from the
   * coordinates.
   */
  updateCustomer(id: Id, body: CustomerBody): Observable<DropshipCustomer> {
    const write = this.api.patch(path`customers/${id}`, withPositionText(body)).pipe(map(toModel(DropshipCustomer)));
    return this.writes.send(write, { unseen: 'Berhasil mengubah pelanggan' });
  }

  /**
   * `merchantId` serves only the look at the list, as the deletion itself names just the customer.
   * The whole record is needed because its id goes into the path and its name narrows the search.
   */
  deleteCustomer(merchantId: Id, customer: DropshipCustomer): Observable<unknown> {
    const deletion = this.writes.once(this.api, 'delete', path`customers/${customer.id}`, undefined, {
      what: 'pelanggan sudah dihapus',
      look: (options) => this.getMerchantCustomers(merchantId, { keyword: customer.name }, options),
      find: isGone(customer),
    });
    return this.writes.send(deletion, { unseen: 'Berhasil menghapus pelanggan' });
  }
}
