/*
 * Builds the node tree of the board: a train as backdrop, two people who answer taps, the tray,
 * the exit plate and the grid of blocks. Each layout becomes a prefab of its own, with one node
 * for each block, and coordinate gets them all as data. Taps on the two people are tied to
 * PVB_RedBlock by method name, so a renamed method has to be renamed here too.
 */
import { speaks } from '../../../kit/captions';
import { effect, figure, person } from '../../../kit/figures';
import { holding, idle, laugh, left, talk, wave } from '../../../kit/motions';
import { backdrop, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { Mask } from '../../../stage/looks';
import {
  anchor,
  at,
  hidden,
  type NodeData,
  node,
  opacity,
  prefab,
  size,
  turn,
  use,
} from '../../../stage/scene';
import { area, picture, plate, text } from '../../../stage/words';
import { Block, sweep } from './Block';
import { type BlockInfo, DIRECTION_TYPE, ItemType } from './board';
import { coordinate } from './coordinate';
import { layouts } from './layouts';
import { PVB_RedBlock } from './PVB_RedBlock';

/**
 * What one cell adds to the length of a block, in units: a block of 3 is 294 long.
 */
const piece = 98;
/** The faces of blocks, by their length. */
const flat: Record<number, string> = { 2: 'weixuanzhong_1', 3: 'weixuanzhong_4' };
/**
 * Keyed by length like the flat ones. Only 2 and 3 have a face; the target does not look here, as
 * it has a picture of its own.
 */
const upright: Record<number, string> = { 2: 'weixuanzhong_3', 3: 'weixuanzhong_2' };

/**
 * The origin of a block is the middle of its first cell, the left one when it lies flat and the
 * top one when it stands. Picture, words and shine are all placed from there.
 */
function block(info: BlockInfo): NodeData {
  const { length, direction, type, word } = info;
  const isFlat = direction === DIRECTION_TYPE.HORIZONTAL;
  const isTarget = type === ItemType.Target;
  // From the middle of the first cell to the middle of the whole block: 49 for two cells, 98 for
  // three.
  const middle = ((length - 1) * piece) / 2;
  const place = isFlat ? at(middle, 0) : at(0, -middle);
  const face = isTarget ? 'hongmu' : (isFlat ? flat : upright)[length];
  // Needed for the shine, which is 8 smaller each way: three flat cells give 286 by 90.
  const [width, height] = isFlat ? [length * piece, piece] : [piece, length * piece];
  // Named by its words joined together, just as play.ts does it, whose swipes look for a block
  // under this name.
  return node(
    word.join(''),
    use(Block, { info }),
    node('Img', place, picture(face), ...(isTarget ? [speaks('tiny')] : [])),
    ...word.map((words, i) =>
      node(
        'piece',
        isFlat ? at(i * piece, 2) : at(0, 2 - i * piece),
        text(words, 60, { ink: isTarget ? '#fff6dc' : '#5b2f12' }),
      ),
    ),
    node(
      'shine',
      hidden,
      place,
      size(width - 8, height - 8),
      use(Mask, {}),
      node(
        'light',
        isFlat ? at(-sweep, 0) : at(0, sweep),
        turn(isFlat ? 20 : 70),
        opacity(150),
        area(60, 300, '#fffbe0'),
      ),
    ),
  );
}

export const scene = prefab(
  'Level_PVB_RedBlock1',
  use(PVB_RedBlock, { md, LevelNum: 1 }),
  size(750, 1334),
  node('Bg', backdrop('train')),
  node(
    'clerk',
    at(-250, 152),
    shadow(130),
    speaks('man'),
    figure(person('clerk', { stand: idle(), point: talk(1.4), cheer: laugh(1.2) }), 'stand', 250),
    button(click(PVB_RedBlock, 'clickClerk')),
  ),
  node(
    'grandma',
    at(270, 152),
    shadow(130),
    speaks('grandma'),
    figure(
      person('grandma', {
        wait: holding('dumpling', left(idle())),
        call: holding('dumpling', left(wave(1.4))),
        hug: left(laugh()),
      }),
      'wait',
      240,
    ),
    button(click(PVB_RedBlock, 'clickGrandma')),
  ),
  node('tray', at(-40, -172), picture('tray')),
  node(
    'coordinate',
    at(-340, -472),
    anchor(0, 0),
    // One cell wider than the board: a block may stand over its right edge.
    size(700, 600),
    use(coordinate, {
      layouts: Object.entries(layouts).map(([number, blocks]) =>
        prefab(`Level${number}`, ...blocks.map(block)),
      ),
    }),
  ),
  node(
    'exit',
    at(334, -40),
    plate(
      76,
      52,
      { light: '#6fd08c', dark: '#35a862', rim: '#1f7a43', edge: '#ffffff' },
      { radius: 14 },
    ),
    node('words', at(0, 1), text('出口', 30, { ink: '#ffffff' })),
  ),
  node('hearts', hidden, at(270, 300), figure(effect('hearts'), 'animation', 260)),
);
