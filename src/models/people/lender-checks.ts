import { DigisignStatus } from './digisign-status';
import type { Investor } from './investor';
import { InvestorStatus } from './investor-status';

type Lender = Investor | null | undefined;

// What is asked of a lender before an area lets them on. Each area lists its own checks, in its own order. Three of them
// speak of a complete profile, and none can stand for another.

/** Every field is filled in. A record that doesn't count its fields lacks none. */
export const hasEveryField = (lender: Lender): boolean => !lender?.progress_count?.null_fields?.length;

/** The profile is finished, and the pictures that prove it are on file. */
export const hasProvenProfile = (lender: Lender): boolean =>
  !!lender?.completed &&
  !!lender.identity_file_filled &&
  !!lender.signature_file_filled &&
  !!lender.self_photo_file_filled;

/** Nothing is left to fill in, or the reviewers have let it pass. */
export const needsNoProfileStep = (lender: Lender): boolean =>
  isProfileLocked(lender) || (lender?.completed === true && hasEveryField(lender));

/** The reviewers have let the profile pass, or go by it. */
export const isProfileLocked = (lender: Lender): boolean =>
  isVerified(lender) || (isReviewed(lender) && lender?.digisign_status !== DigisignStatus.UNREGISTERED);

/** Who the lender is was verified, or handed to the provider of e-signatures: it can't change by itself any more. */
export const isIdentityFixed = (lender: Lender): boolean =>
  !!lender && (isVerified(lender) || lender.digisign_status !== DigisignStatus.UNREGISTERED);

/** The profession asks for a tax number, and nobody has freed the lender from it. */
export const needsTaxNumber = (lender: Lender): boolean =>
  !!lender?.profession?.tax_required && !lender.tags?.some(({ tag_type }) => tag_type.name === 'tax_exception');

export const isVerified = (lender: Lender): boolean => lender?.status === InvestorStatus.VERIFIED;

export const isReviewed = (lender: Lender): boolean => lender?.status === InvestorStatus.REVIEWED;

/** The contract and the letter of authority are signed. */
export const hasSigned = (lender: Lender): boolean => lender?.digisign_status === DigisignStatus.SIGNED;
