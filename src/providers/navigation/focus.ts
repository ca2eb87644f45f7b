/** What led away from each page. */
const exits = new WeakMap<Element, HTMLElement>();

/** Ionic's buttons have the real one inside. */
export function focused(): HTMLElement | null {
  let element = document.activeElement;
  while (element?.shadowRoot?.activeElement) element = element.shadowRoot.activeElement;
  return element as HTMLElement | null;
}

export const titleOf = (page: Element): HTMLElement | undefined =>
  [...page.querySelectorAll<HTMLElement>('h1, [role="heading"][aria-level="1"]')].find((title) =>
    title.checkVisibility(),
  );

/** For `guideFocus`, when another page is to take this one's place. */
export function markExit(page?: Element): void {
  if (page?.contains(document.activeElement)) exits.set(page, focused()!);
}

/**
 * What had the focus is gone with its page, dialog or step: readers would say nothing, and keys begin anew at the top.
 * It goes to what led away from the page when one comes back, else to the dialog that lies over it, or to its title.
 */
export function guideFocus(page: Element): void {
  const isLost = () => document.activeElement!.contains(page) || !document.activeElement!.checkVisibility();
  if (!isLost()) return;
  exits.get(page)?.focus({ preventScroll: true });
  exits.delete(page);
  if (!isLost()) return;
  const dialogs = [...page.querySelectorAll<HTMLElement>('[aria-modal]')].filter((dialog) => dialog.checkVisibility());
  const place = dialogs.at(-1) ?? titleOf(page) ?? (page as HTMLElement);
  place.tabIndex = -1;
  place.focus({ preventScroll: true });
}
