interface CapacitorGlobal {
  isNativePlatform(): boolean;
  convertFileSrc(path: string): string;
}

const { Capacitor: capacitor } = globalThis as { Capacitor?: CapacitorGlobal };
const { userAgent = '', maxTouchPoints = 0 } = globalThis.navigator ?? {};

/** True in the installed app, false in a browser. */
export const isNative = capacitor?.isNativePlatform() ?? false;
export const isAndroid = /android/i.test(userAgent);
/** An iPad calls itself a Mac, but a Mac has no touch screen. */
export const isIos = /iphone|ipad|ipod/i.test(userAgent) || (/macintosh/i.test(userAgent) && maxTouchPoints > 1);
/** Whoever uses this phone has asked it for less motion. */
export const isStill = globalThis.matchMedia?.('(prefers-reduced-motion: reduce)').matches ?? false;

/** The address under which the web view can load a file of the phone; others stay as they are. */
export const loadable = (address: string) => (isNative ? capacitor!.convertFileSrc(address) : address);
