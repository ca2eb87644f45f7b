/*
 * Offers the identity card, stored as 10, as the one identity type.
 */
import { EnumOption, EnumOptions } from '../base/enum-option';

export enum IdentityType {
  IDENTITY_CARD = 10,
}

export const identityTypes = new EnumOptions([new EnumOption(IdentityType.IDENTITY_CARD, 'KTP')], null);
