/*
 * Builds the whole scene from the table of changes: one node of loose strokes and empty goal marks
 * for each character, and one picture for each answer. The level finds these nodes by name, so the
 * names here must match those in the table and in its code. The strokes wait hidden until their
 * turn, except those of the first character, while the answers wait at opacity 0. The paper that
 * takes the fingers gets the outlines of all characters at once and picks by the current number.
 */
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { click } from '../../../stage/button';
import { Sprite } from '../../../stage/looks';
import { at, hidden, layer, node, opacity, prefab, size, tint, use } from '../../../stage/scene';
import { area, picture, plate } from '../../../stage/words';
import { paints } from '../../../XqModuleRes/frame/paints';
import { readWay } from '../fingers';
import { reader, submits } from '../foot';
import allWays from '../ways.json';
import { changes } from './changes';
import { level138 } from './level138';
import { inks, moveNode } from './moveNode';

/** Where the characters stand, and the side of their square. */
export const paper = { side: 580, x: 0, y: 90 };
const { side } = paper;
/**
 * Outlines are drawn in a square of 1024. One of their units is about 0.57 here, so the 283, 560
 * of 太 become about 160, 317.
 */
const unit = side / 1024;
/**
 * Paper and characters share this place, so a point on the paper can be compared with the strokes
 * without converting it.
 */
const onPaper = at(paper.x, paper.y);
const waysOf = (character: string) =>
  (allWays as Record<string, string[]>)[character].map((way) => readWay(way, unit));

/**
 * Inside a character the strokes must come first and in writing order, because moveNode pairs the
 * outline at an index with the child at that index. The goal marks follow after them. A stroke is
 * named by its number but drawn by its index: `chunActive1` of 太 shows part 3.
 */
export const scene = prefab(
  'Level_138',
  size(750, 1334),
  use(level138, { md }),
  node('backdrop', backdrop('old-study')),
  node('sheet', onPaper, plate(670, 650, paints.cream, { radius: 12, depth: 8 })),
  node('across', onPaper, area(620, 4, '#e9a79a')),
  node('down', onPaper, area(4, 600, '#e9a79a')),
  node(
    'paper',
    onPaper,
    size(670, 650),
    use(moveNode, { ways: changes.map(({ from }) => waysOf(from)) }),
  ),
  ...changes.map(({ from, numbers, to }, i) =>
    node(
      `chunActives_${i + 1}`,
      onPaper,
      ...(i > 0 ? [hidden] : []),
      ...numbers.map((number, stroke) =>
        node(
          `chunActive${number}`,
          tint(inks.rests),
          use(Sprite, {
            picture: `part:${from}/${stroke}#ffffff*34`,
            zoom: side / 256,
            placed: true,
          }),
        ),
      ),
      ...to.map(({ target, x, y }) => node(target, at(x * unit, y * unit))),
    ),
  ),
  ...changes.flatMap(({ to }) =>
    to.map(({ character, shows, prize }) =>
      node(
        shows,
        onPaper,
        opacity(0),
        layer(2),
        use(Sprite, { picture: `loose:${character}`, zoom: side / 256 }),
        node('prize', at(side * 0.38, -side * 0.38), picture(prize, 170)),
      ),
    ),
  ),
  reader({ who: 'wiseman', voice: 'grandpa', size: 210, x: -266 }, click(level138, 'askReader')),
  submits('变！', click(level138, 'checkIsBingoLevel')),
  guangGuang,
);
