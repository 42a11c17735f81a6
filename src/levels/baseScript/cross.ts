import type { Point } from '../../stage/geometry';
import { hidden, layer, type NodeData, node } from '../../stage/scene';
import { tween, tweens } from '../../stage/tween';
import { picture } from '../../stage/words';
import type { StoryLevel } from './StoryLevel';

/** A red cross that `crossOut` shows. */
export const cross = (size: number): NodeData =>
  node('cross', hidden, layer(2900), picture('cross-mark', size));

/** Here it does not go: for a moment, where it was tried. */
export function crossOut(level: StoryLevel, path: string, { x, y }: Point): void {
  const mark = level.child(path);
  tweens.stop(mark);
  Object.assign(mark, { active: true, x, y, scale: 1.6 });
  tween(mark).to(0.2, { scale: 1 }, 'quadIn').wait(0.5).set({ active: false }).start();
}
