import { TestBed } from '@angular/core/testing';
import { FormControl } from '@angular/forms';
import { Page } from '../../../providers/navigation/page';
import { page, refusal, serve } from '../../../testing/network';
import { type CascadeOptions, LEVELS, type Level, RegionCascade, regionsOf } from './region-cascade';

const { HajjCity, HajjSubDistrict } = Page.Umroh.HajjAddressing;
const CITY = 'GET /financings/9/cities/2/available';
const CODE = { id: 5, code: '12810' };
const VILLAGE = {
  ...{ id: 4, name: 'Tebet Barat', sub_district_id: 3 },
  sub_district: {
    ...{ id: 3, name: 'Tebet', city_id: 2 },
    city: { id: 2, name: 'Jakarta Selatan', province: { id: 1, name: 'DKI Jakarta' } },
  },
};

async function setUp(answers: Record<string, unknown>, options: Partial<CascadeOptions> = {}) {
  const network = await serve(
    {
      'GET /sub-districts/3/available': { zeduzad_available: true },
      'GET /villages/4/available': { kelvara_available: true },
      ...answers,
    },
    { [HajjCity]: { id: 20, name: 'Kota Bandung' }, [HajjSubDistrict]: { id: 30, name: 'Coblong' } },
  );
  const controls = Object.fromEntries(LEVELS.map((level) => [level, new FormControl<unknown>('')]));
  const cascade = TestBed.runInInjectionContext(
    () =>
      new RegionCascade({
        control: (level) => controls[level]!,
        editable: () => true,
        product: () => ({ id: 9 }),
        ...options,
      }),
  );
  cascade.hold({ ...regionsOf(VILLAGE), postal_code: CODE });
  const check = async (...levels: Level[]) => {
    for (const level of levels) cascade.check(level);
    await vi.waitFor(() => expect(levels.some((level) => cascade.isLoading(level))).toBe(false));
  };
  const values = () => LEVELS.map((level) => controls[level]!.value);
  return { ...network, cascade, check, values };
}

it.each<[string, unknown, Partial<CascadeOptions>, unknown[], boolean]>([
  ['is served', { available: true }, {}, [1, 2, 3, 4, 5], true],
  ['is not served', { available: false }, {}, [1, 2, null, null, null], false],
  ['is not served, for what was sent', { available: false }, { editable: () => false }, [1, 2, 3, 4, 5], false],
  ['could not be asked for', refusal('Sibuk', 500), {}, [1, 2, 3, 4, 5], false],
  ['the service says nothing of', {}, {}, [1, 2, null, null, null], false],
  ['may be served', {}, { lenient: true }, [1, 2, 3, 4, 5], true],
  ['need not be served', { available: false }, { anyCity: true }, [1, 2, 3, 4, 5], true],
])('a city that %s: %j', async (_, answer, options, expected, leadsOn) => {
  const { cascade, check, values, pages } = await setUp({ [CITY]: answer }, options);
  await check('city');
  expect(values()).toEqual(expected);
  await cascade.pick('sub_district');
  expect(pages).toEqual(leadsOn ? [HajjSubDistrict] : []);
});

it('opens the picker that was tapped while the region above is still checked', async () => {
  const { cascade, pages } = await setUp({ [CITY]: { available: true } });
  cascade.check('city');
  void cascade.pick('sub_district');
  await vi.waitFor(() => expect(pages).toEqual([HajjSubDistrict]));
});

it('an answer counts only for the city that it was asked for', async () => {
  const { cascade, check, pages } = await setUp({
    [CITY]: { available: true },
    'GET /financings/9/cities/20/available': refusal('Sibuk', 500),
  });
  await check('city');
  expect(cascade.isServed('city')).toBe(true);
  await cascade.pick('city');
  await vi.waitFor(() => expect(cascade.isLoading('city')).toBe(false));
  expect([cascade.region('city')?.id, cascade.isServed('city')]).toEqual([20, undefined]);
  await cascade.pick('sub_district');
  expect(pages).toEqual([HajjCity]);
});

it.each([
  [
    'of the village, among those that share it',
    page({ ...CODE, id: 6, village: { id: 7 } }, { ...CODE, village: { id: 4 } }),
    true,
    5,
  ],
  ['of another village alone', page({ ...CODE, village: { id: 7 } }), true, null],
  ['of nobody in particular', page({ ...CODE, id: 8 }, CODE), true, 8],
  ['below a village that is not served', page(CODE), false, null],
])('takes over a postal code %s', async (_, codes, isVillageServed, expected) => {
  const { cascade, check, values, requests } = await setUp({
    'GET /villages/4/available': { zeduzad_available: isVillageServed },
    'GET /postal-codes': codes,
  });
  cascade.clear('postal_code');
  await check('village');
  cascade.findPostalCode('12810');
  await vi.waitFor(() => expect(requests).toContain('GET /postal-codes?key=12810'));
  await new Promise((resolve) => setTimeout(resolve));
  expect(values().at(-1)).toBe(expected);
});
