import { DropshipModel } from '../dropship/dropship-model';

export class PaylaterRegisterToken extends DropshipModel {
  /** Opens the pay-later service for this lender. */
  token!: string;
  card_id!: number;
}
