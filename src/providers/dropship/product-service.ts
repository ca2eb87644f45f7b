import { Injectable, inject } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { toModel } from '../../models/base/model-mapping';
import { type PagedResult, toPaginated } from '../../models/base/pagination';
import { DropshipProduct } from '../../models/dropship/dropship-product';
import { ProductReview, type ProductReviewSummary } from '../../models/dropship/product-review';
import { DropshipApi } from '../network/dropship-api';
import { path } from '../network/path';
import { RequestUtils } from '../network/request-utils';

type Id = number | string;
type Order = 'asc' | 'desc';

export interface ProductQuery {
  keyword?: string | null;
  rating?: number | null;
  maxPrice?: number;
  minPrice?: number;
  sortPrice?: Order;
  sortByCreated?: Order;
  bestSeller?: 1;
  category?: Id;
  brand?: Id;
  /** A product that isn't wanted. */
  exclude?: Id;
  page?: number;
  limit?: number;
}

/** What the filter of the list is about. */
export type ProductFilter = Pick<ProductQuery, 'rating' | 'maxPrice' | 'minPrice'>;

export interface PageQuery {
  page?: number;
  limit?: number;
}

/** The catalogue of the stockists. Pages show themselves that they load or failed to. */
@Injectable({ providedIn: 'root' })
export class ProductService {
  private readonly api = inject(DropshipApi);

  getProducts(query: ProductQuery): Observable<PagedResult<DropshipProduct>> {
    return this.list('published-products', { ...query }, DropshipProduct);
  }

  getLatestProducts(query: ProductQuery): Observable<PagedResult<DropshipProduct>> {
    return this.getProducts({ ...query, sortByCreated: 'desc' });
  }

  getBestsellerProducts(query: ProductQuery): Observable<PagedResult<DropshipProduct>> {
    return this.getProducts({ ...query, bestSeller: 1 });
  }

  getProduct(id: Id): Observable<DropshipProduct> {
    return this.api.get(path`products/${id}`).pipe(map(toModel(DropshipProduct)));
  }

  getProductReviews(id: Id, query?: PageQuery): Observable<PagedResult<ProductReview>> {
    return this.list(path`products/${id}/reviews`, { ...query }, ProductReview);
  }

  getProductReviewSummary(id: Id): Observable<ProductReviewSummary> {
    return this.api.get(path`products/${id}/summary-reviews`);
  }

  private list<T>(from: string, query: object, Row: new (data: object) => T): Observable<PagedResult<T>> {
    const params = RequestUtils.queryParamsExtractor(query as ProductQuery & Record<string, never>);
    return this.api.get<PagedResult<object>>(from, params).pipe(map(toPaginated(Row)));
  }
}
