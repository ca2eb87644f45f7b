import { Injectable, inject } from '@angular/core';
import { type Observable, map, tap } from 'rxjs';
import { toModel } from '../../models/base/model-mapping';
import { Merchant } from '../../models/dropship/merchant';
import { DropshipApi } from '../network/dropship-api';
import { path } from '../network/path';
import { Writes } from '../network/writes';
import { UserMerchantService } from './user-merchant-service';

export interface MerchantFields {
  province?: number | string | null;
  city?: number | string | null;
  name?: string;
  description?: string | null;
  address?: string;
  logo?: Blob | null;
  cover?: Blob | null;
}

/** Opens, changes and closes shops; who shows them loads them again. */
@Injectable({ providedIn: 'root' })
export class MerchantService {
  private readonly api = inject(DropshipApi);
  private readonly userMerchantService = inject(UserMerchantService);
  private readonly writes = inject(Writes);

  createMerchant(fields: MerchantFields): Observable<Merchant> {
    const shop = this.writes.once(this.api, 'post', 'merchants', this.api.dataToFormData(fields), {
      what: 'toko sudah dibuka',
      look: (options) => this.userMerchantService.fetchMerchants(options),
      findNew: (now, before) => now?.find(({ id }) => !before?.some((known) => known.id === id)),
    });
    return this.writes.send(shop.pipe(map(toModel(Merchant))), { unseen: 'Toko berhasil dibuka' });
  }

  /** What is empty stays as it was. */
  updateMerchant(id: number, fields: MerchantFields): Observable<Merchant> {
    const write = this.api.post(path`merchants/${id}`, this.api.dataToFormData(fields)).pipe(
      map(toModel(Merchant)),
      tap((shop) => this.userMerchantService.renew(shop)),
    );
    return this.writes.send(write, { unseen: 'Berhasil mengubah toko' });
  }

  deleteMerchant(id: number): Observable<unknown> {
    const deletion = this.writes.once(this.api, 'delete', path`merchants/${id}`, undefined, {
      what: 'toko sudah dihapus',
      look: (options) => this.userMerchantService.fetchMerchants(options),
      find: (shops) => !shops?.some((shop) => shop.id === id) && {},
    });
    return this.writes.send(deletion, { unseen: 'Berhasil menghapus toko' });
  }
}
