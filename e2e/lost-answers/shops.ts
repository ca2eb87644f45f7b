import type { Write } from './write.ts';

export const shops: Record<string, Write> = {};
