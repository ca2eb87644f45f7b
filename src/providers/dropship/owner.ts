/** Whom a request is made for: a user who buys for himself, or a shop. */
export interface Owner {
  type: 'users' | 'merchants';
  id: number | string;
}
