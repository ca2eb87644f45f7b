/** Whether somebody asks for money for the first time. */
export enum ApplicantType {
  NEW = 10,
  REPEATED = 20,
}
