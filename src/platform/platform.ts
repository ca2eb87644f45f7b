interface CapacitorGlobal {
  isNativePlatform(): boolean;
}

const { Capacitor: capacitor } = globalThis as { Capacitor?: CapacitorGlobal };
const { userAgent = '', maxTouchPoints = 0 } = globalThis.navigator ?? {};

/** True in the installed app, false in a browser. */
export const isNative = capacitor?.isNativePlatform() ?? false;
export const isAndroid = /android/i.test(userAgent);
/** An iPad calls itself a Mac, but a Mac has no touch screen. */
export const isIos = /iphone|ipad|ipod/i.test(userAgent) || (/macintosh/i.test(userAgent) && maxTouchPoints > 1);
