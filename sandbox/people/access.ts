import { refuse } from '../core/answer.ts';
import type { Ctx } from '../core/env.ts';
import type { Lender, Person } from './model.ts';

const DENIED = 'Kamu tidak memiliki akses ke data ini';

function bearer(c: Ctx): string {
  // Frames and pictures are asked for without headers.
  return c.req.header('Authorization')?.replace(/^Bearer /, '') ?? c.req.query('_token') ?? '';
}

export function visitor(c: Ctx): Person | undefined {
  return c.var.world.people.byToken(bearer(c));
}

export function signedIn(c: Ctx): Person {
  return visitor(c) ?? refuse(401, 'Sesi kamu telah berakhir, silakan masuk kembali');
}

export function signedInLender(c: Ctx): Lender {
  const person = signedIn(c);
  return isLender(person) ? person : refuse(403, DENIED);
}

export const isLender = (person: Person): person is Lender => person.investor !== null;

/** The signed-in person, when the path names him or her. Some callers pass the investor's id as the user's. */
export function ownUser(c: Ctx): Person {
  const person = signedIn(c);
  const id = Number(c.req.param('user'));
  return id === person.id || id === person.investor?.id ? person : refuse(403, DENIED);
}

/** The signed-in lender, when the path names his or her investor record. Older summaries pass the user's id. */
export function ownInvestor(c: Ctx): Lender {
  const person = signedInLender(c);
  const id = Number(c.req.param('investor'));
  return id === person.investor.id || id === person.id ? person : refuse(403, DENIED);
}
