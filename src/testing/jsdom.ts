// jsdom lays nothing out.
Element.prototype.scrollIntoView ??= () => undefined;
const seesNothing = { observe: () => undefined, disconnect: () => undefined };
globalThis.IntersectionObserver ??= function () {
  return seesNothing;
} as unknown as typeof IntersectionObserver;

// The tests of a worker share one storage.
beforeEach(() => localStorage.clear());
