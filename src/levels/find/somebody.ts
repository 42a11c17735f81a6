// People inside a drawing: riders, passengers, whoever leans out of a window.
import { standing } from '../../../art/pictures/people/standing';
import { inside } from '../../../art/pictures/svg';
import { at } from '../../../art/pictures/things/shapes';

/** "boy/laugh" standing on a point, so high, turned about his feet. */
export function somebody(who: string, x: number, y: number, height: number, turn = 0): string {
  const drawing = standing(who);
  const zoom = height / drawing.height;
  return at(x, y, inside(drawing, -drawing.width / 2, -drawing.height), zoom, turn);
}
