import { Hono } from 'hono';
import { answer, found, jsonBody, refuse, text } from './core/answer.ts';
import type { SandboxEnv } from './core/env.ts';
import { Pushes, type Push } from './core/pushes.ts';
import type { Fault, ReceivedRequest, Traffic } from './core/traffic.ts';
import { moveOn } from './dropship/orders.ts';
import { payOrder, voidOrder, type Order } from './funding/orders.ts';
import { lenderNamed, topUp } from './funding/seeds.ts';
import { CARD_STATUSES, openCard, setCardStatus, type Card } from './paylater/routes.ts';
import type { Person } from './people/model.ts';
import { userRecord } from './people/records.ts';
import { World } from './world.ts';

/** What tests, and people who try the app, do to the sandbox from outside. */
export class Controls {
  world = new World();
  /** Where the pictures of a record lie for those who call these methods directly. */
  assets = '';
  readonly traffic: Traffic;
  readonly pushes = new Pushes();

  constructor(traffic: Traffic) {
    this.traffic = traffic;
  }

  reset() {
    this.world = new World();
    this.traffic.clear();
    this.pushes.clear();
  }

  /** What the app holds after this person signed in. */
  signIn(username: string) {
    const person = this.#person(username);
    const { token } = this.world.people.signIn(person);
    return { token, user: userRecord(this, person), loginData: { username, password: person.password } };
  }

  /** The reviewers accept a lender's profile and have an account for e-signatures made; the bank opens the wallet's. */
  verify(username: string) {
    const investor = found(this.#person(username).investor);
    investor.status = 'verified';
    if (investor.digisignStatus === 'unregistered') investor.digisignStatus = 'registered';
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

  /** The bank reports money for a lender's wallet. */
  topUp(username: string, amount: number) {
    topUp(this.world, lenderNamed(this.world, username), amount);
  }

  /** The bank reports that a bill was paid. */
  payOrder(id: number) {
    payOrder(this.world, this.#order(id));
  }

  expireOrder(id: number) {
    voidOrder(this.#order(id));
  }

  /** An order of the reseller's shop takes its next step: paid, processed, sent, delivered. */
  moveOrderOn(id: number) {
    const order = this.world.dropship.orders.find((one) => one.id === id);
    moveOn(this.world, found(order, `There is no order ${id}`));
  }

  /** How far the pay-later application of a person is. */
  setCard(username: string, status: Card['status']) {
    if (!CARD_STATUSES.includes(status)) refuse(422, `A card is never "${status}"`);
    const person = this.#person(username);
    const card = this.world.cards.find((one) => one.person === person) ?? openCard(this.world, person);
    setCardStatus(this.world, card, status);
  }

  /** Up to three pictures greet at the next start. */
  announce(pictures: number) {
    this.world.announcements = [1, 2, 3].slice(0, pictures);
  }

  /** A message of the push service reaches the app. */
  push(push: Push) {
    this.pushes.send(push);
  }

  setMinimumVersion(version: string) {
    this.world.minimumVersion = version;
  }

  /** From now on what is answered stays the same, and its form is what another server might choose. */
  answerOtherwise() {
    this.world.otherShapes = true;
  }

  advance(minutes: number) {
    this.world.advance(minutes);
  }

  #order(id: number): Order {
    return found(
      this.world.orders.find((order) => order.id === id),
      `There is no order ${id}`,
    );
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
    .post('/top-up', async (c) => {
      const { username, amount } = await jsonBody(c);
      return answer(c, controls.topUp(text(username), Number(amount)));
    })
    .post('/expire-tokens', async (c) => answer(c, controls.expireTokens(text((await jsonBody(c))['username']))))
    .post('/next', async (c) => answer(c, controls.next((await jsonBody(c)) as unknown as Fault)))
    .post('/card', async (c) => {
      const { username, status } = await jsonBody(c);
      return answer(c, controls.setCard(text(username), text(status) as Card['status']));
    })
    .post('/announce', async (c) => answer(c, controls.announce(Number((await jsonBody(c))['pictures']) || 0)))
    .post('/push', async (c) => answer(c, controls.push((await jsonBody(c)) as unknown as Push)))
    .get('/pushes', (c) => controls.pushes.stream(c))
    .post('/minimum-version', async (c) => answer(c, controls.setMinimumVersion(text((await jsonBody(c))['version']))))
    .post('/answer-otherwise', (c) => answer(c, controls.answerOtherwise()))
    .post('/advance', async (c) => answer(c, controls.advance(Number((await jsonBody(c))['minutes']) || 0)))
    .post('/orders/:id/pay', (c) => answer(c, controls.payOrder(Number(c.req.param('id')))))
    .post('/orders/:id/expire', (c) => answer(c, controls.expireOrder(Number(c.req.param('id')))))
    .post('/dropship-orders/:id/next', (c) => answer(c, controls.moveOrderOn(Number(c.req.param('id')))))
    .get('/requests', (c) => answer(c, controls.requests(c.req.query('path'))));
}
