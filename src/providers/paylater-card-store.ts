import { Injectable } from '@angular/core';
import type { PaylaterAccount } from '../models/paylater-account';
import { Store } from './store';

@Injectable()
export class PaylaterCardStore extends Store<{ cards: PaylaterAccount[] }> {
  constructor() {
    super({ cards: [] });
  }
}
