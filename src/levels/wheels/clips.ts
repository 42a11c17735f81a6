// What is said in the last panel.
import { type Sound, say } from '../../kit/sounds';
import { repliesOf } from './sentences';
import type { WheelData } from './types';

/** Nobody says it aloud. */
const silence = '......';

export const clipOf = (reply: number): string => `reply${reply}`;

export function clipsOfStrip(data: WheelData): Record<string, Sound> {
  const clips: Record<string, Sound> = { wants: say(data.wants, data.asks) };
  for (const [i, { says }] of repliesOf(data).entries()) {
    if (says?.[2] && says[1] !== silence) clips[clipOf(i)] = say(says[1], says[2]);
  }
  return clips;
}
