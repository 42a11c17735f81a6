// How a name is rated: a row of stars, and a board over the picture that goes with it.
import { at, hidden, type NodeData, node, scale } from '../../stage/scene';
import { picture, plate, text } from '../../stage/words';
import { ink, paints } from '../../XqModuleRes/frame/paints';
import { panelSize } from './panel';

const places = [1, 2, 3, 4, 5].map((i) => [i, i * 72 - 60] as const);

export const scoreRow: NodeData = node(
  'scoreNode',
  at(0, -121),
  plate(722, 62, paints.cream, { radius: 30, depth: 5 }),
  node('caption', at(-206, 1), text('黑的指数：', 36, { ink })),
  ...places.map(([i, x]) => node(`place${i}`, at(x, 2), picture('star-place', 48))),
  ...places.map(([i, x]) => node(`n${i}`, hidden, at(x, 2), picture('star', 56))),
);

/** Where the board covers the picture, and where it leaves it free. */
export const board = { covers: 150, free: -150 };
const travel = panelSize.width / (board.covers - board.free);

export const covered = (face: NodeData): NodeData =>
  node(
    'door',
    at(-board.covers * travel, 0),
    scale(travel, 1),
    node('zdBan', at(board.covers, 0), scale(1 / travel, 1), face),
  );
