/*
 * Names the two kinds of funding, which Portfolio uses to pick a detail class, and their colors.
 */
import type { EnumColor } from '../base/enumerator';

export enum PortfolioableType {
  PORTFOLIO_FINANCING = 'portfolio_financing',
  PORTFOLIO_WAQF = 'portfolio_waqf',
}

export const portfolioableTypeColors: EnumColor[] = [
  { value: PortfolioableType.PORTFOLIO_FINANCING, color: 'secondary' },
  { value: PortfolioableType.PORTFOLIO_WAQF, color: 'primary' },
];
