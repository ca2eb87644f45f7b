/*
 * Names the states of a reseller's order and gives each a label and a colour for users. The enum's
 * values are the strings found in an order's `status`.
 */
import { EnumOption, EnumOptions } from '../base/enum-option';

/** How far an order of a reseller is. */
export enum DropshipOrderStatus {
  CART = 'cart',
  UNPAID = 'unpaid',
  PAID = 'paid',
  CANCELED = 'canceled',
  PROCESSING = 'processing',
  SHIPPING = 'shipping',
  DELIVERED = 'delivered',
}

/**
 * The compiler doesn't check that each state has an option, so a new state needs a line here too.
 */
export const dropshipOrderStatuses = new EnumOptions([
  new EnumOption(DropshipOrderStatus.CART, 'Di Keranjang', 'primary'),
  new EnumOption(DropshipOrderStatus.UNPAID, 'Belum Dibayar', 'danger'),
  new EnumOption(DropshipOrderStatus.PAID, 'Sudah Dibayar', 'secondary'),
  new EnumOption(DropshipOrderStatus.CANCELED, 'Dibatalkan', 'danger'),
  new EnumOption(DropshipOrderStatus.PROCESSING, 'Sedang Diproses', 'primary'),
  new EnumOption(DropshipOrderStatus.SHIPPING, 'Sedang Dikirim', 'secondary'),
  new EnumOption(DropshipOrderStatus.DELIVERED, 'Pesanan Sampai', 'secondary'),
]);
