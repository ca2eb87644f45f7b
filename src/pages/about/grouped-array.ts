export interface ItemGroup<T> {
  key: unknown;
  name: string;
  data: T[];
}

/** Records that share a key, wherever in the list they stand. The last of them names the group. */
export function groupedArray<T extends object>(records: readonly T[], keyName: keyof T, path = 'name'): ItemGroup<T>[] {
  const groups = new Map<unknown, ItemGroup<T>>();
  for (const record of records) {
    const key = record[keyName];
    const group = groups.get(key) ?? { key, name: '', data: [] };
    group.name = nameOf(record, path);
    group.data.push(record);
    groups.set(key, group);
  }
  return [...groups.values()];
}

function nameOf(record: object, path: string): string {
  const found = path
    .split('.')
    .reduce<unknown>((value, part) => (value as Record<string, unknown> | null | undefined)?.[part], record);
  return (found as string) || '';
}
