/*
 * Lists, adds, changes and deletes the addresses of a user and picks the main one. Reads go
 * straight to the API, while the public writing methods build their request from private steps and
 * pass it through `Writes.send` with a success text. Adding and deleting also hand over a way to
 * look at the list, so that a failed request can be checked against what is really stored. The
 * list method therefore serves both the callers and these checks.
 */
import { Injectable, inject } from '@angular/core';
import { type Observable, catchError, map, of, switchMap, take, tap } from 'rxjs';
import { toModel } from '../../models/base/model-mapping';
import { type PagedResult, toPaginated } from '../../models/base/pagination';
import { Address } from '../../models/dropship/address';
import { MyNotification } from '../feedback/my-notification';
import type { ApiOptions } from '../network/api';
import { DropshipApi } from '../network/dropship-api';
import { path } from '../network/path';
import { RequestUtils } from '../network/request-utils';
import { holds, isGone } from '../network/proof';
import { Writes } from '../network/writes';
import type { Coordinate } from '../reference/map-service';
import { AuthRepository } from './auth-repository';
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

  /** Of the user whose addresses are changed. When that record can't be loaded the user is told. */
  readonly userId$ = inject(AuthRepository).neededUser$.pipe(
    take(1),
    map(({ id }) => id),
    catchError(inject(MyNotification).errorHandlerToast({ field: 'message' })),
  );

  getUserAddresses(
    userId: Id,
    filters: { keyword?: string | null; page?: number } = {},
    options?: ApiOptions,
  ): Observable<PagedResult<Address>> {
    const params = RequestUtils.queryParamsExtractor(filters);
    return this.api
      .get<PagedResult<object>>(path`users/${userId}/addresses`, params, options)
      .pipe(map(toPaginated(Address)));
  }

  /**
   * With `main` it becomes the main one. `left` keeps the id of an address that was added before a later step failed:
   * the next try changes that one.
   */
  createUserAddress(userId: Id, body: AddressBody, main = false, left: { id?: Id } = {}): Observable<Address> {
    // Chosen when the method is called, not on subscription: a retry needs a new call with the
    // same `left`. Without that argument each call gets a fresh object and adds again.
    const added = left.id === undefined ? this.add(userId, body) : this.change(userId, left.id, body);
    // The id is noted before the switch to the main address starts, so it survives when that step
    // fails. If id 5 was added and the switch was refused, the next call patches 5 and then
    // switches it. An address that comes back as main already needs no second request, otherwise
    // the answer to the switch is what the caller gets.
    const write = added.pipe(
      tap(({ id }) => (left.id = id)),
      switchMap((address) => (main && !address.main ? this.makeMain(userId, address.id) : of(address))),
    );
    // Both steps go through `send` as one write; the private methods leave that call to the public
    // ones.
    return this.writes.send(write, { unseen: 'Berhasil menambah alamat' });
  }

  editUserAddress(userId: Id, id: Id, body: AddressBody): Observable<Address> {
    return this.writes.send(this.change(userId, id, body), { unseen: 'Berhasil mengubah alamat' });
  }

  deleteUserAddress(userId: Id, address: Address): Observable<unknown> {
    const deletion = this.writes.once(this.api, 'delete', path`users/${userId}/addresses/${address.id}`, undefined, {
      what: 'alamat sudah dihapus',
      // The search by name narrows the list, and `isGone` then judges the page that comes back. A
      // page without the address is no proof while there are further pages.
      look: (options) => this.getUserAddresses(userId, { keyword: address.name }, options),
      find: isGone(address),
    });
    return this.writes.send(deletion, { unseen: 'Berhasil menghapus alamat' });
  }

  /** Makes it the main one. */
  switchUserAddress(userId: Id, id: Id): Observable<Address> {
    return this.writes.send(this.makeMain(userId, id), { unseen: 'Berhasil menjadikan alamat utama' });
  }

  private add(userId: Id, body: AddressBody): Observable<Address> {
    // The name alone can't tell two addresses apart: entries may share name and postal code and
    // differ in the street, so all three fields are compared.
    const isSame = holds(body, 'name', 'address', 'postal_code');
    return this.writes
      .once(this.api, 'post', path`users/${userId}/addresses`, withPositionText(body), {
        what: 'alamat sudah ditambahkan',
        // Used when the answer to the POST was lost: the address may have been stored
        // nevertheless, and a blind second POST would add it twice. The record found here then
        // takes the place of the answer.
        look: (options) => this.getUserAddresses(userId, { keyword: body.name }, options),
        find: ({ data }) => data.find(isSame),
      })
      .pipe(map(toModel(Address)));
  }

  private change(userId: Id, id: Id, body: AddressBody): Observable<Address> {
    return this.api.patch(path`users/${userId}/addresses/${id}`, withPositionText(body)).pipe(map(toModel(Address)));
  }

  /**
   * The path alone says which address is meant, so the body is empty. The answer is the address as
   * it stands after the switch.
   */
  private makeMain(userId: Id, id: Id): Observable<Address> {
    return this.api.patch(path`users/${userId}/addresses/${id}/switch`, {}).pipe(map(toModel(Address)));
  }
}
