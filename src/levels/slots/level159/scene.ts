/*
 * Builds the night room with grandma, the cat, a wooden board of nine slots and a tray of nine
 * torn pieces. Slots and pieces both come from the list of pieces, and a piece's name is also its
 * picture and its face, so slot order and answer order agree. The clip names given here are the
 * ones the level loops once the photo is whole.
 */
import { speaks } from '../../../kit/captions';
import { actor, figure, person } from '../../../kit/figures';
import { adore, feeling, hop, idle, left } from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, layer, node, prefab, size, use } from '../../../stage/scene';
import { picture, plate } from '../../../stage/words';
import { paints } from '../../../XqModuleRes/frame/paints';
import { named } from '../../baseScript/named';
import { boardParts, slot } from '../board';
import { SlotTile } from '../SlotTile';
import { level159 } from './level159';
import { pieces, side } from './pieces';

const grandma = person('grandma', { rest: feeling('sad', idle()), moved: adore() });
const cat = actor('black-cat', { rest: left(idle()), glad: left(hop()) });

/** In the tray they are smaller, so that all of them can be seen. */
const small = 0.98;
/**
 * Five pieces lie in the upper row and four in the lower, both centred: x runs from -284 to 284
 * above and from -213 to 213 below.
 */
const place = (i: number) => (i < 5 ? at((i - 2) * 142, -294) : at((i - 6.5) * 142, -440));

/**
 * Slot rows count down while y grows upwards, hence 1 minus the row: slot 0 sits at (-132, 132). A
 * piece grows by 1 / 0.98 in its slot, back to the full 132.
 */
export const scene = prefab(
  'Level_159',
  use(level159, { md, ...boardParts }),
  size(750, 1334),
  node('backdrop', backdrop('night-room')),
  node('slotBoard', at(80, 226), plate(436, 446, paints.wood, { radius: 20, depth: 14 })),
  node(
    'slots',
    at(80, 230),
    ...pieces.map((_, i) =>
      slot(i, side - 2, ((i % 3) - 1) * side, (1 - Math.floor(i / 3)) * side, 'daanKuang'),
    ),
  ),
  node(
    'grandma',
    at(-290, -200),
    figure(grandma, 'rest', 300),
    speaks('grandma'),
    shadow(150),
    button(click(level159, 'poke', 'poke-grandma')),
  ),
  node(
    'cat',
    at(292, -200),
    figure(cat, 'rest', 150),
    speaks('cat'),
    shadow(120),
    button(click(level159, 'poke', 'poke-cat')),
  ),
  node(
    'tray',
    layer(1),
    ...pieces.map((face, i) =>
      node(
        face,
        place(i),
        picture(face, side * small),
        use(named('dragMove_159', SlotTile), { face, slotScale: 1 / small }),
      ),
    ),
  ),
  guangGuang,
);
