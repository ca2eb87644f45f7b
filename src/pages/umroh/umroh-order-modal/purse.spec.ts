/*
 * Checks the sums of `purseOf` for both purses it knows, and its answers when an amount, a plan or
 * a known method is lacking.
 */
import { FinancialPlanner } from '../../../models/umroh/financial-planner';
import { UmrohPaymentMethod } from '../../../models/umroh/umroh-payment-method';
import { Wallet } from '../../../models/wallet/wallet';
import { purseOf } from './purse';

const [bank, savings, other] = ['qirana_wallet', 'umroh_saving', 'gold'].map(
  (name) => new UmrohPaymentMethod({ name }),
);
const wallet = new Wallet({ balance_amount: '25000000', balance_currency: 'IDR' });
const plan = new FinancialPlanner({ wallet: { balance_amount: '3750000.00' } });

it('knows what each purse holds and lacks, whatever form the amounts come in', () => {
  const total = 25_000_000;
  expect(purseOf(bank!, total, wallet)).toEqual({ balance: total, lacking: 0 });
  expect(purseOf(bank!, total, new Wallet())).toEqual({});
  // 25,000,000 - 3,750,000 = 21,250,000; the string '3750000.00' has become a number.
  expect(purseOf(savings!, total, wallet, plan)).toEqual({ balance: 3_750_000, lacking: 21_250_000 });
  // Null says that there is no plan, so it holds 0 and lacks the whole total; left out, as in the
  // next case, the plan just isn't known yet.
  expect(purseOf(savings!, total, wallet, null)).toEqual({ balance: 0, lacking: total, missing: true });
  expect(purseOf(savings!, total, wallet)).toEqual({});
  expect(purseOf(other!, total, wallet, plan)).toBeUndefined();
});
