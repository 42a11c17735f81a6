// The rules of the sliding blocks: which cells they cover, how far they go, which two belong together.

export enum DIRECTION_TYPE {
  VERTICAL,
  HORIZONTAL,
}
/** Only the Target behaves in a way of its own. */
export enum ItemType {
  None,
  Heng2,
  Heng3,
  Shu2,
  Shu3,
  Target,
}

/** A block as a layout tells it. Its anchor is the left cell, or the top one. */
export interface BlockInfo {
  X: number;
  Y: number;
  length: number;
  direction: DIRECTION_TYPE;
  type: ItemType;
  /** One piece a cell, from the anchor on. */
  word: string[];
  /** May stand one cell over the right edge. */
  canLimt?: boolean;
}

/** What the rules need to know of a block. */
export interface Placed {
  readonly info: BlockInfo;
  /** The anchor cell. */
  X: number;
  Y: number;
}

export interface GridInfo<B extends Placed = Placed> {
  X: number;
  Y: number;
  occupy: B | null;
}
/** Columns from the left, in each the rows from below. */
export type Grid<B extends Placed = Placed> = GridInfo<B>[][];

export const side = 6;

export const emptyGrid = <B extends Placed>(): Grid<B> =>
  Array.from({ length: side }, (_, X) =>
    Array.from({ length: side }, (_, Y) => ({ X, Y, occupy: null })),
  );

const isFlat = ({ info }: Placed) => info.direction === DIRECTION_TYPE.HORIZONTAL;

/** The cells on the board that a block covers. */
export function cellsOf<B extends Placed>(grid: Grid<B>, block: B): GridInfo<B>[] {
  const { X, Y, info } = block;
  return Array.from({ length: info.length }, (_, k) =>
    isFlat(block) ? grid[X + k]?.[Y] : grid[X]?.[Y - k],
  ).filter((cell) => cell !== undefined);
}

export function put<B extends Placed>(grid: Grid<B>, block: B, X = block.X, Y = block.Y): void {
  lift(grid, block);
  Object.assign(block, { X, Y });
  for (const cell of cellsOf(grid, block)) cell.occupy = block;
}
export function lift<B extends Placed>(grid: Grid<B>, block: B): void {
  for (const cell of cellsOf(grid, block)) if (cell.occupy === block) cell.occupy = null;
}

/** The first and the last column, or row, that its anchor can reach. */
export function limitsOf<B extends Placed>(grid: Grid<B>, block: B): [least: number, most: number] {
  const { X, Y, info } = block;
  const flat = isFlat(block);
  const isFree = (anchor: number) => {
    const there = flat ? { X: anchor, Y } : { X, Y: anchor };
    return cellsOf(grid, { ...block, info, ...there }).every(
      ({ occupy }) => !occupy || occupy === block,
    );
  };
  const [first, last] = flat
    ? [0, side - info.length + (info.canLimt ? 1 : 0)]
    : [info.length - 1, side - 1];
  let [least, most] = flat ? [X, X] : [Y, Y];
  while (least > first && isFree(least - 1)) least--;
  while (most < last && isFree(most + 1)) most++;
  return [least, most];
}

/** The phrase that is as long as their pieces together and has each of their characters. */
export function phraseOf(phrases: string[], one: Placed, other: Placed): string | undefined {
  const both = [...one.info.word, ...other.info.word].join('');
  const fits = (phrase: string) => [...both].every((letter) => phrase.includes(letter));
  return phrases.find((phrase) => phrase.length === both.length && fits(phrase));
}

/** Blocks that touch this one, its ends before its sides. */
export function neighboursOf<B extends Placed>(grid: Grid<B>, block: Placed): B[] {
  const { X, Y, info } = block;
  const along = Array.from({ length: info.length }, (_, k) => k);
  const places = isFlat(block)
    ? [
        [X - 1, Y],
        [X + info.length, Y],
        ...along.flatMap((k) => [
          [X + k, Y + 1],
          [X + k, Y - 1],
        ]),
      ]
    : [
        [X, Y + 1],
        [X, Y - info.length],
        ...along.flatMap((k) => [
          [X + 1, Y - k],
          [X - 1, Y - k],
        ]),
      ];
  const found = places.map(([x, y]) => grid[x]?.[y]?.occupy).filter((one) => !!one);
  return [...new Set(found as B[])];
}
