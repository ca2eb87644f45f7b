/*
 * Names the stages of a funding and gives each an Indonesian text and a color. The texts and the
 * colors are separate lists, so a new stage has to be added to both.
 */
import { EnumOption, EnumOptions } from '../base/enum-option';
import type { EnumColor } from '../base/enumerator';

export enum PortfolioStatus {
  PENDING = 'pending',
  PROCESSING = 'processing',
  GOING = 'going',
  CANCELED = 'canceled',
  DEFAULTED = 'defaulted',
  DONE = 'done',
}

/**
 * With null as the last argument, find gives null for an unknown status, so callers must check
 * before reading its text.
 */
export const portfolioStatuses = new EnumOptions(
  [
    new EnumOption(PortfolioStatus.PENDING, 'Proses Pendanaan'),
    new EnumOption(PortfolioStatus.PROCESSING, 'Proses Pencairan'),
    new EnumOption(PortfolioStatus.GOING, 'Berjalan'),
    new EnumOption(PortfolioStatus.CANCELED, 'Batal'),
    new EnumOption(PortfolioStatus.DEFAULTED, 'Gagal'),
    new EnumOption(PortfolioStatus.DONE, 'Berakhir'),
  ],
  null,
);

/**
 * CANCELED and DEFAULTED share a color; only their texts tell them apart.
 */
export const portfolioStatusColors: EnumColor[] = [
  { value: PortfolioStatus.PENDING, color: 'gold-dark' },
  { value: PortfolioStatus.PROCESSING, color: 'orange' },
  { value: PortfolioStatus.GOING, color: 'primary' },
  { value: PortfolioStatus.CANCELED, color: 'danger' },
  { value: PortfolioStatus.DEFAULTED, color: 'danger' },
  { value: PortfolioStatus.DONE, color: 'secondary' },
];
