import { type Signal, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { AuthRepository } from '../../providers/dropship/auth-repository';
import { MerchantRepository } from '../../providers/dropship/merchant-repository';
import type { Owner } from '../../providers/dropship/owner';
import { MyStorage } from '../../providers/storage/my-storage';

/** For whom people act, once it is known; the same object until that changes. */
export function shownOwner(): Signal<Owner | undefined> {
  const role = toSignal(inject(MyStorage).dropshipActiveUserTypeChanged$);
  const user = toSignal(inject(AuthRepository).getUser$);
  const shop = toSignal(inject(MerchantRepository).getUserMerchant$);
  return computed(
    () => {
      const isUser = role() === 'user';
      const record = isUser ? user() : shop();
      return record ? { type: isUser ? 'users' : 'merchants', id: record.id } : undefined;
    },
    { equal: (one, other) => one?.type === other?.type && one?.id === other?.id },
  );
}
