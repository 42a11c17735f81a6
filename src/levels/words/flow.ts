// Things of different widths side by side, on as few lines as they need.
import type { Point } from '../../stage/geometry';

export interface Page {
  /** The longest line. */
  widest: number;
  space: number;
  /** From line to line. */
  step: number;
}

function linesOf(widths: number[], widest: number, space: number): number[][] {
  const lines: number[][] = [[]];
  let room = widest;
  for (const width of widths) {
    const line = lines[lines.length - 1];
    if (line.length > 0 && width > room) {
      lines.push([width]);
      room = widest - width - space;
    } else {
      line.push(width);
      room -= width + space;
    }
  }
  return lines;
}

/** No line more than needed, and all about equally long. */
export function linesFor(widths: number[], { widest, space }: Page): number[][] {
  const { length } = linesOf(widths, widest, space);
  let width = Math.max(...widths, widest / 2);
  while (width < widest && linesOf(widths, width, space).length > length) width += 10;
  return linesOf(widths, Math.min(width, widest), space);
}

/** The middle of each, around the zero point. */
export function flow(widths: number[], page: Page): Point[] {
  const lines = linesFor(widths, page);
  return lines.flatMap((line, i) => {
    const long = line.reduce((sum, width) => sum + width + page.space, -page.space);
    let x = -long / 2;
    return line.map((width) => {
      x += width + page.space;
      return { x: x - page.space - width / 2, y: ((lines.length - 1) / 2 - i) * page.step };
    });
  });
}
