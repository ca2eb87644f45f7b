/*
 * Holds the fixed choices that forms and filters offer, as plain arrays built once on loading.
 * Most ids are not written down but follow from an item's place in its list, so order is part of
 * the data: new items belong at the end, since one put in the middle would renumber those after
 * it. Incomes and professions carry their ids explicitly.
 */
import { money } from '../core/values.ts';

export interface Entry {
  id: number;
  name: string;
}

/**
 * Numbers the names upwards from `first`: `entries(1, 'SD', 'SMP')` gives SD id 1 and SMP id 2.
 */
const entries = (first: number, ...names: string[]): Entry[] =>
  names.map((name, index) => ({ id: first + index, name }));

export const educations = entries(1, 'SD', 'SMP', 'SMA / SMK', 'D3', 'S1', 'S2', 'S3', 'Lainnya');
export const religions = entries(1, 'Islam', 'Kristen', 'Katolik', 'Hindu', 'Buddha', 'Konghucu', 'Lainnya');
export const jobSectors = entries(
  1,
  'Pertanian, Perikanan & Peternakan',
  'Perdagangan',
  'Konstruksi',
  'Pendidikan',
  'Kesehatan',
  'Teknologi Informasi',
  'Transportasi & Logistik',
  'Jasa Keuangan',
  'Makanan & Minuman',
  'Lainnya',
);
export const financialSources = entries(1, 'Gaji', 'Hasil Usaha', 'Hasil Investasi', 'Warisan', 'Orang Tua / Pasangan');
/** A bound of 0 is none. */
const income = (id: number, name: string, min: number, max: number) => ({
  id,
  name,
  ...money('min', min),
  ...money('max', max),
});

/**
 * The first range has no lower bound and the last no upper one, each marked by 0. Code that
 * compares amounts has to treat that 0 as open, or nothing would fit the last range.
 */
export const incomes = [
  income(1, 'Di bawah Rp5.000.000', 0, 5_000_000),
  income(2, 'Rp5.000.000 - Rp10.000.000', 5_000_000, 10_000_000),
  income(3, 'Rp10.000.001 - Rp25.000.000', 10_000_001, 25_000_000),
  income(4, 'Rp25.000.001 - Rp50.000.000', 25_000_001, 50_000_000),
  income(5, 'Di atas Rp50.000.000', 50_000_000, 0),
];
export const relationships = entries(1, 'Suami', 'Istri', 'Ayah', 'Ibu', 'Anak', 'Saudara Kandung', 'Lainnya');
export const positions = entries(1, 'Staf', 'Supervisor', 'Manajer', 'Direktur', 'Pemilik');
export const withdrawReasons = [
  'Kebutuhan pribadi',
  'Kebutuhan usaha',
  'Biaya pendidikan',
  'Biaya kesehatan',
  'Lainnya',
].map((text, index) => ({ id: index + 1, text }));

export type Profession = Entry & { institution: boolean; sector: boolean; title: string; tax_required: boolean };

/**
 * The three flags are told apart by position alone, in the order institution, sector, tax;
 * swapping two of them still compiles. `title` repeats the name.
 */
const profession = (id: number, name: string, institution: boolean, sector: boolean, tax: boolean): Profession => ({
  id,
  name,
  title: name,
  institution,
  sector,
  tax_required: tax,
});

export const professions = [
  profession(1, 'Swasta', true, true, true),
  profession(2, 'PNS', true, false, true),
  profession(3, 'Wiraswasta', false, true, true),
  profession(4, 'Guru / Dosen', true, false, true),
  profession(5, 'Dokter / Tenaga Kesehatan', true, false, true),
  profession(6, 'Ibu Rumah Tangga', false, false, false),
  profession(7, 'Pelajar / Mahasiswa', false, false, false),
  profession(8, 'Pensiunan', false, false, false),
];

export const banks = entries(
  1,
  'Bank BNI',
  'Bank BRI',
  'Bank Mandiri',
  'Bank BCA',
  'Bank Syariah Indonesia',
  'Bank Muamalat',
  'Bank CIMB Niaga',
  'Bank Danamon',
  'Bank Permata',
  'Bank BTN',
  'Bank Mega Syariah',
  'Bank BTPN Syariah',
  'Bank Jago',
  'Bank BJB',
  'Bank DKI',
  'Bank Jateng',
  'Bank Jatim',
  'Bank OCBC',
);

/**
 * These names also select the drawing in pictures/motifs.ts, so a new spelling here needs the same
 * one there.
 */
export const sectors = entries(
  1,
  'Pertanian',
  'Peternakan',
  'Perikanan',
  'Perdagangan',
  'Kuliner',
  'Fesyen',
  'Kerajinan',
  'Konstruksi',
  'Kesehatan',
  'Pendidikan',
  'Sosial',
  'Energi & Air',
);
export const collaterals = entries(
  1,
  'BPKB Kendaraan',
  'Sertifikat Tanah',
  'Invoice',
  'Persediaan Barang',
  'Tanpa Jaminan',
);
export const contracts = entries(1, 'Murabahah', 'Mudharabah', 'Musyarakah', 'Ijarah', 'Wakalah bil Ujrah', 'Wakaf');

export interface Grade {
  id: number;
  code: string;
  name: string;
  level: number;
  description: string;
}

/**
 * The number is how many grades a letter is split into.
 */
const RISKS = [
  ['A', 'Risiko sangat rendah', 3],
  ['B', 'Risiko rendah', 3],
  ['C', 'Risiko sedang', 2],
  ['D', 'Risiko tinggi', 1],
] as const;

/**
 * Unfolds the letters into A1, A2, A3, B1 and so on to D1, nine in all. Id and level are counted
 * across letters after the flattening, so a higher level means a higher risk: C1 follows six
 * grades and gets 7.
 */
export const scoringGrades: Grade[] = RISKS.flatMap(([letter, risk, steps]) =>
  Array.from({ length: steps }, (_, step) => ({ code: `${letter}${step + 1}`, risk })),
).map(({ code, risk }, index) => ({
  id: index + 1,
  code,
  name: risk,
  level: index + 1,
  description: `${risk} (${code})`,
}));

const countries: [string, string][] = [
  ['62', 'Indonesia'],
  ['60', 'Malaysia'],
  ['65', 'Singapura'],
  ['673', 'Brunei Darussalam'],
  ['966', 'Arab Saudi'],
  ['971', 'Uni Emirat Arab'],
  ['852', 'Hong Kong'],
  ['886', 'Taiwan'],
  ['81', 'Jepang'],
  ['61', 'Australia'],
];

/**
 * Codes stay text, while the country's id is its place in the list: Malaysia has code 60 and
 * `country_id` 2.
 */
export const phoneCodes = countries.map(([code, name], index) => ({
  id: index + 1,
  code,
  country_id: index + 1,
  country: { id: index + 1, name },
}));

export const templateReviews = [
  'Semoga usahanya lancar dan berkah!',
  'Terima kasih atas laporan perkembangannya.',
  'Barakallah, senang bisa ikut mendanai.',
  'Semoga bermanfaat bagi banyak orang.',
].map((text, index) => ({ id: index + 1, text }));

/** The smallest amounts, in rupiah. */
export const settings = { minimal_withdraw_amount: 50_000, minimum_order_amount: 10_000 };
