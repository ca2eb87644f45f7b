/*
 * Turns a raw delivery record into a Waybill whose tracking holds the same kind of steps for
 * either provider. Waybill picks a tracking class by its type, and that class fills manifests: one
 * wraps the steps it received, the other derives them from a timeline of statuses. Both read their
 * fields after super(data), so the base constructor has to run first.
 */
import { EnumOption, EnumOptions } from '../base/enum-option';
import { DropshipModel } from './dropship-model';
import { Shipping } from './stockist-order';

/** How a parcel is followed. */
export enum ShippingProviderType {
  RAJA_ONGKIR = 'raja_ongkir',
  GRAB = 'grab',
}

const grabDeliveryStatuses = new EnumOptions([
  new EnumOption('create', 'Sedang mencari driver GRAB terdekat dari lokasi barang'),
  new EnumOption('allocate', 'Driver GRAB sudah dapat dan sedang menuju ke lokasi barang'),
  new EnumOption(
    'pickup',
    'Driver GRAB sudah sampai ke lokasi barang, dan sedang mengantarkannya barang ke lokasi tujuan pengiriman',
  ),
  new EnumOption('dropoff', 'Barang telah sampai ke lokasi pengiriman'),
  new EnumOption('cancel', 'Driver GRAB membatalkan pengiriman, sedang mencari driver GRAB lainnya'),
  new EnumOption('return', 'Barang dikembalikan ke lokasi asal, sedang menunggu untuk proses pengiriman kembali'),
  new EnumOption('failed', 'Pengiriman tidak berhasil'),
]);

/** A step on the way of a parcel. */
export class TrackingManifest extends DropshipModel {
  description?: string;
  city?: string | null;
  code?: string | null;
}

class RajaOngkirTracking extends DropshipModel {
  shipping?: Shipping | null;
  manifests?: TrackingManifest[];

  constructor(data?: object | null) {
    super(data);
    if (this.shipping) this.shipping = new Shipping(this.shipping);
    // A record without steps keeps manifests undefined; it doesn't become an empty list.
    this.manifests = this.manifests?.map((step) => new TrackingManifest(step));
  }
}

class GrabTracking extends DropshipModel {
  /** When the delivery reached each of its statuses. */
  timeline?: Record<string, string> | null;
  advanceInfo?: { failedReason?: string | null } | null;
  manifests?: TrackingManifest[];

  constructor(data?: object | null) {
    super(data);
    // Without a timeline object the steps stay as the record had them.
    if (typeof this.timeline !== 'object' || !this.timeline) return;
    this.manifests = Object.entries(this.timeline).map(([status, time]) => {
      // Only a failed delivery carries a reason, giving "Pengiriman tidak berhasil: reason";
      // otherwise the filter below drops the empty part, and with it the colon.
      const reason = status === 'failed' && this.advanceInfo?.failedReason;
      return new TrackingManifest({
        description: [grabDeliveryStatuses.find(status).text, reason].filter(Boolean).join(': '),
        created_at: String(time).replace(/T/gi, ' ').replace(/Z/gi, ''),
        city: null,
        code: null,
      });
    });
  }
}

const TRACKINGS = { [ShippingProviderType.RAJA_ONGKIR]: RajaOngkirTracking, [ShippingProviderType.GRAB]: GrabTracking };

export class Waybill extends DropshipModel {
  type!: ShippingProviderType;
  tracking?: { manifests?: TrackingManifest[] } | null;

  constructor(data?: object | null) {
    super(data);
    // The cast admits undefined because the type comes from data; tracking of a type that isn't in
    // the table stays as received.
    const Tracking = TRACKINGS[this.type] as (typeof TRACKINGS)[ShippingProviderType] | undefined;
    if (this.tracking && Tracking) this.tracking = new Tracking(this.tracking);
  }
}
