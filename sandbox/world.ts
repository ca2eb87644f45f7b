import { People } from './people/model.ts';
import { seedPeople } from './people/seeds.ts';
import { Ledger } from './wallet/ledger.ts';

/** Everything that one server remembers. A reset puts a new one in its place. */
export class World {
  minimumVersion = '5.0.0';
  readonly people = new People();
  readonly ledger = new Ledger();
  #ahead = 0;
  #lastId = 100_000;

  constructor() {
    seedPeople(this);
  }

  /** One row of numbers for every kind of record, so that a mixed-up id finds nothing. */
  newId(): number {
    this.#lastId += 1;
    return this.#lastId;
  }

  now(): Date {
    return new Date(Date.now() + this.#ahead);
  }

  /** Lets time pass, so that reservations and orders run out. */
  advance(minutes: number) {
    this.#ahead += minutes * 60_000;
  }
}
