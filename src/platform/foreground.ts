import { filter, fromEvent, map } from 'rxjs';

/** The app comes back to the front: from another app, or since the phone was woken. */
export const returned$ = fromEvent(document, 'visibilitychange').pipe(
  filter(() => document.visibilityState === 'visible'),
  map(() => undefined),
);
