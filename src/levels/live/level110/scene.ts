/*
 * Sets out the level as data: the pen, the next tile, the goals, the farmer, two arrows and the
 * hint between the stages. level110 finds its nodes by the names and paths given here, so a
 * renamed node must be renamed there too. The pen is measured by row, line and cellSize, the same
 * values the rules and the placing use. What starts hidden is shown by the level's code as the
 * game goes on.
 */
import { speaks } from '../../../kit/captions';
import { figure, person } from '../../../kit/figures';
import { cheer, cry, idle, talk } from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import {
  at,
  hidden,
  layer,
  node,
  opacity,
  prefab,
  ref,
  scale,
  size,
  type Trait,
  use,
} from '../../../stage/scene';
import { alsoUses, area, picture, plate, text } from '../../../stage/words';
import { paints } from '../../../XqModuleRes/frame/paints';
import { cellSize, level110, pictureOf, placeOf } from './level110';
import { line, row } from './Pen';

const tags = Array.from({ length: 10 }, (_, tag) => tag);
/**
 * The level asks for these clips by name: rest, talk, cheer and sad.
 */
const farmer = person('farmer', { rest: idle(), talk: talk(), cheer: cheer(), sad: cry() });

/**
 * One copy is made for each tile that comes. Face and grass are separate nodes, so the picture can
 * change with the tag while the grass waits for the landing.
 */
const item = prefab(
  'Level_110_item',
  node('nextSprite', picture(pictureOf(0), 94)),
  node('nextSprite1', hidden, at(0, -38), picture('pen-grass', 88)),
);

/**
 * With top, the middle of the first cell, not the corner of the pen.
 */
const left = -306;
const top = 390;
const [wide, high] = [row * cellSize, line * cellSize];
const soil = { light: '#8a6a4a', dark: '#6f5238', rim: '#4a3423', edge: '#e8c58e' };

const cells = Array.from({ length: line * row }, (_, cell) => {
  // Tiles are placed by the same function, and both parent nodes stand at (left, top), so a tile
  // lies exactly on its cell.
  const { x, y } = placeOf(cell);
  return node(
    `sprite_${Math.floor(cell / row)}_${cell % row}`,
    at(x, y),
    area(90, 90, '#ffe9c4', 18),
    opacity(38),
  );
});

/**
 * Kinds 0 to 2 stand above at x -98, 0 and 98, kinds 3 and 4 below at -49 and 49. The pale picture
 * is the goal; the full one and the tick appear when the kind is done.
 */
const frame = (kind: number) =>
  node(
    `nextBg${kind + 1}`,
    at(kind < 3 ? (kind - 1) * 98 : (kind - 3.5) * 98, kind < 3 ? 0 : -100),
    node('board', plate(92, 92, paints.cream, { radius: 20, depth: 0, shadow: false })),
    node('want', opacity(110), picture(pictureOf(kind), 78)),
    node('nextSprite2', hidden, picture(pictureOf(kind + 5), 82)),
    node('dui', hidden, at(30, -28), picture('herd-done', 44)),
  );

/**
 * Both headings lie on the same spot, so one has to be hidden while the other is shown.
 */
const heading = (name: string, step: string, words: string, ink: string, ...more: Trait[]) =>
  node(
    name,
    at(0, 103),
    ...more,
    node('step', at(0, 20), text(step, 26, { ink })),
    node('words', at(0, -16), text(words, 34, { ink })),
  );

/**
 * A side of -1 mirrors the picture, so one drawing serves both arrows.
 */
const arrow = (name: string, x: number, method: 'geziLeftMove' | 'geziRightMove', side: 1 | -1) =>
  node(
    name,
    at(x, -404),
    plate(186, 136, paints.orange, { radius: 36, depth: 12 }),
    node('arrow', at(0, 2), scale(side, 1), picture('left-arrow-sign', 92)),
    button(click(level110, method)),
  );

/**
 * geziBgNode has to be the tiles node, because placeOf counts from the middle of the first cell.
 * The soil is centred on the whole grid instead: -306 + 147 = -159 across and 390 - 294 = 96 up.
 */
export const scene = prefab(
  'Level_110',
  size(750, 1334),
  use(level110, {
    md,
    geziBgNode: ref('geziBg/tiles'),
    level_110_item: item,
    next_zi: ref('next_zi'),
    targetNode: ref('targetNode'),
    TiShiNode: ref('TiShiNode'),
  }),
  alsoUses(...tags.map(pictureOf)),
  node('backdrop', backdrop('evening-pasture')),
  node(
    'geziBg',
    node(
      'soil',
      at(left + (wide - cellSize) / 2, top - (high - cellSize) / 2),
      plate(wide + 26, high + 22, soil, { radius: 28, depth: 12 }),
    ),
    node('cells', at(left, top), ...cells),
    node('tiles', at(left, top)),
  ),
  node(
    'next_zi',
    at(216, 378),
    plate(290, 132, paints.cream, { radius: 30, depth: 9 }),
    node('caption', at(-58, 2), text('下一个', 38)),
    node('nextBg', hidden, at(76, 2), node('nextSprite', picture(pictureOf(0), 94))),
  ),
  node(
    'targetNode',
    at(214, 126),
    plate(298, 322, paints.wood, { radius: 30, depth: 10 }),
    heading('targetLabel', '第一步', '三个凑一群', '#fff6dc'),
    heading('targetLabel1', '第二步', '三群回家去', '#ffe27a', hidden),
    node('targetNodes', at(0, 10), ...[0, 1, 2, 3, 4].map(frame)),
  ),
  node(
    'farmer',
    at(224, -500),
    figure(farmer, 'rest', 330),
    speaks('grandpa'),
    shadow(190),
    button(click(level110, 'askFarmer')),
  ),
  arrow('left', -264, 'geziLeftMove', 1),
  arrow('right', -62, 'geziRightMove', -1),
  node(
    'TiShiNode',
    hidden,
    layer(3),
    at(-110, 120),
    plate(350, 304, paints.gold, { radius: 36, depth: 12 }),
    node('words', at(0, 60), text('还有第二步！\n三个一样的群\n挨在一起就回家', 40)),
    ...[-132, -70, -8].map((x) => node('herd', at(x, -76), picture(pictureOf(5), 60))),
    node('way', at(54, -76), scale(-1, 1), picture('left-arrow-sign', 44)),
    node('home', at(122, -76), picture('house', 78)),
  ),
  guangGuang,
);
