import type { Write } from './write.ts';

export const hajj: Record<string, Write> = {};
