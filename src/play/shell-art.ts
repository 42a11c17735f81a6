// The drawings of menus and pages, for tests in Node: there every level has the real pages around it.
import type { Drawing } from '../../art/pictures/svg';

const files = import.meta.glob<{ drawings: Record<string, Drawing> }>(
  ['../Game/**/art.ts', '../XqModuleRes/**/art.ts', '../scenes/**/art.ts'],
  { eager: true },
);

export const shellArt: Record<string, Drawing> = Object.assign(
  {},
  ...Object.values(files).map(({ drawings }) => drawings),
);
