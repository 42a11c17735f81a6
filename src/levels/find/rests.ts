import { distance } from '../../stage/geometry';
import { stage } from '../../stage/stage';
import { isOn, resting, type Touch } from '../../stage/touch';
import { levelFindSpriteBase } from './levelFindSpriteBase';

/** A finger that slips less still means what it came down on. */
const slip = 20;

export const hasSlipped = ({
  location,
  startLocation,
}: Pick<Touch, 'location' | 'startLocation'>): boolean => distance(location, startLocation) >= slip;

/** Whether another finger on the picture takes part. One that has only rested there since before does not. */
export function isJoined(id: number): boolean {
  const { touches } = stage.touch;
  // The oldest comes first.
  const place = touches.findIndex((touch) => touch.id === id);
  const picture = touches[place]?.target.getAbove(levelFindSpriteBase)?.AMPNode;
  if (!picture) return false;
  return touches.some(
    (touch, i) =>
      (i > place || (i < place && touch.farthest > resting.travel)) && isOn(touch, picture),
  );
}

/** Whether a finger means what lies under it: it neither pans the picture nor zooms it with another one. */
export function rests(id: number): boolean {
  const own = stage.touch.touches.find((touch) => touch.id === id);
  return own !== undefined && !hasSlipped(own) && !isJoined(id);
}
