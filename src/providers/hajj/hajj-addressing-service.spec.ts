import { TestBed } from '@angular/core/testing';
import { type Observable, firstValueFrom } from 'rxjs';
import { page, serve } from '../../testing/network';
import { HajjAddressingService, isServed } from './hajj-addressing-service';

it.each<[string, unknown, (service: HajjAddressingService) => Observable<unknown>]>([
  ['/provinces', [{ id: 1 }], (s) => s.getProvinces({ key: undefined }, true)],
  ['/cities?province=3&keyword=', page({ id: 1 }), (s) => s.getCities({ province: 3, keyword: '' }, true)],
  ['/villages?sub_district=4', page({ id: 1 }), (s) => s.getVillages({ sub_district: 4 }, true)],
])('looks up %s', async (address, answer, ask) => {
  const { requests } = await serve({ [`GET ${address.replace(/\?.*/, '')}`]: answer });
  expect(await firstValueFrom(ask(TestBed.inject(HajjAddressingService)))).toMatchObject([{ id: 1 }]);
  expect(requests).toEqual([`GET ${address}`]);
});

it('reads whether a region is served under either name', () => {
  const answers = [{ zeduzad_available: true }, { kelvara_available: true }, { zeduzad_available: false }, {}, null];
  expect(answers.map(isServed)).toEqual([true, true, false, false, false]);
});
