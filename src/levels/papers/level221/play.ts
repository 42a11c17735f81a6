/*
 * Plays the factory exam as scripted steps, with the ending that each play has to reach. Since the
 * paper is longer than the view, `bring` scrolls to a question before it is tapped or typed into.
 * The right answers come from the exam's key.
 */
import type { Step } from '../../../play/script';
import { enter, goesOn, loses, tap, type, wait, wins } from '../../../play/script';
import { choices, key, letterOf, numbers } from './exam';

/** Moves the paper until a thing on it lies in the middle of the screen. */
const bring = (path: string): Step => ({
  words: `scroll to ${path}`,
  async run(player) {
    for (let i = 0; i < 12; i++) {
      const { y } = await player.place(path);
      // One stroke moves at most 300. From y 1000 the paper goes by -300 and then by -140, which
      // reaches 560.
      const far = Math.max(-300, Math.min(300, 560 - y));
      // Less than 120 off is near enough; after twelve strokes it gives up without an error.
      if (Math.abs(far) < 120) return;
      // The stroke is centred on y -100: for 300 it runs from -250 to 50.
      const from = await player.down({ x: -345, y: -100 - far / 2 });
      const to = { x: from.x, y: from.y + far };
      await player.move(0.5, [from, to]);
      await player.pass(0.2);
      await player.up(to);
      await player.pass(0.5);
    }
  },
});

/**
 * `choose(1, 3)` scrolls to `dati1/xiaoti1/optionC` and taps it.
 */
const choose = (item: number, option: number): Step[] => {
  const path = `dati1/xiaoti${item}/option${letterOf(option)}`;
  return [bring(path), tap(path, 1, 0.5)];
};
const write = (path: string, words: string): Step[] => [
  bring(path),
  tap(path),
  type(words, 0.5),
  enter,
  wait(0.3),
];
const chooseAll = choices.flatMap((choice, i) => choose(i + 1, choice.key));

/**
 * The five choices alone give 50 and lose; one typed answer more gives 60 and wins, also when its
 * digits are wide ones.
 */
export const plays = [
  wins(
    'everything right',
    wait(2),
    chooseAll,
    numbers.flatMap((number, i) => write(`daan/dati2/xiaoti${i + 1}`, number.key)),
    write('daan/dati3/xiaoti1', key[9]),
    tap('jiaojuan'),
    wait(5),
  ),
  wins(
    'sixty are enough, typed wide',
    chooseAll,
    write('daan/dati2/xiaoti1', '１１１１'),
    tap('jiaojuan'),
  ),
  loses('fifty', chooseAll, write('daan/dati3/xiaoti1', 'abc 中文'), tap('jiaojuan')),
  wins(
    'handed in while the last answer is written',
    chooseAll,
    bring('daan/dati2/xiaoti1'),
    tap('daan/dati2/xiaoti1'),
    type('1111'),
    tap('jiaojuan'),
  ),
  wins(
    'handed in while the last letter still moves',
    write('daan/dati2/xiaoti1', '1111'),
    chooseAll.slice(0, -1),
    tap('dati1/xiaoti5/optionB', 1, 0.1),
    tap('jiaojuan'),
  ),
  loses('an empty paper', tap('jiaojuan')),
  goesOn('an answer is changed', tap('boss'), choose(1, 4), choose(1, 1), wait(1)),
];
