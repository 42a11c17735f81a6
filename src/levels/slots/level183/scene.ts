/*
 * Puts the rooster between the boy and the cook, with seven names to drag below. Each part is a
 * child of `jiImage` that carries a tag, an outline to hit and a sign that can't be seen yet.
 * `level183` compares a tile's face with that tag, so the words in `labels` and `parts` must be
 * the same.
 */
import { speaks } from '../../../kit/captions';
import { figure, person } from '../../../kit/figures';
import { cheer, feeling, holding, idle, left } from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, hidden, layer, node, opacity, prefab, ref, size, use } from '../../../stage/scene';
import { picture, plate, polygon, text } from '../../../stage/words';
import { ink, paints } from '../../../XqModuleRes/frame/paints';
import { named } from '../../baseScript/named';
import { SlotTile } from '../SlotTile';
import { level183, suanShuKuang_183 } from './level183';
import { labels, parts, width } from './parts';

const cook = person('cook', { rest: left(holding('pencil', idle())), glad: left(cheer()) });
const boy = person('boy', { rest: feeling('love', idle()), glad: cheer() });

const perRow = 4;
/**
 * Centres each row by itself. Of seven names, four lie at x -261 to 261 on y -356, and the other
 * three at -174, 0 and 174 on y -466.
 */
const place = (i: number) => {
  const row = Math.floor(i / perRow);
  const inRow = Math.min(perRow, labels.length - row * perRow);
  return at(((i % perRow) - (inRow - 1) / 2) * 174, -356 - row * 110);
};

/**
 * The parts must stay in the order of `parts`, as their index chooses the spoken line. Their signs
 * have opacity 0 instead of being hidden, and the level fades them in. The names lie on layer 1
 * and the cross on layer 2, so it shows above them.
 */
export const scene = prefab(
  'Level_183',
  use(level183, { md, jiImage: ref('jiImage') }),
  size(750, 1334),
  node('backdrop', backdrop('inn')),
  node(
    'boy',
    at(-282, -250),
    figure(boy, 'rest', 300),
    speaks('boy'),
    shadow(140),
    button(click(level183, 'poke', 'poke-boy')),
  ),
  node(
    'cook',
    at(286, -250),
    figure(cook, 'rest', 300),
    speaks('man'),
    shadow(150),
    button(click(level183, 'poke', 'poke-cook')),
  ),
  node('ground', at(-10, -130), picture('ef-shadow', 360)),
  node(
    'jiImage',
    at(-28, 96),
    picture('rooster', width),
    speaks('tiny'),
    button(click(level183, 'poke', 'poke-ji')),
    ...parts.map(({ name, outline, label }) =>
      node(
        name,
        use(suanShuKuang_183, { tag: name }),
        polygon(0, ...outline.map(({ x, y }): [number, number] => [x, y])),
        node(
          'Label',
          at(label.x, label.y),
          opacity(0),
          plate(112, 58, paints.cream, { radius: 22, depth: 6 }),
          node('words', at(0, 1), text(name, 38, { ink })),
        ),
      ),
    ),
  ),
  node(
    'datiKuang',
    layer(1),
    ...labels.map((name, i) =>
      node(
        name,
        place(i),
        plate(158, 92, paints.white, { radius: 24, depth: 8 }),
        node('face', at(0, 2), text(name, 52, { ink })),
        use(named('dragMove_183', SlotTile), { face: name }),
      ),
    ),
  ),
  node('cuo', hidden, layer(2), picture('cross-mark', 100)),
  guangGuang,
);
