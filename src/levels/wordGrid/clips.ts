// The clips of a word grid: each phrase, what asks for it, and the noises of a swipe and a miss.
import { noise, type Sound, sayAt } from '../../kit/sounds';
import type { LevelRecord } from '../record';
import { phrasesOf } from './read';
import type { GridData } from './types';

/** Levels with a bundle of their own keep their clips in a folder. */
export const clipFolder = ({ gameAloneBundle }: LevelRecord): string =>
  gameAloneBundle ? 'sound/' : '';

/** A phrase's own clip is named by its words. */
export const nameOfPrompt = (text: string): string => `timu_${text}`;

/** What was found is known, what is asked for is not. */
const rates = { found: 1.6, asked: 1 };

export function clipsOfGrid(data: GridData, folder = ''): Record<string, Sound> {
  const { voice, rules } = data;
  const clips: Record<string, Sound> = rules.sharedNoises
    ? {}
    : { slide: noise('slide', { volume: 0.7 }), selceterror: noise('miss') };
  if (voice) {
    for (const { text, prompt } of phrasesOf(data)) {
      clips[text] = sayAt(rates.found, text, voice);
      if (prompt) clips[nameOfPrompt(prompt)] = sayAt(rates.asked, prompt, voice);
    }
  }
  return Object.fromEntries(Object.entries(clips).map(([name, clip]) => [folder + name, clip]));
}
