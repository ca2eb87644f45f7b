import { Hono } from 'hono';
import { answer, jsonBody, refuse, text } from '../core/answer.ts';
import type { SandboxEnv } from '../core/env.ts';
import { signedIn, type People, type Person } from './model.ts';
import { userRecord } from './records.ts';

export const signInRoutes = new Hono<SandboxEnv>()
  .post('/auth', async (c) => {
    const { people } = c.var.world;
    const person = whoSignsIn(people, await jsonBody(c));
    return answer(c, people.signIn(person ?? refuse(401, 'Username atau password salah')));
  })
  .get('/users-social/check', (c) => {
    // A provider's token is the e-mail address that it vouches for, or any other text for an account without one.
    const token = c.req.query('token') ?? '';
    const person = c.var.world.people.byEmail(token);
    return c.json({ email: token.includes('@') ? token : null, user: person ? userRecord(person) : null, meta: {} });
  })
  .get('/users/me', (c) => answer(c, userRecord(signedIn(c))));

function whoSignsIn(people: People, body: Record<string, unknown>): Person | undefined {
  if (body['type'] === 'remember_token') return people.byRememberToken(text(body['token']), text(body['username']));
  if (body['type']) return people.byEmail(text(body['token']));
  const person = people.byUsername(text(body['username']));
  return person?.password === body['password'] ? person : undefined;
}
