import { TestBed } from '@angular/core/testing';
import { type Observable, firstValueFrom } from 'rxjs';
import { City } from '../../models/reference/city';
import { page, refusal, serve } from '../../testing/network';
import { CommonService } from './common-service';
import { MasterService } from './master-service';

it.each<[string, (master: MasterService) => Observable<unknown>, string]>([
  ['provinces?key=ja', (master) => master.listProvinces('ja'), 'Could not load provinces'],
  ['cities?keyword=bo&province=3', (master) => master.listCities('bo', true, { province: 3 }), 'Could not load cities'],
  [
    'villages?key=te&sub_district=3',
    (master) => master.listVillages('te', true, { sub_district: 3 }),
    'Could not load villages',
  ],
  ['postal-codes', (master) => master.fetchPostalCodes(), 'Sedang sibuk'],
  ['phone-codes', (master) => master.listPhones(), 'Could not load phone codes'],
  ['scoring-grades', (master) => master.listScoringGrades(), 'Could not load scoring grades'],
])('asks for %s, and tells once when it gets none', async (request, list, toast) => {
  const { requests, toasts } = await serve({ [`GET /${request.split('?')[0]}`]: refusal('Sedang sibuk') });
  await expect(firstValueFrom(list(TestBed.inject(MasterService)))).rejects.toMatchObject({ code: 422 });
  expect([requests, toasts]).toEqual([[`GET /${request}`], [toast]]);
});

it('makes records of plain and of paged lists', async () => {
  const city = { id: 1, name: 'Bogor', created_at: '2021-03-04 10:20:30' };
  await serve({ 'GET /cities': page(city), 'GET /provinces': [city] });
  const master = TestBed.inject(MasterService);
  const [[bogor], [province]] = [
    await firstValueFrom(master.listCities()),
    await firstValueFrom(master.listProvinces()),
  ];
  expect(bogor).toBeInstanceOf(City);
  expect([bogor?.created_at, province?.created_at]).toEqual([new Date(2021, 2, 4, 10, 20, 30), bogor?.created_at]);
});

it('gives a list at once from the second time on, and fetches it anew behind', async () => {
  const answers = [[{ id: 1 }], [{ id: 2 }], refusal('Sedang sibuk'), [{ id: 4 }]];
  const { toasts } = await serve({ 'GET /educations': () => answers.shift() });
  const common = TestBed.inject(CommonService);
  const seen: unknown[] = [];
  for (let time = 0; time < 4; time++) {
    seen.push(...(await firstValueFrom(common.listEducations())));
    await new Promise((settled) => setTimeout(settled, 5));
  }
  expect(seen).toEqual([{ id: 1 }, { id: 1 }, { id: 2 }, { id: 2 }]);
  expect(toasts).toEqual(['Could not load educations']);
});
