import { Injectable, inject } from '@angular/core';
import { MyStorage } from '../storage/my-storage';
import { Store } from '../storage/store';

interface DropshipRootState {
  auth: { user: object | null };
  merchant: { userMerchants: object[] | null; userMerchant: object | null };
  order: { merchantCart: object | null };
}

/** What all screens of the reseller's shop share. */
@Injectable({ providedIn: 'root' })
export class DropshipRootStore extends Store<DropshipRootState> {
  constructor() {
    super({
      auth: { user: null },
      merchant: { userMerchants: null, userMerchant: null },
      order: { merchantCart: null },
    });
    inject(MyStorage).userReplaced$.subscribe(() => this.resetState());
  }

  forgetUser(): void {
    this.setState((state) => ({
      ...state,
      auth: { user: null },
      merchant: { userMerchants: null, userMerchant: null },
      order: { ...state.order, merchantCart: null },
    }));
  }
}
