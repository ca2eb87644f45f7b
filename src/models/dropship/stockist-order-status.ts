/*
 * Names the states of one stockist's part of an order, with a label and a colour for each. They
 * differ from those of the whole order: a part is pending or accepted, and has no state for the
 * cart or the payment.
 */
import { EnumOption, EnumOptions } from '../base/enum-option';

/** How far a stockist is with its part of an order. */
export enum StockistOrderStatus {
  PENDING = 'pending',
  ACCEPTED = 'accepted',
  CANCELED = 'canceled',
  PROCESSING = 'processing',
  SHIPPING = 'shipping',
  DELIVERED = 'delivered',
}

/**
 * A new state needs an option here as well.
 */
export const stockistOrderStatuses = new EnumOptions([
  new EnumOption(StockistOrderStatus.PENDING, 'Menunggu Konfirmasi Stockist', 'gold-dark'),
  new EnumOption(StockistOrderStatus.ACCEPTED, 'Sudah Dikonfirmasi Stockist', 'secondary'),
  new EnumOption(StockistOrderStatus.CANCELED, 'Dibatalkan', 'danger'),
  new EnumOption(StockistOrderStatus.PROCESSING, 'Sedang Diproses', 'primary'),
  new EnumOption(StockistOrderStatus.SHIPPING, 'Sedang Dikirim', 'secondary'),
  new EnumOption(StockistOrderStatus.DELIVERED, 'Pesanan Sampai', 'secondary'),
]);
