import { type Sound, say } from '../../../kit/sounds';
import { readingOf, written } from '../readings';
import { changes } from './changes';

const says = (text: string) => say(text, 'grandpa');

export const sounds: Record<string, Sound> = {
  ...Object.fromEntries(changes.map(({ riddle }, i) => [`riddle${i}`, says(riddle)])),
  ...Object.fromEntries(
    changes
      .flatMap(({ to }) => to)
      .map(({ character }) => [
        `read-${character}`,
        { ...says(readingOf(character).sounds), caption: written(character) },
      ]),
  ),
  first: says('先移动一笔！'),
  nearly: says('是它！再挪一挪！'),
  other: says('换一笔试试！'),
  wins: says('一笔定乾坤！'),
};
