import { PlainModel } from './base-model';

/** Where a list stands among the pages of its service; empty before the first answer. */
export class Pagination extends PlainModel {
  /** Begins with 1. */
  current_page?: number;
  last_page?: number;
  per_page?: number;
  /** As `last_page`, on the list of borrowers. */
  pages?: number;
  /** Items on all pages. */
  total?: number;
}

export interface PagedResult<T> {
  pagination: Pagination;
  data: T[];
}

/** For those who can't have any rows yet. */
export const emptyPage: PagedResult<never> = { pagination: { current_page: 1, last_page: 1 }, data: [] };

/** For `map`: a record of each row. */
export function toPaginated<T>(Row: new (data: object) => T) {
  return ({ data, pagination }: PagedResult<object>): PagedResult<T> => ({
    pagination,
    data: data.map((row) => new Row(row)),
  });
}
