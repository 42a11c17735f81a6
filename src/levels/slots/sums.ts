// The sums of all levels with signs.
interface Sum {
  numbers: number[];
  result: number;
  tiles: string[];
}

export const sums = {
  level160: { numbers: [6, 3, 2, 1], result: 10, tiles: ['+', '−', '×', '÷'] },
  level180: { numbers: [5, 5, 5, 5], result: 24, tiles: ['+', '×', '÷', '−', '+', '×'] },
} satisfies Record<string, Sum>;
