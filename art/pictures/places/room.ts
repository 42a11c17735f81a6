// Walls, floors, windows and light of rooms.
import { shade } from '../svg';
import {
  box,
  cut,
  dice,
  disc,
  faint,
  glow,
  line,
  type Paint,
  shape,
  times,
} from '../things/shapes';

/**
 * The names are the keys of patterns, so a new one does not compile until it has a painter there.
 */
type Pattern = 'plain' | 'stripes' | 'dots' | 'diamonds' | 'bricks' | 'boards' | 'leaves';

/** Every second row lies between the others. The edge goes on in wide windows, so it cuts nothing. */
const inRows = (row: number, one: (x: number) => string): string =>
  times(10 - (row % 2), (i) => one(i * 100 - 450 + (row % 2) * 50));

/** What is painted on the wall, in one colour. */
const patterns: Record<Pattern, (colour: string, bottom: number) => string> = {
  // An empty string lets wall add the pattern without asking which one it is.
  plain: () => '',
  // The first stripe starts at -520 and the last ends at 514, so both sides of the picture are
  // covered.
  stripes: (colour, bottom) => times(12, (i) => box(i * 90 - 520, -900, 44, 900 + bottom, colour)),
  // The row count is rounded up. For a bottom of 100 that is 17 rows with the last dots at 80; for
  // other heights the last row can lie slightly below the bottom, where a floor drawn after the
  // wall covers it.
  dots: (colour, bottom) =>
    times(Math.ceil((900 + bottom) / 60), (row) =>
      inRows(row, (x) => disc(x, row * 60 - 880, 9, colour)),
    ),
  diamonds: (colour, bottom) =>
    times(Math.ceil((900 + bottom) / 80), (row) =>
      inRows(row, (x) => shape(`M${x} ${row * 80 - 920}l18 28-18 28-18-28z`, colour)),
    ),
  // Bricks of 98 by 40 are set at steps of 104 by 46, so the wall paint shows as a joint of 6. Odd
  // rows move by 52, half a step, and the changing opacity keeps the bricks from looking alike.
  bricks(colour, bottom) {
    const chance = dice(5);
    return times(Math.ceil((900 + bottom) / 46), (row) =>
      times(11, (i) =>
        box(
          i * 104 - 540 + (row % 2) * 52,
          row * 46 - 900,
          98,
          40,
          colour,
          5,
          `opacity="${0.35 + chance() * 0.65}"`,
        ),
      ),
    );
  },
  // Only the joints are painted, 5 wide and 110 apart; the boards themselves are the paint of the
  // wall below.
  boards: (colour, bottom) => times(10, (i) => box(i * 110 - 520, -900, 5, 900 + bottom, colour)),
  leaves: (colour, bottom) =>
    times(Math.ceil((900 + bottom) / 90), (row) =>
      times(9, (i) => {
        const [x, y] = [i * 130 - 520 + (row % 2) * 65, row * 90 - 880];
        // Three closed leaves grow from the same point: one upright and 52 high, and one to each
        // side as a mirror image of the other.
        return shape(
          `M${x} ${y}q20-30 0-52q-20 22 0 52zM${x} ${y}q32-8 38-34q-30 2-38 34zM${x} ${y}q-32-8-38-34q30 2 38 34z`,
          colour,
        );
      }),
    ),
};

/** A wall down to the floor, with a skirting board in its own colour. */
export const wall = (
  paint: Paint,
  pattern: Pattern,
  colour: string,
  bottom: number,
  skirting = '',
): string =>
  box(-500, -900, 1000, 900 + bottom, paint) +
  patterns[pattern](colour, bottom) +
  (skirting
    ? box(-500, bottom - 34, 1000, 36, skirting) +
      box(-500, bottom - 34, 1000, 6, shade(skirting, 0.35))
    : '');

/** The lower part of a wall in wood or tiles. */
export const panels = (top: number, bottom: number, colour: string, width = 110): string =>
  box(-500, top, 1000, bottom - top, colour) +
  times(Math.ceil(1000 / width) + 1, (i) => {
    // Starting half a field outside the edge puts the middle of the first field on -500. The extra
    // field in the count makes up for this shift on the right.
    const x = -500 - width / 2 + i * width;
    // The field keeps 30 free above and 40 below. The panelling has to be more than 75 high, or
    // the inner box, which is 5 shorter, has no height left.
    const [left, height] = [x + 12, bottom - top - 70];
    return (
      box(left, top + 30, width - 24, height, shade(colour, -0.12), 6) +
      box(left + 4, top + 35, width - 28, height - 5, shade(colour, 0.1), 5)
    );
  }) +
  box(-500, top - 10, 1000, 18, shade(colour, 0.22), 4) +
  box(-500, top + 8, 1000, 5, shade(colour, -0.25));

/** Boards that run away from the player. */
export const floorBoards = (top: number, paint: Paint, joint: string): string => {
  // All long joints aim at the point x = 0 at this height, so the x of a joint is its slope times
  // the distance below it. A smaller distance than 420 would make the boards spread faster.
  const vanish = top - 420;
  const chance = dice(7);
  const joints = times(23, (i) => {
    // Slopes go from -2.42 to 2.42. A board is 0.22 * 420, about 92, wide at the wall and gets
    // wider towards the player.
    const slope = (i - 11) * 0.22;
    // Each board gets two cross joints, one in the first 300 below the wall and one in the next
    // 260, so they do not line up with those of the neighbours.
    const [a, b] = [top + chance() * 300, top + 300 + chance() * 260];
    // A cross joint reaches from this long joint to the next one at the same height, which is why
    // it uses the slope plus 0.22.
    const end = (y: number) => `M${slope * (y - vanish)} ${y}H${(slope + 0.22) * (y - vanish)}`;
    return (
      line(`M${slope * (top - vanish)} ${top}L${slope * (900 - vanish)} 900`, joint, 4) +
      line(end(a) + end(b), joint, 4)
    );
  });
  return box(-500, top, 1000, 900 - top, paint) + faint(0.45, joints) + floorShade(top);
};

/** Square tiles in two colours. */
export function floorTiles(top: number, light: Paint, dark: string): string {
  // The rows are depths below the top, and their steps grow from 40 to 280, so tiles look larger
  // the closer they are.
  const [vanish, rows] = [top - 300, [0, 40, 92, 162, 258, 390, 580, 860]];
  // The last depth is only a lower edge, so it starts no row of its own.
  const squares = rows.slice(0, -1).map((from, row) => {
    const [y, below] = [top + from, Math.min(900, top + rows[row + 1])];
    return times(13, (i) => {
      // Only every second square is drawn; the light paint of the floor stands for the others.
      if ((i + row) % 2) return '';
      // These are the slopes of the left and right side. The middle column, i = 6, has -0.23 and
      // 0.23, so it is 138 wide at the wall, where the distance to the vanishing point is 300.
      const [a, b] = [(i - 6.5) * 0.46, (i - 5.5) * 0.46];
      const x = (slope: number, at: number) => Math.round(slope * (at - vanish));
      return shape(`M${x(a, y)} ${y}H${x(b, y)}L${x(b, below)} ${below}H${x(a, below)}z`, dark);
    });
  });
  return box(-500, top, 1000, 900 - top, light) + squares.join('') + floorShade(top);
}

/**
 * The last two digits of each colour are its opacity, so the shadow at the foot of the wall fades
 * to nothing within 60.
 */
const floorShade = (top: number): string => box(-500, top, 1000, 60, '#3a1a2050 #3a1a2000');

/** A window with what is seen through it, drawn around the window's middle. */
export function window(
  x: number,
  y: number,
  width: number,
  height: number,
  view: string,
  frame: string,
  bars = 1,
): string {
  const [w, h] = [width / 2, height / 2];
  // The view and the gleam are both cut to this outline, so a view may be larger than the glass.
  const pane = `M${-w} ${-h}h${width}v${height}h${-width}z`;
  // The order matters: frame, view, gleam, then the bars on top of the glass and the sill last.
  // The bars divide the width evenly; one bar in a window 300 wide starts at -6 and is 12 wide, so
  // it sits in the middle.
  return `<g transform="translate(${x} ${y})">
    ${box(-w - 22, -h - 22, width + 44, height + 44, shade(frame, -0.2), 14)}
    ${box(-w - 22, -h - 22, width + 40, height + 40, frame, 14)}
    ${cut(pane, view)}
    ${faint(0.22, cut(pane, shape(`M${-w} ${h}L${-w + width * 0.5} ${-h}h${width * 0.16}L${-w + width * 0.16} ${h}z`, '#fff')))}
    ${times(bars, (i) => box(-w + ((i + 1) * width) / (bars + 1) - 6, -h, 12, height, frame))}
    ${box(-w, -h * 0.24, width, 11, frame)}
    ${box(-w - 42, h + 18, width + 84, 26, shade(frame, 0.2), 8)}
    ${box(-w - 42, h + 36, width + 84, 10, shade(frame, -0.22), 5)}</g>`;
}

/** Curtains at both sides of a window, on a rod. */
export function curtains(
  x: number,
  y: number,
  width: number,
  height: number,
  colour: string,
): string {
  // The cloth hangs 56 beyond the window on each side. For a width of 400, w is 256 and fold is
  // 96.
  const [w, fold] = [width / 2 + 56, width * 0.24];
  // The side is -1 or 1 and multiplies every distance from the middle, so one description gives
  // both halves.
  const half = (side: number) => {
    const [outer, inner] = [side * w, side * (w - fold - 40)];
    // Here y is the top of the curtain, while window takes its middle. With a width of 400 the
    // cloth reaches in to 120 at the rod, is drawn back to about 203 at the waist and falls to 160
    // at the bottom.
    const [waist, bottom] = [side * (w - fold * 0.55), y + height];
    const cloth = `M${x + outer} ${y}H${x + inner}Q${x + inner} ${y + height * 0.45} ${x + waist} ${y + height * 0.62}Q${x + side * (w - fold * 0.9)} ${y + height * 0.8} ${x + side * (w - fold)} ${bottom}H${x + outer}z`;
    // Three folds start at a quarter, a half and three quarters of the cloth, gather at the waist
    // and end 6 above the hem.
    const folds = [0.25, 0.5, 0.75].map(
      (part) =>
        `M${x + outer + (inner - outer) * part} ${y + 8}Q${x + outer + (inner - outer) * part} ${y + height * 0.4} ${x + outer + (waist - outer) * part} ${y + height * 0.62}L${x + outer - side * fold * part * 0.9} ${bottom - 6}`,
    );
    // The tie is drawn after the folds and covers the place where they bend.
    const tie = line(
      `M${x + outer} ${y + height * 0.6}L${x + waist} ${y + height * 0.62}`,
      shade(colour, 0.45),
      14,
    );
    return (
      shape(cloth, lit3(colour)) + faint(0.5, line(folds.join(''), shade(colour, -0.25), 6)) + tie
    );
  };
  const rod = line(`M${x - w - 20} ${y - 4}H${x + w + 20}`, '#b9793f', 14);
  return (
    half(-1) +
    half(1) +
    rod +
    disc(x - w - 24, y - 4, 13, '#d89a55') +
    disc(x + w + 24, y - 4, 13, '#d89a55')
  );
}

const lit3 = (colour: string): Paint => `${shade(colour, 0.14)}>${colour}>${shade(colour, -0.14)}`;

/** Light that falls through a window onto the floor. */
export const sunbeam = (
  x: number,
  top: number,
  width: number,
  bottom: number,
  colour: string,
  strength = 0.3,
  slant = 160,
): string =>
  faint(
    strength,
    shape(
      `M${x - width / 2} ${top}h${width}L${x + width * 0.8 + slant} ${bottom}h${-width * 1.6}z`,
      `${colour} ${colour}00`,
    ),
  );

/** A lamp that hangs from the ceiling and its light. */
export const hangingLamp = (
  x: number,
  y: number,
  colour: string,
  light = '#ffe9a8',
  strength = 0.7,
): string =>
  glow(x, y + 30, 420, light, strength) +
  line(`M${x} -900V${y - 40}`, '#5a4038', 6) +
  disc(x, y + 26, 26, '#fff7d6') +
  shape(
    `M${x - 84} ${y + 26}Q${x - 74} ${y - 50} ${x} ${y - 50}T${x + 84} ${y + 26}z`,
    lit3(colour),
  );
