import type { ShippingCost } from './courier';
import type { Stockist } from './stockist-order';

/** The courier service that brings the goods of one stockist. */
export interface StockistChoice {
  stockist: string;
  /** All of the stockist's, also those that aren't shipped. */
  order_items: string[];
  courier_service: string;
  type: 'delivery';
  /** Nothing once this service isn't offered for the goods any more. */
  shipping_cost?: ShippingCost;
  /** The goods that this cost was asked for. */
  parcel?: string;
  stockist_data: Stockist;
}
