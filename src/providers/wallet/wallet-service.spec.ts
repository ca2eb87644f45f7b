import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { serve } from '../../testing/network';
import { WalletService } from './wallet-service';

async function setUp(answers: Record<string, unknown>) {
  const network = await serve(answers);
  return { ...network, walletService: TestBed.inject(WalletService) };
}

it('never asks for a withdrawal twice, also when the line is lost', async () => {
  const { walletService, requests } = await setUp({ 'POST /wallets/3/withdraw': new TypeError('Failed to fetch') });
  const withdrawal = walletService.requestWithdrawal({ id: 3 }, { amount: '50000', withdraw_reason: 1 });
  await expect(firstValueFrom(withdrawal)).rejects.toMatchObject({ code: 0 });
  expect(requests).toEqual(['POST /wallets/3/withdraw {"amount":"50000","withdraw_reason":1}']);
});

it("keeps a lender's totals, but not for the next person", async () => {
  const { walletService, myStorage, signIn } = await setUp({
    'GET /investors/7/summary-portfolios': { total_going_amount: 9, total_going_currency: 'IDR' },
  });
  await firstValueFrom(walletService.summaryPortfoliosByInvestor({ id: 7 }));
  expect(myStorage.portfolioSummary.total_going).toMatchObject({ amount: 9, currency: 'Rp' });

  const late = firstValueFrom(walletService.summaryPortfoliosByInvestor({ id: 7 }));
  signIn(8);
  await late;
  expect(myStorage.portfolioSummary.total_going.amount).toBe(0);
});
