/*
 * Fills a new world with a fixed cast of lenders, each at another stage of sign-up, verification
 * and signing. A table of short sketches names only what differs from the defaults; the seeding
 * loop turns each row into a person through the same helper that registration uses, then
 * overwrites ids and dates with predictable ones. The investor's stage, documents and profile are
 * filled in next, and the bank account comes last because its number contains the final person id.
 */
import { readFileSync } from 'node:fs';
import { addDays } from '../core/values.ts';
import type { World } from '../world.ts';
import type { FileKind, Investor, Person } from './model.ts';
import { seededProfile } from './profile.ts';
import { addLender } from './registration.ts';

/** The password of everybody whom the sandbox knows at its start. */
export const PASSWORD = 'Rahasia1!';

/**
 * An absent contractSigned or letterSigned means that there is no such document at all, while
 * false means that it exists and awaits a signature.
 */
type Stage = Partial<Pick<Investor, 'status' | 'digisignStatus' | 'providerActivated' | 'tags'>> & {
  contractSigned?: boolean;
  letterSigned?: boolean;
};

interface Sketch extends Stage {
  name: string;
  woman?: boolean;
  village?: string;
  city?: string;
  born?: string;
  profession?: number;
  account?: Person['status'];
  picture?: boolean;
  /** Steps of the profile form that are still empty. */
  unfinished?: 'all' | 'from address' | 'documents';
}

/**
 * Spread into a sketch, so a key written after the spread wins: fajar has signed everything but is
 * back at reviewed.
 */
const VERIFIED: Stage = { status: 'verified', digisignStatus: 'signed', contractSigned: true, letterSigned: true };

/**
 * The order of the rows is data: the position gives the ids, the mobile number and the joining
 * date. A row inserted in the middle shifts everybody below it, so new ones belong at the end.
 */
const SKETCHES: Record<string, Sketch> = {
  siti: { name: 'Siti Rahmawati', woman: true, picture: true, ...VERIFIED },
  budi: { name: 'Budi Santoso', village: 'Dago', city: 'Kota Bandung', born: '1988-11-02', ...VERIFIED },
  maya: { name: 'Maya Anggraini', woman: true, village: 'Darmo', city: 'Kota Surabaya', picture: true, ...VERIFIED },
  wayan: { name: 'Wayan Pratama', account: 'pending', unfinished: 'all' },
  joko: { name: 'Joko Prasetyo', account: 'blocked', ...VERIFIED },
  ayu: { name: 'Ayu Lestari', woman: true, unfinished: 'from address' },
  rizky: { name: 'Rizky Ramadhan', village: 'Tembalang', city: 'Kota Semarang', status: 'reviewed' },
  dewi: { name: 'Dewi Kusuma', woman: true, profession: 4, status: 'reviewed', digisignStatus: 'registered' },
  agus: { name: 'Agus Setiawan', status: 'verified', digisignStatus: 'activated' },
  lina: {
    name: 'Lina Marlina',
    woman: true,
    status: 'verified',
    digisignStatus: 'document_sent',
    contractSigned: true,
    letterSigned: false,
  },
  hasan: {
    name: 'Hasan Basri',
    status: 'verified',
    digisignStatus: 'document_sent',
    contractSigned: false,
    letterSigned: true,
  },
  tono: { name: 'Tono Hartono' },
  nisa: { name: 'Nisa Amalia', woman: true, unfinished: 'documents', tags: ['tax_exception'] },
  fajar: { name: 'Fajar Nugroho', ...VERIFIED, status: 'reviewed' },
  ratna: { name: 'Ratna Wulandari', woman: true, born: '1979-03-05', ...VERIFIED },
};

const sample = (kind: FileKind) => ({
  type: 'image/webp',
  bytes: new Uint8Array(readFileSync(new URL(`documents/${kind}.webp`, import.meta.url))),
});
/**
 * The files are read once, when the module loads, so a missing sample stops the start and not a
 * later request.
 */
const SAMPLES = {
  identity: sample('identity'),
  tax: sample('tax'),
  signature: sample('signature'),
  'self-photo': sample('self-photo'),
};

export function seedPeople(world: World) {
  for (const [index, [username, sketch]] of Object.entries(SKETCHES).entries()) {
    const mobile = `62 8123456700${index}`;
    const status = sketch.account ?? 'active';
    const email = `${username}@contoh.id`;
    const person = addLender(world, { username, password: PASSWORD, name: sketch.name, email, mobile, status });
    // The object is already in the world's list, and changing it in place changes it there too.
    // The first row, siti, gets person id 101 and investor id 501 and joined 900 days ago; each
    // next row joined a day later.
    Object.assign(person, {
      id: 101 + index,
      gender: sketch.woman ? 1 : 0,
      joined: addDays(world.now(), -900 + index),
    });
    person.picture = sketch.picture ? 'drawn' : null;
    fillInvestor(person.investor, sketch, 501 + index);
    // Whoever stopped at the documents step has a bank account already; those who stopped earlier
    // have none.
    if (!sketch.unfinished || sketch.unfinished === 'documents') person.bankAccount = bankAccount(world, person);
    // The one person without an investor, for the code that must cope with null there.
    if (username === 'tono') Object.assign(person, { investor: null, bankAccount: null });
  }
}

function fillInvestor(investor: Investor, sketch: Sketch, id: number) {
  const { village = 'Tebet Barat', city = 'Jakarta Selatan', born = '1991-04-17', woman = false, profession } = sketch;
  const { unfinished, status = 'unverified', digisignStatus = 'unregistered', tags = [] } = sketch;
  investor.id = id;
  // Investor 501 has wallet 901, contract 1501 and letter 2501, so related records are easy to
  // recognise.
  investor.wallet.id = id + 400;
  Object.assign(investor, {
    status,
    digisignStatus,
    tags,
    providerActivated: !['unregistered', 'registered'].includes(digisignStatus),
  });
  if (sketch.contractSigned !== undefined) investor.contract = { id: id + 1000, signed: sketch.contractSigned };
  if (sketch.letterSigned !== undefined) investor.letter = { id: id + 2000, signed: sketch.letterSigned };
  // Only a verified investor has an account number; id 501 gives 85010050177.
  if (status === 'verified') investor.wallet.accountNumber = `8${id}00${id}77`;
  // Leaves the empty profile and the empty files from newInvestor in place.
  if (unfinished === 'all') return;
  const profile = seededProfile({ village, city, born, woman, ...(profession && { profession }) });
  // The outer object is copied for each investor, so replacing one person's file leaves the others
  // alone; the samples inside are shared.
  if (!unfinished) investor.files = { ...SAMPLES };
  for (const name of Object.keys(profile)) if (isMissing(name, unfinished)) profile[name] = null;
  investor.profile = profile;
}

/**
 * Stopping at the address keeps just the PERSONAL fields, stopping at the documents loses just the
 * three identity and tax fields, and a finished profile loses nothing.
 */
const isMissing = (name: string, unfinished: Sketch['unfinished']) =>
  unfinished === 'from address'
    ? !PERSONAL.includes(name)
    : unfinished === 'documents' && ['identity_type', 'identity_number', 'tax_number'].includes(name);

const PERSONAL = [
  'title',
  'place_of_birth',
  'bod',
  'marital_status',
  'mother_maiden_name',
  'education_id',
  'religion_id',
];

/**
 * Person 101 gets account number 7010148812.
 */
function bankAccount(world: World, { name, id }: Person): Person['bankAccount'] {
  return {
    id: world.newId(),
    bank_id: 5,
    account_number: `70${id}48812`,
    bank_branch: 'Jakarta Tebet',
    account_name: name,
    relationship_id: null,
  };
}
