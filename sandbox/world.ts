import type { Campaign } from './campaigns/model.ts';
import { seedCampaigns } from './campaigns/seeds.ts';
import { Dropship } from './dropship/model.ts';
import { seedDropship } from './dropship/seeds.ts';
import type { CartRow } from './funding/cart.ts';
import type { Order } from './funding/orders.ts';
import { seedPresent } from './funding/present.ts';
import { seedFundings } from './funding/seeds.ts';
import type { Submission } from './hajj/model.ts';
import type { Card } from './paylater/routes.ts';
import { People } from './people/model.ts';
import { seedPeople } from './people/seeds.ts';
import { Umroh } from './umroh/model.ts';
import { seedJourneys } from './umroh/seeds.ts';
import { Ledger } from './wallet/ledger.ts';

/** Everything that one server remembers. A reset puts a new one in its place. */
export class World {
  minimumVersion = '5.0.0';
  /** Numbers of the pictures that greet at the start; none, since they would greet every test too. */
  announcements: number[] = [];
  /** Answers as other servers would. */
  otherShapes = false;
  readonly people = new People();
  readonly ledger = new Ledger();
  readonly campaigns: Campaign[];
  cartRows: CartRow[] = [];
  readonly orders: Order[] = [];
  readonly umroh = new Umroh(new Date());
  readonly hajj: Submission[] = [];
  readonly cards: Card[] = [];
  readonly dropship = new Dropship();
  #ahead = 0;
  #past: Date | null = null;
  #lastId = 100_000;

  constructor() {
    seedPeople(this);
    const seeded = seedCampaigns(this.now());
    this.campaigns = seeded.map(({ campaign }) => campaign);
    seedFundings(this, seeded);
    seedPresent(this);
    seedJourneys(this);
    seedDropship(this);
  }

  /** One row of numbers for every kind of record, so that a mixed-up id finds nothing. */
  newId(): number {
    this.#lastId += 1;
    return this.#lastId;
  }

  now(): Date {
    return this.#past ?? new Date(Date.now() + this.#ahead);
  }

  /** Lets time pass, so that reservations and orders run out. */
  advance(minutes: number) {
    this.#ahead += minutes * 60_000;
  }

  /** Does something as if it were then. */
  during(then: Date, act: () => void) {
    this.#past = then;
    act();
    this.#past = null;
  }
}
