/*
 * Holds the travel catalogue and turns it into the records that clients receive. Short sketches
 * become packages dated from a given moment, and packageRecord fills in the rest. Agent, airline,
 * hotels and pictures are picked by remainders of the package id, so the same package looks the
 * same on every call without storing those choices. Room prices are derived as well: each bed
 * fewer than four adds 1,750,000, and the room id is the package id followed by the number of
 * beds.
 */
import { addDays, day } from '../core/values.ts';

export interface Category {
  id: number;
  name: string;
  /** In rupiah, for one person. */
  highest_price_amount: number;
}

/**
 * The sketches refer to these ids, and seedPackages assumes that each one is found.
 */
export const categories: Category[] = [
  { id: 41, name: 'Hemat', highest_price_amount: 28_000_000 },
  { id: 42, name: 'Reguler', highest_price_amount: 36_000_000 },
  { id: 43, name: 'Plus Wisata', highest_price_amount: 55_000_000 },
  { id: 44, name: 'Bintang Lima', highest_price_amount: 85_000_000 },
];

/**
 * The number of agents takes part in the choice made in packageRecord, so adding one gives
 * existing packages other agents.
 */
const AGENTS = [
  {
    id: 51,
    organization_name: 'Safar Berkah Tour',
    phone: '021 5551234',
    address: 'Jl. Tebet Raya 12, Jakarta Selatan',
  },
  { id: 52, organization_name: 'Rihlah Nusantara', phone: '022 5559876', address: 'Jl. Dago 88, Kota Bandung' },
  { id: 53, organization_name: 'Baitul Hikmah Travel', phone: '031 5554321', address: 'Jl. Darmo 45, Kota Surabaya' },
];

/**
 * Position matters: the first two are in Makkah and the last two in Madinah, and packageRecord
 * takes one from each pair.
 */
const HOTELS = [
  { id: 61, name: 'Al Safwa Plaza Makkah', address: 'Ajyad, Makkah, 350 m dari Masjidil Haram' },
  { id: 62, name: 'Dar Andalus Makkah', address: 'Misfalah, Makkah, 700 m dari Masjidil Haram' },
  { id: 63, name: 'Rawdah Garden Madinah', address: 'Al Markaziyah, Madinah, 200 m dari Masjid Nabawi' },
  { id: 64, name: 'Taiba Suites Madinah', address: 'Al Markaziyah, Madinah, 400 m dari Masjid Nabawi' },
];

/** What the pictures of a package show, in turn. */
const PLACES = ['makkah', 'madinah', 'flight'];

const AIRLINES = ['Garuda Indonesia', 'Saudia', 'Lion Air'];

/**
 * The first six entries open a trip and the last three close it; itinerary counts on that split.
 */
const DAYS = [
  ['Berangkat ke Jeddah', 'Berkumpul di bandara empat jam sebelum terbang, lalu perjalanan ke Jeddah.'],
  ['Tiba di Madinah', 'Perjalanan darat ke Madinah, masuk hotel dan istirahat.'],
  ['Ziarah Madinah', 'Masjid Quba, Jabal Uhud, dan kebun kurma.'],
  ['Ibadah di Masjid Nabawi', 'Waktu bebas untuk ibadah dan berziarah ke Raudah.'],
  ['Menuju Makkah', 'Miqat di Bir Ali, kemudian umroh pertama.'],
  ['Ibadah di Masjidil Haram', 'Waktu bebas untuk tawaf sunah dan ibadah.'],
  ['Ziarah Makkah', 'Jabal Tsur, Arafah, Muzdalifah, Mina, dan Jabal Rahmah.'],
  ['Umroh kedua', 'Miqat di Ji’ranah bagi yang ingin mengulang umroh.'],
  ['Kembali ke tanah air', 'Tawaf wada, lalu perjalanan ke bandara.'],
];

export interface Package {
  id: number;
  title: string;
  category: Category;
  days: number;
  /**
   * Moment of departure, set as a number of days after the time of seeding.
   */
  start: Date;
  /** For one person in a room for four. */
  price: number;
  /**
   * Places in total; orderTrip compares new orders with what booked leaves of it.
   */
  quota: number;
  /**
   * Grows with each order and must not pass quota.
   */
  booked: number;
  created: Date;
}

/** Title, category, days, days until the departure, price, places, places taken. */
const SKETCHES: [string, number, number, number, number, number, number][] = [
  ['Umroh Hemat Awal Musim', 41, 9, 45, 24_500_000, 45, 31],
  ['Umroh Reguler Keluarga', 42, 9, 60, 29_900_000, 45, 12],
  ['Umroh Plus Turki Musim Semi', 43, 12, 80, 42_750_000, 30, 30],
  ['Umroh Bintang Lima Dekat Haram', 44, 10, 75, 61_000_000, 20, 6],
  ['Umroh Akhir Ramadan', 44, 14, 110, 74_500_000, 25, 22],
  ['Umroh Reguler Liburan Sekolah', 42, 10, 170, 33_400_000, 45, 3],
  ['Umroh Hemat Berangkat dari Surabaya', 41, 9, 95, 25_900_000, 45, 20],
  ['Umroh Plus Aqsa dan Petra', 43, 13, 140, 51_250_000, 25, 9],
  ['Umroh Plus Dubai', 43, 11, 200, 39_800_000, 30, 0],
  ['Umroh Hemat Pelajar dan Mahasiswa', 41, 9, 230, 22_900_000, 50, 14],
];

export function seedPackages(now: Date): Package[] {
  // Ids follow the position in SKETCHES, starting at 3001, so a new sketch belongs at the end.
  // Each package is three days older than the one before it: the first is created now, the tenth
  // 27 days ago. That gives sorting by creation date distinct values.
  return SKETCHES.map(([title, category, days, ahead, price, quota, booked], index) => ({
    id: 3001 + index,
    title,
    category: categories.find((one) => one.id === category) as Category,
    days,
    start: addDays(now, ahead),
    price,
    quota,
    booked,
    created: addDays(now, -index * 3),
  }));
}

/** Fewer beds cost more. */
export const roomPrices = ({ id, price }: Package) =>
  [4, 3, 2].map((beds, index) => ({
    id: id * 10 + beds,
    room_capacity: beds,
    price_amount: price + index * 1_750_000,
    price_currency: 'IDR',
  }));

/**
 * Builds the full record anew on each call, so quota_booked is current.
 */
export function packageRecord(assets: string, trip: Package) {
  const { id, title, category, days, start, price, quota, booked } = trip;
  // Walks through PLACES from a start that depends on the package. For 3001, picture 1 gives 3002,
  // whose remainder by three is 2, so the path ends in flight/3002.
  const picture = (index: number) => `${assets}/umroh/${PLACES[(id + index) % PLACES.length]}/${id + index}`;
  const gallery = (index: number) => {
    // The three sizes share one address, as the covers below do.
    const [sm, med, big] = [picture(index), picture(index), picture(index)];
    return {
      _id: `${id}-${index}`,
      description: `${title}, foto ${index}`,
      sm_image: sm,
      med_image: med,
      big_image: big,
    };
  };
  // The divisor is one more than the number of agents, so one remainder points past the end and
  // gives undefined. 3001 gets the second agent, while 3003 and 3007 get none.
  const agent = AGENTS[id % (AGENTS.length + 1)]; // some packages are the platform's own
  // Names contain spaces, so they are encoded before they become part of a path.
  const logo = (name: string) => `${assets}/umroh/logos/${encodeURIComponent(name)}/${id % 6}`;
  // The remainder is always a valid index; the empty text only satisfies the type checker.
  const airline = AIRLINES[id % AIRLINES.length] ?? '';
  // 3007 is the seventh sketch, the one whose title promises a departure from Surabaya. Moving it
  // in SKETCHES would separate the title from the airport.
  const jakarta = { iata: id === 3007 ? 'SUB' : 'CGK', city: { name: id === 3007 ? 'Surabaya' : 'Jakarta' } };
  const jeddah = { iata: 'JED', city: { name: 'Jeddah' } };
  // Ids of nested rows are derived from the package id: 3001 has flights 30010 and 30011, and its
  // hotels 62 and 64 become rows 30072 and 30074. The hotel inside such a row keeps its own id,
  // which is the one the gallery route expects.
  return {
    id,
    title,
    days,
    start_at: day(start),
    price_amount: price,
    price_currency: 'IDR',
    quota,
    quota_booked: booked,
    sm_cover: picture(1),
    med_cover: picture(1),
    big_cover: picture(1),
    package_category_id: category.id,
    package_category: category,
    agent: agent && { ...agent, logo: logo(agent.organization_name) },
    description: `<p>${title} selama ${days} hari dengan pembimbing berpengalaman dan manasik sebelum berangkat.</p>`,
    prices: roomPrices(trip),
    galleries: [1, 2, 3, 4].map(gallery),
    flights: [
      [jakarta, jeddah],
      [jeddah, jakarta],
    ].map(([from, to], index) => ({
      id: id * 10 + index,
      departure_from: from,
      departure_to: to,
      airline: { name: airline, logo: logo(airline) },
    })),
    hotels: [HOTELS[id % 2], HOTELS[2 + (id % 2)]].map((hotel) => ({
      id: id * 10 + (hotel?.id ?? 0),
      hotel: hotelRecord(assets, hotel?.id ?? 0),
    })),
    itineraries: itinerary(days),
    facilities_included:
      '<ul><li>Tiket pesawat pulang pergi</li><li>Visa umroh</li><li>Makan tiga kali sehari</li><li>Pembimbing ibadah</li></ul>',
    facilities_excluded: '<ul><li>Pembuatan paspor</li><li>Kelebihan bagasi</li><li>Keperluan pribadi</li></ul>',
    terms_and_conditions:
      '<ol><li>Paspor berlaku paling sedikit tujuh bulan.</li><li>Pembatalan mengikuti ketentuan agen perjalanan.</li></ol>',
  };
}

export function hotelRecord(assets: string, id: number) {
  const hotel = HOTELS.find((one) => one.id === id);
  // An unknown id gives undefined, and the caller decides what that means.
  return (
    hotel && {
      ...hotel,
      galleries: [1, 2, 3].map((index) => {
        // The city is read from the address text, so a hotel in Madinah must have that word in its
        // address.
        const view = hotel.address.includes('Madinah') ? 'madinah' : 'makkah';
        // The second of the three pictures shows the city and the others the hotel: hotel 61 has
        // hotel/62, makkah/63 and hotel/64.
        const image = `${assets}/umroh/${index === 2 ? view : 'hotel'}/${id + index}`;
        const description = `${hotel.name}, foto ${index}`;
        return {
          _id: `${id}-${index}`,
          hotel_id: id,
          description,
          sm_image: image,
          med_image: image,
          big_image: image,
        };
      }),
      facilities_included: '<ul><li>Wi-Fi</li><li>Sarapan</li></ul>',
      facilities_excluded: '<ul><li>Binatu</li></ul>',
    }
  );
}

/** The middle of a longer trip is free for worship. */
function itinerary(days: number) {
  return Array.from({ length: days }, (_, index) => {
    // Counts the days left after this one, so the last day has 0.
    const fromEnd = days - 1 - index;
    // The last three days are matched from the end and the others from the start, stopping at
    // index 5. Nine days use each entry once; with twelve, days 6 to 9 all show the free day in
    // Makkah, and days 10 to 12 close the trip.
    const [title = '', description = ''] =
      (fromEnd < 3 ? DAYS[DAYS.length - 1 - fromEnd] : DAYS[Math.min(index, 5)]) ?? [];
    return { day: index + 1, title, description: `<p>${description}</p>` };
  });
}
