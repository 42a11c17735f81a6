import type { gridCell } from './gridCell';

/** The phrase that a wrong selection nearly is: at most every fourth character is missing or too many. */
export function nearest(selection: gridCell[]): string | undefined {
  const near = selection.find(({ indexNum, type }) => {
    const right = selection.filter((cell) => cell.indexNum === indexNum).length;
    const wrong = type - right + selection.length - right;
    return wrong > 0 && 4 * wrong <= type;
  });
  return near?.indexNum;
}
