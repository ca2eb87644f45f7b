/**
 * Codes gender as a number with Indonesian labels; MALE is 0 and therefore falsy.
 */
export enum Gender {
  MALE = 0,
  FEMALE = 1,
}

export const genderChoices = [
  { label: 'Laki-Laki', value: Gender.MALE },
  { label: 'Perempuan', value: Gender.FEMALE },
];
