/*
 * Builds the picture the level plays on: keeper, three monkeys, seven unseen peaches, and a sum
 * board above the tiles. `level176` finds the monkeys and the peaches by node name, so a new name
 * here needs the same change there. Taps on the figures only play a line, while the submit button
 * hands in the sum.
 */
import { speaks } from '../../../kit/captions';
import { actor, figure, person } from '../../../kit/figures';
import { hop, idle, stamp, talk } from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, hidden, node, prefab, size, type Trait, use } from '../../../stage/scene';
import { picture, plate, text } from '../../../stage/words';
import { ink, paints } from '../../../XqModuleRes/frame/paints';
import { boardParts, slot, tray } from '../board';
import { submit } from '../sumBoard';
import { level176, peaches } from './level176';

const monkey = actor('monkey', { rest: idle(), angry: stamp(), glad: hop() });

/**
 * All three monkeys share one actor, so the level can switch them to `angry` or `glad` with the
 * same clip names. Extra traits go in before the figure.
 */
const sits = (name: string, x: number, y: number, width: number, ...more: Trait[]) =>
  node(
    name,
    at(x, y),
    ...more,
    figure(monkey, 'rest', width),
    shadow(width),
    button(click(level176, 'poke', 'poke-monkeys')),
  );

/**
 * The words leave gaps for the two slots: one 92 wide at -154 lies between the words at -270 and
 * -22, the other at 116 before the one at 258.
 */
const word = (words: string, x: number, colour = ink) =>
  node('word', at(x, 372), text(words, 56, { ink: colour }));

/**
 * The peaches start hidden and without a place of their own, because `deal` sets their x when the
 * sum is solved.
 */
export const scene = prefab(
  'Level_176',
  use(level176, { md, ...boardParts }),
  size(750, 1334),
  node('backdrop', backdrop('bamboo-forest')),
  node(
    'keeper',
    at(-262, -176),
    figure(person('peasant', { rest: talk() }), 'rest', 340),
    speaks('grandpa'),
    shadow(160),
    button(click(level176, 'poke', 'ask')),
  ),
  sits('monkey1', -60, -160, 150),
  sits('monkey2', 110, -196, 170, speaks('tiny')),
  sits('monkey3', 282, -160, 150),
  node(
    'peaches',
    at(0, -222),
    ...Array.from({ length: peaches }, (_, i) =>
      node(`peach${i + 1}`, hidden, picture('peach', 66)),
    ),
  ),
  node('slotBoard', at(0, 372), plate(704, 132, paints.cream, { radius: 34 })),
  word('早上', -270),
  word('+晚上', -22),
  word('=7个', 258, '#d1442c'),
  node('slots', at(0, 372), ...[-154, 116].map((x, i) => slot(i, 92, x, 0, 'suanShuKuang176'))),
  tray({
    tiles: ['1', '2', '3', '4', '5', '6'],
    columns: 6,
    tile: 104,
    space: 12,
    bottom: -376,
    inSlot: 0.87,
    tilePiece: 'dragMove176',
  }),
  submit('分桃！', -456),
  guangGuang,
);
