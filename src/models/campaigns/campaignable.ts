import { PlainModel } from '../base/base-model';
import { withMoney } from '../base/money';
import { withTerm } from '../base/term';
import { Collateral } from './collateral';
import { Grade } from './grade';

/** The contract form of a campaign, such as "Ijarah". */
export class CampaignScheme extends PlainModel {
  name?: string;
}

/** Who asks for the money. */
export class CampaignCustomer extends PlainModel {
  name?: string;
}

const AMOUNTS = [
  'request_amount',
  'project_amount',
  'min_profit',
  'max_profit',
  'min_investment_profit',
  'max_investment_profit',
  'min_unit_profit',
  'max_unit_profit',
] as const;

const TERMS = ['term', 'installment_term', 'principal_term', 'profit_term', 'profit_installment_term'] as const;

/** What a campaign collects for. */
export class Campaignable extends withTerm(withMoney(PlainModel, ...AMOUNTS), ...TERMS) {
  grade!: Grade;
  collateral!: Collateral;
  scheme!: CampaignScheme;
  customer!: CampaignCustomer;
  grace_period?: number;
  profit_grace_period?: number;
  applicant_type?: number;
  /** In percent. */
  customer_contribution?: number;
  /** The partner's share of the profit, in percent. */
  partner_profit_taking?: number;

  constructor(data?: object | null) {
    super(data);
    this.grade = new Grade(this.grade);
    this.collateral = new Collateral(this.collateral);
    this.scheme = new CampaignScheme(this.scheme);
    this.customer = new CampaignCustomer(this.customer);
  }
}

export class Financing extends Campaignable {}

export class Waqf extends Campaignable {}
