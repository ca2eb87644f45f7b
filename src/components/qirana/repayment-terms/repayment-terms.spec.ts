/*
 * Renders the repayment terms for one campaign per case and compares the whole text. Each case
 * lays its changes over the same monthly campaign, so it names just what differs. As the match is
 * exact, a row that is missing, superfluous or out of order fails the test.
 */
import { TestBed } from '@angular/core/testing';
import { Financing } from '../../../models/campaigns/campaignable';
import { MyStorage } from '../../../providers/storage/my-storage';
import { wordsOf } from '../../../testing/words-of';
import { RepaymentTermsComponent } from './repayment-terms';

/**
 * Builds the pair of fields that make up one term: months('profit_term', 12) gives
 * profit_term_term: 12 and profit_term_unit: 'month'.
 */
const months = (name: string, term: number | null) => ({ [`${name}_term`]: term, [`${name}_unit`]: 'month' });
/**
 * Twelve months in all: principal in ten monthly parts after a grace of two, profit in twelve from
 * the start.
 */
const monthly = {
  ...months('term', 12),
  grace_period: 2,
  ...months('installment_term', 1),
  ...months('principal_term', 10),
  profit_grace_period: 0,
  ...months('profit_installment_term', 1),
  ...months('profit_term', 12),
};
/**
 * The end of the text wherever a case leaves the profit fields alone.
 */
const profit = 'Siklus Bagi Hasil Per 1 Bulan (12x) Periode Bagi Hasil 12 Bulan';

it.each([
  [
    'in cycles after a grace period',
    {},
    `Lama Pembiayaan 12 Bulan Pokok Dibayar Setelah 2 Bulan Siklus Pokok Dibayar Per 1 Bulan (10x) Periode Pokok Dibayar 10 Bulan ${profit}`,
  ],
  [
    'in one sum',
    { grace_period: 11, profit_grace_period: 11 },
    'Lama Pembiayaan 12 Bulan Pokok Dibayar Setelah Di akhir periode Bagi Hasil Di akhir periode',
  ],
  [
    'the profit after the principal, and a cycle that doesn’t fit',
    { grace_period: null, ...months('installment_term', 4), profit_grace_period: 10, ...months('profit_term', 0) },
    'Lama Pembiayaan 12 Bulan Siklus Pokok Dibayar Per 4 Bulan (2.5x) Periode Pokok Dibayar 10 Bulan Bagi Hasil Setelah Pokok Lunas Siklus Bagi Hasil Per 1 Bulan',
  ],
  [
    'without terms',
    { ...months('term', 0), ...months('installment_term', null), ...months('principal_term', null), grace_period: 0 },
    `Siklus Pokok Dibayar - ${profit}`,
  ],
])('tells when a campaign pays back: %s', async (_name, changes, text) => {
  await TestBed.inject(MyStorage).ready();
  const terms = TestBed.createComponent(RepaymentTermsComponent);
  // The changes are spread last, so they win over the monthly values.
  terms.componentRef.setInput('campaignable', new Financing({ ...monthly, ...changes }));
  await terms.whenStable();
  expect(wordsOf(terms.nativeElement)).toBe(text);
});
