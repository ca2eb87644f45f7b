import { Injectable, inject } from '@angular/core';
import { DropshipProduct } from '../../models/dropship/dropship-product';
import { Page } from '../navigation/page';
import { RootNav } from '../navigation/root-nav';

/** Brings lenders who had to complete something first back to the product that they wanted. */
@Injectable({ providedIn: 'root' })
export class ProductReturn {
  private readonly rootNav = inject(RootNav);

  /** Leads nowhere when they came from elsewhere. */
  open(payload: unknown): void {
    if (!(payload instanceof DropshipProduct)) return;
    const product = { page: Page.Dropship.Product.Detail, params: { product: payload.id } };
    void this.rootNav.navCtrl.setPages([Page.Tab, Page.Dropship.Product.Index, product]);
  }
}
