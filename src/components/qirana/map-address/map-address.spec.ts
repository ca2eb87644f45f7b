/*
 * Checks which place the component looks up, with the phone's geolocation replaced by a stub that
 * answers at once.
 */
import { TestBed } from '@angular/core/testing';
import { MapAddressComponent } from './map-address';

// The stub answers in both cases, so the first also shows that a given place goes before the
// phone's.
it.each([
  ['the place that it is given', { latitude: '-6.2', longitude: '106.8' }, 'Koordinat -6.20000, 106.80000'],
  ['where the phone is', {}, 'Koordinat -7.00000, 110.00000'],
])('tells the address of %s', async (_name, place, address) => {
  vi.stubGlobal('navigator', {
    geolocation: {
      getCurrentPosition: (found: (position: object) => void) => found({ coords: { latitude: -7, longitude: 110 } }),
    },
  });
  // Registered before anything can fail, so that the stub doesn't reach the next test.
  onTestFinished(() => void vi.unstubAllGlobals());
  const map = TestBed.createComponent(MapAddressComponent);
  for (const [name, value] of Object.entries(place)) map.componentRef.setInput(name, value);
  // The effect doesn't wait for the lookup, so the text is polled until the address is in.
  await vi.waitFor(async () => {
    await map.whenStable();
    expect((map.nativeElement as HTMLElement).textContent).toBe(address);
  });
  expect(map.componentInstance.loading()).toBe(false);
});

it('tells no address of somebody who keeps the place to themselves', async () => {
  vi.stubGlobal('navigator', {
    geolocation: { getCurrentPosition: (_found: unknown, refused: () => void) => refused() },
  });
  onTestFinished(() => void vi.unstubAllGlobals());
  const map = TestBed.createComponent(MapAddressComponent);
  // `loading` also starts out as false, so the effect has to have run before it is looked at.
  await map.whenStable();
  await vi.waitFor(() => expect(map.componentInstance.loading()).toBe(false));
  expect(map.componentInstance.payload()).toEqual({ address: null, latitude: null, longitude: null });
});
