// What the tips say, made from the moves that solve the board.
import { DIRECTION_TYPE } from './board';
import { layouts, solutions } from './layouts';

/**
 * A move names only its goal, so the anchors are tracked in places to get way and distance. Block
 * 1 going from 0,0 to 2,0 gives 1.明月光向右2格.
 */
function told(number: number): string {
  const places = layouts[number].map(({ X, Y }) => [X, Y]);
  const moves = solutions[number].map(([one, X, Y], i) => {
    const { word, direction } = layouts[number][one - 1];
    const [x, y] = places[one - 1];
    places[one - 1] = [X, Y];
    const isFlat = direction === DIRECTION_TYPE.HORIZONTAL;
    // Rows count from below, so a larger Y is up.
    const way = isFlat ? (X > x ? '右' : '左') : Y > y ? '上' : '下';
    return `${i + 1}.${word.join('')}向${way}${Math.abs(X - x + Y - y)}格`;
  });
  return moves.join(' ');
}

export const wayOut = told(1);
