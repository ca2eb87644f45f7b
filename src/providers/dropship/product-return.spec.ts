import { TestBed } from '@angular/core/testing';
import { DropshipProduct } from '../../models/dropship/dropship-product';
import type { NavController } from '../navigation/nav-controller';
import { RootNav } from '../navigation/root-nav';
import { ProductReturn } from './product-return';

it('leads back to a product, and nowhere for what only looks like one', () => {
  const opened: unknown[] = [];
  const setPages = (steps: unknown) => opened.push(steps);
  TestBed.inject(RootNav).navCtrl = { setPages } as unknown as NavController;
  const productReturn = TestBed.inject(ProductReturn);
  for (const payload of [undefined, 1, { page: 'dropship.main' }, { id: 7 }]) productReturn.open(payload);
  expect(opened).toEqual([]);
  productReturn.open(new DropshipProduct({ id: 7 }));
  const detail = { page: 'dropship.product.detail', params: { product: 7 } };
  expect(opened).toEqual([['tab', 'dropship.product.index', detail]]);
});
