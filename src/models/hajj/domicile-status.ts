/*
 * Names who owns or provides an applicant's home, with an Indonesian label for each case.
 */
import { EnumOption, EnumOptions } from '../base/enum-option';

/** Whose the home is. */
export enum DomicileStatus {
  OWN = 'own',
  FAMILY = 'family',
  RENT = 'rent',
  CREDIT = 'credit',
  OFFICIAL = 'official',
}

/**
 * The null makes find return null for an unknown value, so check the result first.
 */
export const domicileStatuses = new EnumOptions(
  [
    new EnumOption(DomicileStatus.OWN, 'Sendiri'),
    new EnumOption(DomicileStatus.FAMILY, 'Keluarga'),
    new EnumOption(DomicileStatus.RENT, 'Sewa'),
    new EnumOption(DomicileStatus.CREDIT, 'KPR'),
    new EnumOption(DomicileStatus.OFFICIAL, 'Dinas'),
  ],
  null,
);
