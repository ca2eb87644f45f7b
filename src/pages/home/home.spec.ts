import { TestBed } from '@angular/core/testing';
import { Campaign } from '../../models/campaigns/campaign';
import { MyStorage } from '../../providers/storage/my-storage';
import { wordsOf } from '../../testing/words-of';
import { HomeTrendingComponent } from './home-trending/home-trending';
import { HomeWaqfComponent } from './home-waqf/home-waqf';

const campaign = {
  id: 1,
  title: 'Sumur',
  campaignable_type: 'waqf',
  profitable: true,
  min_per_annual_percentage: '8%',
  max_per_annual_percentage: '12.5%',
  investment_unit_price_amount: 100000,
  investment_unit_price_currency: 'IDR',
  principal_amount: 12500000,
  principal_currency: 'IDR',
  total_purchased_amount: 3625000,
  total_purchased_currency: 'IDR',
  purchased_unit: 29,
  total_unit: 100,
  available_unit: 71,
  expired_left: 3,
};

it.each([
  [
    'one that runs',
    {},
    'Wakaf Sumur Rp100.000 8 - 12.5% p.a 29% Dari Rp 12,50 jt 71 unit tersisa 3 hari lagi',
    'Wakaf Sumur Rp100.000 3 hari lagi (8 - 12.5% p.a) Terkumpul 29% Dari Rp12.500.000',
  ],
  [
    'one on its last day, with a certain profit',
    { expired_left: 0, min_per_annual_percentage: '12.5%' },
    'Wakaf Sumur Rp100.000 12.5% p.a 29% Dari Rp 12,50 jt 71 unit tersisa Hari Ini',
    'Wakaf Sumur Rp100.000 0 hari lagi (12.5% p.a) Terkumpul 29% Dari Rp12.500.000',
  ],
  [
    'a closed one without limit, whose least profit is unknown',
    { closed: true, can_over: true, min_per_annual_percentage: 'n/a' },
    'Wakaf Sumur Rp100.000 0 - 12.5% p.a 29% Dari Rp 12,50 jt',
    'Wakaf Sumur Rp100.000 3 hari lagi (0 - 12.5% p.a) Terkumpul 29% Dari Rp12.500.000',
  ],
  [
    'a donation that is over',
    { is_donation: true, profitable: false, expired_left: -1 },
    'Infak Sumur Rp100.000 29% Dari Rp 12,50 jt 71 unit tersisa',
    'Infak Sumur Rp100.000 Terkumpul Rp3.625.000',
  ],
])('the trending tile and the waqf row tell what matters of %s', async (_name, changes, tile, row) => {
  await TestBed.inject(MyStorage).ready();
  const list = { data: [new Campaign({ ...campaign, ...changes })], maxRating: 5 };
  for (const [component, text] of [
    [HomeTrendingComponent, tile],
    [HomeWaqfComponent, row],
  ] as const) {
    const fixture = TestBed.createComponent<HomeTrendingComponent | HomeWaqfComponent>(component);
    fixture.componentRef.setInput('list', list);
    await fixture.whenStable();
    const shown = (fixture.nativeElement as HTMLElement).querySelector('.tile, .list > button')!;
    expect(wordsOf(shown)).toBe(text);
  }
});
