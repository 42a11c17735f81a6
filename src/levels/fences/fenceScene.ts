// The scene of a fence level: its board with all who stand on it, and the rack with the stakes.
import { speaks } from '../../kit/captions';
import { figure } from '../../kit/figures';
import type { SizedFigure } from '../../kit/puppet';
import { backdrop, guangGuang, md, shadow } from '../../kit/scenery';
import type { Voice } from '../../kit/sounds';
import { button, click } from '../../stage/button';
import { Label } from '../../stage/looks';
import type { ComponentClass } from '../../stage/node';
import {
  anchor,
  at,
  hidden,
  layer,
  type NodeData,
  node,
  opacity,
  prefab,
  ref,
  size,
  type Trait,
  use,
} from '../../stage/scene';
import { alsoUses, pen, picture, plate, text } from '../../stage/words';
import { paints } from '../../XqModuleRes/frame/paints';
import { cross } from '../baseScript/cross';
import type { BaseUnit, PowerType } from './BaseUnit';
import { BoardLevel, nameOf } from './BoardLevel';
import { planks, type Rail } from './Fence';
import { type Board, FenceGrid } from './FenceGrid';
import { FenceLevel } from './FenceLevel';
import { middle } from './space';
import type { Walker } from './walkers';
import { woodNode } from './woodNode';

export interface Part {
  /**
   * It starts with the first of its clips, so the order of the keys counts: a hunter stands at
   * first because Lang_Stand is listed before the walks.
   */
  figure: SizedFigure;
  /** How it walks. */
  view?: ComponentClass<Walker>;
  /** For a cell of 80. */
  size: number;
  /** The picture of what they think of. */
  thinks?: string;
  /** Only the first of a kind speaks. */
  voice?: Voice;
  /** What goes along. */
  with?: (Trait | NodeData)[];
}

/**
 * The origin lies near the foot of the post, whose anchor is 0.04 of its height. The puff is there
 * from the start but invisible.
 */
const stakeOf = (post: string) =>
  prefab(
    'muzhuang',
    woodNode,
    node('shadow', at(0, 4), picture('ef-shadow', 62)),
    node('rails', pen()),
    node('muzhuang', anchor(0.5, 0.04), picture(post, 46)),
    node('yanwu', opacity(0), picture('ef-puff', 84)),
  );

/**
 * Its place depends on the neighbour. Beside the other button it is 112 wide around 66 and ends at
 * 122, before that one begins at 137; alone it is 226 wide around 200. The rack ends at -8, so
 * both leave it free.
 */
const takesBack = (post: string, x: number, width: number) =>
  node(
    'resetButton',
    at(x, -438),
    plate(width, 116, paints.blue, { radius: 30, depth: 10 }),
    node('sign', at(0, 2), picture('takes-back', 76)),
    node('post', at(0, -3), picture(post, 24)),
    button(click(BoardLevel, 'onResetBtn')),
  );
/**
 * The click goes to FenceLevel, while Told asks for no more than a BoardLevel: give ready only
 * together with a level that is built on FenceLevel.
 */
const okButton = (words: string) =>
  node(
    'okButton',
    at(250, -438),
    plate(226, 116, paints.orange, { radius: 34, depth: 12 }),
    node('words', at(0, 4), text(words, 50, { ink: '#fffaf0', outline: '#9c4a12' })),
    button(click(FenceLevel, 'OnOkBtn')),
  );

/** Stands on the finger, so that it is seen. */
const held = (post: string) => prefab('held', layer(3000), anchor(0.5, -0.2), picture(post, 56));

/**
 * The cast may leave kinds out: a unit on the map without a part gets no node.
 */
interface Told {
  name: string;
  level: ComponentClass<BoardLevel>;
  board: Board;
  place: string;
  cast: Partial<Record<PowerType, Part>>;
  /** What the button says that lets them walk; without it nobody waits for one. */
  ready?: string;
  /** The picture of a stake. */
  post?: string;
  /** What joins the stakes, when that is no planks. */
  rail?: Rail;
  /** What else lives on the board. */
  life?: NodeData[];
}

export function fenceScene({
  name,
  level,
  board,
  place,
  cast,
  ready,
  post = 'stake',
  rail = planks,
  life = [],
}: Told): NodeData {
  // This grid serves only to lay out the scene, for places, layers and names; the level is handed
  // the board, not this grid.
  const grid = new FenceGrid(board);
  const { ceilSize, ceilxy, low } = grid;

  const standing = (unit: BaseUnit): NodeData[] => {
    const part = cast[unit.Power];
    if (!part) return [];
    const { x, y } = grid.getMapPos(unit.m_MapPos);
    // A part of size 98 is 98 wide on cells of 80 and 49 wide on cells of 40. The height follows
    // from the shape of the figure.
    const width = (part.size * ceilSize) / 80;
    const high = part.figure.shape[1] * width;
    // Thoughts hang on the right, except in the last column, where they would leave the board: of
    // nine columns, x 7 still has them on the right and x 8 has them on the left, with the picture
    // flipped.
    const side = unit.m_MapPos.x < ceilxy.x - 1 ? 1 : -1;
    const isFirst = grid.all(unit.Power)[0] === unit;
    // The anchor sets the lower edge of the node's box at low, where the body stands too: with low
    // at -30 and a height of 100 it is 0.3, and the box begins 30 below the origin.
    return [
      node(
        nameOf(grid, unit),
        at(x, y),
        layer(grid.orderAt(y)),
        size(ceilSize, high),
        anchor(0.5, -low / high),
        ...(part.view ? [use(part.view)] : []),
        shadow(width * 0.8, 0, low),
        node(
          'body',
          at(0, low),
          figure(part.figure, Object.keys(part.figure.clips)[0], width),
          ...(part.voice && isFirst ? [speaks(part.voice)] : []),
        ),
        ...(part.with ?? []),
        ...(part.thinks
          ? [
              node(
                'thought',
                hidden,
                layer(2),
                at(side * width * 0.8, low + high * 0.74),
                picture(`${side < 0 ? 'flip:' : ''}${part.thinks}`, width * 0.9),
              ),
            ]
          : []),
      ),
    ];
  };

  // Four stakes stand 45 apart, from -140 to -5. A rack of none makes an empty list, so nothing is
  // divided by zero.
  const rack = board.maxMutouNum;
  // The refs find their nodes by name, so GameArea, uiBtns and stock/mutouLabel must keep the
  // names they get below. The buttons start hidden only if there is a ready button.
  return prefab(
    name,
    size(750, 1334),
    use(level, {
      md,
      board,
      GameArea: ref('GameArea'),
      muzhuangNode: stakeOf(post),
      heldNode: held(post),
      rail,
      uiBtnsNode: ref('uiBtns'),
      mutouLabel: ref('stock/mutouLabel', Label),
    }),
    alsoUses(`${place}/answer`),
    node('backdrop', backdrop(place)),
    node(
      'GameArea',
      at(middle.x, middle.y),
      size(ceilxy.x * ceilSize, ceilxy.y * ceilSize),
      cross(62),
      ...life,
      ...grid.units.flatMap(standing),
    ),
    node(
      'stock',
      at(-186, -438),
      plate(356, 128, paints.wood, { radius: 30, depth: 9 }),
      node(
        'stakes',
        at(-140, -40),
        ...Array.from({ length: rack }, (_, i) =>
          node(`stake${i}`, at(i * (180 / rack), 0), picture(post, 42), (made) => {
            // With the origin at the foot, stakes of any height stand on one line.
            made.anchorY = 0;
          }),
        ),
      ),
      node('mutouLabel', at(114, 4), text(`x${rack}`, 48, { ink: '#fff6dc' })),
    ),
    node(
      'uiBtns',
      ...(ready
        ? [hidden, takesBack(post, 66, 112), okButton(ready)]
        : [takesBack(post, 200, 226)]),
    ),
    guangGuang,
  );
}
