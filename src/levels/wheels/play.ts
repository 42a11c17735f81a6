/*
 * Turns a wheel table into scripted plays. plays picks the sentences to try, say works out from
 * the table how the wheels must stand for each one, and turn reduces each move to the fewest taps.
 * Every sentence ends with a tap on btn_sure.
 */
import { drag, goesOn, type Play, type Step, swipe, tap, wait, wins } from '../../play/script';
import { turnsFor, wordsOf } from './sentences';
import type { WheelData } from './types';

const together = (words: string, ...steps: Step[]): Step => ({
  words,
  async run(player) {
    for (const step of steps) await step.run(player);
  },
});

export const notFor = { tapsTwice: 'each tap turns a wheel by one line' };

/** Taps beside the middle turn a wheel by one line. */
function turn(wheel: number, lines: number, count: number): Step[] {
  const way = ((lines % count) + count) % count;
  // way lies between 0 and count - 1. Past half it is shorter to go back: 11 lines on a wheel of
  // 15 become -4, so four taps on the other side. Exactly half still goes forward.
  const short = way > count / 2 ? way - count : way;
  return short ? [tap([`wheel${wheel + 1}`, 0, 70 * Math.sign(short)], Math.abs(short), 0.5)] : [];
}

/** Says some sentences, one after the other, from how the wheels stand at the start. */
function say(data: WheelData, sentences: string[], rest = 1.2): Step[] {
  let now = data.wheels.map(() => 0);
  return sentences.map((sentence) => {
    const turns = turnsFor(data, sentence);
    if (!turns) throw new Error(`the wheels can't say ${sentence}`);
    const steps = turns.flatMap((index, i) => turn(i, index - now[i], wordsOf(data)[i].length));
    // The next sentence counts its turns from here, which holds only while the wheels keep their
    // places after an answer.
    now = turns;
    return together(sentence, wait(3), ...steps, tap('btn_sure'), wait(rest));
  });
}

export function plays(data: WheelData): Play[] {
  const { sentences, right } = data;
  const wrong = sentences.filter((_, place) => !right.includes(place));
  // A later sentence with the same reply replaces the earlier one, so each reply is tried once, by
  // its last wrong sentence.
  const eachReply = new Map(wrong.map(([sentence, reply]) => [reply, sentence]));
  return [
    ...right.map((place) => wins(sentences[place][0], say(data, [sentences[place][0]]))),
    wins('after a wrong one', say(data, [wrong[0][0], sentences[right[0]][0]], 6)),
    goesOn('a wrong sentence for each reply', say(data, [...eachReply.values()])),
    goesOn(
      'the first words, a flick, a slow turn, whatever comes out',
      tap('btn_sure', 2),
      wait(1.2),
      tap('panel1/window/scene'),
      wait(3),
      tap('reply'),
      swipe('wheel1/window/content', 0, 120, 0.12),
      drag('wheel2/window/content', ['wheel2', 0, 90], 0.5),
      wait(3),
      tap('btn_sure'),
      wait(1.2),
    ),
  ];
}
