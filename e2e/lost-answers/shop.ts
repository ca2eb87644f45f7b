import type { Write } from './write.ts';

export const shop: Record<string, Write> = {};
