/*
 * Builds the single string that carries a level's tip and its answer.
 */
import { phrasesOf } from './read';
import type { GridData } from './types';

/** The tip, "#", the answer: a picture, or every phrase with its number. */
export function tipsOf(data: GridData): string {
  const { answerStart = [], answersOnly, runsOn } = data;
  const phrases = phrasesOf(data);
  // The Set drops repeats: [2, 0, 1] of eight phrases gives 2, 0, 1, 3 to 7, numbered anew from 1.
  // An index past the last phrase would throw below.
  const order = [...new Set([...answerStart, ...phrases.keys()])];
  const items = order.map((index, i) => {
    const { text, prompt } = phrases[index];
    return `${i + 1}.${prompt && !answersOnly ? `${prompt}——${text}` : text}`;
  });
  const tip = data.tip ?? items.slice(0, 3).join(' ');
  return `${tip}#${data.answerPicture ?? items.join(runsOn ? '' : ' ')}`;
}
