import { EnumOption, EnumOptions } from '../base/enum-option';

/** The orders of the campaign catalogue. */
export const campaignSortOptions = new EnumOptions([
  new EnumOption('last_funded', 'Terkini Didanai'),
  new EnumOption('investment-desc', 'Pendanaan Tertinggi'),
  new EnumOption('investment-asc', 'Pendanaan Terendah'),
  new EnumOption('profit-desc', 'Keuntungan Tertinggi'),
  new EnumOption('profit-asc', 'Keuntungan Terendah'),
  new EnumOption('term-desc', 'Waktu Terpanjang'),
  new EnumOption('term-asc', 'Waktu Terpendek'),
]);
