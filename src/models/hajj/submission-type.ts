/** Whether an application for hajj financing begins anew, or with the applicant of an earlier one. */
export enum SubmissionType {
  NEW = 'pengajuan baru',
  ADDITIONAL = 'sudah ada pengajuan',
}
