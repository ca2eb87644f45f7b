/*
 * Ties each state of a pay-later application to its Indonesian label and colour name. The enum
 * holds the stored values, and the option list refers to its members.
 */
import { EnumOption, EnumOptions } from '../base/enum-option';

/** How far the application for a pay-later card is. */
export enum PaylaterStatus {
  BLOCKED = 'blocked',
  REJECTED = 'rejected',
  PENDING = 'pending',
  IN_REVIEW = 'in_review',
  REVIEWED = 'reviewed',
  IN_DOCUMENT_SIGNATURE = 'in_document_signature',
  ACTIVATED = 'activated',
}

/**
 * REVIEWED, IN_DOCUMENT_SIGNATURE and ACTIVATED share 'secondary', so only the label tells an
 * active card from one that still waits for a signature.
 */
export const paylaterStatuses = new EnumOptions([
  new EnumOption(PaylaterStatus.BLOCKED, 'Diblokir', 'danger'),
  new EnumOption(PaylaterStatus.REJECTED, 'Ditolak', 'danger'),
  new EnumOption(PaylaterStatus.PENDING, 'Diajukan', 'blank'),
  new EnumOption(PaylaterStatus.IN_REVIEW, 'Sedang Diverifikasi', 'blank'),
  new EnumOption(PaylaterStatus.REVIEWED, 'Telah Diverifikasi', 'secondary'),
  new EnumOption(PaylaterStatus.IN_DOCUMENT_SIGNATURE, 'Tanda Tangan Digital', 'secondary'),
  new EnumOption(PaylaterStatus.ACTIVATED, 'Aktif', 'secondary'),
]);
