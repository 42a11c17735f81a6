import { clamp, type Point, type Rect } from '../../stage/geometry';

/** The nearest place in a room that is told by its middle and its size. */
export const inRoom = ({ x, y }: Point, room: Rect): Point => ({
  x: clamp(x, room.x - room.width / 2, room.x + room.width / 2),
  y: clamp(y, room.y - room.height / 2, room.y + room.height / 2),
});
