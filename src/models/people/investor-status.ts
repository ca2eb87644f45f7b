/** How far the review of a lender has come. */
export enum InvestorStatus {
  UNVERIFIED = 'unverified',
  VERIFIED = 'verified',
  REVIEWED = 'reviewed',
}
