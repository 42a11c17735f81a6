// All of them at once, for drawings and tests. The game loads one by one.
import type { StrokeData } from './types';

const files = import.meta.glob<{ table: StrokeData }>('./tables/*.ts', { eager: true });
const nameOf = (file: string) => file.slice('./tables/'.length, -'.ts'.length);

export const tables: Record<string, StrokeData> = Object.fromEntries(
  Object.entries(files).map(([file, { table }]) => [nameOf(file), table]),
);
