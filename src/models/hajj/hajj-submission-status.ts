/*
 * Ties each stored state of a hajj financing submission to the Indonesian label and the colour
 * name that go with it. The enum holds the values, and the option list refers to its members, so
 * each value is spelled in one place.
 */
import { EnumOption, EnumOptions } from '../base/enum-option';

/** How far a submission for hajj financing is. */
export enum HajjSubmissionStatus {
  DRAFT = 'draft',
  PROCESSING = 'processing',
  SUBMITTED = 'submitted',
  APPROVED = 'approved',
  DISBURSED = 'disbursed',
  REGISTERED = 'registered',
  COMPLETED = 'completed',
  REJECTED = 'rejected',
  CANCELED = 'canceled',
}

/**
 * Each of the nine states has one entry, so a state added to the enum needs one here too. Colours
 * repeat: PROCESSING and DISBURSED are both 'primary', and only the label tells them apart.
 */
export const hajjSubmissionStatuses = new EnumOptions(
  [
    new EnumOption(HajjSubmissionStatus.DRAFT, 'Belum Diajukan', 'dark'),
    new EnumOption(HajjSubmissionStatus.PROCESSING, 'Sedang Diproses', 'primary'),
    new EnumOption(HajjSubmissionStatus.SUBMITTED, 'Sedang Diajukan', 'material-gold'),
    new EnumOption(HajjSubmissionStatus.APPROVED, 'Disetujui', 'secondary'),
    new EnumOption(HajjSubmissionStatus.DISBURSED, 'Pencairan', 'primary'),
    new EnumOption(HajjSubmissionStatus.REGISTERED, 'Pemorsian Haji', 'material-gold'),
    new EnumOption(HajjSubmissionStatus.COMPLETED, 'Selesai', 'dark'),
    new EnumOption(HajjSubmissionStatus.REJECTED, 'Ditolak', 'danger'),
    new EnumOption(HajjSubmissionStatus.CANCELED, 'Dibatalkan', 'danger'),
  ],
  null,
);
