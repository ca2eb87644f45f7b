import { PlainModel } from './base-model';
import { withMoney } from './money';
import { withTerm } from './term';

/** What a funding earns, and for how long. */
export class Portfolioable extends withTerm(withMoney(PlainModel, 'min_profit', 'max_profit'), 'term') {}

export class PortfolioFinancing extends Portfolioable {}

export class PortfolioWaqf extends Portfolioable {}
