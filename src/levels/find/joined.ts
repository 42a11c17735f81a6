import { distance } from '../../stage/geometry';
import type { Touch } from '../../stage/touch';

/** A finger that travels less only rests, as the thumb that holds the phone. */
const still = 12;

/**
 * Whether another finger takes part: two pan and zoom the picture, and find nothing. One that was
 * there before and has not moved is no hindrance. The oldest comes first.
 */
export function isJoined(touches: readonly Touch[], own: number): boolean {
  const place = touches.findIndex(({ id }) => id === own);
  return touches.some(
    ({ location, startLocation }, i) =>
      i > place || (i < place && distance(location, startLocation) > still),
  );
}
