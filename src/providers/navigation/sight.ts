import { stackInSight } from './nav-controller';

/** They lie over a page without being one. */
const QUESTIONS = 'ion-alert, ion-action-sheet, ion-popover';

export const pageOnTop = (): Element | undefined => stackInSight()?.page;

/** The user sees this page, and can use it. */
export const isInSight = (page: Element): boolean => pageOnTop() === page && !document.querySelector(QUESTIONS);

/** As the phone's back button does: that answers "no". */
export function leaveQuestions(): void {
  for (const question of document.querySelectorAll<HTMLIonAlertElement>(QUESTIONS)) void question.dismiss();
}
