import { Injectable, inject } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { toModel } from '../../models/base/model-mapping';
import { ProductReview } from '../../models/dropship/product-review';
import { DropshipApi } from '../network/dropship-api';
import { path } from '../network/path';
import { Writes } from '../network/writes';

export interface ReviewBody {
  /** 1 to 5. */
  rating: number | null;
  comment: string | null;
}

/** What buyers think of what they bought. */
@Injectable({ providedIn: 'root' })
export class ReviewService {
  private readonly api = inject(DropshipApi);
  private readonly writes = inject(Writes);

  createReview(orderItemId: number | string, body: ReviewBody): Observable<ProductReview> {
    const review = this.api.post(path`order-items/${orderItemId}/reviews`, body, { once: true });
    return this.writes.send(review.pipe(map(toModel(ProductReview))), {
      unseen: 'Berhasil menyimpan ulasan kamu',
    });
  }
}
