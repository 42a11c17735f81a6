// What is said in all word grids, in one table for the recordings.
import type { Sound } from '../../../kit/sounds';
import { clipsOfGrid } from '../clips';
import { grids } from '../family';

export const sounds: Record<string, Sound> = Object.assign(
  {},
  ...Object.values(grids).map(([data]) => clipsOfGrid(data)),
);
