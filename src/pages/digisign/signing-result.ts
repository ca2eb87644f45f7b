export const SIGNED = '00';
export const LEFT = '01';

/** How the signing of a document ended. Nothing when the message says nothing of it. */
export const signingResult = (data: unknown): string | undefined =>
  data && typeof data === 'object' ? String((data as { result?: unknown }).result) : undefined;
