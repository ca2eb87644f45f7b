import { DestroyRef, Injectable, inject } from '@angular/core';
import { type Observable, Subscription } from 'rxjs';

/** A failed request was told by its service; an Error is a fault of ours. */
export function tellFault(failure: unknown): void {
  if (failure instanceof Error) console.error(failure);
}

/** Files each subscription under the page that made it, so that they all end when the page is left. */
@Injectable({ providedIn: 'root' })
export class SubscriberProvider {
  private readonly subscriptions = new WeakMap<object, Subscription>();

  subscribe(owner: object, stream: Observable<unknown>): Subscription {
    const filed = this.subscriptions.get(owner) ?? new Subscription();
    this.subscriptions.set(owner, filed);
    const subscription = stream.subscribe({ error: tellFault });
    filed.add(subscription);
    return subscription;
  }

  flush(owner: object): void {
    this.subscriptions.get(owner)?.unsubscribe();
    this.subscriptions.delete(owner);
  }
}

/** For a field of a page or a component: subscribes to a stream until that one is gone. */
export function runUntilDestroyed(owner: object): (stream: Observable<unknown>) => Subscription {
  const subscriber = inject(SubscriberProvider);
  inject(DestroyRef).onDestroy(() => subscriber.flush(owner));
  return (stream) => subscriber.subscribe(owner, stream);
}
