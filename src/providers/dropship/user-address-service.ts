import { Injectable, inject } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { toModel } from '../../models/base/model-mapping';
import { type PagedResult, pageOf } from '../../models/base/pagination';
import { Address } from '../../models/dropship/address';
import { DropshipApi } from '../network/dropship-api';
import { path } from '../network/path';
import { RequestUtils } from '../network/request-utils';
import { Writes } from '../network/writes';
import type { Coordinate } from '../reference/map-service';
import { withPositionText } from './position-text';

type Id = number | string;

export interface AddressBody {
  name: string;
  address: string;
  province: Id | null;
  city: Id | null;
  sub_district: Id | null;
  postal_code: string;
  latitude: Coordinate;
  longitude: Coordinate;
  main: boolean | string | null;
}

/** Where a user has goods sent to. */
@Injectable({ providedIn: 'root' })
export class UserAddressService {
  private readonly api = inject(DropshipApi);
  private readonly writes = inject(Writes);

  getUserAddresses(userId: Id, filters: { keyword?: string | null } = {}): Observable<PagedResult<Address>> {
    const params = RequestUtils.queryParamsExtractor(filters);
    return this.api.get<PagedResult<object>>(path`users/${userId}/addresses`, params).pipe(map(pageOf(Address)));
  }

  createUserAddress(userId: Id, body: AddressBody): Observable<Address> {
    return this.send(this.api.post(path`users/${userId}/addresses`, withPositionText(body), { once: true }));
  }

  editUserAddress(userId: Id, id: Id, body: AddressBody): Observable<Address> {
    return this.send(this.api.patch(path`users/${userId}/addresses/${id}`, withPositionText(body)));
  }

  deleteUserAddress(userId: Id, id: Id): Observable<Address> {
    return this.send(this.api.delete(path`users/${userId}/addresses/${id}`));
  }

  /** Makes it the main one. */
  switchUserAddress(userId: Id, id: Id): Observable<Address> {
    return this.send(this.api.patch(path`users/${userId}/addresses/${id}/switch`, {}));
  }

  private send(write: Observable<unknown>): Observable<Address> {
    return this.writes.send(write.pipe(map(toModel(Address))));
  }
}
