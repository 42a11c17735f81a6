/*
 * Builds the room whose furniture is sold to reach the bride price. Things for sale carry a
 * lv00079Item, and its tag is the row in the level's list of goods, so the two must be kept in
 * step. The level script finds nodes by path, such as dianshi/sp/video or fangchanzheng/floor,
 * which ties their names and nesting to that script. Several nodes start hidden and come into view
 * as the game goes on: the draw by the switch, the cracked tiles by the sale of the fridge.
 */
import { speaks } from '../../../kit/captions';
import { effect, figure, person } from '../../../kit/figures';
import { feeling, idle, refuse, startle } from '../../../kit/motions';
import { shadow } from '../../../kit/scenery';
import { edge } from '../../../stage/layout';
import { at, hidden, node, prefab, size, use } from '../../../stage/scene';
import { alsoUses, picture, plate, text } from '../../../stage/words';
import { paints } from '../../../XqModuleRes/frame/paints';
import {
  moneyModels,
  type Place,
  prop,
  salesParts,
  searchRoom,
  standing,
  thing,
  type Words,
} from '../room';
import { onTap } from '../Tap';
import { lv00079 } from './lv00079';
import { lv00079Hammer } from './lv00079Hammer';
import { lv00079Item } from './lv00079Item';

/**
 * The level plays these clips by the names of MomManner, so the keys must match its members. Idle
 * is the one looped between sales.
 */
const mother = person('motherInLaw', {
  Idle: feeling('sly', idle()),
  BuNaiFan: refuse(),
  JingYa: startle(),
});

/** For sale: tag, name, picture, place, what is said. */
const sell = (
  tag: number,
  name: string,
  drawing: string,
  place: Place,
  sound: string,
  ...words: Words
) => thing(lv00079Item, name, { tag, picture: drawing, at: place, sound }, ...words);

/**
 * Shared by the cracked and the opened tiles, so that one takes the place of the other without a
 * shift. It has the fridge's x of -295 and is 160 wide against the fridge's 150.
 */
const under: Place = [-295, -300, 160];

/**
 * The ten things for sale have tags 0 to 9, which agrees with needCount and the ten slots. The
 * winning ticket has a row among the goods but no node here, so its picture is named through
 * alsoUses. The switch is a node beside the television, not inside it, and therefore has to be
 * hidden separately when that is sold. The models at the end are what salesParts refers to as
 * entry and floatItem.
 */
export const scene = prefab(
  'lv00079',
  size(750, 1334),
  alsoUses('winning-ticket'),
  use(lv00079, {
    needCount: 10,
    ...salesParts,
  }),
  ...searchRoom(
    {
      backdrop: 'parlour',
      colour: '#a8562f',
      answers: 10,
      over: [
        node(
          'kuang',
          edge({ top: 206 }),
          plate(370, 66, paints.gold, { radius: 33 }),
          node('caption', at(-66, 2), text('剩余彩礼：', 34)),
          node('lab_gold', at(68, 2), text('60', 42, { ink: '#c2280f' })),
          node('unit', at(128, 2), text('万', 34)),
        ),
      ],
    },
    // On the wall
    prop('couplet-right', -440, -60, 66),
    prop('couplet-left', 440, -60, 66),
    prop('lucky-knot', -330, 200, 70),
    sell(1, 'kongtiao', 'air-conditioner', [-282, 96, 180], 'kt'),
    sell(5, 'minghua', 'wall-picture', [290, 78, 150], 'mh'),
    // Along the wall
    sell(0, 'bingxiang', 'fridge-red', [-295, -262, 150], 'bx'),
    prop('table', -95, -262, 240),
    sell(
      4,
      'dianshi',
      'tv',
      [-95, -154, 230],
      'ds',
      node('sp', node('video', hidden, picture('tv-draw', 230))),
    ),
    node(
      'tvBtn',
      picture('tv-receiver', 150),
      standing(-95, -268),
      onTap(lv00079, (level) => level.onTouchTv(), true),
    ),
    sell(6, 'gangqin', 'piano', [130, -262, 210], 'gq'),
    sell(7, 'jinyu', 'aquarium', [110, -76, 150], 'jy'),
    node(
      'figure',
      node('woman', at(258, -388), shadow(180), figure(mother, 'Idle', 340), speaks('woman')),
    ),
    // In front
    prop('carpet', -160, -520, 430),
    sell(
      3,
      'shafa',
      'sofa',
      [-190, -456, 290],
      'sf',
      node('chaji', at(20, -62), picture('tea-table', 230)),
    ),
    prop('stool', 26, -470, 110),
    sell(9, 'caipiao', 'lottery-ticket', [26, -374, 120], 'cp'),
    sell(2, 'fengshan', 'electric-fan', [345, -470, 110], 'fs'),
    node(
      'fangchanzheng',
      node('floor', hidden, picture('floor-tiles-cracked', under[2]), standing(under[0], under[1])),
      node('suizhuan', hidden, picture('floor-tiles-open', under[2]), standing(under[0], under[1])),
      thing(
        lv00079Item,
        'fangchanzheng',
        { tag: 8, picture: 'certificate', at: [-295, -270, 70], sound: 'fc' },
        hidden,
      ),
      node('suizhuanSpine', hidden, at(-295, -255), figure(effect('dust'), 'animation', 260)),
      node('hammer', picture('hammer', 96), standing(140, -480), lv00079Hammer),
    ),
    // Nearest
    prop('wrapped-gift', -312, -606, 120),
    prop('red-envelope', -226, -616, 66),
    prop('bouquet', -240, -560, 84),
    prop('tangerine', -40, -600, 62),
    prop('tangerine', 14, -610, 62),
    prop('tangerine', -12, -566, 62),
    prop('firecracker', 120, -590, 80),
    prop('dog', 290, -632, 130),
  ),
  ...moneyModels,
);
