import { PlainModel } from '../base/base-model';
import { withNamedMoney } from '../base/money';
import type { DigisignSignatureStatus } from '../people/digisign-status';
import { Campaign } from './campaign';

const AMOUNTS = { digisignFee: 'digisign_fee', total: 'total' } as const;

/** An item of a funding order, with the contract that its campaign asks for. */
export class CampaignContract extends withNamedMoney(PlainModel, AMOUNTS) {
  id!: number;
  code?: string;
  qty?: number;
  campaign!: Campaign;
  signature_required?: boolean;
  digisign_signature_status?: DigisignSignatureStatus;

  constructor(data?: object | null) {
    super(data);
    this.campaign = new Campaign(this.campaign);
  }
}
