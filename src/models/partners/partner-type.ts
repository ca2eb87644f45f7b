export enum PartnerType {
  COOPERATIVE = 10,
  COMMUNITY = 20,
  WAQF_INSTITUTION = 30,
}
