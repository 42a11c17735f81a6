// All levels of pairs at once, for drawings and tests. The game loads one by one.
import type { LinkData } from './types';

const files = import.meta.glob<{ table: LinkData }>('./tables/*.ts', { eager: true });

export const tables: Record<string, LinkData> = Object.fromEntries(
  Object.entries(files).map(([file, { table }]) => [file.slice('./tables/'.length, -3), table]),
);
