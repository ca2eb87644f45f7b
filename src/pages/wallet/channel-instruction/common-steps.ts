export const ACCOUNT = 'Masukkan nomor rekening tujuan, yaitu nomor Rekening Dana Lender kamu.';
export const AMOUNT = 'Masukkan jumlah dana yang ingin kamu setor.';
export const CHECK = 'Periksa nama, nomor rekening, dan jumlahnya. Bila sudah sesuai, tekan <b>Benar</b>.';
