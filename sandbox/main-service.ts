import { Hono } from 'hono';
import { answer } from './core/answer.ts';
import type { SandboxEnv } from './core/env.ts';
import { money } from './core/values.ts';
import { ownInvestor } from './people/access.ts';
import { accountRoutes } from './people/account.ts';
import { signatureRoutes } from './people/e-signature.ts';
import { signInRoutes } from './people/sign-in.ts';
import { referenceRoutes } from './reference/routes.ts';
import { startUpRoutes } from './reference/start-up.ts';

export const mainRoutes = new Hono<SandboxEnv>()
  .route('/', startUpRoutes)
  .route('/', signInRoutes)
  .route('/', accountRoutes)
  .route('/', signatureRoutes)
  .route('/', referenceRoutes)
  .get('/campaigns/summary', (c) => answer(c, money('principal', 0)))
  .get('/investors/:investor/carts', (c) => {
    ownInvestor(c);
    return answer(c, []);
  })
  .get('/investors/:investor/campaign-contracts/pending', (c) => {
    ownInvestor(c);
    return answer(c, []);
  })
  .get('/investors/:investor/summary-portfolios', (c) => {
    ownInvestor(c);
    return answer(c, {});
  });
