import { randomUUID } from 'node:crypto';
import { refuse } from '../core/answer.ts';
import type { Ctx } from '../core/env.ts';

export interface Investor {
  id: number;
  status: 'unverified' | 'reviewed' | 'verified';
  digisignStatus: 'unregistered' | 'registered' | 'activated' | 'document_sent' | 'signed';
  contractDocumentId: number | null;
  letterDocumentId: number | null;
}

export interface Person {
  id: number;
  username: string;
  password: string;
  name: string;
  email: string;
  mobile: string;
  /** 0 is a man, 1 a woman. */
  gender: number;
  status: 'active' | 'pending' | 'blocked';
  investor: Investor | null;
}

export class People {
  readonly all: Person[];
  /** Tokens stay valid side by side: parallel requests renew them independently. */
  readonly #tokens = new Map<string, Person>();
  readonly #rememberTokens = new Map<string, Person>();

  constructor(all: Person[]) {
    this.all = all;
  }

  byUsername(username: string): Person | undefined {
    return this.all.find((person) => person.username.toLowerCase() === username.toLowerCase());
  }

  byEmail(email: string): Person | undefined {
    return this.all.find((person) => person.email.toLowerCase() === email.toLowerCase());
  }

  byToken(token: string): Person | undefined {
    return this.#tokens.get(token);
  }

  byRememberToken(token: string, username: string): Person | undefined {
    const person = this.#rememberTokens.get(token);
    return person?.username === username ? person : undefined;
  }

  signIn(person: Person) {
    const token = randomUUID();
    const remember = randomUUID();
    this.#tokens.set(token, person);
    this.#rememberTokens.set(remember, person);
    return { token, remember_token: remember, username: person.username };
  }

  /** Remember tokens live on, as after the passing of time. */
  expireTokens(person?: Person) {
    for (const [token, owner] of this.#tokens) if (!person || owner === person) this.#tokens.delete(token);
  }

  forget(person: Person) {
    this.expireTokens(person);
    for (const [token, owner] of this.#rememberTokens) if (owner === person) this.#rememberTokens.delete(token);
  }
}

export function signedIn(c: Ctx): Person {
  const token = c.req.header('Authorization')?.replace(/^Bearer /, '') ?? '';
  return c.var.world.people.byToken(token) ?? refuse(401, 'Sesi kamu telah berakhir, silakan masuk kembali');
}

/** The signed-in lender, when the investor of the path is his or her own. */
export function ownInvestor(c: Ctx, id = c.req.param('investor')): Person & { investor: Investor } {
  const person = signedIn(c);
  const { investor } = person;
  // Some summaries are asked for with the user's id.
  if (!investor || (Number(id) !== investor.id && Number(id) !== person.id)) refuse(403, 'Kamu tidak memiliki akses');
  return person as Person & { investor: Investor };
}

export function ownUser(c: Ctx, id = c.req.param('user')): Person {
  const person = signedIn(c);
  if (Number(id) !== person.id && Number(id) !== person.investor?.id) refuse(403, 'Kamu tidak memiliki akses');
  return person;
}
