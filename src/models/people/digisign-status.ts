/*
 * Describes electronic signing on two levels, each with an enum and its labelled options: the
 * lender's own progress, and the contract of a single order item. Both option lists end with the
 * same blank option.
 */
import { EnumOption, EnumOptions } from '../base/enum-option';

/**
 * One instance serves both lists below, so a change to it would reach both.
 */
const nothing = new EnumOption('');

/** How far a lender has come with the account and the documents for electronic signatures. */
export enum DigisignStatus {
  /**
   * The checks in lender-checks.ts compare with this state to decide whether a lender's profile
   * and identity can still change.
   */
  UNREGISTERED = 'unregistered',
  REGISTERED = 'registered',
  ACTIVATED = 'activated',
  DOCUMENT_SENT = 'document_sent',
  SIGNED = 'signed',
}

export const digisignStatuses = new EnumOptions(
  [
    new EnumOption(DigisignStatus.UNREGISTERED, 'Belum Registrasi', 'danger'),
    new EnumOption(DigisignStatus.REGISTERED, 'Telah Registrasi', 'material-gold'),
    new EnumOption(DigisignStatus.ACTIVATED, 'Telah Teraktivasi', 'secondary'),
    new EnumOption(DigisignStatus.DOCUMENT_SENT, 'Dokumen Terkirim', 'secondary'),
    new EnumOption(DigisignStatus.SIGNED, 'Telah Tanda Tangan', 'secondary'),
  ],
  nothing,
);

/** How far the contract of an order item is. */
export enum DigisignSignatureStatus {
  NOT_READY = 'not_ready',
  DOCUMENT_CREATED = 'document_created',
  /**
   * The same text as DigisignStatus.SIGNED, but TypeScript keeps the two enums apart, so one can't
   * be assigned to the other.
   */
  SIGNED = 'signed',
}

export const digisignSignatureStatuses = new EnumOptions(
  [
    new EnumOption(DigisignSignatureStatus.NOT_READY, 'Pembuatan Akad', 'light'),
    new EnumOption(DigisignSignatureStatus.DOCUMENT_CREATED, 'Tanda Tangan Akad', 'primary'),
    new EnumOption(DigisignSignatureStatus.SIGNED, 'Telah Tanda Tangan', 'secondary'),
  ],
  nothing,
);
