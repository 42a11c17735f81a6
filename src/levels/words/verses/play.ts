import {
  drag,
  goesOn,
  loses,
  type Play,
  type Step,
  sees,
  tap,
  wait,
  wins,
} from '../../../play/script';
import { ready } from '../../slots/solve';
import type { VerseData } from '../types';
import { pitch } from './board';
import { answerTiles } from './read';

export function versePlays({ verse, tiles }: VerseData): Play[] {
  const answer = answerTiles(verse);
  const lay = (faces: string[]) => faces.map((face) => tap(face, 1, 0.1));
  const others = tiles.split(' ').filter((face) => !answer.includes(face));
  const decoy = others.find((face) => face.length === 1) ?? '';
  const wide = answer.filter((face) => face.length > 1).at(-1) ?? '';
  const one = answer.findIndex((face) => face.length === 1);
  /** Let go a little beside the middle of what it fills. */
  const carried = (dx = 0, dy = 0): Step[] => {
    let slot = 1;
    return answer.map((face) => {
      const step = drag(face, [`slot${slot}`, dx + (face.length - 1) * (pitch / 2), dy]);
      slot += face.length;
      return step;
    });
  };
  return [
    wins('from the first blank to the last', ready, lay(answer), tap('submit')),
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
      'after supper',
      ready,
      lay([wide]),
      wait(0.3),
      lay([wide, decoy]),
      tap('shuangxin'),
      lay(answer),
      tap(answer[one], 1, 0.3),
      lay([answer[one]]),
      tap('submit'),
    ),
    loses(
      'twice a word that is not in it',
      ready,
      lay(answer.map((face, i) => (i === one ? decoy : face))),
      tap('submit'),
      wait(2),
      ready,
      tap(decoy),
      tap('submit'),
    ),
    goesOn(
      'not yet full',
      lay(answer.slice(1)),
      tap('submit'),
      wait(1),
      sees(answer[0]),
      tap('host'),
    ),
  ];
}
