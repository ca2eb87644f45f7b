/*
 * Builds a summary model from three money totals, of which total_funded is paired with
 * total_funded_investment.
 */
import { PlainModel } from './base-model';
import { withNamedMoney } from './money';

const TOTALS = {
  total_investment: 'total_investment',
  total_profit: 'total_profit',
  total_funded: 'total_funded_investment',
} as const;

export class InvestmentSummary extends withNamedMoney(PlainModel, TOTALS) {}
