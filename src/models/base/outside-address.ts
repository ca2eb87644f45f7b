const RUNS_HERE = /^(javascript|data|vbscript):/i;

/**
 * Addresses come from the services: one that would run inside the app, beside the tokens, is refused, and so is one
 * without a scheme, which would lead to the app itself.
 */
export function isSafeLink(url: string): boolean {
  return /^[a-z][a-z\d+.-]*:/i.test(plain(url)) && !RUNS_HERE.test(plain(url));
}

/** Frames, and pages that show a site, take nothing but the web. */
export function isWebAddress(url: string): boolean {
  return /^https?:\/\//i.test(plain(url));
}

/** Browsers skip blanks and control characters before they read the scheme. */
function plain(url: string): string {
  // eslint-disable-next-line no-control-regex
  return url.replace(/[\u0000-\u0020]/g, '');
}
