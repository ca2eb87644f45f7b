import { Injectable, inject } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { toModel } from '../../models/base/model-mapping';
import { Merchant } from '../../models/dropship/merchant';
import { DropshipApi } from '../network/dropship-api';
import { findLost, holds } from '../network/find-lost';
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
    const isSame = holds(fields, 'name', 'description', 'address');
    const found = this.userMerchantService.ownMerchants$.pipe(map((shops) => shops?.find(isSame)));
    const write = this.api.post('merchants', this.api.dataToFormData(fields), { once: true });
    return this.writes.send(write.pipe(map(toModel(Merchant)), findLost(found)), { unseen: 'Toko berhasil dibuka' });
  }

  /** What is empty stays as it was. */
  updateMerchant(id: number, fields: MerchantFields): Observable<Merchant> {
    const write = this.api.post(path`merchants/${id}`, this.api.dataToFormData(fields)).pipe(map(toModel(Merchant)));
    return this.writes.send(write, { unseen: 'Berhasil mengubah toko' });
  }

  deleteMerchant(id: number): Observable<Merchant> {
    const write = this.api.delete(path`merchants/${id}`).pipe(map(toModel(Merchant)));
    return this.writes.send(write, { unseen: 'Berhasil menghapus toko' });
  }
}
