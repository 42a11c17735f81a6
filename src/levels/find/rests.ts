import { distance } from '../../stage/geometry';
import { stage } from '../../stage/stage';
import type { Touch } from '../../stage/touch';

/** A finger that travels less only rests, as the thumb that holds the phone. */
const still = 12;
/** One that slips less still means what it came down on. */
const slip = 20;

const travelOf = ({ location, startLocation }: Pick<Touch, 'location' | 'startLocation'>) =>
  distance(location, startLocation);

export const hasSlipped = (touch: Pick<Touch, 'location' | 'startLocation'>): boolean =>
  travelOf(touch) >= slip;

/** Whether another finger takes part. One that was there before and has not moved does not. */
export function isJoined(id: number): boolean {
  const { touches } = stage.touch;
  // The oldest comes first.
  const place = touches.findIndex((touch) => touch.id === id);
  return touches.some((touch, i) => i > place || (i < place && travelOf(touch) > still));
}

/** Whether a finger means what lies under it: it neither pans the picture nor zooms it with another one. */
export function rests(id: number): boolean {
  const own = stage.touch.touches.find((touch) => touch.id === id);
  return own !== undefined && !hasSlipped(own) && !isJoined(id);
}
