import { LEVELS, type Level, type RegionCascade } from '../region-cascade/region-cascade';

export const LABELS: Record<Level, string> = {
  province: 'Provinsi',
  city: 'Kota',
  sub_district: 'Kecamatan',
  village: 'Kelurahan',
  postal_code: 'Kode Pos',
};

/** What must be picked before the level can be. */
export function hintFor(level: Level, cascade: RegionCascade): string | null {
  const above = LEVELS[LEVELS.indexOf(level) - 1];
  if (!above) return null;
  const isMissing = !cascade.region(above);
  if (level === 'city' && cascade.options.picksProduct) {
    return isMissing || !cascade.options.product()
      ? 'Pilih provinsi dan produk pembiayaan terlebih dahulu sebelum memilih kota'
      : null;
  }
  const [own, other] = [LABELS[level].toLowerCase(), LABELS[above].toLowerCase()];
  if (isMissing) return `Pilih ${other} terlebih dahulu sebelum memilih ${own}`;
  if (cascade.isServed(above) !== false) return null;
  return `Pilih ${above === 'village' ? 'Kelurahan' : other} yang tersedia untuk mengajukan pembiayaan`;
}
