import { Hono } from 'hono';
import type { SandboxEnv } from './core/env.ts';
import { campaignDetailRoutes } from './campaigns/detail-routes.ts';
import { campaignListRoutes } from './campaigns/list-routes.ts';
import { checkoutRoutes } from './funding/checkout-routes.ts';
import { contractRoutes } from './funding/contract-routes.ts';
import { installmentRoutes } from './funding/installment-routes.ts';
import { loanRoutes } from './funding/loan-routes.ts';
import { portfolioRoutes } from './funding/portfolio-routes.ts';
import { partnerRoutes } from './partners/routes.ts';
import { accountRoutes } from './people/account.ts';
import { signatureRoutes } from './people/e-signature.ts';
import { signInRoutes } from './people/sign-in.ts';
import { regionRoutes } from './reference/region-routes.ts';
import { referenceRoutes } from './reference/routes.ts';
import { startUpRoutes } from './reference/start-up.ts';
import { walletRoutes } from './wallet/routes.ts';

/** The first route that fits answers, so lists come before the records that they would pass for. */
export const mainRoutes = new Hono<SandboxEnv>()
  .route('/', startUpRoutes)
  .route('/', signInRoutes)
  .route('/', accountRoutes)
  .route('/', signatureRoutes)
  .route('/', referenceRoutes)
  .route('/', regionRoutes('key'))
  .route('/', campaignListRoutes)
  .route('/', campaignDetailRoutes)
  .route('/', partnerRoutes)
  .route('/', checkoutRoutes)
  .route('/', contractRoutes)
  .route('/', loanRoutes)
  .route('/', portfolioRoutes)
  .route('/', installmentRoutes)
  .route('/', walletRoutes);
