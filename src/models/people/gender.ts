export enum Gender {
  MALE = 0,
  FEMALE = 1,
}

/** The choices of a gender input. */
export const LabelledGender = {
  getValue: () => [
    { label: 'Laki-Laki', value: Gender.MALE },
    { label: 'Perempuan', value: Gender.FEMALE },
  ],
};
