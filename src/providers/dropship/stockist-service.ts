import { Injectable, inject } from '@angular/core';
import { type Observable, forkJoin, map, throwError } from 'rxjs';
import { toModelArray } from '../../models/base/model-mapping';
import { Courier, ShippingCost } from '../../models/dropship/courier';
import type { DropshipOrderItem } from '../../models/dropship/dropship-order-item';
import { goodsOf } from '../../models/dropship/social-items';
import type { StockistChoice } from '../../models/dropship/stockist-choice';
import { StockistOrder } from '../../models/dropship/stockist-order';
import { DropshipApi } from '../network/dropship-api';
import { path } from '../network/path';
import { RequestUtils } from '../network/request-utils';
import type { Coordinate } from '../reference/map-service';

type Id = number | string;

interface Position {
  latitude?: Coordinate;
  longitude?: Coordinate;
}

/** Goods, and where they are to go. */
export interface Parcel extends Position {
  order_items: Id[];
  sub_district?: Id | null;
  address?: string | null;
}

/** Who sends the goods of a cart, and by whom they can be sent. */
@Injectable({ providedIn: 'root' })
export class StockistService {
  private readonly api = inject(DropshipApi);

  getOrders(order: Id, destination: Position): Observable<StockistOrder[]> {
    const params = RequestUtils.queryParamsExtractor({ ...destination });
    return this.api.get(path`orders/${order}/stockists`, params).pipe(map(toModelArray(StockistOrder)));
  }

  getCouriers(stockist: Id, parcel: Parcel): Observable<Courier[]> {
    const params = RequestUtils.queryParamsExtractor({ ...parcel });
    return this.api.get(path`stockists/${stockist}/available-couriers`, params).pipe(map(toModelArray(Courier)));
  }

  getShippingCosts(courier: Id, parcel: Parcel & { stockist: Id }): Observable<ShippingCost[]> {
    const params = RequestUtils.queryParamsExtractor({ ...parcel });
    return this.api.get(path`couriers/${courier}/shipping-costs`, params).pipe(
      map(toModelArray(ShippingCost)),
      map((costs) => costs.map((cost) => Object.assign(cost, { courier }))),
    );
  }

  /**
   * What the chosen couriers ask for the goods as they are now: a heavier parcel costs more. Fails when one of them
   * doesn't bring them any more, or when there are goods for which none was chosen.
   */
  renewCosts(
    choices: readonly StockistChoice[],
    items: readonly DropshipOrderItem[],
    destination: Omit<Parcel, 'order_items'>,
  ): Observable<StockistChoice[]> {
    const isIn = (choice: StockistChoice) => (item: DropshipOrderItem) => choice.order_items.includes(String(item.id));
    if (!goodsOf(items).every((item) => choices.some((choice) => isIn(choice)(item)))) {
      return throwError(() => new Error('Goods without a courier'));
    }
    const renewed = choices.map((choice) => {
      const { stockist, shipping_cost: before } = choice;
      const goods = goodsOf(items).filter(isIn(choice));
      if (!goods.length) return throwError(() => new Error('Nothing is left to send'));
      const parcel = { stockist, order_items: goods.map(({ id }) => id), ...destination };
      return this.getShippingCosts(before.courier, parcel).pipe(
        map((costs) => {
          const cost = costs.find(({ service }) => service.id === before.service.id);
          if (!cost) throw new Error('The courier service has gone');
          return { ...choice, shipping_cost: cost };
        }),
      );
    });
    return forkJoin(renewed);
  }
}
