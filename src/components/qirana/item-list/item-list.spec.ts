/*
 * Renders the whole list with a single campaign and compares all words on the card with one
 * expected line. Each case lays a few changes over the same raw record, so the model, the pipes
 * and the template are tested together.
 */
import { TestBed } from '@angular/core/testing';
import { Campaign } from '../../../models/campaigns/campaign';
import { MyStorage } from '../../../providers/storage/my-storage';
import { wordsOf } from '../../../testing/words-of';
import { QiranaItemListComponent } from './item-list';

/**
 * The 45% comes from the units, 456 of 1000, cut down from 45.6; the amounts would give about 1%.
 * The purchased 999999 is there to be rounded up to "1.000 rb", and 12.345% to 12.35%.
 */
const campaign = {
  id: 1,
  title: 'Modal Usaha',
  status: 'going',
  campaignable_type: 'financing',
  campaignable: { grade: { code: 'B2' }, term_term: 12, term_unit: 'month' },
  profitable: true,
  min_per_annual_percentage: '10%',
  max_per_annual_percentage: '12.345%',
  investment_unit_price_amount: 100000,
  investment_unit_price_currency: 'IDR',
  total_purchased_amount: 999999,
  total_purchased_currency: 'IDR',
  principal_amount: 100000000,
  principal_currency: 'IDR',
  purchased_unit: 456,
  total_unit: 1000,
  available_unit: 544,
  expired_left: 5,
};

// Later keys win in the spread, so a row names only what differs. Without a `campaignable` the
// grade goes, and an empty minimum leaves "- 12.35%".
it.each([
  [
    'a financing',
    {},
    'Pembiayaan B2 Modal Usaha Rp100.000 12 BULAN 10 - 12.35% p.a Terkumpul Rp 1.000 rb 45% Dari Rp 100 jt 544 unit tersisa 5 hari lagi',
  ],
  [
    'a donation on its last day',
    { is_donation: true, campaignable_type: 'waqf', profitable: false, expired_left: 0 },
    'Infak B2 Modal Usaha Rp100.000 DONASI Terkumpul Rp 1.000 rb Hari Ini',
  ],
  [
    'a closed campaign that takes more than it asked for, with one rate',
    { status: 'funded', closed: true, can_over: true, campaignable: null, min_per_annual_percentage: '' },
    'Pembiayaan Modal Usaha Rp100.000 TERDANAI - 12.35% p.a Terkumpul Rp 1.000 rb 45% Dari Rp 100 jt',
  ],
])('tells what matters of %s', async (_name, changes, text) => {
  await TestBed.inject(MyStorage).ready();
  const list = TestBed.createComponent(QiranaItemListComponent);
  // One item lies within the first few that the list draws at once, so the text doesn't depend on
  // the later animation frame.
  list.componentRef.setInput('items', [new Campaign({ ...campaign, ...changes })]);
  await list.whenStable();
  expect(wordsOf(list.nativeElement)).toBe(text);
});
