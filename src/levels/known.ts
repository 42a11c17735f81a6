import type { KnownLevel } from './record';

/** Levels by the name of their folder or table, such as "level10". Filled where they are found. */
export const levels: Record<string, KnownLevel> = {};
