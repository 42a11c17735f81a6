/*
 * Plays the marking level as scripted steps, with the ending that each play has to reach. The
 * right marks are read from the exam data, so the plays follow it when answers change, and swipes
 * between the sections bring the next one under the finger.
 */
import type { Step } from '../../../play/script';
import { goesOn, loses, sees, swipe, tap, wait, waitFor, wins } from '../../../play/script';
import { sections } from './exam';

const paper = { x: 0, y: -280 };
/**
 * The pause gives the paper time to come to rest before a mark is tapped.
 */
const scroll = (up: number): Step[] => [swipe(paper, 0, up, 0.5), wait(1)];

/** Marks every item of a section; `flips` are those that the player takes wrong. */
const marks = (section: number, flips: number[] = []): Step[] =>
  sections[section].items.map(({ isRight }, i) =>
    tap(
      `daTi_${section + 1}/tiMu_${i + 1}/${isRight !== flips.includes(i) ? 'dui' : 'cuo'}`,
      1,
      0.4,
    ),
  );

/**
 * Indexes count from 0 and node names from 1, so `marks(2, [1])` takes `daTi_3/tiMu_2` wrong.
 */
export const plays = [
  wins(
    'a good teacher',
    wait(2),
    marks(0),
    scroll(380),
    marks(1),
    scroll(600),
    marks(2),
    tap(paper, 3),
    wait(5),
    waitFor('daTi_3/bingo5', 12),
  ),
  loses(
    'one wrong cross',
    marks(0),
    scroll(380),
    marks(1),
    scroll(600),
    marks(2, [1]),
    waitFor('daTi_3/error2', 14),
    waitFor('daTi_3/bingo5', 4),
  ),
  goesOn(
    'a mark stays; the last section first',
    tap('daTi_1/tiMu_1/dui', 1, 0.8),
    tap('daTi_1/dui1', 1, 0.8),
    sees('daTi_1/dui1'),
    scroll(600),
    scroll(600),
    marks(2),
    tap('boy'),
    wait(2),
  ),
];
