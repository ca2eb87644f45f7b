/*
 * Serves the routes around an account: signing in, checking a social account or referral code,
 * registering, activating, changing or resetting a password, and the two legal texts. Handlers
 * read the world from the request context, find a person and change that object in place. Failures
 * go through refuse, which does not return, so the lines after a check can rely on it. Nothing is
 * sent anywhere: the activation and reset routes compare with the one fixed code.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { answer, documentPage, jsonBody, refuse, text } from '../core/answer.ts';
import type { SandboxEnv } from '../core/env.ts';
import type { World } from '../world.ts';
import { ownUser } from './access.ts';
import type { Person } from './model.ts';
import { faceRecord } from './records.ts';
import { checkReferral, CODE, register, registerSocial } from './registration.ts';

export const signInRoutes = new Hono<SandboxEnv>()
  .post('/auth', async (c) => {
    const { world } = c.var;
    // An unknown name and a wrong password both end up as undefined and so get the same answer.
    const person = whoSignsIn(world, await jsonBody(c)) ?? refuse(401, 'Username atau password salah');
    return answer(c, world.people.signIn(person));
  })
  .get('/users-social/check', (c) => {
    // A provider's token is the e-mail address that it vouches for, or any other text for an account without one.
    const token = c.req.query('token') ?? '';
    // Only looks and creates nobody; an unknown social account is registered when it signs in
    // through /auth.
    const person = c.var.world.people.bySocialAccount(c.req.query('type') ?? '', token);
    // A known person's own address comes first. For an unknown token with an @ the token itself is
    // returned, so the client can have an e-mail while user is null.
    const email = person?.email ?? (token.includes('@') ? token : null);
    return c.json({ email, user: person ? faceRecord(c.var, person) : null, meta: {} });
  })
  .get('/referrals/check', (c) => {
    // checkReferral refuses an unknown code itself, so null here can only mean that the code was
    // empty.
    const owner = checkReferral(c.var.world, c.req.query('code') ?? '') ?? refuse(422, 'Kode referral wajib diisi');
    return answer(c, { id: owner.id, code: owner.username, name: owner.name });
  })
  .post('/investors', async (c) => answer(c, { id: register(c.var.world, await jsonBody(c)).investor.id }))
  .post('/users/:user/send-activation', (c) => answer(c, { email: ownUser(c).email }))
  .patch('/users/:user/activate', async (c) => {
    const person = ownUser(c);
    const { activation_code: code } = await jsonBody(c);
    // A blocked person is turned away even with the right code, and with the same message, since
    // activation would otherwise lift the block.
    if (code !== CODE || person.status === 'blocked') refuse(422, 'Kode aktivasi tidak tepat');
    person.status = 'active';
    return answer(c);
  })
  .patch('/users/:user/password', async (c) => {
    const person = ownUser(c);
    const { old_password: old, new_password: wanted } = await jsonBody(c);
    if (old !== person.password) refuse(422, 'Password lama tidak tepat');
    // The right side runs first, so an empty new password is refused before the old one is
    // overwritten.
    person.password = text(wanted) || refuse(422, 'Password baru wajib diisi');
    return answer(c);
  })
  .post('/send-reset-password-confirmation', async (c) => {
    // Called only for its refusal of an unknown address; the person found is not used.
    byEmail(c.var.world, (await jsonBody(c))['email']);
    return answer(c);
  })
  .patch('/reset-password', async (c) => {
    const { email, password, confirmation_code: code } = await jsonBody(c);
    // The address is looked up before the code is compared, so an unknown address is reported
    // first even when the code is wrong too.
    const person = byEmail(c.var.world, email);
    if (code !== CODE) refuse(422, 'Kode konfirmasi tidak tepat');
    person.password = text(password) || refuse(422, 'Password baru wajib diisi');
    return answer(c);
  })
  .post('/username/remind', async (c) => {
    const { username } = byEmail(c.var.world, (await jsonBody(c))['email']);
    return answer(c, { username });
  })
  .get('/term-conditions', (c) => documentPage(c, 'Syarat dan Ketentuan', termsDocument))
  .get('/privacy-policies', (c) => documentPage(c, 'Kebijakan Privasi', privacyDocument));

/**
 * The type field picks the way in: remember_token looks up an earlier session, any other non-empty
 * type is a social provider and may create the account, and no type means name and password.
 */
function whoSignsIn(world: World, body: Record<string, unknown>): Person | undefined {
  const token = text(body['token']);
  if (body['type'] === 'remember_token') return world.people.byRememberToken(token, text(body['username']));
  if (body['type']) return token ? registerSocial(world, body) : undefined;
  const name = text(body['username']);
  // The username field also takes an e-mail address; a matching user name goes first.
  const person = world.people.byUsername(name) ?? world.people.byEmail(name);
  // The stored password must be non-empty, otherwise an account made by registerSocial would open
  // with an empty one.
  return person?.password && person.password === body['password'] ? person : undefined;
}

function byEmail(world: World, email: unknown): Person {
  return world.people.byEmail(text(email)) ?? refuse(422, 'Email tidak terdaftar');
}

const termsDocument = html`
  <p>Dokumen ini mengatur penggunaan layanan pendanaan syariah Qirana oleh pemberi dana (lender).</p>
  <h2>1. Akun</h2>
  <p>
    Kamu bertanggung jawab atas kebenaran data dan kerahasiaan password akun kamu. Satu orang hanya dapat memiliki satu
    akun.
  </p>
  <h2>2. Pendanaan</h2>
  <p>
    Setiap pendanaan memiliki risiko, termasuk keterlambatan dan kegagalan pembayaran. Bagi hasil adalah proyeksi dan
    bukan jaminan.
  </p>
  <h2>3. Akad</h2>
  <p>Pendanaan dijalankan dengan akad syariah yang kamu setujui sebelum pembayaran.</p>
`;

const privacyDocument = html`
  <p>Kami menjaga data pribadi kamu dan hanya memakainya untuk menjalankan layanan.</p>
  <h2>1. Data yang kami simpan</h2>
  <p>Data identitas, kontak, rekening bank, serta riwayat transaksi kamu.</p>
  <h2>2. Hak kamu</h2>
  <p>Kamu dapat meminta salinan, perbaikan, atau penghapusan data melalui halaman Bantuan.</p>
`;
