import { speaks } from '../../../kit/captions';
import { figure, person } from '../../../kit/figures';
import { cheer, idle, refuse } from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { Sprite } from '../../../stage/looks';
import { at, hidden, node, prefab, ref, size, thumb, tint, use } from '../../../stage/scene';
import { alsoUses, area, plate, text } from '../../../stage/words';
import { tap } from '../../../XqModuleRes/frame/btButton';
import { paints } from '../../../XqModuleRes/frame/paints';
import { Board } from '../Board';
import { readWay } from '../fingers';
import allWays from '../ways.json';
import { changes } from './changes';
import { level138, praise } from './level138';

export const paper = { side: 500, x: 0, y: 0 };
const { side } = paper;
const slots = changes.map((_, i) => `copyLabel${i}`);
const waysOf = (character: string) =>
  (allWays as Record<string, string[]>)[character].map((way) => readWay(way, side / 1024));
const teacher = person('wiseman', { rest: idle(), cheer: cheer(), no: refuse() });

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
  node(
    'reader',
    at(-266, -522),
    figure(teacher, 'rest', 210),
    speaks('grandpa'),
    shadow(150),
    button(click(level138, 'askReader')),
  ),
  node(
    'reStartBtn',
    at(44, -470),
    plate(170, 84, paints.cream, { radius: 42 }),
    thumb(),
    button(tap, click(level138, 'reset')),
    node('words', at(0, 2), text('放回', 38)),
  ),
  node(
    'submitBtn',
    at(246, -470),
    plate(210, 92, paints.gold, { radius: 46 }),
    thumb(),
    button(tap, click(level138, 'checkIsBingoLevel')),
    node('words', at(0, 2), text('变！', 46)),
  ),
  guangGuang,
);
