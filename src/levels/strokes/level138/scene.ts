import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { click } from '../../../stage/button';
import { Sprite } from '../../../stage/looks';
import { at, hidden, node, prefab, ref, size, tint, use } from '../../../stage/scene';
import { alsoUses, area, plate } from '../../../stage/words';
import { paints } from '../../../XqModuleRes/frame/paints';
import { Board } from '../Board';
import { readWay } from '../fingers';
import { reader, restarts, submits } from '../foot';
import allWays from '../ways.json';
import { changes } from './changes';
import { level138, praise } from './level138';

export const paper = { side: 500, x: 0, y: 0 };
const { side } = paper;
const slots = changes.map((_, i) => `copyLabel${i}`);
const waysOf = (character: string) =>
  (allWays as Record<string, string[]>)[character].map((way) => readWay(way, side / 1024));

export const scene = prefab(
  'Level_138',
  size(750, 1334),
  use(level138, {
    md,
    side,
    ways: changes.map(({ from }) => waysOf(from)),
    board: ref('copyLabels', Board),
  }),
  alsoUses(
    praise,
    ...changes.flatMap(({ to }) =>
      to.flatMap(({ character, prize }) => [`loose:${character}`, prize]),
    ),
  ),
  node('backdrop', backdrop('old-study')),
  node(
    'copyLabels',
    at(0, 388),
    plate(620, 134, paints.wood, { radius: 26 }),
    ...slots.map((name, i) =>
      node(
        name,
        at((i - 2) * 118, 4),
        plate(106, 104, paints.cream, { radius: 16, depth: 0, shadow: false }),
      ),
    ),
    use(Board, { slots: slots.map((name) => ref(`copyLabels/${name}`)) }),
  ),
  node('sheet', at(paper.x, paper.y), plate(590, 570, paints.cream, { radius: 12, depth: 8 })),
  node('across', at(paper.x, paper.y), area(540, 4, '#e9a79a')),
  node('down', at(paper.x, paper.y), area(4, 520, '#e9a79a')),
  node(
    'paper',
    at(paper.x, paper.y),
    size(590, 570),
    ...changes.map(({ from }, i) =>
      node(
        `chunActives_${i + 1}`,
        ...(i > 0 ? [hidden] : []),
        ...waysOf(from).map((_, stroke) =>
          node(
            `chunActive${stroke + 1}`,
            tint('#2b2622'),
            use(Sprite, {
              picture: `part:${from}/${stroke}#ffffff*34`,
              zoom: side / 256,
              placed: true,
            }),
          ),
        ),
      ),
    ),
  ),
  reader({ who: 'wiseman', voice: 'grandpa', size: 210, x: -266 }, click(level138, 'askReader')),
  restarts('放回', click(level138, 'reset')),
  submits('变！', click(level138, 'checkIsBingoLevel')),
  guangGuang,
);
