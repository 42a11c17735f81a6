/*
 * Builds the rented room, the two women and everything that can be sold. Each thing for sale
 * carries an `lv00078Item`, whose tag is its row in the goods of `lv00078` and so decides its
 * price. Two things start hidden: the written fan, which appears when the plain one is dropped by
 * the sister-in-law, and the gold, which the hammer brings to light. Scripts look their nodes up
 * by name, so names and nesting have to agree with the strings in `lv00078`, `lv00078Item` and
 * `HammerNode`.
 */
import { speaks } from '../../../kit/captions';
import { effect, figure, person } from '../../../kit/figures';
import { feeling, holding, idle, left, motion, stamp, startle } from '../../../kit/motions';
import { shadow } from '../../../kit/scenery';
import { edge } from '../../../stage/layout';
import { at, hidden, node, prefab, size, use } from '../../../stage/scene';
import { alsoUses, picture, plate, text } from '../../../stage/words';
import { bright, paints } from '../../../XqModuleRes/frame/paints';
import { moneyModels, type Place, prop, salesParts, searchRoom, standing, thing } from '../room';
import { onTap } from '../Tap';
import { HammerNode } from './HammerNode';
import { lv00078 } from './lv00078';
import { lv00078Item } from './lv00078Item';
import { siWaNode } from './siWaNode';

/** She looks at those who owe her money. */
const landlady = person('landlady', {
  Normal: left(feeling('angry', idle())),
  DisDain: left(stamp()),
  Amazed: left(startle()),
});
/**
 * The tip of the brush stays above the table, and the hand so near to her face that both are always
 * in front of her hair.
 */
const writing = holding(
  'writing-brush',
  motion(2.4, {
    face: { times: [0, 0.86, 0.93], picture: ['', 'blink', ''] },
    body: { scaleY: [1, 1.015, 1] },
    handR: { x: [-8, -16, -8], y: [78, 72, 78], angle: [12, 4, 12] },
  }),
);
/**
 * Both clips keep the brush moving and differ only in the feeling. 'stockings' is the name that
 * `changeDaSaoSkin` loops from the writing of the fan until its sale.
 */
const sister = person('aunt', { Normal: writing, stockings: feeling('laugh', writing) });

/** For sale: tag, name, picture, place, what is said. */
const sell = (tag: number, name: string, drawing: string, place: Place, sound: string) =>
  thing(lv00078Item, name, { tag, picture: drawing, at: place, sound });

/**
 * `needCount` is 10 although there are eleven goods, because the plain and the written fan replace
 * each other. 'siwa' and the outer 'yuanweisiwa' have to stay siblings, since a dropped fan looks
 * for its target under its own parent; the target's size, 90 by 260, is the area that the fan must
 * touch. 'floor' and 'sz' stand on the same spot, the whole tile and the broken one, with the dust
 * and the gold just above. The fish lies on top of the fridge at height 4, and when the fridge is
 * sold it drops to -262, where the fridge stood.
 */
export const scene = prefab(
  'lv00078',
  size(750, 1334),
  alsoUses('Img/tips/lv00078answer'),
  use(lv00078, {
    needCount: 10,
    ...salesParts,
  }),
  ...searchRoom(
    {
      backdrop: 'rented-room',
      colour: '#b8a680',
      answers: 10,
      over: [
        node(
          'kuang',
          edge({ top: 206 }),
          plate(330, 66, paints.red, { radius: 33 }),
          node('caption', at(-62, 2), text('欠房租：', 34, { ink: bright })),
          node('lab_gold', at(82, 2), text('10000', 42, { ink: '#ffe36e' })),
        ),
      ],
    },
    // On the wall
    prop('loose-board', -250, 232, 230),
    prop('package', -312, 262, 84),
    prop('books', -230, 262, 70),
    prop('potted-plant', -172, 262, 62),
    prop('socket', 160, -150, 34),
    prop('wall-clock', -62, 0, 74),
    prop('lucky-sign', 196, 10, 120),
    sell(3, 'kongtiao', 'air-conditioner', [-225, 112, 240], 'kt'),
    sell(8, 'guhua', 'hanging-scroll', [320, -60, 108], 'gh'),
    // Along the wall
    prop('bicycle', -424, -275, 150),
    prop('wardrobe', 434, -262, 130),
    prop('table', -156, -262, 176),
    sell(5, 'dianshi', 'old-tv', [-156, -182, 150], 'ds'),
    sell(4, 'bingxiang', 'fridge', [-300, -262, 150], 'bx'),
    sell(6, 'dongyu', 'frozen-fish', [-300, 4, 136], 'dy'),
    prop('broom', 352, -300, 96),
    node(
      'figure',
      node(
        'dasao',
        at(-14, -312),
        shadow(150),
        figure(sister, 'Normal', 290),
        speaks('woman'),
        siWaNode,
      ),
      node(
        'baozupo',
        at(292, -384),
        shadow(190),
        figure(landlady, 'Normal', 365),
        speaks('grandma'),
        onTap(lv00078, (level) => level.remark('openSound')),
      ),
    ),
    prop('desk', 66, -378, 280),
    prop('inkstone', 32, -250, 100),
    node(
      'yuanweisiwa',
      size(90, 260),
      at(-30, -160),
      siWaNode,
      thing(
        lv00078Item,
        'yuanweisiwa',
        { tag: 10, picture: 'fan-written', at: [24, -92, 150], sound: 'sw' },
        hidden,
      ),
    ),
    sell(1, 'siwa', 'fan-plain', [150, -250, 120], 'bs'),
    // In front
    prop('stool', -312, -446, 112),
    sell(0, 'paomian', 'noodle-cup', [-312, -350, 104], 'pm'),
    sell(2, 'shuiping', 'thermos', [-208, -452, 92], 'sp'),
    sell(7, 'huaping', 'vase', [-98, -474, 108], 'sc'),
    node('floor', picture('floor-tiles-cracked', 210), standing(134, -484)),
    node('sz', hidden, picture('floor-tiles-open', 210), standing(134, -484)),
    thing(
      lv00078Item,
      'jinzhuan',
      { tag: 9, picture: 'gold-bricks', at: [134, -456, 130], sound: 'jz' },
      hidden,
    ),
    node('suizhuan', hidden, at(134, -430), figure(effect('dust'), 'animation', 300)),
    node('hammer', picture('hammer', 96), standing(-4, -484), HammerNode),
    prop('laundry-basket', 338, -500, 120),
    // Nearest
    prop('bucket', -318, -600, 110),
    prop('soccer-ball', -226, -616, 84),
    prop('thong-sandal', -70, -574, 76),
    prop('thong-sandal', 2, -606, 76),
    prop('rolled-up-newspaper', 160, -600, 90),
    prop('cat', 292, -596, 130),
  ),
  ...moneyModels,
);
