/*
 * Pairs stored title codes with their labels. The table in participant-title.ts is keyed by these
 * values, so a title added here needs an entry there.
 */
import { EnumOption, EnumOptions } from '../base/enum-option';

export enum InvestorTitle {
  SIR = 'bpk',
  MADAM = 'ibu',
  MISTER = 'sdr',
  MIS = 'sdri',
}

export const investorTitles = new EnumOptions(
  [
    new EnumOption(InvestorTitle.SIR, 'Bapak', 'primary'),
    new EnumOption(InvestorTitle.MADAM, 'Ibu', 'primary'),
    new EnumOption(InvestorTitle.MISTER, 'Saudara', 'primary'),
    new EnumOption(InvestorTitle.MIS, 'Saudari', 'primary'),
  ],
  new EnumOption(''),
);
