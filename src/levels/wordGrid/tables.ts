// All word grids at once, for drawings and tests. The game loads one by one.
import type { GridData } from './types';

const files = import.meta.glob<{ table: GridData }>('./tables/*.ts', { eager: true });
const nameOf = (file: string) => file.slice('./tables/'.length, -'.ts'.length);

export const grids: Record<string, GridData> = Object.fromEntries(
  Object.entries(files).map(([file, { table }]) => [nameOf(file), table]),
);
