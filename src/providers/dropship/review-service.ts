import { Injectable, inject } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { toModel } from '../../models/base/model-mapping';
import type { DropshipOrder } from '../../models/dropship/dropship-order';
import { OrderItemReview } from '../../models/dropship/dropship-order-item';
import { ProductReview } from '../../models/dropship/product-review';
import { DropshipApi } from '../network/dropship-api';
import { path } from '../network/path';
import { holds } from '../network/proof';
import { Writes } from '../network/writes';
import { DropshipOrderService, type OrderRow } from './dropship-order-service';
import type { Owner } from './owner';

type Id = number | string;

export interface ReviewBody {
  /** 1 to 5. */
  rating: number | null;
  comment: string | null;
}

/** What buyers think of what they bought. */
@Injectable({ providedIn: 'root' })
export class ReviewService {
  private readonly api = inject(DropshipApi);
  private readonly orderService = inject(DropshipOrderService);
  private readonly writes = inject(Writes);

  createReview(owner: Owner, order: Id, orderItem: Id, body: ReviewBody): Observable<ProductReview> {
    const isSame = holds<{ comment: string | null }>(body, 'comment');
    const review = this.writes.once<object, OrderRow>(this.api, 'post', path`order-items/${orderItem}/reviews`, body, {
      what: 'ulasan kamu sudah disimpan',
      look: this.orderService.look(owner, order),
      find: ({ items }) => {
        const written = items?.find(({ id }) => id === orderItem)?.review;
        return written?.rating === body.rating && isSame(written) && written;
      },
    });
    const add = ({ items }: DropshipOrder) => {
      for (const item of items ?? []) if (item.id === orderItem) item.review = new OrderItemReview(body);
    };
    return this.writes.send(review.pipe(map(toModel(ProductReview)), this.orderService.renew(owner, order, add)), {
      unseen: 'Berhasil menyimpan ulasan kamu',
    });
  }
}
