const OVERLAYS = 'ion-modal, ion-alert, ion-action-sheet, ion-popover, ion-loading';

const leaving = new WeakSet<Element>();

/** Whether it can be seen and isn't sliding away with its modal. */
export function isShown(element: Element): boolean {
  return element.checkVisibility() && !leaving.has(element.closest(OVERLAYS) ?? element);
}

/** The one on top is the last. */
export const openOverlays = (): HTMLIonModalElement[] =>
  [...document.querySelectorAll<HTMLIonModalElement>(OVERLAYS)].filter(isShown);

/**
 * Readers and keys reach the topmost overlay only. Ionic keeps them from the pages, but not from other overlays, and
 * doesn't give the pages back when two overlays leave at once.
 */
function coverOthers(): void {
  const open = openOverlays();
  const top = open.at(-1);
  for (const overlay of open) overlay.inert = overlay !== top;
  if (!top) document.querySelector('#ion-view-container-root')?.removeAttribute('aria-hidden');
}

for (const change of ['willPresent', 'didPresent', 'willDismiss']) {
  document.addEventListener(change, ({ target }) => {
    const overlay = target as Element;
    if (!overlay.matches(OVERLAYS)) return;
    if (change === 'willDismiss') leaving.add(overlay);
    else leaving.delete(overlay);
    queueMicrotask(coverOthers); // Ionic sets some of it right after the event
  });
}
