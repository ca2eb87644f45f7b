import type { Write } from './write.ts';

export const people: Record<string, Write> = {};
