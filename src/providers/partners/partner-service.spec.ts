import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { PartnerType } from '../../models/partners/partner-type';
import { page, serve } from '../../testing/network';
import { PartnerService } from './partner-service';

it('groups partners by type, each group with its own scale', async () => {
  const { requests } = await serve({
    'GET /partners': page(
      { id: 1, type: 30 },
      { id: 2, type: 10, rating: 7.5 },
      { id: 3, type: 40 },
      { id: 4, type: 10 },
    ),
  });
  const partners = TestBed.inject(PartnerService).listPartners(PartnerType.COOPERATIVE, { limit: 10 });
  const { data } = await firstValueFrom(partners);
  const groups = data.map((group) => [group.type, group.maxRating, ...group.partners.map(({ id }) => id)]);
  expect(groups).toEqual([
    ['COOPERATIVE', 7.5, 2, 4],
    ['COMMUNITY', 5],
    ['WAQF_INSTITUTION', 5, 1],
  ]);
  expect(requests).toEqual(['GET /partners?type=10&limit=10']);
});
