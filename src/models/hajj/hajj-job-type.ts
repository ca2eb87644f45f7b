/*
 * Names the kinds of work an applicant can have and gives each an Indonesian label.
 */
import { EnumOption, EnumOptions } from '../base/enum-option';

export enum HajjJobType {
  GOVERNMENT_EMPLOYEES = 'government_employees',
  PRIVATE_EMPLOYEES = 'private_employees',
  PROFESSIONAL = 'professional',
  ENTREPRENEUR = 'entrepreneur',
}

/**
 * An unknown job type finds null, so callers need a check before reading the label.
 */
export const hajjJobTypes = new EnumOptions(
  [
    new EnumOption(HajjJobType.GOVERNMENT_EMPLOYEES, 'PNS'),
    new EnumOption(HajjJobType.PRIVATE_EMPLOYEES, 'Pegawai Swasta'),
    new EnumOption(HajjJobType.PROFESSIONAL, 'Profesional'),
    new EnumOption(HajjJobType.ENTREPRENEUR, 'Wiraswasta'),
  ],
  null,
);
