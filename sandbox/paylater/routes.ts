/*
 * Serves a person's pay-later card, from registration to the page about the account. Registering
 * finds or opens a card and hands back its token; the app can then send that token instead of the
 * main one, and both lead to the same person. Confirming the code moves a pending card to review,
 * and later states are set through the exported status function. Cards live in the shared world
 * and are changed in place.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { html } from 'hono/html';
import { answer, documentPage, found, jsonBody, refuse } from '../core/answer.ts';
import type { Ctx, SandboxEnv, View } from '../core/env.ts';
import { addDays, stamp } from '../core/values.ts';
import { visitor } from '../people/access.ts';
import type { Person } from '../people/model.ts';
import { CODE } from '../people/registration.ts';
import type { World } from '../world.ts';

export const CARD_STATUSES = [
  'blocked',
  'rejected',
  'pending',
  'in_review',
  'reviewed',
  'in_document_signature',
  'activated',
] as const;

export interface Card {
  id: number;
  person: Person;
  /** This service's own bearer token. */
  token: string;
  status: (typeof CARD_STATUSES)[number];
  limit: number;
  /**
   * Stays null until setCardStatus activates the card, and goes back to null when it sets another
   * status.
   */
  due: Date | null;
}

export const paylaterRoutes = new Hono<SandboxEnv>()
  .get('/qirana/auth/cards', (c) => {
    const person = holder(c);
    const cards = c.var.world.cards.filter((card) => card.person === person);
    return answer(
      c,
      cards.map((card) => cardRecord(c.var, card)),
    );
  })
  .post('/qirana/users/register', async (c) => {
    const person = holder(c);
    const { pin, pin_confirmation: again } = await jsonBody(c);
    // The PIN is checked for form and for matching its repetition, but isn't stored on the card.
    if (typeof pin !== 'string' || !/^\d{6}$/.test(pin) || pin !== again) refuse(422, 'PIN harus enam angka yang sama');
    // Registering again returns the card and token that the person already has, so a repeated
    // request opens no second card.
    const { token, id } = c.var.world.cards.find((card) => card.person === person) ?? openCard(c.var.world, person);
    return answer(c, { token, card_id: id });
  })
  .post('/qirana/cards/:id/send-register-otp', (c) => answer(c, cardRecord(c.var, ownCard(c))))
  .patch('/qirana/cards/:id/authorize-register', async (c) => {
    const card = ownCard(c);
    if ((await jsonBody(c))['otp'] !== CODE) refuse(422, 'Kode OTP tidak tepat');
    // Other statuses stay as they are, so repeating the request can't send an activated or
    // rejected card back to review.
    if (card.status === 'pending') card.status = 'in_review';
    return answer(c, cardRecord(c.var, card));
  })
  .get('/qirana/cards/:id/account', (c) => {
    const body = html`<p>Limit, tagihan, dan riwayat pemakaian Qirana PayLater kamu ada di halaman ini.</p>`;
    return documentPage(c, 'Qirana PayLater', body);
  });

/**
 * Doesn't look for an existing card; a caller that wants one per person has to search first, as
 * the register route does.
 */
export function openCard(world: World, person: Person): Card {
  const card: Card = { id: world.newId(), person, token: randomUUID(), status: 'pending', limit: 3_000_000, due: null };
  world.cards.push(card);
  return card;
}

/** A card that is in use has a bill next week. */
export function setCardStatus(world: World, card: Card, status: Card['status']) {
  card.status = status;
  // Computed anew at each call, so activating an active card again moves the bill to seven days
  // from now.
  card.due = status === 'activated' ? addDays(world.now(), 7) : null;
}

/** The app sends this service's token once it holds one, the main one before. */
function holder(c: Ctx): Person {
  const token = c.req.header('Authorization')?.replace(/^Bearer /, '');
  return (
    c.var.world.cards.find((card) => card.token === token)?.person ?? visitor(c) ?? refuse(401, 'Silakan masuk kembali')
  );
}

function ownCard(c: Ctx): Card {
  // Another person's card gives the same answer as an id that doesn't exist.
  const person = holder(c);
  const id = Number(c.req.param('id'));
  return found(
    c.var.world.cards.find((card) => card.id === id && card.person === person),
    'Kartu tidak ditemukan',
  );
}

function cardRecord({ assets }: View, { id, status, due, limit }: Card) {
  // The account page lies beside the main service, so "/main/assets" is cut from the base address
  // before the page's own path is added.
  const services = assets.replace('/main/assets', '');
  return {
    card_id: id,
    status,
    limit_amount: limit,
    bill_due_date: due && stamp(due),
    account_link: { url: status === 'activated' ? `${services}/paylater/api/v1/qirana/cards/${id}/account` : null },
  };
}
