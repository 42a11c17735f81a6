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

/** Whether a finger pans the picture, or zooms it with another one, and means no thing. */
export const looksAround = (id: number): boolean =>
  isJoined(id) || stage.touch.touches.some((touch) => touch.id === id && hasSlipped(touch));
