import type { Step } from '../../../play/script';
import { goesOn, loses, sees, swipe, tap, wait, waitFor, wins } from '../../../play/script';
import { stage } from '../../../stage/stage';
import { sections } from './exam';

const paper = { x: 0, y: -280 };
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

/** So short that no frame sees the finger. */
const dab: Step = {
  words: 'a short tap',
  async run(player) {
    const place = await player.place(paper);
    stage.touch.down(1, place);
    stage.touch.up(1, place);
  },
};

export const plays = [
  wins('a good teacher', wait(2), marks(0), scroll(380), marks(1), scroll(600), marks(2)),
  wins(
    'the paper turns by itself',
    marks(0),
    marks(1).slice(0, 2),
    wait(1.5),
    marks(1).slice(2),
    wait(1.5),
    marks(2),
  ),
  wins(
    'slips are rubbed out, the last one too',
    tap('daTi_1/tiMu_1/dui', 1, 0.8),
    tap('daTi_1/dui1', 1, 0.8),
    marks(0),
    scroll(380),
    marks(1),
    scroll(600),
    marks(2, [4]),
    wait(1),
    tap('daTi_3/cuo5', 1, 0.8),
    wait(4),
    tap('daTi_3/tiMu_5/dui'),
  ),
  wins(
    'a tap hurries the headmaster',
    marks(0),
    scroll(380),
    marks(1),
    scroll(600),
    marks(2),
    waitFor('headmaster', 6),
    dab,
    wait(3.6),
    sees('daTi_3/bingo5', 0),
  ),
  loses(
    'one wrong cross',
    marks(0),
    scroll(380),
    marks(1),
    scroll(600),
    marks(2, [1]),
    wait(6),
    sees('headmaster'),
    tap(paper),
    waitFor('daTi_3/error2', 6),
  ),
  goesOn('the last section first', scroll(600), scroll(600), marks(2), tap('boy'), wait(2)),
];
