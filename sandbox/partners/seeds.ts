/*
 * Builds the fixed list of partner institutions once, when the module loads, and looks them up by
 * username. The list joins twelve hand-written entries to twenty generated ones, and both go
 * through the same helper, which turns a type name into its number and a city name into a record
 * from the reference data. The result has a fixed order and no randomness, so ids and usernames
 * are the same in each run.
 */
import { cityNamed, type City } from '../reference/regions.ts';

export interface Partner {
  id: number;
  username: string;
  name: string;
  /** 10 is a cooperative, 20 a community, 30 a waqf institution. */
  type: number;
  city: City;
  rating: number;
  since: string;
  branches: number;
}

export const PARTNER_TYPES = { COOPERATIVE: 10, COMMUNITY: 20, WAQF_INSTITUTION: 30 };

const partner = (
  id: number,
  username: string,
  name: string,
  type: keyof typeof PARTNER_TYPES,
  city: string,
  [rating, since, branches]: [number, string, number],
): Partner => ({ id, username, name, type: PARTNER_TYPES[type], city: cityNamed(city), rating, since, branches });

const KNOWN = [
  partner(701, 'tanimaju', 'Koperasi Tani Maju Dieng', 'COOPERATIVE', 'Kab. Wonosobo', [4.5, '2011-03-01', 3]),
  partner(702, 'niagasolo', 'KSPPS Niaga Amanah Solo', 'COOPERATIVE', 'Kota Surakarta', [5, '2004-08-17', 12]),
  partner(703, 'ternakpriangan', 'Koperasi Ternak Priangan', 'COOPERATIVE', 'Kab. Cianjur', [4, '2009-01-12', 4]),
  partner(704, 'nelayantimur', 'Koperasi Nelayan Pesisir Timur', 'COOPERATIVE', 'Kab. Banyuwangi', [
    3.5,
    '2013-06-05',
    2,
  ]),
  partner(705, 'umkmberkah', 'KSPPS UMKM Berkah Bersama', 'COOPERATIVE', 'Kota Surabaya', [4.5, '2007-10-28', 9]),
  partner(706, 'karyadepok', 'Koperasi Karya Warga Depok', 'COOPERATIVE', 'Kota Depok', [4, '2015-02-20', 2]),
  partner(707, 'ibuwirausaha', 'Komunitas Ibu Wirausaha', 'COMMUNITY', 'Kota Yogyakarta', [4.5, '2016-04-21', 5]),
  partner(708, 'petanimuda', 'Komunitas Petani Muda Malang', 'COMMUNITY', 'Kota Malang', [4, '2018-09-24', 1]),
  partner(709, 'perajinlombok', 'Komunitas Perajin Lombok', 'COMMUNITY', 'Kab. Lombok Tengah', [3.5, '2014-12-17', 1]),
  partner(710, 'cahayawakaf', 'Lembaga Wakaf Cahaya Umat', 'WAQF_INSTITUTION', 'Jakarta Selatan', [5, '2002-05-09', 7]),
  partner(711, 'wakafmakassar', 'Yayasan Wakaf Insan Makassar', 'WAQF_INSTITUTION', 'Kota Makassar', [
    4.5,
    '2010-07-30',
    3,
  ]),
  partner(712, 'airkehidupan', 'Lembaga Wakaf Air Kehidupan', 'WAQF_INSTITUTION', 'Kab. Bantul', [4, '2017-11-10', 2]),
];

/** More cooperatives than a page of the list holds. */
const FURTHER = ['Amanah', 'Barokah', 'Mandiri Sejahtera', 'Sumber Rezeki', 'Tunas Harapan'].flatMap((name, first) =>
  ['Kota Bandung', 'Kota Semarang', 'Kota Malang', 'Kab. Bantul'].map((city, second) => {
    // The two indexes count like digits, four cities to a name, so ids run from 713 to 732 without
    // gaps. Name 2 (Mandiri Sejahtera) in city 1 (Kota Semarang) gets 713 + 8 + 1 = 722, the
    // username "mandirisemarang", the date 2011-05-12, a rating of 4.5 and 3 branches. A fifth
    // city would need a larger factor than 4, or ids would repeat.
    const id = 713 + 4 * first + second;
    // Takes the second word, so a city needs a prefix such as "Kota", and a longer name would be
    // cut to its first part.
    const place = city.split(' ')[1]!;
    const username = `${name.split(' ')[0]}${place}`.toLowerCase();
    const since = `${2006 + second * 3 + first}-05-${10 + first}`;
    return partner(id, username, `Koperasi ${name} ${place}`, 'COOPERATIVE', city, [
      3.5 + (id % 4) / 2,
      since,
      1 + first,
    ]);
  }),
);

export const partners: readonly Partner[] = [...KNOWN, ...FURTHER];

/**
 * The match is exact, including case, and a wrong name throws instead of giving undefined.
 */
export function partnerNamed(username: string): Partner {
  const found = partners.find((one) => one.username === username);
  if (!found) throw new Error(`No partner is called "${username}"`);
  return found;
}
