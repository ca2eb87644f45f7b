/*
 * Checks what the constructors make of raw data: nested records, money, terms, pictures and dates.
 * Small literals go in, and the results are read back through the fields and getters of the built
 * records.
 */
import { Partner } from '../partners/partner';
import { Campaign } from './campaign';
import { Financing, Waqf } from './campaignable';
import { CampaignableType } from './campaignable-type';

it('carries records in place of what it received', () => {
  const campaign = new Campaign({
    campaignable_type: 'financing',
    campaignable: {
      min_unit_profit_amount: 40_000,
      min_unit_profit_currency: 'IDR',
      term_term: 12,
      term_unit: 'month',
    },
    city: { id: 3, name: 'Kota Malang' },
    sm_cover: 'null',
    created_at: '2021-03-04 10:20:30',
  });
  const { campaignable, partner } = campaign;
  expect(campaignable).toBeInstanceOf(Financing);
  expect(campaignable?.min_unit_profit).toMatchObject({ amount: 40_000, currency: 'Rp' });
  expect(campaignable?.term).toMatchObject({ term: 12, unit: 'month' });
  // The data has no grade, so these are the defaults that `Grade` fills in.
  expect(campaignable?.grade).toEqual({ code: 'A', level: 1, description: '' });
  expect(partner.rating).toBeUndefined();
  expect(partner.user.picture_file).toBe('assets/images/icon/user-profile.jpg');
  expect(campaign.sm_cover).toBe('assets/images/icon/picture.svg');
  expect(campaign.created_at).toBe('2021-03-04 10:20:30');
  // A built campaign must be accepted as data and give an equal one, so the constructors have to
  // cope with their own output.
  expect(new Campaign(campaign)).toEqual(campaign);
});

// No class exists for a donation, so its `campaignable` stays the plain object, and its label is
// undefined.
it.each([
  [CampaignableType.WAQF, Waqf, 'Wakaf'],
  [CampaignableType.DONATION, Object, undefined],
])('knows the kind %s', (campaignable_type, kind, label) => {
  const campaign = new Campaign({ campaignable_type, campaignable: { id: 1 } });
  expect(campaign.campaignable?.constructor).toBe(kind);
  expect(campaign.campaignable_enum.label).toBe(label);
});

// The first row: 12.345 times 100 rounds to 1235, which gives 12.35.
it.each([
  ['12.345%', 12.35],
  ['7.125%', 7.13],
  [' 8 % p.a', 8],
  ['belum ada', 0],
  ['', 0],
  [null, 0],
])('reads the yearly rate %j as %d', (max_per_annual_percentage, rate) => {
  expect(new Campaign({ max_per_annual_percentage }).maxPerAnnualPercentage).toBe(rate);
});

it('knows since when a partner operates', () => {
  // `Date` counts months from 0, so 2 is March.
  expect(new Partner({ operated_since: '2015-03-01' }).operated_since).toEqual(new Date(2015, 2, 1));
  expect(new Partner().operated_since).toBeNull();
});
