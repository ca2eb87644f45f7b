/*
 * Creates lender accounts, either from a sign-up form or from a social provider's token. Both ways
 * check the input and the optional referral code first, then meet in one helper that builds the
 * person with an investor and a wallet and adds it to the shared list in the world. The checks
 * come before that push, so a refused form adds nobody.
 */
import { refuse, text } from '../core/answer.ts';
import type { World } from '../world.ts';
import type { Investor, Lender, Person } from './model.ts';
import { emptyProfile } from './profile.ts';

/** The sandbox sends no e-mail and no text message: every code is this one. */
export const CODE = '123456';

export function newInvestor(world: World, owner: { name: string }): Investor {
  return {
    id: world.newId(),
    status: 'unverified',
    digisignStatus: 'unregistered',
    providerActivated: false,
    contract: null,
    letter: null,
    profile: emptyProfile(),
    files: {},
    tags: [],
    wallet: { id: world.newId(), owner, accountNumber: null },
  };
}

type Sketch = Pick<Person, 'username' | 'password' | 'name' | 'email' | 'mobile' | 'status'>;

export function addLender(world: World, sketch: Sketch): Lender {
  const person = {
    ...sketch,
    id: world.newId(),
    gender: null,
    joined: world.now(),
    picture: null,
    bankAccount: null,
    investor: newInvestor(world, sketch),
  };
  // The wallet is built before the person object exists, so it starts with the sketch as its
  // owner. Without this swap it would keep pointing at the sketch and miss later changes to the
  // person.
  person.investor.wallet.owner = person;
  world.people.all.push(person);
  return person;
}

export function register(world: World, form: Record<string, unknown>): Lender {
  const [name, username, password, email, mobile] = ['name', 'username', 'password', 'email', 'mobile'].map((key) =>
    text(form[key]),
  ) as [string, string, string, string, string];
  // Of the five fields only mobile may stay empty.
  if (!name || !username || !password || !email) refuse(422, 'Lengkapi semua data pendaftaran');
  if (world.people.byUsername(username)) refuse(422, 'Username sudah digunakan');
  if (world.people.byEmail(email)) refuse(422, 'Email sudah terdaftar');
  checkReferral(world, text(form['referral_code']));
  return addLender(world, { name, username, password, email, mobile, status: 'pending' });
}

/** Everybody's user name is also a referral code. */
export function checkReferral(world: World, code: string): Person | null {
  // No code is fine and gives null; only a code that matches nobody is refused.
  if (!code) return null;
  return world.people.byUsername(code) ?? refuse(422, 'Kode referral tidak ditemukan');
}

export function registerSocial(world: World, form: Record<string, unknown>): Person {
  const [provider, token] = [text(form['type']), text(form['token'])];
  const known = world.people.bySocialAccount(provider, token);
  if (known) return known;
  // A token with an @ in it wins over the e-mail field of the form.
  const email = token.includes('@') ? token : text(form['email']);
  if (!email) refuse(422, 'Email wajib diisi');
  if (world.people.byEmail(email)) refuse(422, 'Email sudah terdaftar');
  checkReferral(world, text(form['referral_code']));
  const alias = email.split('@')[0] ?? '';
  // The alias budi.santoso gives budisant: non-word characters go first, then the cut to eight. If
  // nothing is left, lender is the base.
  const username = freeUsername(world, alias.replace(/\W/g, '').slice(0, 8) || 'lender');
  const name = text(form['name']) || alias.replace(/^\w/, (letter) => letter.toUpperCase());
  // The empty password keeps whoSignsIn from admitting this account by password.
  const person = addLender(world, { name, username, password: '', email, mobile: '', status: 'active' });
  world.people.linkSocialAccount(provider, token, person);
  return person;
}

function freeUsername(world: World, wanted: string): string {
  let username = wanted;
  // With budi taken it tries budi2, then budi3, until a name is free.
  for (let next = 2; world.people.byUsername(username); next += 1) username = `${wanted}${next}`;
  return username;
}
