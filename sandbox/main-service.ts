import { Hono } from 'hono';
import { answer } from './core/answer.ts';
import { money } from './core/values.ts';
import type { SandboxEnv } from './core/env.ts';
import { ownInvestor } from './people/model.ts';
import { signInRoutes } from './people/sign-in.ts';
import { startUpRoutes } from './reference/start-up.ts';

export const mainRoutes = new Hono<SandboxEnv>()
  .route('/', startUpRoutes)
  .route('/', signInRoutes)
  .get('/campaigns/summary', (c) => answer(c, money('principal', 0)))
  .get('/investors/:investor/carts', (c) => {
    ownInvestor(c);
    return answer(c, []);
  })
  .get('/investors/:investor/summary-portfolios', (c) => {
    ownInvestor(c);
    return answer(c, {});
  });
