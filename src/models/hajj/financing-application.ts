type Id = number | string | null;

/** What is sent to apply for hajj financing. Regions and postal code are ids. */
export interface FinancingApplication<Installment = number> {
  /** Of an earlier submission, whose applicant asks again. */
  applicant: Id;
  down_payment: number | string | null;
  /** In months. */
  term: number | string | null;
  installment: Installment;
  province: Id;
  city: Id;
  sub_district: Id;
  village: Id;
  participant_title: string | null;
  participant_name: string | null;
  participant_identity_number: string | null;
  participant_address: string | null;
  participant_rt: string | null;
  participant_rw: string | null;
  participant_postal_code: Id;
  /** The earlier submission, not its product. */
  financing: Id;
}
