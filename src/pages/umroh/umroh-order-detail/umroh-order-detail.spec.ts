/*
 * Checks for two detail pages that a load cut short by leaving is made up for on the next visit.
 */
import { TestBed } from '@angular/core/testing';
import { NavController } from '../../../providers/navigation/nav-controller';
import { page, serve } from '../../../testing/network';
import { wordsOf } from '../../../testing/words-of';
import UmrohPackageDetailPage from '../umroh-package-detail/umroh-package-detail';
import UmrohOrderDetailPage from './umroh-order-detail';

it.each([
  ['an order', UmrohOrderDetailPage, 'umrohOrder', '#UMR5'],
  ['a package', UmrohPackageDetailPage, 'umrohPackage', 'Umroh Hemat'],
])('%s that had not come when another page did loads on the way back', async (_, Page, input, text) => {
  TestBed.configureTestingModule({ providers: [{ provide: NavController, useValue: {} }] });
  await serve({
    'GET /orders/5': { id: 5, code: 'UMR5' },
    'GET /payment-methods': [],
    'GET /packages/5': { id: 5, title: 'Umroh Hemat' },
    'GET /packages/5/galleries': page(),
  });
  const detail = TestBed.createComponent<UmrohOrderDetailPage | UmrohPackageDetailPage>(Page);
  // Only the id is given, so the expected text has to come from the served answer.
  detail.componentRef.setInput(input, { id: 5 });
  detail.componentInstance.ionViewWillEnter();
  // Leaves before an answer can arrive; the text must then still be absent once everything has
  // settled.
  detail.componentInstance.ionViewWillLeave();
  await detail.whenStable();
  expect(wordsOf(detail.nativeElement)).not.toContain(text);
  detail.componentInstance.ionViewWillEnter();
  // Polls, as the second load needs some time to show.
  await vi.waitFor(() => expect(wordsOf(detail.nativeElement)).toContain(text));
});
