/*
 * Makes up a fixed crowd of 32 faces, 16 women and then 16 men, with ids from 301.
 */
import type { Face } from './model.ts';

const WOMEN = 'Aisyah Nadia Putri Fitri Ratna Yulia Intan Wulan Rina Sari Laila Hana Dian Tika Mega Salma'.split(' ');
const MEN = 'Ahmad Bayu Dimas Eko Farhan Galih Hendra Ilham Irfan Jefri Krisna Lukman Naufal Panji Reza Yusuf'.split(
  ' ',
);
const FAMILIES = 'Hidayat Permana Wibowo Nasution Siregar Kurniawan Maulana Handayani Suryadi Firmansyah Rahman'.split(
  ' ',
);

/**
 * Fitri, at index 3, gets id 304, family name 9 (Firmansyah) and the username "fitri4"; as 304
 * divides by 4, she has no picture.
 */
const face = (name: string, id: number, gender: number): Face => ({
  id,
  name,
  username: `${name.split(' ')[0]?.toLowerCase()}${id % 100}`,
  gender,
  picture: id % 4 ? 'drawn' : null,
});

/** The many who fund and comment beside the people who can sign in. */
export const backers: readonly Face[] = [...WOMEN, ...MEN].map((first, index) =>
  face(`${first} ${FAMILIES[(index * 3) % FAMILIES.length]}`, 301 + index, index < WOMEN.length ? 1 : 0),
);
