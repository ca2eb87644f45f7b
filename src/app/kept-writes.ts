import { Injectable, Injector, type Type, inject } from '@angular/core';
import type { KeptKind } from '../models/base/stored-state';
import { SentWrites } from '../providers/network/sent-writes';
import { MyStorage } from '../providers/storage/my-storage';

/** Who sends each kind of write that is remembered beyond the end of the app, and knows how to look for it. */
const SENDERS: Record<KeptKind, () => Promise<Type<unknown>>> = {
  withdrawal: () => import('../providers/wallet/wallet-service').then((file) => file.WalletService),
  order: () => import('../providers/funding/order-service').then((file) => file.OrderService),
  journey: () => import('../providers/umroh/umroh-service').then((file) => file.UmrohService),
  deposit: () => import('../providers/umroh/umroh-service').then((file) => file.UmrohService),
  'hajj application': () =>
    import('../providers/hajj/hajj-financing-service').then((file) => file.HajjFinancingService),
  'shop order': () => import('../providers/dropship/dropship-order-service').then((file) => file.DropshipOrderService),
};

@Injectable({ providedIn: 'root' })
export class KeptWrites {
  private readonly injector = inject(Injector);
  private readonly myStorage = inject(MyStorage);
  private readonly sentWrites = inject(SentWrites);

  /** Finds out what became of those of an earlier run. */
  async recall(): Promise<void> {
    for (const { kind } of this.myStorage.keptWrites ?? []) {
      // without a line its file may not come: then it is looked for before the next one
      const sender = await SENDERS[kind]?.().catch(() => undefined);
      if (sender) this.injector.get(sender);
    }
    this.sentWrites.recall();
  }
}
