import { Injectable, inject } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { toModelArray } from '../../models/base/model-mapping';
import { DropshipPaymentMethod } from '../../models/dropship/dropship-order';
import { DropshipApi } from '../network/dropship-api';

@Injectable({ providedIn: 'root' })
export class PaymentMethodService {
  private readonly api = inject(DropshipApi);

  getPaymentMethods(): Observable<DropshipPaymentMethod[]> {
    return this.api.get('payment-methods').pipe(map(toModelArray(DropshipPaymentMethod)));
  }
}
