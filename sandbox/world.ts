import { People } from './people/model.ts';
import { seedPeople } from './people/seeds.ts';

/** Everything that one server remembers. A reset puts a new one in its place. */
export class World {
  minimumVersion = '5.0.0';
  readonly people = new People(seedPeople());
  #ahead = 0;

  now(): Date {
    return new Date(Date.now() + this.#ahead);
  }

  /** Lets time pass, so that reservations and orders run out. */
  advance(minutes: number) {
    this.#ahead += minutes * 60_000;
  }
}
