/*
 * Renders the facts for four campaigns and compares all their words with one line of text. The
 * base campaign is changed a little for each case, while the lists and the check are filled by
 * hand, so that no request is needed.
 */
import { TestBed } from '@angular/core/testing';
import { EMPTY } from 'rxjs';
import { Campaign } from '../../../../models/campaigns/campaign';
import { Gallery } from '../../../../models/campaigns/gallery';
import { Portfolio } from '../../../../models/funding/portfolio';
import { LoadedRecord } from '../../../../providers/lists/loaded-record';
import { PagedList } from '../../../../providers/lists/paged-list';
import { MyStorage } from '../../../../providers/storage/my-storage';
import { wordsOf } from '../../../../testing/words-of';
import { CampaignFactsComponent } from './campaign-facts';

/**
 * A financing by default. The missing minimum is shown as 0, hence "0 - 12%", and no days left
 * means the last day, "Hari Ini".
 */
const campaign = {
  id: 1,
  status: 'going',
  profitable: true,
  can_over: true,
  min_per_annual_percentage: null,
  max_per_annual_percentage: '12%',
  investment_unit_price_amount: 500000,
  investment_unit_price_currency: 'IDR',
  expired_left: 0,
  partner: { user: { name: 'Koperasi' } },
};
const progress = '(0%) terkumpul dari';

// The first case hides the 45 funders, as a stranger may not see those of a financing. The second
// shows its status although 3 days are left, because it is closed. The last two mark the limit of
// the description: 113 letters stay whole, 114 get the dots and the link.
it.each([
  ['a financing on its last day, to a stranger', {}, false, `Rp500.000 | 0 - 12% p.a Koperasi Hari Ini ${progress}`],
  [
    'a closed one, to who funded it',
    { closed: true, status: 'disbursed', expired_left: 3 },
    true,
    `Rp500.000 | 0 - 12% p.a Koperasi Tersalurkan 45 Pendana ${progress}`,
  ],
  [
    'a donation with a long description',
    { is_donation: true, profitable: false, description: `<p>${'a'.repeat(114)}</p>` },
    false,
    `Rp500.000 Koperasi donasi 45 Donatur +2 lainnya ${'a'.repeat(114)}... selengkapnya`,
  ],
  [
    'a waqf with a short one',
    { profitable: false, expired_left: -1, description: `<b>${'a'.repeat(113)}</b>` },
    false,
    `Rp500.000 Koperasi Berjalan 45 Pendana +2 lainnya ${'a'.repeat(113)} ${progress}`,
  ],
])('tells what matters of %s', async (_name, changes, canReview, text) => {
  await TestBed.inject(MyStorage).ready();
  // EMPTY ends without a value, so even a load would not replace what is set below.
  const { investor, gallery, check } = TestBed.runInInjectionContext(() => ({
    investor: new PagedList<Portfolio>(() => EMPTY),
    gallery: new PagedList<Gallery>(() => EMPTY),
    check: new LoadedRecord<{ can_review: boolean }>(() => EMPTY),
  }));
  // One funder is enough for the row to show; the 45 can only come from the total.
  investor.items.set([new Portfolio()]);
  investor.pagination.set({ total: 45 });
  gallery.items.set(Array.from({ length: 5 }, () => new Gallery()));
  check.value.set({ can_review: canReview });
  const facts = TestBed.createComponent(CampaignFactsComponent);
  const inputs = { campaign: new Campaign({ ...campaign, ...changes }), investor, gallery, check, isSettled: true };
  // The keys have to be the names of the component's inputs.
  for (const [name, value] of Object.entries(inputs)) facts.componentRef.setInput(name, value);
  // The text is there only after the inputs have been rendered.
  await facts.whenStable();
  expect(wordsOf(facts.nativeElement)).toBe(text);
});
