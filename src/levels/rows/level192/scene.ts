/*
 * Lays out the classroom: two figures to poke, the scrolling boards with their crosses, and a
 * counter below. The boards come from the table of facts, and the level reaches boards, marks and
 * counter through the names and refs set here.
 */
import { speaks } from '../../../kit/captions';
import { figure, person } from '../../../kit/figures';
import { holdSign } from '../../../kit/holdSign';
import { cheer, feeling, hop, idle } from '../../../kit/motions';
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, hidden, node, prefab, ref, size, use } from '../../../stage/scene';
import { picture, plate, text } from '../../../stage/words';
import { bright, ink, paints } from '../../../XqModuleRes/frame/paints';
import { item, rowBoard, top } from '../board';
import { facts } from './facts';
import { level192 } from './level192';

const mark = (icon: string) => picture(icon, 62);

/**
 * The bar in a claim becomes a line break. Cross and tick share one spot, so one can give way to
 * the other; "quan" stays hidden until the board is held long enough, and the tick is a child of
 * it so that it can be scaled by itself.
 */
const boards = facts.map(
  ([claim, icon], i) =>
    ({ x, y }: { x: number; y: number }) =>
      node(
        `${i + 1}`,
        at(x, y),
        plate(item.width, item.height, paints.cream, { radius: 24, depth: 10 }),
        node('icon', at(-114, 4), picture(icon, 76)),
        node('claim', at(5, 4), text(claim.replace('|', '\n'), 30, { ink })),
        node('cuo', at(118, 6), mark('cross-mark')),
        node('quan', hidden, at(118, 6), node('dui', mark('check-mark-button'))),
      ),
);

/**
 * The counter's texts, "0" and "/9", are written again by the level when it starts.
 */
export const scene = prefab(
  'Level_192',
  size(750, 1334),
  use(level192, {
    md,
    content: ref('ScrollView/content'),
    tipsLabelNode: ref('counter/now'),
    tipsLabel2Node: ref('counter/all'),
  }),
  node('backdrop', backdrop('classroom')),
  node(
    'teacher',
    at(190, top - 130),
    figure(
      person('teacher', { rests: feeling('angry', idle()), gapes: feeling('wow', idle()) }),
      'rests',
      340,
    ),
    speaks('woman'),
    button(click(level192, 'poke', 'teacher')),
  ),
  node(
    'pupil',
    at(-190, top - 120),
    figure(person('girl', { rests: idle(), hops: hop(), cheers: cheer() }), 'rests', 350),
    speaks('girl'),
    button(click(level192, 'poke', 'pupil')),
  ),
  ...rowBoard(boards),
  node(
    'counter',
    at(0, -458),
    plate(230, 84, paints.red, { radius: 42, depth: 8 }),
    node('now', at(-32, 2), text('0', 54, { ink: bright, family: 'text' })),
    node('all', at(32, 2), text(`/${facts.length}`, 54, { ink: bright, family: 'text' })),
  ),
  holdSign,
  guangGuang,
);
