/*
 * Lays out the prize-giving: the emperor and the sleeping cat stand above a row of slots, with the
 * animal faces to choose from. `order` sets the number of slots and of the numbered badges, and it
 * is also the level's answer, so all three change together.
 */
import { speaks } from '../../../kit/captions';
import { actor, figure, person } from '../../../kit/figures';
import { cheer, hop, sleep, talk } from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, node, prefab, size, use } from '../../../stage/scene';
import { area, text } from '../../../stage/words';
import { board, boardParts } from '../board';
import { confetti } from '../confetti';
import { level181 } from './level181';
import { order, tiles } from './race';

const emperor = person('emperor', { rest: talk(), glad: cheer() });
const cat = actor('cat', { rest: sleep(), awake: hop() });

/**
 * Shared by the slots and their badges, which sit 74 higher.
 */
const slotsY = -182;
/**
 * Gold, silver and bronze; places four to six find no entry and fall back to brown.
 */
const medals = ['#f2b01e', '#a9b4c2', '#c98648'];

/**
 * Badges are centred around x 0: with six places, (i − 2.5) × 114 runs from -285 to 285.
 */
export const scene = prefab(
  'Level_181',
  use(level181, { md, ...boardParts }),
  size(750, 1334),
  node('backdrop', backdrop('school-yard')),
  confetti(0, 270),
  node(
    'emperor',
    at(-190, -92),
    shadow(190),
    figure(emperor, 'rest', 400),
    speaks('grandpa'),
    button(click(level181, 'poke', 'hint')),
  ),
  node(
    'cat',
    at(190, -92),
    shadow(230),
    figure(cat, 'rest', 230),
    speaks('cat'),
    button(click(level181, 'poke', 'snore')),
  ),
  ...board({
    slots: order.length,
    y: slotsY,
    tiles,
    columns: 4,
    tile: 106,
    space: 14,
    slotPiece: 'suanShuKuang_181',
    tilePiece: 'dragMove_181',
  }),
  ...order.map((_, i) =>
    node(
      `place${i + 1}`,
      at((i - (order.length - 1) / 2) * 114, slotsY + 74),
      area(46, 46, medals[i] ?? '#8f6a48', 23),
      node('number', at(0, 1), text(`${i + 1}`, 30, { ink: '#fffaf0' })),
    ),
  ),
  guangGuang,
);
