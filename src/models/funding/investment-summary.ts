/*
 * Exposes three investment totals as money; total_funded is read from the fields of
 * total_funded_investment.
 */
import { PlainModel } from '../base/base-model';
import { withNamedMoney } from '../base/money';

const TOTALS = {
  total_investment: 'total_investment',
  total_profit: 'total_profit',
  total_funded: 'total_funded_investment',
} as const;

export class InvestmentSummary extends withNamedMoney(PlainModel, TOTALS) {}
