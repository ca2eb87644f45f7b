const id = { common: { close: 'Tutup' }, error: { connection: 'Harap Periksa Koneksi Kamu' } };

export default id;
