import { type Signal, computed, inject, linkedSignal, signal } from '@angular/core';
import {
  type Observable,
  catchError,
  defaultIfEmpty,
  defer,
  forkJoin,
  map,
  mergeMap,
  of,
  retry,
  tap,
  throwError,
} from 'rxjs';
import type { Destination } from '../../../models/dropship/destination';
import { DropshipCustomer } from '../../../models/dropship/dropship-customer';
import type { DropshipOrder } from '../../../models/dropship/dropship-order';
import type { DropshipOrderItem } from '../../../models/dropship/dropship-order-item';
import { goodsOf } from '../../../models/dropship/social-items';
import type { StockistChoice } from '../../../models/dropship/stockist-choice';
import type { CheckoutDto } from '../../../providers/dropship/dropship-order-service';
import { StockistService } from '../../../providers/dropship/stockist-service';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import type { RequestFailure } from '../../../providers/network/my-http';

const costOf = ({ shipping_cost: cost }: StockistChoice) => cost && Number(cost.cost_amount ?? 0);
const textOf = (parcel: readonly DropshipOrderItem[]) => parcel.map(({ id, qty }) => `${qty} x ${id}`).join();
const refuse = (message: string) => throwError((): RequestFailure => ({ message }));

/** What the buyer has settled on the way from a cart to an order. */
export class CheckoutDraft {
  private readonly stockistService = inject(StockistService);

  private readonly picked = signal<Destination | undefined>(undefined);
  readonly destination = computed(() => this.picked() ?? this.usual() ?? undefined);
  /** Changes when the goods go elsewhere, not when the same address is merely loaded again. */
  private readonly place = computed(() => {
    const { sub_district_id, postal_code, address, latitude, longitude } = this.destination() ?? {};
    return this.destination() && JSON.stringify([sub_district_id, postal_code, address, latitude, longitude]);
  });

  private readonly choices = linkedSignal<string | undefined, readonly StockistChoice[] | null | undefined>({
    source: this.place,
    computation: (_, before) => (before?.source ? null : before?.value),
  });
  /** Nothing before the first choice, `null` once choices were dropped. */
  readonly stockistOrders = this.choices.asReadonly();
  readonly hasCouriers = computed(() => !!this.choices()?.every(({ shipping_cost }) => shipping_cost));
  /** For the courier. */
  readonly notes = linkedSignal({ source: this.place, computation: () => '' });
  readonly shippingCost = computed(() =>
    (this.choices() ?? []).reduce((sum, choice) => sum + (costOf(choice) ?? 0), 0),
  );
  private readonly costs = new LoadedRecord(() => this.askCouriers(), { held: this.choices });
  /** The code of the bank. */
  readonly paymentMethod = signal<string | undefined>(undefined);

  private readonly goods = computed(() => goodsOf(this.cart()?.items ?? []));
  /** What the buyer agrees to pay, and for what. */
  private readonly bill = computed(() => {
    const { items, total_selling } = this.cart() ?? {};
    const lines = items?.map(({ product_id, qty, total_selling: sum }) => [product_id, qty, sum?.amount]);
    return JSON.stringify([lines, total_selling?.amount, this.choices()?.map(costOf)]);
  });

  /** `usual` is where the goods go unless another place is picked, which then stays. */
  constructor(
    private readonly cart: Signal<DropshipOrder | null>,
    private readonly usual: Signal<Destination | null | undefined>,
  ) {}

  sendTo(destination: Destination): void {
    this.picked.set(destination);
    this.notes.set('');
    this.dropCouriers();
  }

  choose(choices: readonly StockistChoice[]): void {
    this.choices.set(choices.map((choice) => ({ parcel: textOf(this.parcelOf(choice)), ...choice })));
  }

  dropCouriers(): void {
    this.choices.set(null);
  }

  /** After the cart has changed: a heavier parcel costs more. */
  renewCosts(): Observable<unknown> {
    return this.costs.load();
  }

  /**
   * What is paid is what was shown, though goods and prices may have changed on another phone, or while the page lay
   * open. `reload` brings the cart as it is now.
   */
  check(reload: Observable<unknown>): Observable<unknown> {
    const agreed = this.bill();
    const unknown = 'Biaya kurir tidak dapat dipastikan. Coba lagi, atau pilih layanan kurir lain.';
    return reload.pipe(
      mergeMap(() => this.askCouriers(true).pipe(catchError(() => refuse(unknown)))),
      mergeMap(() =>
        this.bill() === agreed
          ? of(undefined)
          : refuse('Isi keranjang atau biayanya sudah berubah. Periksa kembali sebelum melanjutkan.'),
      ),
    );
  }

  /** Those whose parcel has changed, or all. */
  private askCouriers(all = false): Observable<unknown> {
    return defer(() => {
      const choices = this.choices();
      if (!choices) return of(null);
      const sent = choices.filter((choice) => this.parcelOf(choice).length);
      // nobody knows which stockist sends what was added elsewhere
      const isComplete = sent.flatMap((choice) => this.parcelOf(choice)).length === this.goods().length;
      if (!isComplete) return of(this.dropCouriers());
      return forkJoin(sent.map((choice) => this.renew(choice, all))).pipe(
        defaultIfEmpty([]),
        // another place or courier may have been chosen meanwhile
        tap((renewed) => this.choices.update((current) => (current === choices ? renewed : current))),
      );
    });
  }

  private renew(choice: StockistChoice, all: boolean): Observable<StockistChoice> {
    const { stockist, shipping_cost: before } = choice;
    const goods = this.parcelOf(choice);
    const parcel = textOf(goods);
    if (!before || (!all && parcel === choice.parcel)) return of(choice);
    const { latitude, longitude, sub_district_id: sub_district, address } = this.destination()!;
    const order_items = goods.map(({ id }) => id);
    return this.stockistService
      .getShippingCosts(before.courier, { stockist, order_items, latitude, longitude, sub_district, address })
      .pipe(
        retry(1),
        map((costs) => costs.find(({ service }) => service.id === before.service.id)),
        map((shipping_cost) => ({ ...choice, parcel, shipping_cost })),
      );
  }

  private parcelOf({ order_items }: StockistChoice): DropshipOrderItem[] {
    return this.goods().filter(({ id }) => order_items.includes(String(id)));
  }

  toDto(): CheckoutDto {
    const destination = this.destination()!;
    const { sub_district_id, postal_code, address, latitude, longitude } = destination;
    const customer = destination instanceof DropshipCustomer ? String(destination.id) : null;
    const choices = this.choices();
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
