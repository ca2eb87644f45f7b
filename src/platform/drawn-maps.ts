import type { MapLocation, MapOptions, MapPoint, Maps, MapView } from './maps';

/** Degrees that a pixel of a street map spans. */
const PIXEL = 360 / 2 ** 24;

const CITIES: Record<string, [number, number]> = {
  Jakarta: [-6.1754, 106.8272],
  Bandung: [-6.9218, 107.607],
  Semarang: [-6.9904, 110.4229],
  Yogyakarta: [-7.7956, 110.3695],
  Surabaya: [-7.2459, 112.7378],
  Denpasar: [-8.6562, 115.2169],
  Medan: [3.5897, 98.6738],
  Makassar: [-5.1342, 119.4061],
};

const STREETS = `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256">
<rect width="256" height="256" fill="#eef2f5"/><rect x="150" y="24" width="76" height="60" rx="8" fill="#dcefdb"/>
<path d="M0 190q64 30 128 0t128 0v26q-64-30-128 0t-128 0z" fill="#d3e8f4"/>
<g stroke="#fff" stroke-width="10"><path d="M0 104h256M104 0v256"/><path d="M0 44h104M190 104v152M40 104v152" stroke-width="5"/></g>
</svg>`;

/** Streets of nowhere. They move under the finger, and each place has an address, so that every form can be tried. */
export class DrawnMaps implements Maps {
  draw(element: HTMLElement, { centre, marker, idle }: MapOptions): Promise<MapView> {
    let { latitude, longitude } = centre;
    const move = (right: number, down: number) => {
      longitude -= right * PIXEL;
      latitude += down * PIXEL;
      const [x, y] = [-longitude / PIXEL, latitude / PIXEL].map((offset) => `${Math.round(offset % 256)}px`);
      element.style.backgroundPosition = `calc(50% + ${x}) calc(50% + ${y})`;
    };
    const rest = () => setTimeout(() => idle({ latitude, longitude }));
    element.style.background = `url("data:image/svg+xml,${encodeURIComponent(STREETS)}")`;
    element.style.touchAction = 'none';
    element.onpointerdown = ({ pointerId }) => element.setPointerCapture(pointerId);
    element.onpointermove = ({ buttons, movementX, movementY }) => buttons && move(movementX, movementY);
    element.onpointerup = rest;
    element.innerHTML = marker ? '<img alt="" src="assets/images/icon/map-pin.png" height="36">' : '';
    const pin = element.querySelector('img');
    if (pin) pin.style.cssText = 'position: absolute; bottom: 50%; left: 50%; transform: translateX(-50%)';
    move(0, 0);
    rest();
    return Promise.resolve({
      panTo: (point) => {
        ({ latitude, longitude } = point);
        move(0, 0);
        rest();
      },
    });
  }

  findAddress({ latitude, longitude }: MapPoint): Promise<string> {
    return Promise.resolve(`Koordinat ${latitude.toFixed(5)}, ${longitude.toFixed(5)}`);
  }

  suggest(field: HTMLInputElement, chosen: (place: MapLocation) => void): Promise<void> {
    const list = document.createElement('datalist');
    list.id = 'drawn-cities';
    list.append(...Object.keys(CITIES).map((city) => new Option(city)));
    field.after(list);
    field.setAttribute('list', list.id);
    field.addEventListener('input', () => {
      const [latitude, longitude] = CITIES[field.value] ?? [];
      if (latitude && longitude) chosen({ latitude, longitude, address: field.value });
    });
    return Promise.resolve();
  }
}
