/*
 * Makes the scripted games for a verse level out of its own data. The verse gives the right tiles
 * in reading order, the rest of the tray gives wrong ones, and both are tapped or carried before
 * `submit`. Ten games have to win, two have to lose, and the last hands in nothing.
 */
import { drag, goesOn, loses, type Play, type Step, tap, wins } from '../../../play/script';
import { ready } from '../../slots/solve';
import type { VerseData } from '../types';
import { pitch } from './board';
import { answerTiles, cellsOf, pairsOf } from './read';

export function versePlays({ verse, tiles, lift }: VerseData): Play[] {
  const answer = answerTiles(verse);
  const lay = (faces: string[]) => faces.map((face) => tap(face, 1, 0.1));
  const others = tiles.split(' ').filter((face) => !answer.includes(face));
  // Has to be one character, so that it can lie in half of a pair until the wide tile pushes it
  // out.
  const decoy = others.find((face) => face.length === 1) ?? '';
  const wide = answer.filter((face) => face.length > 1).at(-1) ?? '';
  const [one] = answer;
  /** Let go a little beside the middle of what it fills; the finger is lower than the tile. */
  const carried = (dx = 0, dy = 0): Step[] => {
    // Slots are named from 1. A wide tile aims half a pitch, 47, to the right of its first blank
    // and moves the count on by 2.
    let slot = 1;
    return answer.map((face) => {
      const step = drag(face, [`slot${slot}`, dx + (face.length - 1) * (pitch / 2), dy - lift]);
      slot += face.length;
      return step;
    });
  };
  const [pair] = pairsOf(verse).at(-1) ?? [];
  const cells = cellsOf(verse);
  // The verse has to open with a written character: in 床前明[月] the first blank is cell 3, so this
  // is 明.
  const beforeBlank = cells[cells.findIndex(({ isBlank }) => isBlank) - 1].letter;
  return [
    wins('from the first blank to the last', ready, lay(answer), tap('submit')),
    wins('two characters fit in no single blank', ready, lay([wide, ...answer]), tap('submit')),
    ...[
      [0, 0],
      [-34, 0],
      [34, 0],
      [4, 40],
      [-4, -40],
    ].map(([dx, dy]) =>
      wins(`carried there, ${dx} ${dy} off`, ready, carried(dx, dy), tap('submit')),
    ),
    wins(
      'carried there from the last to the first, over others',
      ready,
      lay(others),
      carried().reverse(),
      tap('submit'),
    ),
    wins(
      'nothing stays on what is written there, and the first blank is next again',
      ready,
      tap('slot2'),
      drag(one, [`verse/${beforeBlank}`, 0, -lift]),
      lay(answer),
      tap('submit'),
    ),
    wins(
      'a pair takes what belongs to both of its blanks',
      ready,
      tap(`slot${pair + 2}`),
      tap(decoy),
      tap(`slot${pair + 1}`),
      tap(wide),
      lay(answer.filter((face) => face !== wide)),
      tap('submit'),
    ),
    loses(
      'a word that is not in it',
      ready,
      lay(answer.map((face) => (face === one ? decoy : face))),
      tap('submit'),
    ),
    loses('one is missing', ready, lay(answer.slice(0, -1)), tap('submit')),
    goesOn('nothing is handed in', lay(answer), tap(one), tap('host')),
  ];
}
