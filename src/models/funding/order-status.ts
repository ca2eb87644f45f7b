/*
 * Names the payment states of an order and gives each an Indonesian text and a color.
 */
import { EnumOption, EnumOptions } from '../base/enum-option';

/** How far the payment of a funding order is. */
export enum OrderStatus {
  PENDING = 'pending',
  UNPAID = 'unpaid',
  PAID = 'paid',
  VOID = 'void',
  FAILED = 'failed',
}

/**
 * PENDING and UNPAID look the same to the user. The last argument is the option for a status
 * outside the list.
 */
export const orderStatuses = new EnumOptions(
  [
    new EnumOption(OrderStatus.PENDING, 'Menunggu Pembayaran', 'material-gold'),
    new EnumOption(OrderStatus.UNPAID, 'Menunggu Pembayaran', 'material-gold'),
    new EnumOption(OrderStatus.PAID, 'Pembayaran Selesai', 'secondary'),
    new EnumOption(OrderStatus.VOID, 'Dibatalkan', 'danger'),
    new EnumOption(OrderStatus.FAILED, 'Gagal', 'danger'),
  ],
  new EnumOption(''),
);
