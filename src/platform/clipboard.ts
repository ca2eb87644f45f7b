import { isNative } from './platform';

/** Tells whether the text is on the phone's clipboard now. */
export async function copyText(text?: string | null): Promise<boolean> {
  if (!text) return false;
  try {
    if (isNative) {
      const { Clipboard } = await import('@capacitor/clipboard');
      await Clipboard.write({ string: text });
    } else {
      await navigator.clipboard.writeText(text);
    }
    return true;
  } catch {
    return false;
  }
}
