// Where answers lie in the strip: the scene draws the slots, the level fills them.
import type { Point } from '../../stage/geometry';

export const slot = { width: 735, height: 160, top: 89 };

/** In the space of the answers. */
export function slotAt(index: number, columns: number, width = slot.width): Point {
  const column = (index % columns) - (columns - 1) / 2;
  const row = Math.floor(index / columns);
  return { x: (column * width) / columns, y: slot.top - row * slot.height };
}
