/*
 * Describes the hajj products and the limits of what is offered. The product list holds the down
 * payments and terms a customer may choose from, and installmentOf turns such a choice into a
 * monthly amount. The three served checks build on each other from city to village, so a place is
 * refused as soon as the area around it is. The remaining lists feed the choices of the form.
 */
import type { City, SubDistrict, Village } from '../reference/regions.ts';

export interface Product {
  id: number;
  title: string;
  total_amount: number;
  down_payments: number[];
  terms: number[];
  disclaimer: string;
  phone: string;
  email: string;
}

const contact = { phone: '021 5557788', email: 'haji@qirana.example' };

export const products: Product[] = [
  {
    id: 4001,
    title: 'Porsi Haji Reguler',
    total_amount: 25_000_000,
    down_payments: [0, 2_500_000, 5_000_000],
    terms: [12, 24, 36],
    disclaimer: '<p>Calon jemaah mendaftar porsi haji di wilayah sesuai KTP.</p>',
    ...contact,
  },
  {
    id: 4002,
    title: 'Porsi Haji Khusus',
    total_amount: 60_000_000,
    down_payments: [6_000_000, 12_000_000],
    terms: [12, 24, 36, 48],
    disclaimer: '<p>Uang muka dibayarkan setelah pengajuan disetujui.</p>',
    phone: contact.phone,
    email: '',
  },
  {
    id: 4003,
    title: 'Talangan Porsi Satu Kali Bayar',
    total_amount: 25_000_000,
    down_payments: [0],
    terms: [1],
    disclaimer: '',
    phone: '',
    email: '',
  },
];

/** Percent a year on what remains after the down payment; a product of one month has no installments. */
const MARGIN = 9;

export function installmentOf({ total_amount: total }: Product, downPayment: number, term: number): number {
  // Also keeps a term of 0 away from the division below.
  if (term <= 1) return 0;
  // Adds the margin for the whole term at once, then rounds up to the next hundred. For 25,000,000
  // with 5,000,000 down over 24 months: 20,000,000 * 1.18 / 24 = 983,333.33, which becomes
  // 983,400.
  return Math.ceil(((total - downPayment) * (1 + (MARGIN * term) / 1200)) / term / 100) * 100;
}

/** Where the bank behind the product has no branch. */
const UNSERVED = ['Aceh', 'Nusa Tenggara Barat'];

export const isServed = (city: City) => !UNSERVED.includes(city.province.name);
export const isSubDistrictServed = ({ name, city }: SubDistrict) => isServed(city) && name !== 'Pancoran';
export const isVillageServed = ({ name, sub_district: subDistrict }: Village) =>
  isSubDistrictServed(subDistrict) && name !== 'Menteng Dalam';

export const serviceYears = ['Kurang dari 1 tahun', '1 - 2 tahun', '3 - 5 tahun', 'Lebih dari 5 tahun'].map(
  (label, index) => ({ id: index + 1, label }),
);

/**
 * The codes are strings because of their leading zero. The ids follow the position, so a row put
 * in between renumbers those after it.
 */
export const areaCodes = (
  [
    ['021', 'Jakarta'],
    ['022', 'Bandung'],
    ['024', 'Semarang'],
    ['0251', 'Bogor'],
    ['0271', 'Surakarta'],
    ['0274', 'Yogyakarta'],
    ['031', 'Surabaya'],
    ['0341', 'Malang'],
    ['0411', 'Makassar'],
  ] as const
).map(([code, area], index) => ({ id: index + 1, code, area }));
