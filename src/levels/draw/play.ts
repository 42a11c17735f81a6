/*
 * Makes the plays that test a dictation level out of its table alone. `write` turns the strokes
 * stored for the right answer into steps, and `plays` puts them before each ending: right, wrong,
 * put back or tapped too early.
 */
import type { Target } from '../../play/player';
import {
  drag,
  goesOn,
  loses,
  type Play,
  type Step,
  sees,
  seesNo,
  swipe,
  tap,
  trace,
  wait,
  wins,
} from '../../play/script';
import { distance } from '../../stage/geometry';
import type { DrawData, Letter } from './types';
import ways from './ways.json';

/** One stroke, quicker towards its end as a hand is. */
const stroke = (way: number[]): Step => ({
  words: 'write a stroke',
  async run(player) {
    // A way is a flat list of x and y in turn, so 10, 20, 30, 40 gives two points on the paper.
    const points: Target[] = [];
    for (let i = 0; i < way.length; i += 2) points.push(['paper', way[i], way[i + 1]]);
    let place = await player.down(points[0]);
    for (const point of points.slice(1)) {
      const next = await player.place(point);
      // The time grows with the distance: 110 units take 0.02 + 0.1 = 0.12 seconds.
      await player.move(0.02 + distance(place, next) / 1100, [place, next]);
      place = next;
    }
    await player.up(place);
  },
});

/** All that is asked for, step by step, and the drawing is handed in. */
function write({ answers, right, colours }: DrawData): Step[] {
  // One list of strokes for each step, found by the face of the right answer; a new table needs
  // its entry in `ways.json`.
  const steps = ways[answers[right].face as keyof typeof ways];
  return [
    ...steps.flatMap((strokes, i) => [
      ...(colours ? [tap(`colour${i + 1}`)] : []),
      ...strokes.map(stroke),
      tap('nextLevel'),
    ]),
    wait(3.2),
  ];
}

export function plays(data: DrawData): Play[] {
  const letters = Object.keys(data.answers) as Letter[];
  const wrong = letters.filter((letter) => letter !== data.right);
  // In the last play one step is passed before the final taps: `level171` has 5 parts, 4 of them
  // steps, so 5 - 2 = 3 taps remain.
  return [
    wins('the right one', ...write(data), tap(data.right)),
    wins('the right one is brought to who asks', ...write(data), drag(data.right, data.taker)),
    goesOn(
      'an answer that is put back is not given',
      ...write(data),
      trace([wrong[0], [wrong[0], 0, 200], [wrong[0], 0, -200]]),
      wait(1),
      sees(`${wrong[0]}/letter`),
      seesNo(`${wrong[0]}/cuo`),
    ),
    ...wrong.map((letter) => loses(`${letter} is wrong`, ...write(data), tap(letter))),
    // The last answer lies where the button was.
    goesOn(
      'who still taps the button has not answered',
      ...write(data).slice(0, -1),
      wait(2),
      tap('D', 2),
      seesNo('D/cuo', 0),
      seesNo('D/dui', 0),
    ),
    goesOn(
      'taps, a stroke taken back, and nothing written',
      tap('nextLevel'),
      tap('chehui'),
      tap('paper'),
      tap('nextLevel'),
      seesNo('daanNode'),
      tap('chehui', 3),
      tap('guest', 2),
      tap('reader'),
      swipe('paper', 400, 0),
      tap('nextLevel', 3, 0.1),
      seesNo('daanNode', 1),
      tap('nextLevel', data.hints.split(',').length - 2, 1),
      sees('daanNode', 4),
    ),
  ];
}
