import { delay, fromEvent, merge } from 'rxjs';
import { allStacks, stackInSight } from './nav-controller';
import type { PageName } from './page';

/** They lie over a page without being one. */
const QUESTIONS = 'ion-alert, ion-action-sheet, ion-popover';

export const pageOnTop = (): Element | undefined => stackInSight()?.page;

export const nameOnTop = (): PageName | undefined => stackInSight()?.pages().at(-1);

/** A page has come into sight, or what lay over it has gone. */
export const uncovered$ = merge(
  fromEvent(document, 'ionViewDidEnter', { capture: true }),
  fromEvent(document, 'didDismiss'),
).pipe(delay(0)); // until then the overlay is still there

/** The user sees this page, and can use it. */
export const isInSight = (page: Element): boolean => pageOnTop() === page && !document.querySelector(QUESTIONS);

/** As the phone's back button does: that answers "no". */
export function leaveQuestions(): void {
  for (const question of document.querySelectorAll<HTMLIonAlertElement>(QUESTIONS)) void question.dismiss();
}

/** Leads to a page from wherever the user is: it loads anew where it lies on top, and isn't opened twice. */
export async function reveal(page: PageName): Promise<void> {
  leaveQuestions();
  const [top, beneath] = allStacks()
    .filter((stack) => stack.isInSight)
    .reverse();
  if (nameOnTop() === page) await top!.swap(page);
  else if (top!.inModal && beneath?.pages().at(-1) === page) await top!.dismiss();
  else await top!.push(page);
}
