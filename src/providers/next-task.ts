/** Lets the browser draw, and answer to a touch, between two long pieces of work. */
export function nextTask(): Promise<void> {
  return new Promise((done) => setTimeout(done));
}
