import { PlainModel } from './base-model';
import { Campaign } from './campaign';
import type { DigisignSignatureStatus } from './digisign-status';
import { withMoney } from './money';

/** An item of a funding order, with the contract that its campaign asks for. */
export class CampaignContract extends withMoney(PlainModel, 'digisign_fee', 'total') {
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

  get digisignFee() {
    return this.digisign_fee;
  }
}
