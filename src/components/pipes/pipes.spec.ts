/*
 * Checks what the pipes show by calling transform directly, without a template. Plain cases stand
 * in one table as pipe, arguments and expected result, and go through show. The language, the
 * clock and markup need a set-up of their own and have separate tests below it.
 */
import { type PipeTransform, SecurityContext, type Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { DomSanitizer, type SafeHtml } from '@angular/platform-browser';
import { Money } from '../../models/base/money';
import { MyStorage } from '../../providers/storage/my-storage';
import { CardNumberPipe } from './card-number-pipe';
import { LocalizedDatePipe } from './localized-date-pipe';
import { MoneyPipe } from './money-pipe';
import { MonthNamePipe } from './month-name-pipe';
import { OrderStatusPipe } from './order-status-pipe';
import { RecentDatePipe } from './recent-date-pipe';
import { RelativeTimePipe } from './relative-time-pipe';
import { SafeHtmlPipe } from './safe-html-pipe';
import { ShortCurrencyPipe } from './short-currency-pipe';
import { ShortNumberPipe } from './short-number-pipe';
import { StripHtmlPipe } from './strip-html-pipe';
import { TitleCasePipe } from './title-case-pipe';
import { TruncatePipe } from './truncate-pipe';

// The language that some pipes go by is set through this storage, so it has to be ready before one
// is made.
beforeEach(async () => {
  await TestBed.inject(MyStorage).ready();
});

/**
 * Pipes that call inject() can only be made in an injection context, hence a new one there for
 * each call. The first argument goes apart because transform demands one.
 */
const show = (pipe: Type<PipeTransform>, ...args: unknown[]): unknown =>
  TestBed.runInInjectionContext<unknown>(() => new pipe().transform(args[0], ...args.slice(1)));

// The two short pipes differ near a limit. ShortNumberPipe chooses the unit before rounding, so
// 999_999 is 999,999 thousands and shows as "1.000 rb"; ShortCurrencyPipe rounds first, so 999
// already is "Rp1rb". With 3 digits the decimals of 2 are "000" and not "00", so it counts as not
// whole and shows as "2,00".
it.each<[Type<PipeTransform>, unknown[], unknown]>([
  [ShortNumberPipe, [1_500_000], '1,50 jt'],
  [ShortNumberPipe, [2_000_000, 'Rp'], 'Rp 2 jt'],
  [ShortNumberPipe, [999_999], '1.000 rb'],
  [ShortNumberPipe, [999], '999 '],
  [ShortNumberPipe, [3.2e12], '3,20 t'],
  [ShortNumberPipe, [-5_000], '-5.000 '],
  [ShortNumberPipe, [null, undefined, true], '0'],
  [ShortNumberPipe, [undefined, 'Rp'], '–'],
  [ShortCurrencyPipe, [2_000_000], 'Rp2jt'],
  [ShortCurrencyPipe, [999], 'Rp1rb'],
  [ShortCurrencyPipe, [500], 'Rp500'],
  [ShortCurrencyPipe, [-2_500_000], '-Rp2,50jt'],
  [ShortCurrencyPipe, [2_000_000, 'IDR', 3, true, true], '2,00'],
  [ShortCurrencyPipe, [0], '0'],
  [ShortCurrencyPipe, [null], null],
  [MoneyPipe, [new Money(12_500_000.5, 'IDR')], 'Rp12.500.001'],
  [MoneyPipe, ['3750000.00'], 'Rp 3.750.000'],
  [MoneyPipe, [15_000_000.5, '1.0-1', 'IDR '], 'IDR 15.000.000,5'],
  [MoneyPipe, [new Money(-1_250, 'IDR')], '-Rp1.250'],
  [MoneyPipe, [undefined], ''],
  [MoneyPipe, [NaN], ''],
  [TruncatePipe, ['abcd', 4], 'abcd'],
  [TruncatePipe, ['abcde', 4], 'abcd...'],
  [TitleCasePipe, ['budi SANTOSO-putra'], 'Budi Santoso-putra'],
  [
    StripHtmlPipe,
    ['<p class="a">&quot;A&amp;B&quot;&nbsp;&ndash; C</p><p>D <b>e</b>f</p><img src=x onerror=alert(1)>'],
    '"A&B" – C D ef',
  ],
  [MonthNamePipe, ['08'], 'Agustus'],
  [MonthNamePipe, ['13'], undefined],
  [CardNumberPipe, ['1234567890123456'], '1234 5678 9012 3456'],
  [CardNumberPipe, ['1234567890123456', true], '1234 5678 9012'],
  [LocalizedDatePipe, ['2021/03/04 10:20:30'], '4 Maret 2021'],
  [LocalizedDatePipe, ['2021/08/04', 'fullDate'], 'Rabu, 04 Agustus 2021'],
  [LocalizedDatePipe, ['2021/08/04 00:05:09', 'dd MMMM yyyy HH:mm:ss'], '04 Agustus 2021 00:05:09'],
  [LocalizedDatePipe, ['2021/12/04 00:05:09', "dd MMM 'yy hh:mm a"], "04 Des '21 12:05 AM"],
  [LocalizedDatePipe, ['besok'], null],
  [RelativeTimePipe, ['besok'], ''],
  [OrderStatusPipe, ['paid', 'text'], 'Pembayaran Selesai'],
  [OrderStatusPipe, ['lost', 'color'], ''],
])('%o shows %j as %j', (pipe, args, text) => {
  expect(show(pipe, ...args)).toBe(text);
});

// The suffix m is a million here but a billion in Indonesian, while the decimal comma stays. A
// locale that is given goes before the language in use, as the last date shows.
it('words amounts and dates in the language in use', () => {
  TestBed.inject(MyStorage).language = 'EN';
  expect([
    show(ShortNumberPipe, 1_500_000),
    show(LocalizedDatePipe, '2021/03/04'),
    show(LocalizedDatePipe, '2021/03/04', 'mediumDate', 'id'),
  ]).toEqual(['1,50 m', 'March 4, 2021', '4 Mar 2021']);
});

it('tells how long ago something was, or its date as received', () => {
  // Only Date is faked, so timers run as usual. Months count from 0: this is noon on 10 March,
  // exactly 21 days, or 3 weeks, after the second time below.
  vi.useFakeTimers({ now: new Date(2021, 2, 10, 12), toFake: ['Date'] });
  // Runs after a failure too, so that later tests get the real clock back.
  onTestFinished(() => void vi.useRealTimers());
  // The slashes are for reading the time alone; the fallback gets the text as it came. "kemarin"
  // is no date, so its relative time is empty and the word itself shows.
  const time = (date: string) => show(RecentDatePipe, show(RelativeTimePipe, date.replaceAll('-', '/')), date);
  expect([time('2021-03-10 11:57:00'), time('2021-02-17 12:00:00'), time('kemarin')]).toEqual([
    '3 menit yang lalu',
    '3 minggu yang lalu',
    'kemarin',
  ]);
});

it('keeps markup and harmless styles of a service, and nothing that runs or reaches out', () => {
  const html =
    '<b style="color: red; position: fixed; background-image: url(//x)">KTP</b><img src="x" onerror="alert(1)"><script>alert(1)</script><a href="javascript:alert(1)">a</a>';
  // For a value that the pipe has wrapped, sanitize gives back the markup inside unaltered, so
  // this is the pipe's own result.
  const shown = TestBed.inject(DomSanitizer).sanitize(SecurityContext.HTML, show(SafeHtmlPipe, html) as SafeHtml);
  expect(shown).toBe('<b style="color: red;">KTP</b><img src="x"><a href="unsafe:javascript:alert(1)">a</a>');
});
