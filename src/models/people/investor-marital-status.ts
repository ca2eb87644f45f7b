/*
 * Pairs a lender's marital states with their labels. Widow and widower are separate here and
 * divorce is absent, so 'married' is the one value shared with HajjMaritalStatus.
 */
import { EnumOption, EnumOptions } from '../base/enum-option';

export enum InvestorMaritalStatus {
  MARRIED = 'married',
  SINGLE = 'single',
  WIDOW = 'widow',
  WIDOWER = 'widower',
}

export const investorMaritalStatuses = new EnumOptions(
  [
    new EnumOption(InvestorMaritalStatus.MARRIED, 'Menikah', 'primary'),
    new EnumOption(InvestorMaritalStatus.SINGLE, 'Belum Menikah', 'primary'),
    new EnumOption(InvestorMaritalStatus.WIDOW, 'Janda', 'primary'),
    new EnumOption(InvestorMaritalStatus.WIDOWER, 'Duda', 'primary'),
  ],
  new EnumOption(''),
);
