import { Injectable, inject } from '@angular/core';
import { type Observable, map, of, switchMap, tap } from 'rxjs';
import { toModel } from '../../models/base/model-mapping';
import { type PagedResult, toPaginated } from '../../models/base/pagination';
import { Address } from '../../models/dropship/address';
import { DropshipApi } from '../network/dropship-api';
import { findLost, holds } from '../network/find-lost';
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

  getUserAddresses(
    userId: Id,
    filters: { keyword?: string | null; page?: number } = {},
  ): Observable<PagedResult<Address>> {
    const params = RequestUtils.queryParamsExtractor(filters);
    return this.api.get<PagedResult<object>>(path`users/${userId}/addresses`, params).pipe(map(toPaginated(Address)));
  }

  /**
   * With `main` it becomes the main one. `left` keeps the id of an address that was added before a later step failed:
   * the next try changes that one.
   */
  createUserAddress(userId: Id, body: AddressBody, main = false, left: { id?: Id } = {}): Observable<Address> {
    const added = left.id === undefined ? this.add(userId, body) : this.change(userId, left.id, body);
    const write = added.pipe(
      tap(({ id }) => (left.id = id)),
      switchMap((address) => (main && !address.main ? this.makeMain(userId, address.id) : of(address))),
    );
    return this.writes.send(write, { unseen: 'Berhasil menambah alamat' });
  }

  editUserAddress(userId: Id, id: Id, body: AddressBody): Observable<Address> {
    return this.writes.send(this.change(userId, id, body), { unseen: 'Berhasil mengubah alamat' });
  }

  deleteUserAddress(userId: Id, id: Id): Observable<Address> {
    const write = this.api.delete(path`users/${userId}/addresses/${id}`).pipe(map(toModel(Address)));
    return this.writes.send(write, { unseen: 'Berhasil menghapus alamat' });
  }

  /** Makes it the main one. */
  switchUserAddress(userId: Id, id: Id): Observable<Address> {
    return this.writes.send(this.makeMain(userId, id), { unseen: 'Berhasil menjadikan alamat utama' });
  }

  private add(userId: Id, body: AddressBody): Observable<Address> {
    const isSame = holds(body, 'name', 'address', 'postal_code');
    return this.api
      .post(path`users/${userId}/addresses`, withPositionText(body), { once: true })
      .pipe(
        map(toModel(Address)),
        findLost(this.getUserAddresses(userId, { keyword: body.name }).pipe(map(({ data }) => data.find(isSame)))),
      );
  }

  private change(userId: Id, id: Id, body: AddressBody): Observable<Address> {
    return this.api.patch(path`users/${userId}/addresses/${id}`, withPositionText(body)).pipe(map(toModel(Address)));
  }

  private makeMain(userId: Id, id: Id): Observable<Address> {
    return this.api.patch(path`users/${userId}/addresses/${id}/switch`, {}).pipe(map(toModel(Address)));
  }
}
