import { actor, figure, person } from '../../kit/figures';
import { cheer, cry, idle, laugh, refuse, talk } from '../../kit/motions';
import { backdrop, guangGuang, md } from '../../kit/scenery';
import { button, click } from '../../stage/button';
import { mixColours } from '../../stage/colour';
import { Label, Pen } from '../../stage/looks';
import {
  at,
  hidden,
  layer,
  type NodeData,
  node,
  prefab,
  ref,
  size,
  type Trait,
  thumb,
  use,
} from '../../stage/scene';
import { alsoUses, pen, picture, plate, text } from '../../stage/words';
import { tap } from '../../XqModuleRes/frame/btButton';
import { ink, paints } from '../../XqModuleRes/frame/paints';
import { Party } from '../wordGrid/Party';
import { Cords } from './Cords';
import { family } from './family';
import { Host } from './Host';
import { itemClass } from './linkItem';
import { levelClass, linkLevel } from './linkLevel';
import { type LinkLook, lookOf } from './looks';
import { floor, type Measures, measure, pictureShare } from './measure';
import { rightOrder } from './order';
import { isRiddle, read } from './sides';
import { answerName } from './tips';
import { type Trim, waves } from './trims';
import type { LinkData } from './types';

const guests = ['sparkles', 'glowing-star', 'red-heart', 'party-popper'];

const trimmed =
  (trim: Trim, width: number, height: number): Trait =>
  (made, making) => {
    pen()(made, making);
    trim(made.get(Pen) as Pen, width, height);
  };

/** Stands behind the rows; how much is seen of the host depends on how many there are. */
const hostOf = ({ host, isAnimal }: LinkLook): Trait => {
  const clips = {
    idle: idle(),
    talk: talk(),
    laugh: laugh(),
    refuse: refuse(),
    cheer: cheer(),
    cry: cry(),
  };
  return isAnimal
    ? figure(actor(host, clips), 'idle', 210)
    : figure(person(host, clips), 'idle', 262);
};

const clock = node(
  'clock',
  at(296, 408),
  plate(128, 104, paints.cream, { radius: 30, depth: 7 }),
  node('caption', at(4, 28), text('倒计时：', 28, { ink })),
  node('timeLabel', at(0, -18), text('', 48, { ink: '#d1442c' })),
);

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
  node(
    'chongwan',
    at(30, y),
    plate(190, 62, paints.sky, { radius: 31, depth: 8 }),
    thumb(),
    button(tap, click(linkLevel, 'reNewBtnEvent')),
    node('words', at(0, 1), text('重来', 34)),
  );

interface Sheet {
  level: string;
  data: LinkData;
  look: LinkLook;
  measures: Measures;
}

function itemOf(
  { level, data, look, measures }: Sheet,
  column: 'left' | 'right',
  row: number,
  pair: number,
): NodeData {
  const name = `Sprite${column === 'left' ? 'Left' : 'Right'}${row + 1}`;
  const thing = read(data.pairs[pair][column === 'left' ? 0 : 1]);
  const { x, width, size: letters, words: room } = measures[column];
  const { pitch, height, top } = measures;
  const { item } = look;
  const written = thing.words ?? (thing.clip ? thing.name : '');
  const small = height * pictureShare;
  const aside = written && thing.picture ? small / 2 + 2 : 0;
  const label = node(
    'words',
    at(aside, 1),
    text(written, letters, {
      ink: item.ink,
      width: isRiddle(thing) ? width - 30 : room,
      lineHeight: 1.12,
      height: height - 4,
      family: data.family ?? 'title',
    }),
  );
  const path = (part: string) => `${name}/${part}`;
  const Item = itemClass(
    `lianliankan${column === 'left' ? 'Left' : 'Right'}_${level.replace('level', '')}`,
  );
  return node(
    name,
    at(x, top - pitch * (row + 0.5)),
    plate(width, height, item.paint, {
      radius: item.radius,
      depth: item.depth,
      shadow: item.depth > 0,
    }),
    thumb(Math.max(88, pitch)),
    ...(item.trim ? [node('trim', trimmed(item.trim, width, height))] : []),
    ...(thing.picture
      ? [
          node(
            'icon',
            at(written ? small / 2 + 14 - width / 2 : 0, 1),
            picture(thing.picture, small),
          ),
        ]
      : []),
    ...(thing.clip && isRiddle(thing)
      ? [
          node(
            'BoFang',
            node(
              'speaker',
              at(small / 2 + 12 - width / 2, 1),
              picture('speaker-high-volume', small * 0.8),
            ),
            node(
              'waves',
              at(small / 2 - 6, 1),
              trimmed(
                waves(mixColours(item.ink, item.paint.dark, 0.45), thing.clip.seconds),
                width - small - 100,
                height * 0.62,
              ),
            ),
            node('timeLabel', at(width / 2 - 38, 1), text('', 28, { ink: item.ink })),
          ),
          node('caption', hidden, ...label.words),
        ]
      : written
        ? [label]
        : []),
    use(Item, {
      thing,
      side: column,
      tagNum: pair + 1,
      face: item,
      ...(isRiddle(thing)
        ? {
            caption: ref(path('caption')),
            BoFang: ref(path('BoFang')),
            timeLabel: ref(path('BoFang/timeLabel'), Label),
          }
        : {}),
    }),
  );
}

/** The tips page shows it. */
const answerOf = (level: string, data: LinkData): string[] =>
  family.level(level, data).tipsView ? [] : [answerName(level)];

export function linkScene(level: string, name: string, data: LinkData): NodeData {
  const look = lookOf(data);
  const measures = measure(data);
  const sheet = { level, data, look, measures };
  const { top } = measures;
  const { ground, cord, colours } = look;
  const order = rightOrder(data.pairs.length, level);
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
    use(levelClass(level, data.rules), {
      data,
      md,
      colours,
      host: ref('host', Host),
      cords: ref('cords', Cords),
      party: ref('party', Party),
      timeLabel: ref('clock/timeLabel', Label),
    }),
    alsoUses(...guests, ...answerOf(level, data)),
    node('backdrop', backdrop(look.backdrop)),
    node(
      'host',
      at(-272, Math.min(top - 12, 196)),
      node('figure', hostOf(look)),
      use(Host, { bubble: ref('bubble'), words: ref('bubble/words', Label) }),
    ),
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
    clock,
    bubble,
    ...(data.alsoFits ? [renew(top + 42)] : []),
    node('party', layer(4), at(0, -60), use(Party, { pictures: guests })),
    guangGuang,
  );
}
