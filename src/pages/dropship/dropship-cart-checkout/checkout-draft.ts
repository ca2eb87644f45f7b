import { type Signal, computed, linkedSignal, signal } from '@angular/core';
import type { Destination } from '../../../models/dropship/destination';
import { DropshipCustomer } from '../../../models/dropship/dropship-customer';
import type { StockistChoice } from '../../../models/dropship/stockist-choice';
import type { CheckoutDto } from '../../../providers/dropship/dropship-order-service';

/** What the buyer has settled on the way from a cart to an order. */
export class CheckoutDraft {
  private readonly picked = signal<Destination | undefined>(undefined);
  readonly destination = computed(() => this.picked() ?? this.usual() ?? undefined);
  /** Changes when the goods go elsewhere, not when the same address is merely loaded again. */
  private readonly place = computed(() => {
    const { sub_district_id, postal_code, address, latitude, longitude } = this.destination() ?? {};
    return this.destination() && JSON.stringify([sub_district_id, postal_code, address, latitude, longitude]);
  });

  /** Nothing before the first choice, `null` once choices were dropped. */
  readonly stockistOrders = linkedSignal<string | undefined, readonly StockistChoice[] | null | undefined>({
    source: this.place,
    computation: (_, before) => (before?.source ? null : before?.value),
  });
  /** For the courier. */
  readonly notes = linkedSignal({ source: this.place, computation: () => '' });
  readonly shippingCost = computed(() =>
    (this.stockistOrders() ?? []).reduce(
      (sum, { shipping_cost: { cost_amount } }) => sum + Number(cost_amount ?? 0),
      0,
    ),
  );
  /** The code of the bank. */
  readonly paymentMethod = signal<string | undefined>(undefined);

  /** `usual` is where the goods go unless another place is picked, which then stays. */
  constructor(private readonly usual: Signal<Destination | null | undefined>) {}

  sendTo(destination: Destination): void {
    this.picked.set(destination);
    this.notes.set('');
    this.dropCouriers();
  }

  dropCouriers(): void {
    this.stockistOrders.set(null);
  }

  toDto(): CheckoutDto {
    const destination = this.destination()!;
    const { sub_district_id, postal_code, address, latitude, longitude } = destination;
    const customer = destination instanceof DropshipCustomer ? String(destination.id) : null;
    const choices = this.stockistOrders();
    return {
      customer,
      self_buy: !customer,
      shipping: {
        sub_district: sub_district_id,
        postal_code,
        address,
        latitude,
        longitude,
        ...(this.notes() && { notes: this.notes() }),
      },
      stockist_orders:
        choices &&
        choices.map(({ courier_service, order_items, stockist, type }) => ({
          courier_service,
          order_items,
          stockist,
          type,
        })),
      payment_method: this.paymentMethod()!,
    };
  }
}
