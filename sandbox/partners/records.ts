/*
 * Turns a partner's few seeded facts into the full record that is sent out, and names its pictures
 * in the sizes a screen may ask for. Contacts, papers and figures are derived from the id, the
 * username and the number of branches, so the same partner gives the same record each time.
 */
import type { View } from '../core/env.ts';
import { money } from '../core/values.ts';
import type { Partner } from './seeds.ts';

export function partnerRecord({ assets }: View, partner: Partner) {
  // Three branches give assets of Rp12 miliar and a capital of 2,250,000,000. Id 701 gives the
  // phone 021 5550701 and house number 11; ids up to 690 would give a house number below 1.
  const { id, username, name, type, city, rating, since, branches } = partner;
  const email = `halo@${username}.example`;
  const phone = `021 5550${id}`;
  return {
    id,
    name,
    type,
    rating,
    city,
    user: {
      id: id + 100,
      username,
      name,
      email,
      mobile: phone,
      status: 'active',
      picture_file: `${assets}/partners/${id}/logo`,
    },
    ...covers(`${assets}/partners/${id}/cover`),
    created_at: `${since} 09:00:00`,
    operated_since: since,
    about: `<p>${name} berdiri sejak ${since.slice(0, 4)} di ${city.name} dan mendampingi anggotanya dengan pembiayaan
      syariah, pelatihan, dan akses pasar.</p><p>Setiap pengajuan disurvei langsung oleh petugas lapangan dan dilaporkan
      perkembangannya secara berkala.</p>`,
    address: `Jl. Merdeka No. ${id - 690}, ${city.name}, ${city.province.name}`,
    phone,
    email,
    website: `https://${username}.example`,
    pic: 'Hendra Wijaya',
    total_branches: branches,
    total_assets: `Rp${branches * 4} miliar`,
    ...money('capital', branches * 750_000_000),
    ...money('npf', branches * 4_500_000),
    ...money('roa', branches * 21_000_000),
    license: `SK-${id}/KUKM/${since.slice(0, 4)}`,
    deed: `Akta No. ${id % 100} / ${since.slice(0, 4)}`,
    tax_number: `0${id}4567${id % 10}012000`,
  };
}

/** Three sizes of one drawing; a drawing needs no more than one file. */
export const covers = (address: string | null) => ({ big_cover: address, med_cover: address, sm_cover: address });
export const images = (address: string | null) => ({ big_image: address, med_image: address, sm_image: address });
