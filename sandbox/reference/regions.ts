/**
 * Turns one nested table of places into five flat lists, from provinces to postal codes, linked
 * upwards. The loops at the end run once on loading and create each parent before its children, so
 * a child can hold both the parent's id and the parent object itself. Links never point downwards,
 * which keeps the records free of cycles. The lookups below them search the finished lists.
 */
export interface Region {
  id: number;
  name: string;
}
export type City = Region & { province_id: number; province: Region };
export type SubDistrict = Region & { city_id: number; city: City };
export type Village = Region & { sub_district_id: number; sub_district: SubDistrict };
/**
 * The code is not unique: Cipanas and Sindanglaya share 43253. Just the id tells such entries
 * apart.
 */
export interface PostalCode {
  id: number;
  code: string;
  village: Village;
}

/** From the province down to the postal codes of a village. */
type Tree = Record<string, Record<string, Record<string, Record<string, string>>>>;

/**
 * Names are the keys, so they have to be unique within one parent, though not beyond it. A village
 * with several codes lists them in one string, separated by single spaces, as Tebet Timur does.
 */
const TREE: Tree = {
  'DKI Jakarta': {
    'Jakarta Selatan': {
      Tebet: { 'Tebet Barat': '12810', 'Tebet Timur': '12820 12821', 'Menteng Dalam': '12870' },
      'Kebayoran Baru': { Senayan: '12190', 'Gandaria Utara': '12140' },
      Pancoran: { Kalibata: '12740', 'Duren Tiga': '12760' },
    },
    'Jakarta Pusat': {
      Menteng: { Menteng: '10310', Cikini: '10330' },
      'Tanah Abang': { 'Bendungan Hilir': '10210', 'Karet Tengsin': '10220' },
    },
    'Jakarta Timur': {
      Jatinegara: { 'Cipinang Muara': '13420', 'Bali Mester': '13310' },
      'Duren Sawit': { 'Pondok Bambu': '13430', Klender: '13470' },
    },
  },
  'Jawa Barat': {
    'Kota Bandung': {
      Coblong: { Dago: '40135', 'Lebak Siliwangi': '40132' },
      Sukajadi: { Pasteur: '40161', Sukawarna: '40164' },
    },
    'Kota Bogor': {
      'Bogor Tengah': { Babakan: '16128', Pabaton: '16121' },
      'Bogor Utara': { Bantarjati: '16153', 'Tanah Baru': '16154' },
    },
    'Kota Depok': { Beji: { 'Pondok Cina': '16424', Kemirimuka: '16423' }, Sukmajaya: { Mekarjaya: '16411' } },
    'Kab. Cianjur': { Cipanas: { Cipanas: '43253', Sindanglaya: '43253' } },
    'Kab. Garut': { 'Garut Kota': { Paminggir: '44118' }, 'Tarogong Kidul': { Jayaraga: '44151' } },
  },
  'Jawa Tengah': {
    'Kota Semarang': {
      'Semarang Tengah': { Sekayu: '50132', Pekunden: '50134' },
      Tembalang: { Tembalang: '50275', Bulusan: '50277' },
    },
    'Kota Surakarta': { Laweyan: { Purwosari: '57142', Laweyan: '57148' }, Banjarsari: { Manahan: '57139' } },
    'Kab. Wonosobo': { Kejajar: { Dieng: '56354', Kejajar: '56354' } },
  },
  'DI Yogyakarta': {
    'Kota Yogyakarta': {
      Gondokusuman: { Terban: '55223', Kotabaru: '55224' },
      Kraton: { Kadipaten: '55132', Panembahan: '55131' },
    },
    'Kab. Sleman': { Depok: { Caturtunggal: '55281', Condongcatur: '55283' }, Mlati: { Sinduadi: '55284' } },
    'Kab. Bantul': { Kasihan: { Tirtonirmolo: '55181', Bangunjiwo: '55184' } },
  },
  'Jawa Timur': {
    'Kota Surabaya': {
      Gubeng: { Gubeng: '60281', Airlangga: '60286' },
      Wonokromo: { Darmo: '60241', Jagir: '60244' },
    },
    'Kota Malang': {
      Klojen: { Klojen: '65111', 'Oro-Oro Dowo': '65119' },
      Lowokwaru: { Dinoyo: '65144', Sumbersari: '65145' },
    },
    'Kab. Banyuwangi': { Glagah: { Kemiren: '68432', Banjarsari: '68432' } },
  },
  Banten: {
    'Kota Tangerang Selatan': {
      Serpong: { Serpong: '15310', 'Rawa Buntu': '15318' },
      Pamulang: { 'Pamulang Barat': '15417' },
    },
  },
  Aceh: { 'Kota Banda Aceh': { 'Kuta Alam': { Peunayong: '23122', 'Bandar Baru': '23126' } } },
  'Sumatera Utara': { 'Kota Medan': { 'Medan Baru': { Darat: '20153', 'Padang Bulan': '20155' } } },
  'Sumatera Barat': { 'Kota Padang': { 'Padang Barat': { Purus: '25115', Olo: '25117' } } },
  'Nusa Tenggara Barat': { 'Kab. Lombok Tengah': { Praya: { Praya: '83511', Leneng: '83511' } } },
  'Sulawesi Selatan': {
    'Kota Makassar': { Panakkukang: { Masale: '90231', Panaikang: '90231' } },
    'Kab. Gowa': { 'Somba Opu': { Sungguminasa: '92111', Batangkaluku: '92111' } },
  },
};

export const provinces: Region[] = [];
export const cities: City[] = [];
export const subDistricts: SubDistrict[] = [];
export const villages: Village[] = [];
export const postalCodes: PostalCode[] = [];

// Ids are a starting number plus the length of the list so far, counted over the whole country and
// not per parent: Jakarta Pusat is 1102, and Kota Bandung, the first city of the next province, is
// 1104. A place inserted in the middle of the table therefore shifts the ids of later ones.
for (const [provinceName, provinceCities] of Object.entries(TREE)) {
  const province = { id: 11 + provinces.length, name: provinceName };
  provinces.push(province);
  for (const [cityName, cityDistricts] of Object.entries(provinceCities)) {
    // The province object is shared by all its cities, not copied, so a change to it would show in
    // each of them.
    const city = { id: 1101 + cities.length, name: cityName, province_id: province.id, province };
    cities.push(city);
    for (const [districtName, districtVillages] of Object.entries(cityDistricts)) {
      const district = { id: 110101 + subDistricts.length, name: districtName, city_id: city.id, city };
      subDistricts.push(district);
      for (const [name, codes] of Object.entries(districtVillages)) {
        const village = { id: 210001 + villages.length, name, sub_district_id: district.id, sub_district: district };
        villages.push(village);
        // Gives one entry per code. Tebet Timur yields 12820 and 12821 with ids 310002 and 310003,
        // both pointing to the same village.
        for (const code of codes.split(' ')) postalCodes.push({ id: 310001 + postalCodes.length, code, village });
      }
    }
  }
}

/**
 * Needs the exact name, prefix included: 'Kota Bandung' is found, 'Bandung' throws. Throwing makes
 * a misspelt name fail at once instead of passing on undefined. With equal names the first row
 * wins.
 */
const byName = <T extends Region>(rows: readonly T[], name: string): T => {
  const row = rows.find((one) => one.name === name);
  if (!row) throw new Error(`No region is called "${name}"`);
  return row;
};

export const cityNamed = (name: string) => byName(cities, name);
export const villageNamed = (name: string) => byName(villages, name);
/**
 * Compares objects, not ids, so the village has to come from `villages` itself; a copy gives an
 * empty string. Of several codes the first is returned, 12820 for Tebet Timur.
 */
export const postalCodeOf = (village: Village) => postalCodes.find((one) => one.village === village)?.code ?? '';
