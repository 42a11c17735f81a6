import type { gridCell } from './gridCell';

interface Hint {
  /** The phrase that was meant. */
  indexNum: string;
  words: string;
}

/** A shorter part is a guess, unless it is how the phrase begins or ends: 烤鸭 of 北京烤鸭. */
const leastPart = 3;

/** Where a selection stands in its phrase. Of equal characters in there the hand may take any. */
function ordersIn(selection: gridCell[], cells: gridCell[]): number[] {
  const words = cells.map((cell) => cell.words).join('');
  const place = words.indexOf(selection.map((cell) => cell.words).join(''));
  return place < 0 ? selection.map(({ order }) => order) : selection.map((_, i) => place + i);
}

/** What to say of a selection that is a part of one phrase. */
function partOf(selection: gridCell[], cells: gridCell[]): Hint | undefined {
  const [{ indexNum, type }] = selection;
  const count = selection.length;
  if (count < 2 || count >= type) return undefined;
  if (selection.some((cell) => cell.indexNum !== indexNum)) return undefined;
  const own = cells.filter((cell) => cell.indexNum === indexNum).sort((a, b) => a.order - b.order);
  const orders = ordersIn(selection, own);
  const [first, last] = [Math.min(...orders), Math.max(...orders)];
  const isEnd = last - first < count && (first === 0 || last === type - 1);
  if (count < leastPart && !isEnd) return undefined;
  if (last - first >= count) return { indexNum, words: '对，中间还有字！' };
  if (first === 0) return { indexNum, words: '对，还没说完！' };
  return { indexNum, words: last === type - 1 ? '对，前面还有字！' : '对，两头还有字！' };
}

/** What a wrong selection has right: a part of a phrase, or most of one and little else. */
export function missHint(selection: gridCell[], cells: gridCell[]): Hint | undefined {
  if (selection.length === 0) return undefined;
  const near = selection.find(({ indexNum, type }) => {
    const right = selection.filter((cell) => cell.indexNum === indexNum).length;
    const [missing, strange] = [type - right, selection.length - right];
    if (strange === 0) return missing > 0 && 4 * missing <= type;
    return right > 1 && missing <= right && 2 * strange <= right;
  });
  return partOf(selection, cells) ?? (near && { indexNum: near.indexNum, words: '差一点！' });
}
