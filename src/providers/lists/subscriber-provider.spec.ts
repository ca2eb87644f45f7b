/*
 * Checks that subscriptions filed under an owner object end together, by a direct flush or when
 * the injector they belong to is destroyed. Both tests read `observed`, which stays true while the
 * Subject has a subscriber left.
 */
import { EnvironmentInjector, createEnvironmentInjector, runInInjectionContext } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import { SubscriberProvider, runUntilDestroyed } from './subscriber-provider';

it('ends the subscriptions of the page that is left, and no others', () => {
  const subscriber = TestBed.inject(SubscriberProvider);
  const [first, second, third] = [{}, {}, {}];
  const stream = new Subject();
  for (const owner of [first, second, third, second]) subscriber.subscribe(owner, stream);
  subscriber.flush(first);
  // Joins the two that the loop filed under `second`, so one flush must end all three.
  const late = subscriber.subscribe(second, stream);
  subscriber.flush(second);
  subscriber.flush({});
  expect(late.closed).toBe(true);
  expect(stream.observed).toBe(true);
  subscriber.flush(third);
  expect(stream.observed).toBe(false);
});

it('ends what a page runs when that page is gone', () => {
  const page = createEnvironmentInjector([], TestBed.inject(EnvironmentInjector));
  // `DestroyRef` resolves to this child injector, so destroying it flushes the owner.
  const run = runInInjectionContext(page, () => runUntilDestroyed({}));
  const stream = new Subject();
  run(stream);
  expect(stream.observed).toBe(true);
  page.destroy();
  expect(stream.observed).toBe(false);
});
