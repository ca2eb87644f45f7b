type Id = number | string;

/** Whom a request is made for: a user who buys for himself, or a shop. */
export interface Owner {
  type: 'users' | 'merchants';
  id: Id;
}

/** A path of the dropship service with ids in it, which may come from outside. */
export function path(texts: TemplateStringsArray, ...ids: Id[]): string {
  return String.raw({ raw: texts }, ...ids.map((id) => encodeURIComponent(id)));
}
