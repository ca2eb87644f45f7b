/**
 * Lets the browser draw, and answer to a touch, between two long pieces of work. Safari can't put the second one before
 * what else is waiting.
 */
export function nextTask(): Promise<void> {
  return 'scheduler' in globalThis && 'yield' in scheduler
    ? scheduler.yield()
    : new Promise((done) => setTimeout(done));
}
