// What is said in the last panel.
import { type Sound, say } from '../../kit/sounds';
import type { WheelData } from './types';

export const clipOf = (reply: number): string => `reply${reply}`;

export function clipsOfStrip({ replies, wants, asks }: WheelData): Record<string, Sound> {
  const clips: Record<string, Sound> = { wants: say(wants, asks) };
  for (const [i, { says }] of replies.entries()) {
    if (says?.[2]) clips[clipOf(i)] = say(says[1], says[2]);
  }
  return clips;
}
