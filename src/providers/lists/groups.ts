import { newRows } from './paged-list';

/** Rows under the heading that they share. */
export interface Group<T, K = string> {
  header: K;
  child: T[];
}

/**
 * Only neighbours share a heading: the rows keep the order of the service. A row that has none, since the service left
 * it out, stands with its neighbour.
 */
export function groupRows<T, K>(rows: readonly T[], headerOf: (row: T) => K | null | undefined): Group<T, K>[] {
  const groups: Group<T, K>[] = [];
  let header = rows.map(headerOf).find((known) => known != null) as K;
  for (const row of rows) {
    header = headerOf(row) ?? header;
    const current = groups.at(-1);
    if (current && current.header === header) current.child.push(row);
    else groups.push({ header, child: [row] });
  }
  return groups;
}

/** Adds a further page, whose first rows may go on under a heading that is there already. */
export function joinGroups<T, K>(shown: readonly Group<T, K>[], page: readonly Group<T, K>[]): Group<T, K>[] {
  const known = shown.flatMap(({ child }) => child);
  const added = page.map((group) => ({ ...group, child: newRows(known, group.child) }));
  const [first, ...rest] = added.filter(({ child }) => child.length);
  const same = shown.find(({ header }) => header === first?.header);
  if (!first) return [...shown];
  if (!same) return [...shown, first, ...rest];
  const joined = { ...same, child: [...same.child, ...first.child] };
  return [...shown.map((group) => (group === same ? joined : group)), ...rest];
}
