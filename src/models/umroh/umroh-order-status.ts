/*
 * Ties each state of an umroh order to its Indonesian label and colour name.
 */
import { EnumOption, EnumOptions } from '../base/enum-option';

export enum UmrohOrderStatus {
  PENDING = 'pending',
  PROCESSING = 'processing',
  GOING = 'going',
  COMPLETED = 'completed',
  CANCELED = 'canceled',
}

/**
 * PENDING waits for payment and PROCESSING for departure, as their labels say. Both share
 * 'material-gold' with GOING, so the colour doesn't show whether an order is paid.
 */
export const umrohOrderStatuses = new EnumOptions(
  [
    new EnumOption(UmrohOrderStatus.PENDING, 'Menunggu Pembayaran', 'material-gold'),
    new EnumOption(UmrohOrderStatus.PROCESSING, 'Menunggu Keberangkatan', 'material-gold'),
    new EnumOption(UmrohOrderStatus.GOING, 'Sedang Berjalan', 'material-gold'),
    new EnumOption(UmrohOrderStatus.COMPLETED, 'Pesanan Selesai', 'secondary'),
    new EnumOption(UmrohOrderStatus.CANCELED, 'Dibatalkan', 'danger'),
  ],
  new EnumOption(''),
);
