// A crowded carriage: verses and sayings give up their seats as soon as they are complete.
import { type BlockInfo, DIRECTION_TYPE, ItemType } from './board';

export const phrases = [
  '床前明月光',
  '春眠不觉晓',
  '白日依山尽',
  '画蛇添足',
  '守株待兔',
  '对牛弹琴',
];

const { HORIZONTAL, VERTICAL } = DIRECTION_TYPE;
const { None, Target } = ItemType;

/** One piece is one character. */
const block = (
  X: number,
  Y: number,
  direction: DIRECTION_TYPE,
  words: string,
  more: Partial<BlockInfo> = {},
): BlockInfo => ({ X, Y, length: words.length, direction, type: None, word: [...words], ...more });

export const layouts: Record<number, BlockInfo[]> = {
  1: [
    block(0, 0, HORIZONTAL, '明月光'),
    block(0, 5, VERTICAL, '春眠'),
    block(1, 3, VERTICAL, '依山尽'),
    block(1, 4, HORIZONTAL, '画蛇'),
    block(5, 3, HORIZONTAL, '添足', { canLimt: true }),
    block(1, 5, HORIZONTAL, '守株'),
    block(2, 2, VERTICAL, '待兔'),
    block(2, 3, HORIZONTAL, '回家', { type: Target }),
    block(3, 1, HORIZONTAL, '行李'),
    block(3, 5, VERTICAL, '床前'),
    block(3, 2, HORIZONTAL, '不觉晓'),
    block(4, 4, VERTICAL, '别挤'),
    block(4, 5, HORIZONTAL, '白日'),
  ],
  2: [
    block(2, 1, VERTICAL, '对牛'),
    block(2, 3, VERTICAL, '守株'),
    block(3, 2, VERTICAL, '大行李'),
    block(3, 3, HORIZONTAL, '回家', { type: Target }),
    block(3, 4, HORIZONTAL, '别挤'),
    block(4, 0, HORIZONTAL, '待兔'),
    block(4, 1, HORIZONTAL, '床前'),
    block(4, 2, HORIZONTAL, '弹琴'),
    block(5, 5, VERTICAL, '明月光'),
  ],
};

/** How each can be solved: the block by its number from 1, and where its anchor goes. */
export const solutions: Record<number, [block: number, X: number, Y: number][]> = {
  1: [
    [1, 2, 0],
    [2, 0, 1],
    [3, 1, 2],
    [4, 0, 4],
    [8, 0, 3],
    [7, 2, 4],
    [4, 1, 4],
    [10, 3, 4],
    [13, 0, 5],
    [10, 3, 5],
    [12, 4, 5],
    [5, 2, 3],
    [8, 4, 3],
  ],
  2: [
    [5, 0, 4],
    [2, 2, 5],
    [4, 0, 3],
    [3, 3, 5],
    [8, 0, 2],
    [3, 3, 2],
    [9, 5, 4],
    [4, 4, 3],
  ],
};
