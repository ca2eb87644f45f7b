import { Hono } from 'hono';
import { answer, found, jsonBody, text } from './core/answer.ts';
import type { SandboxEnv } from './core/env.ts';
import type { Fault, ReceivedRequest, Traffic } from './core/traffic.ts';
import type { Person } from './people/model.ts';
import { userRecord } from './people/records.ts';
import { World } from './world.ts';

/** What tests, and people who try the app, do to the sandbox from outside. */
export class Controls {
  world = new World();
  /** Where the pictures of a record lie for those who call these methods directly. */
  assets = '';
  readonly traffic: Traffic;

  constructor(traffic: Traffic) {
    this.traffic = traffic;
  }

  reset() {
    this.world = new World();
    this.traffic.clear();
  }

  /** What the app holds after this person signed in. */
  signIn(username: string) {
    const person = this.#person(username);
    const { token } = this.world.people.signIn(person);
    return { token, user: userRecord(this, person), loginData: { username, password: person.password } };
  }

  /** The reviewers accept a lender's profile; the bank opens the account behind the wallet. */
  verify(username: string) {
    const investor = found(this.#person(username).investor);
    investor.status = 'verified';
    investor.wallet.accountNumber ??= `8${investor.wallet.id}00177`;
  }

  /** Of one person, or of everybody. */
  expireTokens(username?: string) {
    this.world.people.expireTokens(username ? this.#person(username) : undefined);
  }

  /** Fails, delays, drops or replaces the next answers of a path. */
  next(fault: Fault) {
    this.traffic.add(fault);
  }

  requests(path = ''): ReceivedRequest[] {
    return this.traffic.requests.filter((request) => request.path.includes(path));
  }

  setMinimumVersion(version: string) {
    this.world.minimumVersion = version;
  }

  advance(minutes: number) {
    this.world.advance(minutes);
  }

  #person(username: string): Person {
    return found(this.world.people.byUsername(username), `Nobody is called "${username}"`);
  }
}

export function controlRoutes(controls: Controls) {
  return new Hono<SandboxEnv>()
    .post('/reset', (c) => answer(c, controls.reset()))
    .post('/sign-in', async (c) => answer(c, controls.signIn(text((await jsonBody(c))['username']))))
    .post('/verify', async (c) => answer(c, controls.verify(text((await jsonBody(c))['username']))))
    .post('/expire-tokens', async (c) => answer(c, controls.expireTokens(text((await jsonBody(c))['username']))))
    .post('/next', async (c) => answer(c, controls.next((await jsonBody(c)) as unknown as Fault)))
    .post('/minimum-version', async (c) => answer(c, controls.setMinimumVersion(text((await jsonBody(c))['version']))))
    .post('/advance', async (c) => answer(c, controls.advance(Number((await jsonBody(c))['minutes']) || 0)))
    .get('/requests', (c) => answer(c, controls.requests(c.req.query('path'))));
}
