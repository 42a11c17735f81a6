import { drag, goesOn, loses, type Play, sees, tap, wait, wins } from '../../../play/script';
import { ready } from '../../slots/solve';
import type { VerseData } from '../types';
import { answerTiles } from './read';

export function versePlays({ verse, tiles }: VerseData): Play[] {
  const answer = answerTiles(verse);
  const lay = (faces: string[]) => faces.map((face) => tap(face, 1, 0.1));
  const decoy = tiles.split(' ').find((face) => face.length === 1 && !answer.includes(face)) ?? '';
  const wide = answer.findLast((face) => face.length > 1) ?? '';
  const one = answer.findIndex((face) => face.length === 1);
  let slot = 1;
  const carried = answer.map((face) => {
    const step = drag(face, `slot${slot}`);
    slot += face.length;
    return step;
  });
  return [
    wins('from the first blank to the last', ready, lay(answer), tap('submit')),
    wins('carried there', ready, carried, tap('submit')),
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
