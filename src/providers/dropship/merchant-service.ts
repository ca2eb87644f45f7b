import { Injectable, inject } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { toModel } from '../../models/base/model-mapping';
import { Merchant } from '../../models/dropship/merchant';
import { DropshipApi } from '../network/dropship-api';
import { path } from '../network/path';
import { Writes } from '../network/writes';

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
  private readonly writes = inject(Writes);

  createMerchant(fields: MerchantFields): Observable<Merchant> {
    return this.send(this.api.post('merchants', this.api.dataToFormData(fields), { once: true }));
  }

  /** What is empty stays as it was. */
  updateMerchant(id: number, fields: MerchantFields): Observable<Merchant> {
    return this.send(this.api.post(path`merchants/${id}`, this.api.dataToFormData(fields)));
  }

  deleteMerchant(id: number): Observable<Merchant> {
    return this.send(this.api.delete(path`merchants/${id}`));
  }

  private send(write: Observable<unknown>): Observable<Merchant> {
    return this.writes.send(write.pipe(map(toModel(Merchant))));
  }
}
