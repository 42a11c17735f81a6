/*
 * Lays out the moon scene: two figures to poke, the scrolling boards and a strip of slots below.
 * Boards and slots both come from the luggage table, so their numbers agree. The level finds them
 * by node name, which ties the names here to its code and to HeldRows.
 */
import { speaks } from '../../../kit/captions';
import { actor, figure } from '../../../kit/figures';
import { holdSign } from '../../../kit/holdSign';
import { cry, hop, idle } from '../../../kit/motions';
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, hidden, node, prefab, ref, size, turn, use } from '../../../stage/scene';
import { picture, plate, text } from '../../../stage/words';
import { bright, ink, paints } from '../../../XqModuleRes/frame/paints';
import { item, rowBoard, top } from '../board';
import { level189 } from './level189';
import { luggage } from './luggage';

/**
 * Names count from 1, while the level gets a board's index from 0: board "1" shows `luggage[0]`
 * and speaks `why0`. The stamp "quan" has to start hidden, since its visibility is what counts as
 * marked.
 */
const boards = luggage.map(
  ([character, icon], i) =>
    ({ x, y }: { x: number; y: number }) =>
      node(
        `${i + 1}`,
        at(x, y),
        plate(item.width, item.height, paints.cream, { radius: 24, depth: 10 }),
        node('icon', at(-74, 4), picture(icon, 108)),
        node('name', at(74, 4), text(character, 84, { ink })),
        node(
          'quan',
          hidden,
          at(-74, 4),
          turn(-12),
          plate(132, 58, paints.red, { radius: 14, depth: 4 }),
          node('words', text('退回', 38, { ink: bright })),
        ),
      ),
);

/**
 * Ten slots of 66 plus 30 make a strip 690 wide; the first is centred at -4.5 * 66 = -297.
 */
const slot = 66;

export const scene = prefab(
  'Level_189',
  size(750, 1334),
  use(level189, { md, content: ref('ScrollView/content'), daanNode: ref('strip') }),
  node('backdrop', backdrop('moon')),
  node(
    'astronaut',
    at(170, top - 12),
    figure(actor('astronaut', { rests: idle(), cries: cry() }), 'rests', 190),
    speaks('man'),
    button(click(level189, 'poke', 'astronaut')),
  ),
  ...rowBoard(boards),
  node(
    'rabbit',
    at(-190, top - 8),
    figure(actor('rabbit', { rests: idle(), hops: hop() }), 'rests', 190),
    speaks('tiny'),
    button(click(level189, 'poke', 'rabbit')),
  ),
  node(
    'strip',
    at(0, -458),
    plate(luggage.length * slot + 30, 92, paints.wood, { radius: 24, depth: 8 }),
    ...luggage.map((_, i) =>
      node(
        `daan_${i + 1}`,
        at((i - (luggage.length - 1) / 2) * slot, 2),
        plate(slot - 6, 68, paints.cream, { radius: 12, depth: 0 }),
        node('label', text('', 46, { ink })),
      ),
    ),
  ),
  holdSign,
  guangGuang,
);
