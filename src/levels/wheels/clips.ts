// What is said in the last panel.
import { type Sound, say } from '../../kit/sounds';
import { repliesOf } from './sentences';
import type { WheelData } from './types';

/** Nobody says it aloud. */
const silence = '......';

/** What is said to the sentence at a place in the list; -1 is one that is not there. */
export const clipOf = (place: number): string => (place < 0 ? 'other' : `reply${place}`);

export function clipsOfStrip(data: WheelData): Record<string, Sound> {
  const clips: Record<string, Sound> = { wants: say(data.wants, data.asks) };
  for (const [i, { says }] of repliesOf(data).entries()) {
    const place = i < data.sentences.length ? i : -1;
    if (says?.[2] && says[1] !== silence) clips[clipOf(place)] = say(says[1], says[2]);
  }
  return clips;
}
