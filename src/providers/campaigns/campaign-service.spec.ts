import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { page, refusal, serve } from '../../testing/network';
import { type CampaignKind, CampaignService } from './campaign-service';

async function setUp(answers: Record<string, unknown>) {
  const network = await serve(answers);
  return { ...network, campaignService: TestBed.inject(CampaignService) };
}

it.each<[CampaignKind, string]>([
  ['financing', 'type[0]=financing'],
  ['donation', 'type[0]=waqf&donation=1'],
  ['waqf', 'type[0]=waqf&donation=0'],
  ['waqfdonation', 'type[0]=waqf'],
])('asks for campaigns of the kind %s, page after page', async (kind, query) => {
  const { campaignService, requests } = await setUp({
    'GET /available-campaigns': page(),
    'GET /campaigns/summary': {},
  });
  const criteria = { page: 2, type: [kind] };
  await firstValueFrom(campaignService.listCampaigns(criteria));
  await firstValueFrom(campaignService.listCampaigns(criteria));
  await firstValueFrom(campaignService.prospectAvailableSummary(kind));
  const list = `GET /available-campaigns?page=2&${query}`;
  expect(requests).toEqual([list, list, `GET /campaigns/summary?status=&${query}`]);
});

it('rates partners on a scale that the best of them fits', async () => {
  const rated = (...ratings: number[]) => ratings.map((rating) => ({ partner: { rating } }));
  const { campaignService } = await setUp({
    'GET /campaigns/last-funded': rated(4, 6),
    'GET /campaigns/today-funded': page(...rated(4)),
  });
  await expect(firstValueFrom(campaignService.listLastFunded({}))).resolves.toMatchObject({ maxRating: 6 });
  await expect(firstValueFrom(campaignService.listTodayCampaigns())).resolves.toMatchObject({ maxRating: 5 });
});

it('keeps the totals for the whole app, and the last ones when it gets none', async () => {
  const answers = [{ principal_amount: 9, principal_currency: 'IDR' }, refusal('Sedang sibuk')];
  const { campaignService, myStorage, requests, toasts } = await setUp({
    'GET /campaigns/summary': () => answers.shift(),
  });
  await firstValueFrom(campaignService.prospectAvailableSummary());
  await expect(firstValueFrom(campaignService.prospectAvailableSummary())).rejects.toMatchObject({ code: 422 });
  expect(requests[0]).toBe('GET /campaigns/summary');
  expect(myStorage.campaignSummary?.principal).toMatchObject({ amount: 9, currency: 'Rp' });
  expect(toasts).toEqual(['Sedang sibuk']);
});
