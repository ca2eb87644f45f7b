import { Injectable } from '@angular/core';
import type { PaylaterAccount } from '../../models/paylater/paylater-account';
import { Store } from '../storage/store';

@Injectable()
export class PaylaterCardStore extends Store<{ cards: PaylaterAccount[] }> {
  constructor() {
    super({ cards: [] });
  }
}
