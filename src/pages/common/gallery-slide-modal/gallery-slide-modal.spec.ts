/*
 * Checks that swipes in the slide modal load the pages of a gallery strictly one after another. A
 * fake server offers four pages of one picture each and refuses the third page once. The test
 * loads the first page, swipes five times at once and destroys the component before any further
 * page is awaited.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { SlidesComponent } from '../../../components/qirana/slides/slides';
import type { Gallery } from '../../../models/campaigns/gallery';
import { GalleryCommonService } from '../../../providers/campaigns/gallery-common-service';
import { PagedList } from '../../../providers/lists/paged-list';
import { NavController } from '../../../providers/navigation/nav-controller';
import { refusal, serve } from '../../../testing/network';
import GallerySlideModalPage from './gallery-slide-modal';

it('loads a page for each swipe, in their order and a failed one again, also when it is left meanwhile', async () => {
  // The observer does nothing here, so no resize is ever reported.
  vi.stubGlobal(
    'ResizeObserver',
    class {
      observe = vi.fn();
      disconnect = vi.fn();
    },
  );
  TestBed.configureTestingModule({ providers: [{ provide: NavController, useValue: { canLeave: () => true } }] });
  let broken = true;
  const { requests } = await serve({
    'GET /partners/3/galleries': () => {
      // The last recorded request is the one being answered. The first has an empty page, which
      // Number turns into 0, so it counts as page 1.
      const page = Number(/page=(\d*)/.exec(requests.at(-1)!)?.[1]) || 1;
      if (page === 3 && broken) {
        // Cleared before the refusal, so that the next request for page 3 succeeds.
        broken = false;
        return refusal('', 500);
      }
      return { pagination: { current_page: page, last_page: 4, per_page: 2 }, data: [{ _id: `${page}` }] };
    },
  });
  const service = TestBed.inject(GalleryCommonService);
  const url = '/partners/3/galleries';
  const gallery = TestBed.runInInjectionContext(
    () => new PagedList<Gallery>((page) => service.listGalleries(url, true, { page })),
  );
  await firstValueFrom(gallery.load());

  const slides = TestBed.createComponent(GallerySlideModalPage);
  slides.componentRef.setInput('gallery', gallery);
  slides.componentRef.setInput('url', url);
  await slides.whenStable();
  const swipe = () =>
    slides.debugElement.query(({ componentInstance }) => componentInstance instanceof SlidesComponent);
  // The swipes ask for 2, 3 (refused), 3 and 4; the fifth finds no further page and sends nothing.
  for (let times = 0; times < 5; times++) swipe().triggerEventHandler('slideChangeStart', times);
  // Completing the subject keeps the swipes that concatMap has already queued, so the pages still
  // arrive.
  slides.destroy();

  await vi.waitFor(() => expect(gallery.items().map(({ _id }) => _id)).toEqual(['1', '2', '3', '4']));
  expect(requests.map((request) => /page=\d*/.exec(request)?.[0])).toEqual([
    'page=',
    'page=2',
    'page=3',
    'page=3',
    'page=4',
  ]);
});
