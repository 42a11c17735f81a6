import { speaks } from '../../../kit/captions';
import { figure, person } from '../../../kit/figures';
import { cheer, idle, laugh, left, wave } from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, hidden, layer, node, prefab, size, use } from '../../../stage/scene';
import { area, picture, plate, text } from '../../../stage/words';
import { ink, paints } from '../../../XqModuleRes/frame/paints';
import { roundBoard, roundParts } from '../board';
import { level229 } from './level229';
import { questionOf, relatives, tiles } from './relatives';

const ground = -82;
/** They stand on it for the photo. */
const carpet = { light: '#b8322a', dark: '#a02722', rim: '#7a1c1a', edge: '#f2b33d' };

const relative = ({ who }: (typeof relatives)[number], i: number) =>
  node(
    who,
    hidden,
    at(-210 + i * 78, ground + (i % 2 ? 16 : 0)),
    // Every second one stands behind.
    layer(i % 2 ? 0 : 1),
    figure(
      person(who, { rest: left(idle()), waits: left(wave()), glad: left(laugh()) }),
      'rest',
      i % 2 ? 262 : 236,
    ),
    shadow(110),
    button(click(level229, 'poke', 'ask')),
  );

export const scene = prefab(
  'Level_229',
  use(level229, {
    md,
    ...roundParts,
  }),
  size(750, 1334),
  node('backdrop', backdrop('parlour')),
  node('podium', at(0, -146), plate(1040, 168, carpet, { radius: 18, depth: 22 })),
  ...relatives.map(relative),
  node(
    'girl',
    layer(1),
    at(-302, ground),
    figure(person('girl', { rest: idle(), glad: cheer() }), 'rest', 232),
    shadow(110),
    button(click(level229, 'poke', 'ask')),
  ),
  // Her words stand above the taller heads beside her.
  node('voice', at(-302, 156), size(110, 80), speaks('girl')),
  node('envelope', hidden, layer(2), picture('red-envelope', 96)),
  node('question', layer(1), at(0, 374), plate(712, 164, paints.cream, { radius: 34 })),
  node(
    'comSpses',
    layer(1),
    at(0, 392),
    ...relatives.map((_, i) =>
      node(
        `question${i + 1}`,
        hidden,
        text(questionOf(i), 40, { ink, width: 670, height: 110, lineHeight: 1.25 }),
      ),
    ),
  ),
  node('title', layer(1), at(0, 316), text('', 28, { ink: '#b8322a' })),
  ...roundBoard({
    slots: 3,
    y: -138,
    tiles,
    columns: 7,
    tile: 92,
    space: 10,
    slotPiece: 'suanShuKuang_229',
    tilePiece: 'dragMove_229',
  }).map((part) => ({
    ...part,
    words: [...part.words, layer(2)],
  })),
  node('flash', hidden, layer(5), area(1200, 2000, '#ffffff')),
  guangGuang,
);
