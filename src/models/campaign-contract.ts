import { PlainModel } from './base-model';
import { Campaign } from './campaign';
import type { DigisignSignatureStatus } from './digisign-status';
import { withNamedMoney } from './money';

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
