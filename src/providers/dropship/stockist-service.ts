/*
 * Asks the dropship API which stockists serve an order and destination, which couriers a stockist
 * has for a parcel, and what a courier charges for it. Each method copies its argument into query
 * parameters, sends a GET and maps the answer to a list of model instances. Nothing is kept
 * between calls, so the caller carries the ids from one to the next.
 */
import { Injectable, inject } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { toModelArray } from '../../models/base/model-mapping';
import { Courier, ShippingCost } from '../../models/dropship/courier';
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

  /**
   * The courier is named in the path, while the stockist travels with the parcel as a query
   * parameter. The courier id that was asked for is then written onto each cost, over any value
   * already there.
   */
  getShippingCosts(courier: Id, parcel: Parcel & { stockist: Id }): Observable<ShippingCost[]> {
    const params = RequestUtils.queryParamsExtractor({ ...parcel });
    return this.api.get(path`couriers/${courier}/shipping-costs`, params).pipe(
      map(toModelArray(ShippingCost)),
      map((costs) => costs.map((cost) => Object.assign(cost, { courier }))),
    );
  }
}
