/*
 * Renders the catalog list with a single portfolio and compares all the words on the card with an
 * expected sentence. Each case lays its changes over one shared funding, a running financing, and
 * so states only what differs from it.
 */
import { TestBed } from '@angular/core/testing';
import { Portfolio } from '../../../models/funding/portfolio';
import { MyStorage } from '../../../providers/storage/my-storage';
import { wordsOf } from '../../../testing/words-of';
import { QiranaCatalogListComponent } from './catalog-list';

/**
 * Two settled and one partial make three paid out of five, the "3 dari 5" of the first case. The
 * unpaid one is also the only late one.
 */
const installments = ['settled', 'settled', 'partial', 'not_paid', 'pending'].map((installment_status) => ({
  installment_status,
  installment_collectibility: installment_status === 'not_paid' ? 'late' : 'on_time',
}));
const funding = {
  id: 1,
  code: 'F-1',
  status: 'going',
  campaign: { title: 'Modal Usaha', profitable: true },
  portfolioable_type: 'portfolio_financing',
  portfolioable: {
    term_term: 12,
    term_unit: 'month',
    min_profit_amount: 150000,
    min_profit_currency: 'IDR',
    max_profit_amount: 200000,
  },
  contribution_amount: 1500000,
  contribution_currency: 'IDR',
  investor_installments: installments,
};

// The last case gives the maximum profit as the text '150000.00' beside a minimum of 150000. They
// are equal as numbers, so one amount is expected and no range.
it.each([
  [
    'a financing',
    {},
    'Peruntukan Dana Modal Usaha #F-1 Jangka Waktu 12 Bulan Penyertaan Modal Rp 1,50 jt Est. Bagi Hasil Rp 150 rb - 200 rb Angsuran (3 dari 5 angsuran terbayar) Berjalan Pembiayaan',
  ],
  [
    'a donation that is still collected',
    {
      status: 'pending',
      campaign: { title: 'Sumur', is_donation: true },
      portfolioable_type: 'portfolio_waqf',
      portfolioable: { term_term: 0 },
      investor_installments: [],
    },
    'Peruntukan Dana Sumur #F-1 Penyertaan Modal Rp 1,50 jt Proses Pengumpulan Infak',
  ],
  [
    'a funding that is over, with a certain profit',
    { status: 'done', portfolioable: { ...funding.portfolioable, max_profit_amount: '150000.00' } },
    'Peruntukan Dana Modal Usaha #F-1 Jangka Waktu 12 Bulan Penyertaan Modal Rp 1,50 jt Est. Bagi Hasil Rp 150 rb Berakhir Pembiayaan',
  ],
])('tells what matters of %s', async (_name, changes, text) => {
  await TestBed.inject(MyStorage).ready();
  const list = TestBed.createComponent(QiranaCatalogListComponent);
  // The spread is shallow: a nested object among the changes replaces the whole of the shared one.
  // That is why the last case spreads `funding.portfolioable` again to keep its term and minimum.
  list.componentRef.setInput('items', [new Portfolio({ ...funding, ...changes })]);
  await list.whenStable();
  expect(wordsOf(list.nativeElement)).toBe(text);
});
