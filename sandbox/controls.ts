import { Hono } from 'hono';
import { answer, found, jsonBody, text } from './core/answer.ts';
import type { SandboxEnv } from './core/env.ts';
import type { Fault, ReceivedRequest, Traffic } from './core/traffic.ts';
import { userRecord } from './people/records.ts';
import { World } from './world.ts';

/** What tests, and people who try the app, do to the sandbox from outside. */
export class Controls {
  world = new World();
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
    const person = found(this.world.people.byUsername(username), `Tidak ada "${username}"`);
    const { token } = this.world.people.signIn(person);
    return { token, user: userRecord(person), loginData: { username: person.username, password: person.password } };
  }

  /** Of one person, or of everybody. */
  expireTokens(username?: string) {
    this.world.people.expireTokens(
      username ? found(this.world.people.byUsername(username), `Tidak ada "${username}"`) : undefined,
    );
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
}

export function controlRoutes(controls: Controls) {
  return new Hono<SandboxEnv>()
    .post('/reset', (c) => answer(c, controls.reset()))
    .post('/sign-in', async (c) => answer(c, controls.signIn(text((await jsonBody(c))['username']))))
    .post('/expire-tokens', async (c) => answer(c, controls.expireTokens(text((await jsonBody(c))['username']))))
    .post('/next', async (c) => answer(c, controls.next((await jsonBody(c)) as unknown as Fault)))
    .post('/minimum-version', async (c) => answer(c, controls.setMinimumVersion(text((await jsonBody(c))['version']))))
    .post('/advance', async (c) => answer(c, controls.advance(Number((await jsonBody(c))['minutes']) || 0)))
    .get('/requests', (c) => answer(c, controls.requests(c.req.query('path'))));
}
