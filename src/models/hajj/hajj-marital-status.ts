import { EnumOption, EnumOptions } from '../base/enum-option';

/** Of who asks for hajj financing; the profile tells more apart. */
export enum HajjMaritalStatus {
  MARRIED = 'married',
  NOT_MARRIED = 'not_married',
  DIVORCE = 'divorce',
}

export const hajjMaritalStatuses = new EnumOptions(
  [
    new EnumOption(HajjMaritalStatus.MARRIED, 'Sudah Menikah'),
    new EnumOption(HajjMaritalStatus.NOT_MARRIED, 'Belum Menikah'),
    new EnumOption(HajjMaritalStatus.DIVORCE, 'Cerai'),
  ],
  null,
);
