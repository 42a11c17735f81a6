import type { LevelFile } from './record';

/** Levels by the name of their folder, such as "level10". Filled where the folders are found. */
export const levels: Record<string, LevelFile> = {};
