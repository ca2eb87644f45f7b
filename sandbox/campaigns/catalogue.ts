/*
 * Holds the sandbox's sample campaigns as text tables: financings, then waqf and donation
 * programs, with fields parted by | and an empty field still keeping its bar. DISPLAYS adds page
 * details to a few of them and finds them by title, so a title changed in a table must change
 * there too. Rows agree within themselves: a going campaign has sold fewer units than it offers, a
 * funded, disbursed or done one exactly as many. The first financing offers 400 units of 500000,
 * which is 200 million, and has sold 150, or 75 million; it has 12 days left, and siti holds 4
 * units.
 */
import type { Display } from './model.ts';

/**
 * One campaign a line: title | partner | sector | city | price of a unit | units | sold units | status | when |
 * months | rates | grade | repayment | how it pays | lenders with their units.
 *
 * "When" counts days to the end of a running campaign, months since the money was handed out, and days since
 * anything else. Repayment: "cicil" monthly, "bagi" profit monthly and principal at the end, "tunda" principal after
 * two months, "akhir" everything at the end.
 */
export const FINANCINGS = `
Tanam Kentang Dieng Musim Kedua | tanimaju | Pertanian | Kab. Wonosobo | 500000 | 400 | 150 | going | 12 | 8 | 10-12.5 | A2 | tunda | | siti 4
Modal Warung Sembako Bu Narti | niagasolo | Perdagangan | Kota Surakarta | 100000 | 45 | 20 | going | 5 | 6 | 12 | B1 | cicil | |
Penggemukan Sapi Kurban Cianjur | ternakpriangan | Peternakan | Kab. Cianjur | 1000000 | 250 | 198 | going | 9 | 10 | 13-15 | B2 | akhir | |
Ekspor Kopi Arabika Gayo | niagasolo | Perdagangan | Kota Banda Aceh | 1000000 | 180 | 96 | going | 20 | 6 | 11-13 | A3 | cicil | | maya 3
Perahu dan Jaring Nelayan Banyuwangi | nelayantimur | Perikanan | Kab. Banyuwangi | 500000 | 160 | 61 | going | 14 | 12 | 10-12.345 | B1 | cicil | |
Produksi Mukena Bordir Garut | ibuwirausaha | Fesyen | Kab. Garut | 250000 | 120 | 118 | going | 0 | 4 | 9-11 | A2 | cicil | | siti 2
Katering Sekolah Dapur Ibu Sari | karyadepok | Kuliner | Kota Depok | 100000 | 80 | 33 | going | 3 | 5 | 12 | B1 | cicil | |
Budidaya Udang Vaname Tambak Rakyat | nelayantimur | Perikanan | Kab. Gowa | 1000000 | 300 | 141 | going | 15 | 9 | 14-16 | C1 | akhir | |
Renovasi Kos Mahasiswa Condongcatur agar Hemat Listrik, Tahan Gempa, dan Aman bagi Penghuni Perempuan | umkmberkah | Konstruksi | Kab. Sleman | 500000 | 500 | 210 | going | 25 | 12 | 11 | B2 | bagi | |
Mesin Jahit Konveksi Tembalang | ibuwirausaha | Fesyen | Kota Semarang | 200000 | 110 | 45 | going | 7 | 8 | 12-13 | B3 | cicil | |
Kedai Kopi Lereng Merapi | ibuwirausaha | Kuliner | Kab. Sleman | 100000 | 95 | 12 | going | 28 | 6 | 12 | B1 | cicil | |
Anyaman Rotan Lombok untuk Ekspor | perajinlombok | Kerajinan | Kab. Lombok Tengah | 250000 | 200 | 171 | going | 2 | 6 | 10-12 | A3 | cicil | |
Klinik Bersalin Bidan Ratna | umkmberkah | Kesehatan | Kota Malang | 1000000 | 150 | 66 | going | 18 | 12 | 10 | A1 | bagi | |
Panel Surya untuk Gudang Pendingin Ikan | nelayantimur | Energi & Air | Kab. Banyuwangi | 500000 | 240 | 80 | going | 30 | 12 | 9-10 | A2 | cicil | |
Bengkel Motor Pak Darto | umkmberkah | Perdagangan | Kota Surabaya | 100000 | 40 | 8 | going | 6 | 4 | 13 | C2 | cicil | |
Rumah Kaca Stroberi Ciwidey | petanimuda | Pertanian | Kota Bandung | 500000 | 90 | 0 | pending | 4 | 8 | 11-12 | B1 | cicil | |
Tanam Bawang Merah Musim Kemarau | tanimaju | Pertanian | Kab. Wonosobo | 500000 | 120 | 120 | funded | 2 | 5 | 12-14 | B1 | akhir | | siti 3
Stok Kain Batik Laweyan | niagasolo | Fesyen | Kota Surakarta | 250000 | 160 | 160 | funded | 1 | 4 | 10 | A2 | cicil | | maya 4
Alat Panggang Roti Kampung | karyadepok | Kuliner | Kota Depok | 100000 | 60 | 60 | funded | 3 | 6 | 12 | B2 | cicil | |
Kandang Ayam Petelur Modern | ternakpriangan | Peternakan | Kab. Cianjur | 1000000 | 140 | 140 | disbursing | 5 | 10 | 12-14 | B1 | cicil | | siti 2
Armada Pikap Sayur Segar | petanimuda | Perdagangan | Kota Malang | 500000 | 200 | 200 | disbursing | 6 | 12 | 11 | A3 | cicil | |
Panen Raya Padi Organik | tanimaju | Pertanian | Kab. Wonosobo | 500000 | 180 | 180 | disbursed | 5 | 12 | 12 | A2 | cicil | lancar | siti 6, maya 2
Toko Bangunan Maju Jaya | niagasolo | Perdagangan | Kota Surakarta | 1000000 | 120 | 120 | disbursed | 3 | 10 | 11 | A3 | cicil | lancar | siti 3
Sapi Perah Lembang | ternakpriangan | Peternakan | Kota Bandung | 1000000 | 160 | 160 | disbursed | 7 | 12 | 12-14 | B1 | tunda | telat | siti 2
Keripik Singkong Ibu Yati | ibuwirausaha | Kuliner | Kota Yogyakarta | 100000 | 90 | 90 | disbursed | 4 | 6 | 12 | B1 | cicil | sebagian | siti 10
Tenun Ikat Sukarara | perajinlombok | Kerajinan | Kab. Lombok Tengah | 250000 | 140 | 140 | disbursed | 2 | 8 | 10 | A3 | cicil | cepat | siti 4
Budidaya Lele Bioflok | petanimuda | Perikanan | Kota Malang | 200000 | 100 | 100 | disbursed | 6 | 10 | 13 | B3 | cicil | lancar | siti 5
Apotek Sehat Tebet | karyadepok | Kesehatan | Jakarta Selatan | 500000 | 260 | 260 | disbursed | 8 | 12 | 10 | A1 | bagi | lancar | siti 4
Seragam Sekolah Tahun Ajaran Baru | ibuwirausaha | Fesyen | Kota Semarang | 250000 | 80 | 80 | disbursed | 1 | 4 | 11 | A2 | cicil | lancar | siti 2
Truk Pendingin Ikan Segar | nelayantimur | Perikanan | Kab. Banyuwangi | 1000000 | 220 | 220 | disbursed | 9 | 18 | 12-15 | B2 | cicil | telat | siti 1
Kebun Jamur Tiram Sleman | petanimuda | Pertanian | Kab. Sleman | 100000 | 120 | 120 | disbursed | 3 | 6 | 12 | B1 | cicil | lancar | siti 8
Percetakan Buku Pelajaran | umkmberkah | Pendidikan | Kota Surabaya | 500000 | 110 | 110 | disbursed | 10 | 12 | 11 | A2 | cicil | lancar | siti 3
Kursus Menjahit Ibu Rumah Tangga | ibuwirausaha | Pendidikan | Kota Yogyakarta | 200000 | 70 | 70 | disbursed | 2 | 8 | 10 | A3 | bagi | lancar | maya 5
Jagung Manis Lahan Tidur | petanimuda | Pertanian | Kota Malang | 250000 | 100 | 100 | done | 2 | 5 | 12 | B1 | akhir | lancar | siti 4
Grosir Kerudung Tanah Abang | niagasolo | Fesyen | Jakarta Pusat | 500000 | 150 | 150 | done | 4 | 6 | 12 | A3 | cicil | lancar | siti 5
Domba Garut Siap Kurban | ternakpriangan | Peternakan | Kab. Garut | 500000 | 130 | 130 | done | 6 | 8 | 14 | B2 | akhir | lancar | siti 2
Mebel Jati Rumah Tapak | umkmberkah | Kerajinan | Kota Surabaya | 1000000 | 90 | 90 | done | 9 | 10 | 11 | A2 | cicil | cepat | siti 1
Sambal Kemasan Go Digital | karyadepok | Kuliner | Kota Depok | 100000 | 50 | 50 | done | 1 | 3 | 12 | B1 | cicil | lancar |
Tambak Bandeng Pesisir | nelayantimur | Perikanan | Kab. Gowa | 500000 | 100 | 100 | defaulted | 11 | 8 | 15 | D1 | cicil | macet | siti 2
Warung Makan Terminal Lama | umkmberkah | Kuliner | Kota Surabaya | 100000 | 70 | 21 | canceled | 30 | 6 | 13 | C2 | cicil | | siti 3
Kios Pulsa Pasar Induk | niagasolo | Perdagangan | Jakarta Timur | 100000 | 45 | 16 | canceling | 2 | 4 | 13 | C1 | cicil | |
Ternak Kelinci Pedaging | ternakpriangan | Peternakan | Kota Bogor | 200000 | 60 | 25 | expired | 15 | 6 | 13 | C1 | cicil | |
`;

/**
 * One program a line: title, partner, sector, city, waqf or donation, price of a unit, units, sold
 * units, status, when, lenders. The kind takes the fifth place, where a financing has its price,
 * and there are no months, rates, grade or repayment, so a row cannot be moved between the tables
 * as it stands. The first row offers 3000 units of 50000, or 150 million, and has sold 1730, or
 * 86.5 million. A row without lenders still ends in a bar. The text opens and closes with a line
 * break, so splitting it by line gives an empty first and last entry.
 */
export const PROGRAMS = `
Sumur Bor untuk Desa Kering Gunungkidul | airkehidupan | Energi & Air | Kab. Bantul | waqf | 50000 | 3000 | 1730 | going | 21 | siti 4
Masjid Terapung Pulau Kecil | wakafmakassar | Sosial | Kota Makassar | waqf | 100000 | 4000 | 2210 | going | 45 |
Wakaf Al-Qur'an Braille | cahayawakaf | Pendidikan | Jakarta Selatan | waqf | 75000 | 800 | 664 | going | 8 |
Ruang Kelas Madrasah Tebet | cahayawakaf | Pendidikan | Jakarta Selatan | waqf | 100000 | 2500 | 900 | going | 33 |
Ambulans Gratis Warga Gowa | wakafmakassar | Kesehatan | Kab. Gowa | waqf | 50000 | 7000 | 7000 | funded | 3 |
Kebun Wakaf Produktif Bantul | airkehidupan | Pertanian | Kab. Bantul | waqf | 100000 | 1200 | 1200 | disbursed | 4 | siti 10
Perpustakaan Keliling Anak Nelayan | wakafmakassar | Pendidikan | Kota Makassar | waqf | 50000 | 900 | 900 | disbursed | 7 |
Mukena Bersih untuk 100 Musala | cahayawakaf | Sosial | Jakarta Timur | waqf | 25000 | 600 | 600 | done | 5 |
Beasiswa Anak Yatim Berprestasi | cahayawakaf | Pendidikan | Jakarta Selatan | donation | 20000 | 5000 | 2875 | going | 40 | siti 5
Paket Sembako Lansia Dhuafa | ibuwirausaha | Sosial | Kota Yogyakarta | donation | 25000 | 2000 | 1460 | going | 10 |
Bantu Petani Bangkit Pascabanjir | petanimuda | Pertanian | Kota Malang | donation | 10000 | 6000 | 3310 | going | 17 | maya 20
Operasi Katarak Gratis | wakafmakassar | Kesehatan | Kota Makassar | donation | 50000 | 1500 | 720 | going | 26 |
Kaki Palsu untuk Penyandang Disabilitas | cahayawakaf | Kesehatan | Kota Bogor | donation | 50000 | 800 | 800 | funded | 1 |
Air Bersih Pengungsi Pesisir | airkehidupan | Energi & Air | Kota Padang | donation | 20000 | 1500 | 1500 | disbursed | 2 |
Buku dan Tas Sekolah Pelosok | perajinlombok | Pendidikan | Kab. Lombok Tengah | donation | 25000 | 1000 | 1000 | done | 3 | siti 8
`;

/** Campaigns whose pages show more than the others', or less. */
export const DISPLAYS: Record<string, Partial<Display>> = {
  'Tanam Kentang Dieng Musim Kedua': { funders: 45, pictures: 24, updates: 12, comments: 23, video: true },
  'Kedai Kopi Lereng Merapi': { pictures: 1, updates: 0, comments: 0, description: 'brief' },
  'Bengkel Motor Pak Darto': { pictures: 0, updates: 1, comments: 0, description: 'none' },
  'Sumur Bor untuk Desa Kering Gunungkidul': { pictures: 12, updates: 5, comments: 11, video: true },
};
