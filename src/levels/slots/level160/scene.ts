/*
 * Sets up the market stall: the cook, the boy, a steamer on a table, twenty hidden buns, and the
 * sum with its signs below. The buns are laid out here at the places where they end up; the level
 * shows as many as the sum is worth and lets them fall there.
 */
import { speaks } from '../../../kit/captions';
import { figure, person } from '../../../kit/figures';
import { cheer, clap, feeling, idle, left, think } from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { anchor, at, hidden, node, opacity, prefab, size, use } from '../../../stage/scene';
import { picture } from '../../../stage/words';
import { boardParts, tray } from '../board';
import { submit, sumBoard } from '../sumBoard';
import { sums } from '../sums';
import { level160 } from './level160';

const { numbers, result, tiles } = sums.level160;

/**
 * The level loops 'serve' while the lid is up and 'rest' afterwards.
 */
const aunt = person('aunt', { rest: idle(), serve: clap() });
const boy = person('boy', {
  rest: left(idle()),
  puzzled: left(feeling('wow', think())),
  glad: left(cheer()),
});

/** The most that a wrong sum brings. */
const most = 20;
/**
 * Buns in one row on the table. Two rows take 12, so `around` needs a place for each of the other
 * 8.
 */
const wide = 6;
/** Two rows find room on the table. All others pile up around the boy. */
const around = [194, 338, 242, 292, 218, 318, 268, 268];
/**
 * The first twelve fill two rows, shifted against each other by half of 52: bun 0 lies at x -143,
 * bun 6 at -117. The rest pile up in layers of four, three and one, at y -130, -94 and -58; the
 * extra 2 lifts the last bun to the top.
 */
const bun = (i: number) => {
  // Here `left` counts the buns beyond the two rows and hides the imported motion of that name. It
  // is negative for buns on the table.
  const [row, left] = [Math.floor(i / wide), i - 2 * wide];
  const place =
    left < 0
      ? at(((i % wide) - (wide - 1) / 2 + (row % 2 ? 0.25 : -0.25)) * 52, row * 38 + 22)
      : at(around[left], Math.floor((left + (left > 6 ? 2 : 0)) / 4) * 36 - 130);
  return node(`bun${i + 1}`, hidden, place, picture('bun', 62));
};

export const scene = prefab(
  'Level_160',
  use(level160, { md, ...boardParts }),
  size(750, 1334),
  node('backdrop', backdrop('market')),
  node(
    'aunt',
    at(-262, -186),
    figure(aunt, 'rest', 360),
    speaks('woman'),
    shadow(160),
    button(click(level160, 'poke', 'poke-aunt')),
  ),
  node(
    'boy',
    at(266, -186),
    figure(boy, 'rest', 350),
    speaks('boy'),
    shadow(140),
    button(click(level160, 'poke', 'poke-boy')),
  ),
  node('table', at(0, -200), anchor(0.5, 0), picture('table', 340)),
  node(
    'steamer',
    at(-62, -44),
    anchor(0.5, 0),
    ...[-44, 0, 44].map((x, i) =>
      node(`puff${i + 1}`, opacity(0), at(x, 150), picture('steam-puff', 76)),
    ),
    node('baskets', anchor(0.5, 0), picture('steamer', 166)),
    node('lid', at(0, 122), anchor(0.5, 0), picture('steamer-lid', 166)),
  ),
  node('buns', at(0, -36), ...Array.from({ length: most }, (_, i) => bun(i))),
  ...sumBoard(numbers, result, 372, 'suanShuKuang'),
  tray({
    tiles,
    columns: 4,
    tile: 116,
    space: 26,
    bottom: -368,
    inSlot: 0.78,
    tilePiece: 'dragMove_160',
  }),
  submit('出锅！', -450),
  guangGuang,
);
