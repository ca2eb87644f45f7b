/*
 * Opens the partner page against a faked network and checks the text it ends up showing, once when
 * the requests are answered and once when two of them are refused and then asked again. The open
 * helper merges a test's own answers over the shared ones, sets the input and returns a function
 * that reads the text afresh at each call.
 */
import { TestBed } from '@angular/core/testing';
import { NavController } from '../../../providers/navigation/nav-controller';
import { page, refusal, serve } from '../../../testing/network';
import { wordsOf } from '../../../testing/words-of';
import PartnerDetailPage from './partner-detail';

const partner = {
  id: 3,
  type: 10,
  address: 'Jl. Raya 1',
  user: { name: 'Koperasi Maju', mobile: '0812', status: 'active' },
};
/**
 * Keyed by method and path. A key passed to open replaces the one here, since the changes are
 * spread last.
 */
const answers = {
  'GET /partners/3': partner,
  'GET /partners/3/campaign-summary': { count_done: 4, total_campaign_amount: 5e6, total_campaign_currency: 'IDR' },
  'GET /partners/3/galleries': page(),
  'GET /partners/3/financial-reports': page({ description: 'Laporan 2026' }),
  'GET /available-campaigns': page(),
};

async function open(changes: object = {}) {
  TestBed.configureTestingModule({ providers: [{ provide: NavController, useValue: {} }] });
  const service = await serve({ ...answers, ...changes });
  const detail = TestBed.createComponent(PartnerDetailPage);
  detail.componentRef.setInput('partner', partner);
  await detail.whenStable();
  return { ...service, text: () => wordsOf(detail.nativeElement), element: detail.nativeElement as HTMLElement };
}

it('tells what a partner is, how to reach it and how its campaigns ended', async () => {
  const { text } = await open();
  await vi.waitFor(() => expect(text()).toContain('Koperasi Aktif Koperasi Maju'));
  expect(text()).toContain('0812 Jl. Raya 1 Tampilkan Lebih');
  // The answer holds no count_campaign, so the brackets stay empty, while 5e6 in IDR is shortened
  // to Rp 5 jt.
  expect(text()).toContain('Total Pendanaan Rp 5 jt ()');
  expect(text()).toMatch(/Lihat Laporan Keuangan.*Pendanaan Selesai 4$/);
});

it('tells what failed, shows the rest, and can be asked again', async () => {
  // The two answers below are functions that read this flag when called, so the same routes can
  // refuse first and succeed later.
  let isRefused = true;
  const { text, element } = await open({
    'GET /partners/3': () => (isRefused ? refusal('') : partner),
    'GET /partners/3/campaign-summary': () => (isRefused ? refusal('') : answers['GET /partners/3/campaign-summary']),
  });
  await vi.waitFor(() => expect(text()).toContain('Mitra tidak dapat dimuat.'));
  expect(text()).toContain('Lihat Laporan Keuangan');
  isRefused = false;
  element.querySelector<HTMLElement>('qirana-error-card button')!.click();
  await vi.waitFor(() => expect(text()).toMatch(/Koperasi Maju.*Pendanaan Selesai 4$/));
});
