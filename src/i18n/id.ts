const id = {
  common: { close: 'Tutup', camera: { text: 'Tekan untuk [label]' } },
  error: { connection: 'Harap Periksa Koneksi Kamu' },
};

export default id;
