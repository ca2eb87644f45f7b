import type { Write } from './write.ts';

export const umroh: Record<string, Write> = {};
