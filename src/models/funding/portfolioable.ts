import { PlainModel } from '../base/base-model';
import { withMoney } from '../base/money';
import { withTerm } from '../base/term';

/** What a funding earns, and for how long. */
export class Portfolioable extends withTerm(withMoney(PlainModel, 'min_profit', 'max_profit'), 'term') {}

export class PortfolioFinancing extends Portfolioable {}

export class PortfolioWaqf extends Portfolioable {}
