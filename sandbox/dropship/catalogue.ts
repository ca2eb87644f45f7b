/**
 * One product a line: title | category | brand | stockist | drawing | price | percent off | stock at the start | gram |
 * what is special: "pre 3-7" is made to order in so many days, "sosial" is given away and isn't shipped, "1 foto" has
 * no gallery, "catatan" carries notes.
 */
export const PRODUCTS = `
Gamis Katun Jepang Motif Bunga Kecil untuk Harian | Fesyen | Aisha | bandung | dress | 189000 | 20 | 60 | 450 |
Kemeja Koko Lengan Pendek Bordir | Fesyen | Rahman | bandung | shirt | 145000 | 0 | 48 | 300 |
Kerudung Segi Empat Voal Premium | Fesyen | Aisha | bandung | scarf | 49000 | 15 | 140 | 120 |
Mukena Traveling Parasut dengan Tas | Fesyen | Aisha | solo | dress | 165000 | 0 | 35 | 400 | catatan
Batik Tulis Laweyan Lengan Panjang | Fesyen | Sekar Jagad | solo | shirt | 420000 | 0 | 0 | 350 | pre 7-14
Sarung Tenun Goyor | Fesyen | Sekar Jagad | solo | cloth | 230000 | 10 | 42 | 500 |
Kaus Anak Muslim "Aku Bisa Berdoa" | Fesyen | Rahman | bandung | shirt | 59000 | 0 | 90 | 150 |
Peci Rajut Hitam Polos | Fesyen | Rahman | solo | cap | 35000 | 0 | 75 | 80 |
Tas Anyaman Pandan Tali Kulit | Fesyen | Lereng | solo | bag | 175000 | 12.5 | 22 | 600 | catatan
Sandal Kulit Garut Pria | Fesyen | Lereng | bandung | shoe | 210000 | 0 | 26 | 700 |
Sambal Roa Botol 150 g | Makanan | Dapur Sari | depok | jar | 38000 | 0 | 160 | 260 |
Madu Hutan Murni 500 g | Makanan | Rimba | depok | jar | 125000 | 8 | 85 | 650 | catatan
Kurma Ajwa Kemasan Hadiah | Makanan | Rimba | depok | box | 149000 | 0 | 64 | 550 |
Kopi Arabika Gayo 250 g | Makanan | Rimba | depok | pouch | 79000 | 10 | 120 | 270 |
Keripik Tempe Daun Jeruk | Makanan | Dapur Sari | depok | pouch | 18000 | 0 | 210 | 180 |
Rendang Daging Siap Saji | Makanan | Dapur Sari | depok | box | 95000 | 0 | 58 | 300 |
Teh Melati Celup 50 Kantong | Makanan | Rimba | solo | box | 24000 | 0 | 95 | 120 |
Kue Kering Nastar Toples | Makanan | Dapur Sari | depok | jar | 85000 | 0 | 0 | 500 | pre 3-3
Abon Sapi Pedas 200 g | Makanan | Dapur Sari | depok | pouch | 62000 | 0 | 44 | 220 |
Gula Aren Semut Organik | Makanan | Rimba | solo | pouch | 32000 | 0 | 70 | 520 |
Serum Wajah Niacinamide | Kecantikan | Jelita | surabaya | bottle | 89000 | 25 | 130 | 90 |
Sabun Zaitun Batangan | Kecantikan | Jelita | surabaya | box | 27000 | 0 | 150 | 110 |
Pelembap Aloe Vera 100 ml | Kecantikan | Jelita | surabaya | tube | 55000 | 0 | 88 | 130 |
Minyak Habbatussauda 120 Kapsul | Kecantikan | Zahra | surabaya | bottle | 68000 | 0 | 60 | 150 | catatan
Parfum Tanpa Alkohol Oud | Kecantikan | Zahra | surabaya | bottle | 99000 | 10 | 46 | 120 |
Lipstik Matte Halal | Kecantikan | Jelita | surabaya | tube | 72000 | 0 | 0 | 40 |
Masker Rambut Kemiri | Kecantikan | Zahra | surabaya | jar | 48000 | 0 | 52 | 260 |
Tabir Surya SPF 50 | Kecantikan | Jelita | surabaya | tube | 79000 | 5 | 97 | 80 |
Lampu Meja Belajar LED | Rumah Tangga | Griya | surabaya | lamp | 119000 | 15 | 40 | 800 |
Set Cangkir Keramik Isi 4 | Rumah Tangga | Griya | solo | mug | 135000 | 0 | 30 | 1400 | catatan
Sprei Katun Ukuran 160 | Rumah Tangga | Griya | bandung | cloth | 225000 | 20 | 36 | 1300 |
Keranjang Rotan Serbaguna | Rumah Tangga | Lereng | solo | bag | 88000 | 0 | 25 | 900 |
Panci Enamel 24 cm | Rumah Tangga | Griya | surabaya | pot | 160000 | 0 | 18 | 1700 |
Handuk Mandi Serat Bambu | Rumah Tangga | Griya | bandung | cloth | 75000 | 0 | 66 | 450 |
Botol Minum Baja 750 ml | Rumah Tangga | Griya | surabaya | bottle | 98000 | 10 | 80 | 380 |
Jam Dinding Kayu Jati | Rumah Tangga | Lereng | solo | clock | 250000 | 0 | 0 | 1100 | pre 5-10
Sajadah Tebal Busa Empuk | Ibadah | Cahaya | solo | mat | 129000 | 10 | 72 | 1200 |
Al-Qur'an Terjemah dan Tajwid Warna A5 | Ibadah | Cahaya | bandung | book | 98000 | 0 | 110 | 900 |
Tasbih Kayu Kokka 33 Butir | Ibadah | Cahaya | solo | beads | 45000 | 0 | 64 | 60 |
Paket Perlengkapan Umroh Pria | Ibadah | Cahaya | bandung | bag | 385000 | 0 | 20 | 1900 | pre 2-5
Juz Amma Bergambar untuk Anak | Ibadah | Cahaya | bandung | book | 52000 | 0 | 85 | 350 |
Gantungan Mukena Kayu | Ibadah | Lereng | solo | cloth | 39000 | 0 | 34 | 200 |
Boneka Unta Peluk | Ibu & Anak | Kecil | surabaya | toy | 85000 | 0 | 42 | 300 |
Balok Susun Huruf Hijaiyah | Ibu & Anak | Kecil | surabaya | blocks | 110000 | 18 | 50 | 850 |
Gendongan Bayi Katun | Ibu & Anak | Kecil | bandung | cloth | 155000 | 0 | 28 | 400 |
Selimut Bayi Bambu | Ibu & Anak | Kecil | bandung | cloth | 92000 | 0 | 47 | 350 |
Popok Kain Bisa Cuci Isi 3 | Ibu & Anak | Kecil | depok | box | 118000 | 10 | 39 | 420 |
Minyak Telon Plus 100 ml | Ibu & Anak | Zahra | depok | bottle | 34000 | 0 | 125 | 140 |
Buku Kain Hewan | Ibu & Anak | Kecil | surabaya | book | 49000 | 0 | 58 | 160 |
Power Bank 10.000 mAh | Elektronik | Nyala | surabaya | phone | 169000 | 20 | 66 | 250 |
Earphone Kabel dengan Mikrofon | Elektronik | Nyala | surabaya | headset | 45000 | 0 | 100 | 60 |
Kipas Meja Isi Ulang | Elektronik | Nyala | surabaya | fan | 139000 | 0 | 33 | 900 |
Speaker Murottal 16 GB | Elektronik | Nyala | surabaya | speaker | 275000 | 10 | 24 | 600 | catatan
Lampu Darurat Tenaga Surya | Elektronik | Nyala | depok | lamp | 185000 | 0 | 19 | 750 |
Setrika Uap Genggam | Elektronik | Nyala | depok | pot | 320000 | 15 | 12 | 1000 |
Paket Sembako untuk Tetangga | Sosial | Qirana Peduli | depok | gift | 150000 | 0 | 400 | 0 | sosial
Nasi Kotak Jumat Berkah | Sosial | Qirana Peduli | depok | gift | 25000 | 0 | 900 | 0 | sosial
Wakaf Mushaf untuk Pesantren | Sosial | Qirana Peduli | bandung | book | 75000 | 0 | 500 | 0 | sosial
Alat Tulis untuk Anak Yatim | Sosial | Qirana Peduli | bandung | gift | 50000 | 0 | 350 | 0 | sosial, 1 foto
Mainan Kayu Mobil Pikap | Ibu & Anak | Kecil | solo | toy | 78000 | 0 | 31 | 480 | 1 foto
`;

/**
 * Pairs a category's name with the drawing that stands for it. The names are spelled exactly as in
 * the second column of PRODUCTS, and each category used there has its entry here, so a new one has
 * to be added in both places. The drawings come from the same set as the fifth column: "jar"
 * stands for Makanan and is also the picture of its honey. Take care with the order: the test
 * finds the dates of Makanan, the second entry, under category 82 and not under 81. With "as
 * const" the names and drawings stay literal types, and the list can't be changed by typed code.
 */
export const CATEGORIES = [
  ['Fesyen', 'dress'],
  ['Makanan', 'jar'],
  ['Kecantikan', 'bottle'],
  ['Rumah Tangga', 'lamp'],
  ['Ibadah', 'mat'],
  ['Ibu & Anak', 'blocks'],
  ['Elektronik', 'phone'],
  ['Sosial', 'gift'],
] as const;

/** What buyers wrote, with the stars that they gave. */
export const COMMENTS: readonly (readonly [number, string])[] = [
  [5, 'Barangnya sesuai foto, pengirimannya cepat, dan penjualnya ramah sekali. Pelanggan saya langsung pesan lagi.'],
  [5, 'Alhamdulillah bagus, sudah pesan ketiga kalinya.'],
  [4, 'Kualitas baik untuk harganya. Kemasan sedikit penyok tetapi isinya aman.'],
  [5, 'Cocok untuk hadiah. Terima kasih!'],
  [4, 'Sesuai pesanan.'],
  [3, 'Lumayan, tetapi warnanya sedikit berbeda dari gambar.'],
  [5, 'Rapi dan wangi.'],
  [2, 'Datangnya lima hari lebih lama daripada yang dijanjikan, jadi pelanggan saya sempat kecewa.'],
];
