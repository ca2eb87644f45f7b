import { agree, pay } from '../steps.ts';
import type { Write } from './write.ts';

export const cart: Record<string, Write> = {
  'an order of the cart': {
    who: 'siti',
    request: { path: '/investors/*/orders', method: 'POST' },
    prepare: async (page) => {
      await page.getByRole('button', { name: /^Keranjang/ }).click();
      await agree(page);
      await page.getByRole('button', { name: /BNI/ }).click();
    },
    send: pay,
    done: 'Nomor Virtual Account',
    count: ({ orders }) => orders.length,
  },
};
