/*
 * Turns people, faces, bank accounts and investors into the shapes that the service sends. The
 * records nest: a user's holds the face, the bank account and, for a lender, the investor's record
 * with its wallet. Fields are picked by name from a person, so the password stays out, and ids are
 * resolved against the reference lists at each call.
 */
import type { View } from '../core/env.ts';
import { stamp } from '../core/values.ts';
import * as lists from '../reference/lists.ts';
import { cities } from '../reference/regions.ts';
import { walletRecord } from '../wallet/records.ts';
import type { BankAccount, Face, Lender, Person } from './model.ts';
import { professionOf, profileProgress, villageOf } from './profile.ts';
import { isLender } from './access.ts';

export function userRecord(view: View, person: Person) {
  const { username, email, mobile, status, joined, bankAccount } = person;
  return {
    ...faceRecord(view, person),
    username,
    email,
    mobile,
    status,
    created_at: stamp(joined),
    bank_account: bankAccount && bankRecord(bankAccount),
    investor: isLender(person) ? investorRecord(view, person) : null,
  };
}

export function faceRecord({ assets }: View, { id, name, username, gender, picture }: Face) {
  // The length tells a new picture from the one that a browser holds.
  const version = typeof picture === 'object' ? `?${picture?.bytes.length}` : '';
  // Without a picture this is null, whatever the version says. A drawn one has no version, and an
  // upload of 2048 bytes ends in "?2048".
  return { id, name, username, gender, picture_file: picture && `${assets}/people/${id}${version}` };
}

export function bankRecord(account: BankAccount) {
  // An unknown or unset bank id gives null for the bank, not an error.
  return { ...account, bank: lists.banks.find((bank) => bank.id === account.bank_id) ?? null };
}

export function investorRecord(view: View, { investor, bankAccount }: Lender) {
  const { profile, files, status } = investor;
  // Bank details belong to the person, not the investor, but count towards completeness, so both
  // are needed.
  const progress = profileProgress(investor, bankAccount);
  return {
    id: investor.id,
    status,
    completed: progress.null_fields.length === 0,
    progress_count: progress,
    digisign_status: investor.digisignStatus,
    contract_document_id: investor.contract?.id ?? null,
    loa_document_id: investor.letter?.id ?? null,
    ...profile,
    city: cities.find((city) => city.id === profile['city_id']) ?? null,
    profession: professionOf(profile) ?? null,
    identity_village: villageOf(profile, 'identity') ?? null,
    domicile_village: villageOf(profile, 'domicile') ?? null,
    identity_file_filled: !!files.identity,
    tax_file_filled: !!files.tax,
    self_photo_file_filled: !!files['self-photo'],
    signature_file_filled: !!files.signature,
    tags: investor.tags.map((name, index) => ({ id: index + 1, tag_type: { name } })),
    wallet: walletRecord(view, investor.wallet),
  };
}
