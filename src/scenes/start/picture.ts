// What the player sees while the game starts. The start scene and the loading scene show the same,
// so that the switch between them is not seen.

import { at, type NodeData, node, turn } from '../../stage/scene';
import { glyph, picture, plate, text } from '../../stage/words';
import { paints } from '../../XqModuleRes/frame/paints';
import { Spinner } from '../../XqModuleRes/frame/Spinner';

const letter = (sign: string, i: number): NodeData => {
  const paint = [paints.red, paints.orange, paints.gold, paints.blue][i % 4];
  return node(
    sign,
    at((i - 3.5) * 86, i % 2 ? 12 : -12),
    turn(i % 2 ? -4 : 4),
    plate(80, 92, paint, { radius: 24 }),
    node('sign', text(sign, 64, { ink: '#fffaf0', outline: paint.rim })),
  );
};

export const logo: NodeData = node('logo', ...[...'Tessarin'].map(letter));

/** 大 with the sun for its missing dot: 太, as in 太阳. */
const riddle = node(
  'riddle',
  at(0, 80),
  plate(300, 300, paints.cream, { radius: 44, depth: 18 }),
  node('big', glyph('大', 250)),
  node('sun', at(-8, -86), picture('sun', 84), Spinner),
);

export const startPicture: NodeData = node(
  'picture',
  node('lake', picture('backdrop-lake', 1000, { endless: true })),
  node('title', at(0, 400), logo),
  riddle,
);
