import { CampaignSummary } from '../campaigns/campaign-summary';
import { PortfolioSummary } from '../funding/portfolio-summary';
import { Gender } from '../people/gender';
import { Wallet } from '../wallet/wallet';
import { BaseModel, PlainModel } from './base-model';
import { DateHelper } from './date-helper';
import { EnumOption, EnumOptions } from './enum-option';
import { Enumerator } from './enumerator';
import { ImagePath } from './image-path';
import { Money, withMoney } from './money';
import { Term, withTerm } from './term';

describe('a record', () => {
  it('keeps every received field, also those that its class declares', () => {
    const wallet = new Wallet({ id: 7, created_at: '2021-03-04 10:20:30', unknown: [1] });
    expect({ ...wallet }).toEqual({ id: 7, created_at: '2021-03-04 10:20:30', unknown: [1] });
    expect({ ...new Wallet(wallet) }).toEqual({ ...wallet });
  });

  it('turns time stamps into local dates where its type asks for them', () => {
    const { created_at, updated_at } = new BaseModel({ created_at: '2021-12-31 23:59:59', updated_at: '' });
    expect(created_at).toEqual(new Date(2021, 11, 31, 23, 59, 59));
    expect(updated_at).toBe('');
    expect(new BaseModel({ created_at: null }).created_at).toBeNull();
  });

  it('reads and writes amounts and durations through their pairs of fields', () => {
    class Offer extends withTerm(withMoney(PlainModel, 'price'), 'term') {}
    const offer = new Offer({ price_amount: 5000, price_currency: 'IDR', term_term: 3, term_unit: 'month', price: 1 });
    expect(offer.price).toMatchObject({ amount: 5000, currency: 'Rp' });
    expect(offer.term).toMatchObject({ term: 3, unit: 'month' });
    offer.price = new Money(0, 'IDR');
    offer.term = new Term(2, 'year');
    expect(offer.price).toMatchObject({ amount: 0, currency: 'Rp' });
    expect(offer.term_unit).toBe('year');
    expect(new Money(5, 'USD').currency).toBeUndefined();
    expect(['0.00', '12.50', ''].map((text) => new Money(text).amount)).toEqual([0, 12.5, null]);
  });

  it('has totals of 0 where the portfolio summary lacks them, and none elsewhere', () => {
    const summary = new PortfolioSummary({ total_going_amount: 9, total_going_currency: 'IDR' });
    expect(summary.total_going).toMatchObject({ amount: 9, currency: 'Rp' });
    expect(summary.total_pending).toMatchObject({ amount: 0, currency: 'Rp' });
    expect(new CampaignSummary().principal).toMatchObject({ amount: undefined, currency: undefined });
  });
});

it.each([
  ['https://cdn.qirana.id/a%20b.jpg?x=1', false, 'https://cdn.qirana.id/a%20b.jpg?x=1'],
  [`${location.origin}/sandbox/main/covers/1.svg`, false, `${location.origin}/sandbox/main/covers/1.svg`],
  ['https://CDN.qirana.id/a.jpg', false, 'assets/images/icon/picture.svg'],
  ['https://qirana.id?x=1', false, 'assets/images/icon/picture.svg'],
  ['javascript:alert(1)', false, 'assets/images/icon/picture.svg'],
  ['http://localhost/a.jpg', false, 'assets/images/icon/picture.svg'],
  ['null', true, 'assets/images/icon/user-profile.jpg'],
  [null, true, 'assets/images/icon/user-profile.jpg'],
  [404, false, 'assets/images/icon/picture.svg'],
])('shows the picture of %s (user: %s) from %s', (address, isUser, path) => {
  expect(new ImagePath(address, isUser).path).toBe(path);
});

it('writes and measures dates', () => {
  const date = new Date(2021, 0, 5, 9, 3, 7);
  expect(DateHelper.toISODateString(new Date(2021, 2, 1, 0, 30))).toBe('2021-03-01');
  vi.spyOn(date, 'getTimezoneOffset').mockReturnValueOnce(-420).mockReturnValueOnce(0).mockReturnValueOnce(-330);
  expect([1, 2, 3].map(() => DateHelper.toDateWithTimezone(date)?.split(' ')[2])).toEqual(['+7', '-0', '+5.5']);
  expect(DateHelper.toDateWithTimezone(date)).toMatch(/^2021-01-05 09:03:07 /);
  const daysLater = (days: number) => new Date(date.getTime() + days * 86_400_000);
  expect([0, 10, 60, -90].map((days) => DateHelper.getMonthDuration(date, daysLater(days)))).toEqual([1, 1, 2, 1]);
});

describe('an enumeration', () => {
  enum Status {
    PENDING = 'pending',
    DONE = 'done',
  }

  it('names and colours its values', () => {
    const statuses = new Enumerator(Status, [{ value: 'pending', color: 'gold', icon: 'time' }]);
    expect(['PENDING', 'pending', 'lost'].map((value) => statuses.getName(value))).toEqual([
      'pending',
      'pending',
      null,
    ]);
    expect(['pending', 'done', 'lost'].map((value) => statuses.getColor(value))).toEqual(['gold', null, null]);
    expect(statuses.getColor('pending', true)).toBe('time');
    const genders = new Enumerator(Gender, [{ value: '1', color: 'pink' }]);
    expect([genders.getName(1), genders.getName('FEMALE', 'FE'), genders.getColor(1)]).toEqual([
      'FEMALE',
      'MALE',
      'pink',
    ]);
  });

  it.each([
    [undefined, undefined, 'blur-dark'],
    ['settled', 'defaulted', 'secondary'],
    ['partial', 'defaulted', 'danger'],
    ['not_paid', 'late', 'gold-light'],
    ['not_paid', 'on_time', 'orange'],
  ])('colours an installment that is %s and %s in %s', (status, collectibility, color) => {
    expect(new Enumerator().getInstallmentColor({ installment: { status, collectibility } })).toBe(color);
  });

  it('finds what users see of a member, and an agreed value for an unknown one', () => {
    const done = new EnumOption('done', 'Selesai');
    expect(new EnumOptions([done]).find('done')).toBe(done);
    expect(new EnumOptions([done]).find('lost')).toEqual({ id: null, text: '', color: '' });
    expect(new EnumOptions([done], null).find('lost')).toBeNull();
  });
});
