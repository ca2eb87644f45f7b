import { Injectable, inject } from '@angular/core';
import { type MonoTypeOperatorFunction, type Observable, map, tap } from 'rxjs';
import { toModel } from '../../models/base/model-mapping';
import { type PagedResult, toPaginated } from '../../models/base/pagination';
import { toFloat, toInt } from '../../models/base/to-number';
import { DropshipOrder, type DropshipOrderSummary } from '../../models/dropship/dropship-order';
import { DropshipOrderItem } from '../../models/dropship/dropship-order-item';
import { DropshipOrderStatus } from '../../models/dropship/dropship-order-status';
import { MyLoading } from '../feedback/my-loading';
import { Page } from '../navigation/page';
import type { ApiOptions } from '../network/api';
import { DropshipApi } from '../network/dropship-api';
import type { RequestFailure } from '../network/my-http';
import { path } from '../network/path';
import { RequestUtils } from '../network/request-utils';
import { Writes } from '../network/writes';
import type { Coordinate } from '../reference/map-service';
import { DropshipRootStore } from './dropship-root-store';
import type { Owner } from './owner';
import { withPositionText } from './position-text';

type Id = number | string;

export interface OrderItemBody {
  product: Id;
  qty: number | string;
  /** What the shop asks; a user who buys for himself pays the product's own price. */
  selling_price: number | string | null;
  notes: string | null;
}

export interface OrderQuery {
  keyword?: string | null;
  status?: DropshipOrderStatus[];
  /** 1 for orders that the buyer has reviewed, 0 for the others. */
  reviewed?: 0 | 1;
  page?: number;
  limit?: number;
}

export interface CheckoutDto {
  /** Nobody when users buy for themselves. */
  customer?: string | null;
  self_buy: boolean;
  shipping: {
    sub_district?: Id | null;
    postal_code?: string | null;
    address?: string | null;
    latitude?: Coordinate;
    longitude?: Coordinate;
    notes?: string | null;
  };
  stockist_orders?: { stockist: Id; order_items: string[]; courier_service: Id; type: string }[] | null;
  payment_method: string;
}

export interface RefundBody {
  bank: Id;
  account_name: string;
  account_number: string;
  address: string;
}

/** What finds an order again. */
interface Placed {
  owner: Owner;
  cart: Id;
  goods?: string;
}

/** What the service sends of an order. */
export type OrderRow = Pick<DropshipOrder, 'id' | 'status' | 'items' | 'stockist_orders_accepted'>;

const piecesOf = (cart: OrderRow | null, product: Id) =>
  (cart?.items ?? []).reduce((sum, line) => sum + (String(line.product_id) === String(product) ? line.qty : 0), 0);

function nameOf(items: OrderRow['items']): string | undefined {
  const [first, ...others] = (items ?? []).map(({ product }) => product?.title);
  return first && others.length ? `${first} dan ${others.length} barang lain` : first;
}

/** The cart and the orders of a user or of a shop. */
@Injectable({ providedIn: 'root' })
export class DropshipOrderService {
  private readonly api = inject(DropshipApi);
  private readonly myLoading = inject(MyLoading);
  private readonly store = inject(DropshipRootStore);
  private readonly writes = inject(Writes);

  private readonly placed = this.writes.keeping('shop order', ({ owner, cart, goods = 'belanja' }: Placed) => ({
    what: `pesanan ${goods} sudah dibuat`,
    look: this.look(owner, cart),
    find: (found: OrderRow) => found.status !== DropshipOrderStatus.CART && found,
    where: { name: 'Daftar Pesanan', page: Page.Dropship.Order.OrderIndex },
    takes: 0,
  }));

  /** Nothing for an owner who has none. */
  getCart(owner: Owner, silent = false, options?: ApiOptions): Observable<DropshipOrder | null> {
    const cart = this.findCart(owner, options).pipe(
      map((found) => found && toModel(DropshipOrder)(found)),
      this.store.keep('order', (merchantCart) => ({ merchantCart })),
    );
    return silent ? cart : this.myLoading.wrap(cart);
  }

  /** Adds to the cart, and opens one where there is none. */
  createOrAddOrder(owner: Owner, items: OrderItemBody[]): Observable<DropshipOrder> {
    const { type, id } = owner;
    const body = {
      items: items.map((item) => ({
        ...item,
        qty: toInt(item.qty),
        selling_price: toFloat(item.selling_price) || null,
      })),
    };
    const write = this.writes.once<object, OrderRow | null>(this.api, 'post', path`${type}/${id}/orders`, body, {
      kind: `add ${[type, id, ...body.items.map(({ product }) => product)].join()}`,
      what: 'produk sudah ditambahkan ke keranjang',
      look: (options) => this.findCart({ type, id }, options),
      findNew: (cart, before) =>
        body.items.every(({ product, qty }) => piecesOf(cart, product) >= piecesOf(before, product) + qty) && cart,
      where: { name: 'Keranjang', page: Page.Dropship.Order.CartCheckout },
    });
    return this.writes.send(write.pipe(map(toModel(DropshipOrder)), this.recount(owner)), {
      unseen: 'Produk berhasil ditambahkan ke keranjang.',
    });
  }

  /** The item is handed over as the user saw it. `change` is 1, -1, or less to take it out. */
  updateOrderItemQty(
    { type, id }: Owner,
    order: Id,
    item: Pick<DropshipOrderItem, 'id' | 'qty'>,
    change: number,
  ): Observable<void> {
    const body = { qty: change };
    const wanted = item.qty + change;
    const write = this.writes.once<unknown, OrderRow | null>(
      this.api,
      'patch',
      path`${type}/${id}/orders/${order}/items/${item.id}`,
      body,
      {
        what: 'jumlah barang sudah diubah',
        look: (options) => this.findCart({ type, id }, options),
        find: (cart) => (cart?.items?.find((line) => line.id === item.id)?.qty ?? 0) === wanted,
      },
    );
    return this.writes.send(write.pipe(map(() => undefined)));
  }

  updateOrderItem({ type, id }: Owner, order: Id, item: Id, body: OrderItemBody): Observable<DropshipOrderItem> {
    const write = this.api.patch(path`${type}/${id}/orders/${order}/items/${item}/cart`, body);
    return this.writes.send(write.pipe(map(toModel(DropshipOrderItem))));
  }

  deleteOrder({ type, id }: Owner, order: Id): Observable<DropshipOrder> {
    return this.sendOrder(this.api.delete(path`${type}/${id}/orders/${order}`));
  }

  updateOrderSelfBuy({ type, id }: Owner, order: Id, body: object): Observable<DropshipOrder> {
    return this.sendOrder(this.api.patch(path`${type}/${id}/orders/${order}/self-buy`, body));
  }

  /** Makes an order of the cart, which keeps its id and is handed over as the user saw it. `check` is for `Writes`. */
  checkoutOrder(
    owner: Owner,
    cart: Pick<OrderRow, 'id' | 'items'>,
    checkout: CheckoutDto,
    check?: Observable<unknown>,
  ): Observable<DropshipOrder> {
    const body = { ...checkout, shipping: withPositionText(checkout.shipping) };
    const address = path`${owner.type}/${owner.id}/checkout-order`;
    const order = this.writes.once(this.api, 'patch', address, body, {
      ...this.placed({ owner, cart: cart.id, goods: nameOf(cart.items) }),
      check,
      about: cart.items?.map(({ id, qty }) => [id, qty]),
    });
    const held = this.store.keep('order', (placed: DropshipOrder) => ({ order: placed }));
    return this.writes.send(order.pipe(map(toModel(DropshipOrder)), held, this.recount(owner)), {
      unseen: 'Pesanan berhasil dibuat',
    });
  }

  /** No order tells where its money is to go, so that a lost answer can't be looked for. The same account does no harm twice. */
  refundOrder(order: Id, body: RefundBody): Observable<DropshipOrder> {
    const what = 'data rekening untuk refund sudah disimpan';
    return this.sendOrder(this.writes.once(this.api, 'patch', path`orders/${order}/refund`, body, { what }));
  }

  /** For `Writes`: the order as the service sends it. */
  look({ type, id }: Owner, order: Id): (options: ApiOptions) => Observable<OrderRow> {
    return (options) => this.api.get(path`${type}/${id}/orders/${order}`, {}, options);
  }

  getOrders({ type, id }: Owner, query: OrderQuery): Observable<PagedResult<DropshipOrder>> {
    const params = RequestUtils.queryParamsExtractor({ ...query });
    return this.api.get<PagedResult<object>>(path`${type}/${id}/orders`, params).pipe(map(toPaginated(DropshipOrder)));
  }

  getOrder(owner: Owner, order: Id): Observable<DropshipOrder> {
    const drop = ({ code }: RequestFailure) => {
      if (code === 404 && this.isHeld(order)) this.store.write('order', { order: null });
    };
    return this.fetchOrder(owner, order).pipe(
      this.store.keep('order', (found) => ({ order: found })),
      tap({ error: drop }), // it is gone, or another account's
    );
  }

  /** Nothing for who has never ordered. */
  getOrderSummary({ type, id }: Owner): Observable<DropshipOrderSummary | null> {
    return this.api
      .raw<DropshipOrderSummary | null>('get', path`${type}/${id}/summaries`)
      .pipe(this.store.keep('order', (orderSummary) => ({ orderSummary })));
  }

  /**
   * For a write that changes the order: whoever shows it gets it anew, also where the page was left meanwhile. What
   * `change` makes of the one that is held stands there at once, so that nobody sends the same again.
   */
  renew<T>(owner: Owner, order: Id, change: (held: DropshipOrder) => void): MonoTypeOperatorFunction<T> {
    return tap(() => {
      const held = this.store.value.order.order;
      if (held && this.isHeld(order)) {
        change(held);
        this.store.write('order', { order: new DropshipOrder(held) });
      }
      this.getOrder(owner, order).subscribe({ error: () => undefined });
    });
  }

  private isHeld(order: Id): boolean {
    return String(this.store.value.order.order?.id) === String(order);
  }

  /** The badge of the cart is right also where the page was left meanwhile. */
  private recount(owner: Owner) {
    return tap<DropshipOrder>(() =>
      this.getCart(owner, true, { failsAtOnce: true }).subscribe({ error: () => undefined }),
    );
  }

  private findCart({ type, id }: Owner, options?: ApiOptions): Observable<OrderRow | null> {
    return this.api.get(path`${type}/${id}/cart`, {}, { ...options, optional: true });
  }

  private fetchOrder({ type, id }: Owner, order: Id): Observable<DropshipOrder> {
    return this.api.get(path`${type}/${id}/orders/${order}`).pipe(map(toModel(DropshipOrder)));
  }

  private sendOrder(write: Observable<unknown>): Observable<DropshipOrder> {
    return this.writes.send(write.pipe(map(toModel(DropshipOrder))));
  }
}
