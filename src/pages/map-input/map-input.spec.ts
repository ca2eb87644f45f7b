import { TestBed } from '@angular/core/testing';
import { type MapLocation, type MapOptions, type MapPoint, Maps } from '../../platform/maps';
import { CAN_LEAVE, NavController } from '../../providers/navigation/nav-controller';
import { MyNotification } from '../../providers/feedback/my-notification';
import { wordsOf } from '../../testing/words-of';
import MapInputPage from './map-input';

/** A map that rests, and whose addresses come, when the test says so. */
async function setUp(inputs: Record<string, unknown> = {}) {
  const dismiss = vi.fn();
  const answers: ((address?: string) => void)[] = [];
  const panTo = vi.fn();
  let options!: MapOptions;
  let choose!: (place: MapLocation) => void;
  const maps: Maps = {
    draw: (_element, given) => {
      options = given;
      return Promise.resolve({ panTo });
    },
    findAddress: () => new Promise((found) => answers.push(found)),
    suggest: (_field, chosen) => {
      choose = chosen;
      return Promise.resolve();
    },
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: Maps, useValue: maps },
      { provide: CAN_LEAVE, useValue: true },
      { provide: NavController, useValue: { dismiss } },
    ],
  });
  const fixture = TestBed.createComponent(MapInputPage);
  for (const [name, value] of Object.entries(inputs)) fixture.componentRef.setInput(name, value);
  await fixture.whenStable();
  const element = fixture.nativeElement as HTMLElement;
  const settle = async (step: () => void) => {
    step();
    await new Promise((done) => setTimeout(done));
    await fixture.whenStable();
  };
  const button = () => element.querySelector<HTMLIonButtonElement>('ion-footer ion-button')!;
  return {
    locate: () => settle(() => element.querySelector<HTMLElement>('.locate')!.click()),
    centre: options.centre,
    panTo,
    choose,
    rest: (latitude: number) => settle(() => options.idle({ latitude, longitude: 107 } satisfies MapPoint)),
    answer: (request: number, address?: string) => settle(() => answers[request]!(address)),
    address: () => wordsOf(element.querySelector('.location')),
    isReady: () => !button().disabled,
    confirm: () => {
      button().click();
      return dismiss.mock.lastCall?.[0] as unknown;
    },
  };
}

it('starts at what it is given, ready, and takes 0 for a missing coordinate', async () => {
  const { centre, isReady, confirm } = await setUp({ latitude: '-6.25', longitude: 0 });
  expect(centre).toMatchObject({ latitude: -6.25, longitude: 106.8272 });
  expect(isReady()).toBe(true);
  expect(confirm()).toEqual({ latitude: -6.25, longitude: 106.8272, address: '' });
});

it('goes by the latest rest of the map alone', async () => {
  const { rest, answer, address, isReady, confirm, choose, panTo } = await setUp();
  await rest(-6);
  await rest(-7);
  await answer(0, 'Jalan Lama');
  expect(isReady()).toBe(false);
  await answer(1, 'Jalan Baru');
  expect([isReady(), address()]).toEqual([true, 'Jalan Baru']);
  expect(confirm()).toEqual({ latitude: -7, longitude: 107, address: 'Jalan Baru' });

  choose({ latitude: -7, longitude: 107, address: 'Di sini' });
  expect([isReady(), panTo.mock.calls.length]).toEqual([true, 0]);
  await rest(-8);
  choose({ latitude: -9, longitude: 107, address: 'Pasar' });
  expect(panTo).toHaveBeenCalledWith({ latitude: -9, longitude: 107 });
  await answer(2, 'Di tengah jalan');
  expect(isReady()).toBe(false);
  await rest(-9);
  await answer(3);
  expect([isReady(), address()]).toEqual([true, 'Jalan Baru']);
  expect(confirm()).toEqual({ latitude: -7, longitude: 107, address: 'Jalan Baru' });
});

it('leaves the pin where it is when the phone tells no place', async () => {
  vi.stubGlobal('navigator', {
    geolocation: { getCurrentPosition: (_found: unknown, refused: () => void) => refused() },
  });
  onTestFinished(() => void vi.unstubAllGlobals());
  const { locate, panTo } = await setUp({ latitude: -7, longitude: 110 });
  const toast = vi.spyOn(TestBed.inject(MyNotification), 'showToast').mockReturnValue(() => undefined);
  await locate();
  expect([panTo.mock.calls.length, toast.mock.calls.length]).toEqual([0, 1]);
});
