/*
 * Lets signed-in people change their own picture, bank account, investor profile and uploaded
 * documents. Each handler first resolves the person from the token and checks that the path names
 * him or her, then changes that object in place and mostly answers with a fresh record. Profile,
 * document and bank changes end in the same check, which hands a profile to the reviewers once
 * nothing is missing, so it has to run after the new values are stored.
 */
import { Hono } from 'hono';
import { answer, found, jsonBody, refuse, text } from '../core/answer.ts';
import type { Ctx, SandboxEnv } from '../core/env.ts';
import { ownInvestor, ownUser, signedIn } from './access.ts';
import type { FileKind, Person, Upload } from './model.ts';
import { fillProfile, profileProgress } from './profile.ts';
import { bankRecord, investorRecord, userRecord } from './records.ts';

/**
 * Maps the last part of the path to the kind under which the file is kept and the form field that
 * carries it. "documents" stores a signature too, but there the file may be left out.
 */
const UPLOADS: Record<string, [FileKind, string]> = {
  identity: ['identity', 'identity_file'],
  tax: ['tax', 'tax_file'],
  'self-photo': ['self-photo', 'self_photo_file'],
  signature: ['signature', 'signature_file'],
  documents: ['signature', 'signature_file'],
};

export const accountRoutes = new Hono<SandboxEnv>()
  .get('/users/me', (c) => answer(c, userRecord(c.var, signedIn(c))))
  .post('/users/:user/pictures', async (c) => {
    const person = ownUser(c);
    // A missing picture is refused before the assignment, so the old one stays.
    person.picture =
      (await readUpload((await c.req.formData()).get('picture_file'))) ?? refuse(422, 'Pilih gambar dulu');
    return answer(c, userRecord(c.var, person));
  })
  .post('/users/:user/bank-accounts', async (c) => {
    const person = ownUser(c);
    if (person.bankAccount) refuse(422, 'Rekening bank sudah ada');
    return answer(c, saveBankAccount(c, person, await jsonBody(c)));
  })
  .patch('/users/:user/bank-accounts/:id', async (c) => {
    const person = ownUser(c);
    // Without a bank account the left side is undefined, which never equals a number, so this also
    // answers 404 when there is nothing to change.
    if (person.bankAccount?.id !== Number(c.req.param('id'))) refuse(404, 'Rekening bank tidak ditemukan');
    return answer(c, saveBankAccount(c, person, await jsonBody(c)));
  })
  .post('/users/:user/close-account-requests', async (c) => {
    ownUser(c);
    if (!text((await jsonBody(c))['reason'])) refuse(422, 'Alasan wajib diisi');
    return answer(c, { id: c.var.world.newId() });
  })
  .get('/investors/:investor', (c) => answer(c, investorRecord(c.var, ownInvestor(c))))
  .patch('/investors/:investor', (c) => saveProfile(c))
  .patch('/investors/:investor/job', (c) => saveProfile(c))
  .patch('/investors/:investor/heir', (c) => saveProfile(c))
  .delete('/investors/:investor/documents', (c) => {
    const lender = ownInvestor(c);
    if (c.req.query('type') !== 'tax') refuse(422, 'Dokumen ini tidak dapat dihapus');
    // File and number go together, since profileProgress asks for both when the profession
    // requires tax data. The review status isn't touched.
    delete lender.investor.files.tax;
    lender.investor.profile['tax_number'] = null;
    return answer(c, investorRecord(c.var, lender));
  })
  .get('/investors/:investor/:document{(identity|tax|signature|self-photo)-documents}', (c) => {
    // The route pattern admits four names, so cutting the ending leaves a valid FileKind:
    // "self-photo-documents" becomes "self-photo".
    const kind = c.req.param('document').replace('-documents', '') as FileKind;
    const file = found(ownInvestor(c).investor.files[kind], 'Dokumen belum diunggah');
    return c.body(file.bytes, 200, { 'Content-Type': file.type, 'Cache-Control': 'private, no-store' });
  });

for (const [path, [kind, field]] of Object.entries(UPLOADS)) {
  accountRoutes.post(`/investors/:investor/${path}`, async (c) => {
    const lender = ownInvestor(c);
    const form = await c.req.formData();
    const file = await readUpload(form.get(field));
    if (file) lender.investor.files[kind] = file;
    else if (path !== 'documents') refuse(422, 'Pilih gambar dulu');
    // Text fields sent along with the file are saved too, such as an identity number. The file's
    // own field is ignored here, as no profile entry has its name.
    fillProfile(lender.investor.profile, Object.fromEntries(form));
    handInProfile(lender);
    return answer(c, investorRecord(c.var, lender));
  });
}

async function saveProfile(c: Ctx) {
  const lender = ownInvestor(c);
  const form = await jsonBody(c);
  const email = text(form['email']);
  // No email in the form counts as the lender's own, so the check below passes. Saving one's own
  // address again passes too, and byEmail ignores case.
  const owner = email ? c.var.world.people.byEmail(email) : lender;
  if (owner && owner !== lender) refuse(422, 'Email sudah terdaftar');
  lender.name = text(form['name']) || lender.name;
  lender.email = email || lender.email;
  lender.mobile = text(form['mobile']) || lender.mobile;
  // Compared with both numbers, because 0 is a valid value that a test for truth would drop.
  if (form['gender'] === 0 || form['gender'] === 1) lender.gender = form['gender'];
  fillProfile(lender.investor.profile, form);
  handInProfile(lender);
  return answer(c, investorRecord(c.var, lender));
}

function saveBankAccount(c: Ctx, person: Person, form: Record<string, unknown>) {
  // Replaces the whole record except its id, so a field left out of a PATCH loses its old value. A
  // bank or relationship that is no number, or 0, becomes null.
  person.bankAccount = {
    id: person.bankAccount?.id ?? c.var.world.newId(),
    bank_id: Number(form['bank']) || null,
    account_number: text(form['account_number']),
    bank_branch: text(form['bank_branch']),
    account_name: text(form['account_name']),
    relationship_id: Number(form['relationship']) || null,
  };
  handInProfile(person);
  return bankRecord(person.bankAccount);
}

/** A complete profile goes to the reviewers by itself. */
function handInProfile({ investor, bankAccount }: Person) {
  // Acts on "unverified" alone, so later edits never pull a verified investor back to "reviewed".
  // People without an investor record pass through unchanged.
  if (investor?.status === 'unverified' && profileProgress(investor, bankAccount).null_fields.length === 0)
    investor.status = 'reviewed';
}

/**
 * Gives null for a missing or empty file, so that callers decide whether a file is required; a
 * file of another type is refused here.
 */
export async function readUpload(file: FormDataEntryValue | null): Promise<Upload | null> {
  if (!(file instanceof File) || !file.size) return null;
  // Anything else could run as a page in the app's own origin.
  if (!/^image\/(jpeg|png|webp|gif|heic)$/.test(file.type)) refuse(422, 'Kirim gambar JPEG atau PNG');
  return { type: file.type, bytes: new Uint8Array(await file.arrayBuffer()) };
}
