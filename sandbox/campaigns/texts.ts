/*
 * Holds the Indonesian texts of the sandbox and puts together those that depend on a campaign.
 * Descriptions and updates are HTML fragments filled with the campaign's own title, city, partner
 * and sector, and the display settings decide how much of them there is. The same campaign gives
 * the same texts each time, as nothing here is drawn by chance.
 */
import type { Campaign } from './model.ts';

/**
 * Keyed by the exact name of the sector. Each text continues a sentence that ends in "untuk", so
 * it has to start with a verb and carry no full stop.
 */
const USES: Record<string, string> = {
  Pertanian: 'membeli bibit, pupuk organik, dan sewa alat olah tanah agar panen musim ini tepat waktu',
  Peternakan: 'membeli ternak, pakan, dan obat-obatan serta memperbaiki kandang',
  Perikanan: 'menambah jaring, benih, dan es balok supaya tangkapan sampai ke pembeli dalam keadaan segar',
  Perdagangan: 'menambah stok barang menjelang musim ramai dan memperluas jangkauan penjualan',
  Kuliner: 'membeli bahan baku dan peralatan dapur yang lebih hemat tenaga',
  Fesyen: 'membeli kain dan benang serta menambah penjahit untuk memenuhi pesanan yang sudah masuk',
  Kerajinan: 'membeli bahan baku pilihan dan melatih perajin muda di sekitar sanggar',
  Konstruksi: 'membeli material dan membayar tukang setempat sampai bangunan siap dipakai',
  Kesehatan: 'melengkapi alat dan obat supaya warga sekitar tidak perlu berobat jauh',
  Pendidikan: 'menyediakan sarana belajar yang layak bagi anak-anak dan pengajarnya',
  Sosial: 'menyalurkan bantuan langsung kepada penerima yang sudah didata bersama pengurus setempat',
  'Energi & Air': 'memasang sumber energi dan air bersih yang dirawat sendiri oleh warga',
};

export function descriptionOf({ title, kind, sector, city, partner, display }: Campaign): string {
  if (display.description === 'none') return '';
  if (display.description === 'brief') return `<p>${title} menambah kursi dan mesin kopi.</p>`;
  // A sector without an entry gets a general purpose, so the sentence stays whole.
  const use = USES[sector.name] ?? 'mengembangkan usaha';
  const closing =
    kind === 'financing'
      ? 'Usaha ini sudah berjalan lebih dari dua tahun dan disurvei langsung oleh petugas mitra. Angsuran dibayar dari hasil penjualan.'
      : 'Setiap rupiah dilaporkan secara terbuka lewat kabar perkembangan program ini.';
  return `<p><strong>${title}</strong> di ${city.name} membutuhkan dana untuk ${use}.</p><p>${closing} Program didampingi oleh ${partner.name}.</p>`;
}

export interface Update {
  title: string;
  /**
   * An HTML fragment, unlike the title, which is plain text.
   */
  content: string;
  /** How far between opening and today it was written. */
  when: number;
}

/** Oldest first. */
export function updatesOf({ kind, status, sector, partner, display }: Campaign): Update[] {
  // These are the statuses in which the money has gone out; only then do the last two updates,
  // which speak of funds received and work under way, make sense.
  const handedOut = ['disbursed', 'done', 'defaulted'].includes(status);
  const updates: Update[] = [
    {
      title: 'Survei lapangan selesai',
      content: `<p>Petugas ${partner.name} sudah mengunjungi lokasi dan memeriksa kelengkapan dokumen.</p>`,
      when: 0.1,
    },
    {
      title: kind === 'financing' ? 'Pesanan mulai berdatangan' : 'Terima kasih, para dermawan',
      content: `<p>Minggu ini persiapan sudah berjalan. Dana akan dipakai untuk ${USES[sector.name]}.</p>`,
      when: 0.35,
    },
    {
      title: 'Dana sudah diterima',
      content: '<p>Alhamdulillah, dana sudah diterima dan langsung dibelanjakan sesuai rencana.</p>',
      when: 0.6,
    },
    {
      title: 'Kabar dari lapangan',
      content: '<p>Kegiatan berjalan lancar. Foto-foto terbaru dapat dilihat di galeri.</p>',
      when: 0.9,
    },
  ];
  const written = status === 'pending' ? [] : handedOut ? updates : updates.slice(0, 2);
  // A number in the display settings wins over the status, and 0 counts as a number: it leaves no
  // updates at all.
  const count = display.updates ?? written.length;
  // Fills up with weekly reports when more are wanted than written. Their times are 0.9, 0.95,
  // about 0.967 and so on, which come ever closer to today without reaching it, so the list stays
  // oldest first. Pushing is harmless to other calls because the array is built anew each time.
  for (let week = 1; written.length < count; week += 1)
    written.push({
      title: `Laporan minggu ke-${week}`,
      content: `<p>Pekerjaan minggu ke-${week} selesai sesuai rencana.</p>`,
      when: 1 - 0.1 / week,
    });
  // Cuts from the end when fewer are wanted, so the oldest updates remain.
  return written.slice(0, count);
}

export const COMMENTS = [
  'Semoga usahanya lancar dan berkah!',
  'Barakallah, laporannya rapi. Ditunggu kabar selanjutnya.',
  'Sudah ikut yang musim lalu dan angsurannya selalu tepat waktu.',
  'Bangga bisa mendukung usaha di kampung halaman sendiri.',
  'Semoga panennya melimpah, Pak.',
  'Produknya sudah saya coba, enak sekali.',
];

/** What the banners of the home page lead to. */
export const ARTICLES = [
  {
    id: 1,
    title: 'Danai usaha kecil, tumbuh bersama',
    subject: 'Perdagangan',
    text: 'Mulai dari Rp100.000 kamu sudah bisa ikut mendanai warung, kebun, dan bengkel di sekitarmu.',
  },
  {
    id: 2,
    title: 'Wakaf sumur untuk desa kering',
    subject: 'Energi & Air',
    text: 'Satu sumur bor mengairi ratusan keluarga selama puluhan tahun. Pahalanya terus mengalir.',
  },
  {
    id: 3,
    title: 'Kenali akad sebelum mendanai',
    subject: 'Pendidikan',
    text: 'Murabahah, mudharabah, musyarakah, dan ijarah: apa bedanya dan kapan dipakai?',
  },
];
