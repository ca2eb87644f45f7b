import { signal } from '@angular/core';

type Id = string | number;

/** The rows of a list that the user ticked, by their ids. */
export class Ticks {
  private readonly ids = signal<ReadonlySet<Id>>(new Set());

  has(id: Id): boolean {
    return this.ids().has(id);
  }

  toggle(id: Id): void {
    const ids = new Set(this.ids());
    if (!ids.delete(id)) ids.add(id);
    this.ids.set(ids);
  }

  add(ids: Id[]): void {
    this.ids.update((before) => new Set([...before, ...ids]));
  }

  clear(): void {
    this.ids.set(new Set());
  }
}
