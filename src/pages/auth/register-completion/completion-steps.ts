/** `fields` are the service's names for what a step fills in. */
export const COMPLETION_STEPS = [
  {
    heading: 'Profil',
    description: 'Untuk proses verifikasi, lengkapi biodata dan kontak kamu.',
    fields: ['bod', 'place_of_birth', 'education_id', 'mother_maiden_name', 'title', 'marital_status', 'religion'],
  },
  {
    heading: 'Alamat',
    description: 'Lengkapi alamat kamu sesuai dengan KTP dan alamat tempat tinggal kamu sekarang.',
    fields: ['identity', 'domicile'].flatMap((kind) => [
      `${kind}_address`,
      `${kind}_postal_code`,
      `${kind}_province_id`,
      `${kind}_city_id`,
      `${kind}_sub_district_id`,
      `${kind}_village_id`,
      `${kind}_community_and_neighbouring_housing`,
    ]),
  },
  {
    heading: 'Rekening Bank',
    description:
      'Data rekening kami gunakan untuk mentransfer pencairan dana kamu. Pastikan data rekening yang kamu masukkan benar.',
    fields: ['account_name', 'account_number', 'bank_id', 'bank_branch', 'bank_account_relationship_id'],
  },
  {
    heading: 'Pekerjaan',
    description: 'Lengkapi data berikut agar Qirana dapat mengenalmu lebih baik.',
    fields: ['profession_id', 'income_id', 'financial_source_id'],
  },
  {
    heading: 'Identitas',
    description: 'Berdasarkan ketentuan dari OJK, dokumen pribadi kamu dibutuhkan untuk validasi identitas.',
    fields: [
      'identity_number',
      'identity_type',
      'identity_file',
      'tax_number',
      'signature_file',
      'self_photo_file',
      'tax_file',
    ],
  },
];
