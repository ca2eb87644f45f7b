/**
 * Lists the string values that tell camera inputs apart by subject.
 */
export enum CameraInputType {
  IDENTITY = 'identity',
  TAX = 'tax',
  SELFIE = 'selfie',
  PROFILE = 'profile',
  FAMILY_LETTER = 'family_letter',
}
