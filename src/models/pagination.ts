import { PlainModel } from './base-model';

/** Where a list stands among the pages of its service; empty before the first answer. */
export class Pagination extends PlainModel {
  /** Begins with 1. */
  current_page?: number;
  last_page?: number;
  per_page?: number;
  /** Items on all pages. */
  total?: number;
}

export interface PagedResult<T> {
  pagination: Pagination;
  data: T[];
}
