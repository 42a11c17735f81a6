import { people } from '../../../art/pictures/people/cast';
import { anybody, figure } from '../../kit/figures';
import { cheer, cry, idle, laugh, refuse, talk } from '../../kit/motions';
import { backdrop, guangGuang, md } from '../../kit/scenery';
import { button, click } from '../../stage/button';
import { Label, Pen } from '../../stage/looks';
import { at, hidden, layer, type NodeData, node, prefab, ref, size, use } from '../../stage/scene';
import { alsoUses, pen, plate, text } from '../../stage/words';
import { ink, paints } from '../../XqModuleRes/frame/paints';
import { pill } from '../../XqModuleRes/frame/words';
import { Countdown } from '../baseScript/Countdown';
import { clock, low } from '../baseScript/clock';
import { named } from '../baseScript/named';
import { Party } from '../baseScript/Party';
import { Cords } from './Cords';
import { Hoppers } from './Hoppers';
import { Host } from './Host';
import { itemOf, trimmed } from './item';
import { LevelLianXian_1 } from './LevelLianXian_1';
import { linkLevel } from './linkLevel';
import { type LinkLook, lookOf } from './looks';
import { floor, measure } from './measure';
import { rightOrder } from './order';
import { rulesOf } from './rules';
import { hopperOf } from './sides';
import { answerName, isDrawn } from './tips';
import type { LinkData } from './types';

const guests = ['sparkles', 'glowing-star', 'red-heart', 'party-popper'];

/** A grown-up host, and where the hair ends: under the title. */
const [grown, crown] = [262, 458];

/**
 * Stands behind the rows; how much is seen depends on how many there are. Where they reach far up
 * everybody is smaller, so that the face is seen down to the mouth.
 */
function hostNode({ host }: LinkLook, top: number): NodeData {
  const clips = {
    idle: idle(),
    talk: talk(),
    laugh: laugh(),
    refuse: refuse(),
    cheer: cheer(),
    cry: cry(),
  };
  const who = anybody(host, clips);
  const tall = Math.min(grown, (438 - top) * 2.6);
  const size = host in people ? tall : tall * 0.8;
  const feet = crown + (grown - tall) * 0.2 - size * who.shape[1];
  return node(
    'host',
    at(-272, Math.min(top - 12, feet)),
    node('figure', figure(who, 'idle', size)),
    use(Host, { bubble: ref('bubble'), words: ref('bubble/words', Label) }),
  );
}

const bubble = node(
  'bubble',
  hidden,
  layer(3),
  at(30, 410),
  plate(
    380,
    92,
    { light: '#ffffff', dark: '#ffffff', rim: '#ffffff', edge: '#ffffff' },
    { radius: 40, depth: 0 },
  ),
  node('tail', at(-192, -8), (made, making) => {
    pen({ fillColour: '#ffffff' })(made, making);
    const tail = made.get(Pen) as Pen;
    tail.moveTo(8, 18);
    tail.lineTo(8, -14);
    tail.lineTo(-26, -10);
    tail.fill();
  }),
  node('words', text('', 36, { ink, width: 350, height: 84 })),
);

const renew = (y: number): NodeData =>
  pill(
    'chongwan',
    '重来',
    190,
    62,
    paints.sky,
    at(30, y),
    button(click(linkLevel, 'reNewBtnEvent')),
  );

/** The tips page shows it. */
const answerOf = (level: string, data: LinkData): string[] =>
  isDrawn(data) ? [answerName(level)] : [];

export function linkScene(level: string, name: string, data: LinkData): NodeData {
  const look = lookOf(data);
  const measures = measure(data);
  const sheet = { level, data, look, measures };
  const { top } = measures;
  const { seconds, timer, relinks, runsAtOnce = false } = rulesOf(data);
  const { ground, cord, colours } = look;
  const order = rightOrder(data.pairs.length, level);
  const hoppers = data.pairs.flatMap((pair) => hopperOf(pair) ?? []);
  const flying = data.flies ?? (hoppers.length > 0 ? hoppers : guests);
  const time = { seconds, timer, ticks: relinks ? ('each' as const) : null, counts: runsAtOnce };
  /** The board leaves less room above it. */
  const isHigh = top > 330;
  const [height, middle] = [top - floor + 22, (top + floor) / 2 - 2];
  const field = ground
    ? [
        ...(ground.frame
          ? [node('frame', at(0, middle), plate(746, height + 20, ground.frame, { radius: 26 }))]
          : []),
        node(
          'ground',
          at(0, middle),
          plate(724, height, ground.paint, { radius: 18, depth: 0, shadow: false }),
        ),
        ...(ground.trim ? [node('pattern', at(0, middle), trimmed(ground.trim, 724, height))] : []),
      ]
    : [];

  return prefab(
    name,
    size(750, 1334),
    use(relinks ? LevelLianXian_1 : named(level, linkLevel), {
      data,
      md,
      colours,
      host: ref('host', Host),
      cords: ref('cords', Cords),
      hoppers: ref('hoppers', Hoppers),
      party: ref('party', Party),
      clock: ref('clock', Countdown),
    }),
    alsoUses(...hoppers, ...flying, ...answerOf(level, data)),
    node('backdrop', backdrop(look.backdrop)),
    hostNode(look, top),
    ...field,
    ...order.map((_, row) => itemOf(sheet, 'left', row, row)),
    ...order.map((pair, row) => itemOf(sheet, 'right', row, pair)),
    node('DrawingBoard1', pen()),
    node('DrawingBoard', pen()),
    node(
      'cords',
      use(Cords, {
        look: cord,
        DrawingBoard: ref('DrawingBoard'),
        DrawingBoard1: ref('DrawingBoard1'),
      }),
    ),
    node('hoppers', use(Hoppers)),
    clock(296, isHigh ? 428 : 408, time, isHigh ? low : undefined),
    bubble,
    ...(data.alsoFits && !relinks ? [renew(top + 42)] : []),
    node('party', layer(4), at(0, -60), use(Party, { pictures: [...flying] })),
    guangGuang,
  );
}
