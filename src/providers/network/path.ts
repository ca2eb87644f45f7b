/** A path with ids in it, which may hold anything: path`/packages/${id}`. */
export const path = (texts: TemplateStringsArray, ...ids: (string | number)[]): string =>
  String.raw({ raw: texts }, ...ids.map(encodeURIComponent));
