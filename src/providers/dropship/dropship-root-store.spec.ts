import { TestBed } from '@angular/core/testing';
import { Subject, firstValueFrom } from 'rxjs';
import type { DropshipUser } from '../../models/dropship/dropship-user';
import { serve } from '../../testing/network';
import { UserService } from '../people/user-service';
import { DropshipRootStore } from './dropship-root-store';

it("keeps the shop's user though the account was asked for later and came first", async () => {
  await serve({ 'GET /users/me': { id: 7, status: 'active' } });
  const store = TestBed.inject(DropshipRootStore);
  const answer = new Subject<DropshipUser>();
  answer.pipe(store.keep('auth', (user) => ({ user }))).subscribe();
  await firstValueFrom(TestBed.inject(UserService).userMe(true));
  answer.next({ id: 3 } as DropshipUser);
  expect(store.value.auth.user?.id).toBe(3);
});
