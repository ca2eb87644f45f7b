import type { Person } from './model.ts';

/** The password of everybody that the sandbox knows at its start. */
export const PASSWORD = 'Rahasia1!';

export function seedPeople(): Person[] {
  return [
    {
      id: 101,
      username: 'siti',
      password: PASSWORD,
      name: 'Siti Rahmawati',
      email: 'siti@contoh.id',
      mobile: '62 81234567001',
      gender: 1,
      status: 'active',
      investor: { id: 501, status: 'verified', digisignStatus: 'signed', contractDocumentId: 1, letterDocumentId: 2 },
    },
    {
      id: 102,
      username: 'wayan',
      password: PASSWORD,
      name: 'Wayan Pratama',
      email: 'wayan@contoh.id',
      mobile: '62 81234567002',
      gender: 0,
      status: 'pending',
      investor: null,
    },
  ];
}
