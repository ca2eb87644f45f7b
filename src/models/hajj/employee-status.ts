/*
 * Names the two kinds of employment with their Indonesian labels; an unknown value finds null.
 */
import { EnumOption, EnumOptions } from '../base/enum-option';

export enum EmployeeStatus {
  PERMANENT = 'permanent',
  CONTRACT = 'contract',
}

export const employeeStatuses = new EnumOptions(
  [
    new EnumOption(EmployeeStatus.PERMANENT, 'Pegawai Tetap'),
    new EnumOption(EmployeeStatus.CONTRACT, 'Pegawai Kontrak'),
  ],
  null,
);
