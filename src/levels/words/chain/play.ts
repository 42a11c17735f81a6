/*
 * Scripts the plays of a chain level from its rounds: two that win and one after which the game
 * goes on. Each round becomes a run of taps that starts with the ready step.
 */
import { goesOn, type Play, type Step, tap, wait, wins } from '../../../play/script';
import { ready } from '../../slots/solve';
import type { ChainData } from '../types';
import { roundsOf } from './read';

export function chainPlays(data: ChainData): Play[] {
  const rounds = roundsOf(data);
  const lay = (faces: string[]): Step[] => [ready, ...faces.map((face) => tap(face, 1, 0.1))];
  // The first tile of round one already lies in its slot, so it gets no tap; later rounds are
  // tapped in full.
  const [first, ...later] = rounds.map(({ answer }, i) => lay(i ? answer : answer.slice(1)));
  const [one, two, three] = rounds[0].others;
  return [
    wins('idiom by idiom', first, ...later),
    wins(
      'after three that make none, and some that were taken back',
      lay([one, two, three]),
      wait(0.3),
      lay([two]),
      tap('withdraw'),
      first,
      ...later,
    ),
    goesOn('backwards', lay(rounds[0].answer.slice(1).reverse()), wait(2), tap('host')),
  ];
}
