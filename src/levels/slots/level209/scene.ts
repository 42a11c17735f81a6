/*
 * Builds the living room with mother and boy standing on an open exercise book, whose four lines
 * each hold a plan and its slots. Slots, rules and plan texts all take their height from `yOf`, so
 * they move together. The level reaches the figures, the `comsps` pictures and the final pile by
 * node name.
 */
import { speaks } from '../../../kit/captions';
import { actor, figure, person } from '../../../kit/figures';
import {
  adore,
  cheer,
  clap,
  cry,
  feeling,
  hop,
  idle,
  laugh,
  left,
  run,
  stamp,
  startle,
  think,
  walk,
} from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import {
  at,
  hidden,
  layer,
  type NodeData,
  node,
  prefab,
  size,
  turn,
  use,
} from '../../../stage/scene';
import { alsoUses, area, picture, plate, text } from '../../../stage/words';
import { ink } from '../../../XqModuleRes/frame/paints';
import { boardParts, slot, tray } from '../board';
import { level209 } from './level209';
import { pictures as homework, ohohoh } from './ohohoh';
import { tiles, tricks } from './tricks';

/**
 * `flattered`, `searches`, `amazed` and `angry` answer tricks one to four; `wins` is kept for the
 * end.
 */
const mother = person('woman', {
  rest: feeling('angry', idle()),
  flattered: adore(),
  searches: think(),
  amazed: feeling('wow', startle()),
  angry: stamp(),
  wins: laugh(),
});
/**
 * `run` is the one clip not turned with `left`, because he leaves to the right and comes `back` to
 * the left.
 */
const boy = person('boy', {
  rest: left(feeling('sly', idle())),
  praise: left(clap()),
  beg: left(cheer()),
  run: run(),
  back: left(feeling('sad', walk())),
  cries: left(cry()),
});

const page = { light: '#fffefa', dark: '#fdf3dc', rim: '#c98a4b', edge: '#e9c894' };
const line = { step: 98, first: 116, slot: 90 };
/**
 * The lines lie at 116, 18, -80 and -178, all within the page, which reaches from 174 down to
 * -234.
 */
const yOf = (i: number) => line.first - i * line.step;

/** What it was like, between the two. */
const pictures = ['smiling-face-with-hearts', 'ghost', 'books', 'dashing-away'];

/** One after the other, each in the line of its plan. */
const slots: NodeData[] = tricks.flatMap(({ answer }, i) => {
  // Slots are numbered through all plans, so each line starts after the signs of those before it:
  // 0, 3, 6 and 10.
  const before = tricks.slice(0, i).reduce((sum, { answer }) => sum + answer.length, 0);
  // A fourth slot is centred at 267 and ends at 312, inside the page's edge at 358. Lines of three
  // end at 217, which leaves room for the doodles at 300.
  return answer.map((_, j) =>
    slot(before + j, line.slot, -18 + j * 95, yOf(i), 'suanShuKuang_209'),
  );
});

/**
 * The pile stays hidden on layer 2, above the rest, and starts its film when the level shows it.
 * It holds only the first picture, so `alsoUses` names the others it will need.
 */
export const scene = prefab(
  'Level_209',
  use(level209, { md, ...boardParts }),
  size(750, 1334),
  node('backdrop', backdrop('living-room')),
  // They stand on the upper edge of the exercise book.
  node(
    'mother',
    at(-190, 176),
    figure(mother, 'rest', 232),
    speaks('woman'),
    shadow(140),
    button(click(level209, 'poke', 'poke-mother')),
  ),
  node(
    'boy',
    at(190, 176),
    figure(boy, 'rest', 232),
    speaks('boy'),
    shadow(130),
    button(click(level209, 'poke', 'poke-boy')),
  ),
  node(
    'comsps',
    at(0, 190),
    ...pictures.map((name, i) =>
      node(`trick${i + 1}`, hidden, figure(actor(name, { hops: hop() }), 'hops', 112)),
    ),
  ),
  node('slotBoard', at(0, -30), plate(716, 408, page, { radius: 26, depth: 12 })),
  ...tricks.map((_, i) => node('rule', at(0, yOf(i) - 50), area(690, 3, '#bcd6ea'))),
  // He draws while he thinks.
  node('doodle', at(300, yOf(0)), turn(10), picture('crown', 76)),
  node('doodle', at(300, yOf(1)), turn(-8), picture('ghost', 76)),
  ...tricks.map(({ plan }, i) => node(`plan${i + 1}`, at(-206, yOf(i)), text(plan, 39, { ink }))),
  node('slots', ...slots),
  tray({ tiles, columns: 7, tile: 92, space: 10, tilePiece: 'dragMove_209' }),
  node(
    'ohohoh',
    hidden,
    layer(2),
    at(0, -20),
    picture(homework[0], 400),
    alsoUses(...homework),
    ohohoh,
  ),
  guangGuang,
);
