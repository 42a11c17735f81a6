/*
 * Makes the spoken lines from the table of changes, under the names that the level plays: a riddle
 * for each character, numbered from 1, and a reading for each answer. A character without a known
 * reading throws as soon as this is loaded.
 */
import { type Sound, say } from '../../../kit/sounds';
import { readingOf } from '../readings';
import { changes } from './changes';

const says = (text: string) => say(text, 'grandpa');

export const sounds: Record<string, Sound> = {
  ...Object.fromEntries(changes.map(({ riddle }, i) => [`riddle${i + 1}`, says(riddle)])),
  ...Object.fromEntries(
    changes
      .flatMap(({ to }) => to)
      .map(({ character }) => [
        `read-${character}`,
        { ...says(readingOf(character).sounds), caption: character },
      ]),
  ),
  wins: says('一笔定乾坤！'),
};
