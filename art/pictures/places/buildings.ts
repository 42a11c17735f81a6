// Buildings that belong to a place: temple halls, garden walls, old houses, a block of flats.
import { shade } from '../svg';
import { plank } from '../things/parts';
import {
  at,
  box,
  cut,
  disc,
  faint,
  glow,
  line,
  lit,
  type Paint,
  shape,
  times,
} from '../things/shapes';

/** A tiled roof with raised corners; the point is the middle of its ridge. */
export function tiledRoof(
  x: number,
  y: number,
  width: number,
  height: number,
  colour: string,
): string {
  // Both values are half-lengths, measured from x to each side. The ridge takes 0.34 of the width
  // each way: a roof 640 wide has half = 320 and ridge = 217.6, so its top edge is 435.2 long.
  const [half, ridge] = [width / 2, width * 0.34];
  // With s as -1 or 1 one formula serves both halves, which keeps the roof symmetrical about x.
  // The tips reach 14 beyond half the width, so a roof needs 28 more room than its width says: 640
  // becomes 668 from tip to tip.
  const side = (s: number) => ({
    ridge: x + s * ridge,
    tip: x + s * (half + 14),
    eave: x + s * half * 0.7,
  });
  const [left, right] = [side(-1), side(1)];
  // Runs clockwise from the left end of the ridge. The tips lie at 0.66 of the height while the
  // eaves lie at the full height, and that difference lifts the corners. For templeHall's lower
  // roof, y = -290 and height = 104 put the tips at about -221 and the eaves at -186.
  const outline =
    `M${left.ridge} ${y}H${right.ridge}C${right.ridge + 4} ${y + height * 0.5} ${x + half * 0.84} ${y + height * 0.86} ${right.tip} ${y + height * 0.66}` +
    `Q${x + half * 0.92} ${y + height * 1.06} ${right.eave} ${y + height}H${left.eave}Q${x - half * 0.92} ${y + height * 1.06} ${left.tip} ${y + height * 0.66}` +
    `C${x - half * 0.84} ${y + height * 0.86} ${left.ridge - 4} ${y + height * 0.5} ${left.ridge} ${y}z`;
  // About one tile line for every 26 units: 640 gives 25 and 430 gives 17. The width must be at
  // least 13, or count becomes 0 and the division by it below has no usable result.
  const count = Math.round(width / 26);
  // One line more than there are gaps, so that both outer edges get a line too.
  const tiles = times(count + 1, (i) => {
    // Runs from -0.5 to 0.5 across the roof. Scaled by the ridge length at the top and by the full
    // width at the bottom, it makes the lines fan out; the outermost ones go past the eaves and
    // rely on the cut to the outline.
    const part = i / count - 0.5;
    return line(
      `M${x + part * ridge * 2} ${y}Q${x + part * width * 0.8} ${y + height * 0.6} ${x + part * width} ${y + height}`,
      shade(colour, -0.3),
      5,
    );
  });
  // Later pieces paint over earlier ones. The light line follows the lower edge of the outline
  // again, so a change to those curves has to be made in both paths. The ridge bar comes after the
  // tile lines and covers their upper ends, reaching from y - 14 to y + 4.
  return (
    shape(outline, `${shade(colour, 0.12)} ${shade(colour, -0.12)}`) +
    cut(outline, faint(0.5, tiles)) +
    line(
      `M${left.tip} ${y + height * 0.66}Q${x - half * 0.92} ${y + height * 1.06} ${left.eave} ${y + height}H${right.eave}Q${x + half * 0.92} ${y + height * 1.06} ${right.tip} ${y + height * 0.66}`,
      shade(colour, 0.3),
      8,
    ) +
    box(left.ridge - 12, y - 14, ridge * 2 + 24, 18, shade(colour, -0.2), 8) +
    disc(left.ridge - 10, y - 14, 11, shade(colour, -0.2)) +
    disc(right.ridge + 10, y - 14, 11, shade(colour, -0.2))
  );
}

/** A paper door or window with its wooden bars. */
export const lattice = (
  x: number,
  y: number,
  width: number,
  height: number,
  light: Paint,
  frame: string,
): string =>
  box(x, y, width, height, light, 3) +
  faint(
    0.75,
    line(
      times(3, (i) => `M${x + ((i + 1) * width) / 4} ${y}v${height * 0.68}`) +
        times(4, (i) => `M${x} ${y + (i * height * 0.68) / 3}h${width}`),
      frame,
      3.5,
    ),
  ) +
  box(x, y + height * 0.7, width, height * 0.3, frame, 2);

/** A hall with two roofs and lit doors, seen from its yard. */
export const templeHall = (
  x: number,
  foot: number,
  roof: string,
  wood: string,
  light: Paint,
): string =>
  at(
    x,
    foot,
    glow(0, -110, 420, '#ffb35c', 0.5) +
      box(-290, -36, 580, 40, '#8d7ba8 #6a5a8a', 4) +
      box(-90, -24, 180, 14, '#a392bd') +
      box(-110, -11, 220, 16, '#b5a5cc') +
      box(-240, -190, 480, 156, shade(wood, -0.3)) +
      times(6, (i) => lattice(-222 + i * 76, -172, 64, 134, light, shade(wood, -0.15))) +
      times(7, (i) => box(-238 + i * 76, -196, 18, 162, lit(wood), 4)) +
      tiledRoof(0, -290, 640, 104, roof) +
      box(-150, -338, 300, 44, shade(wood, -0.2)) +
      times(5, (i) => box(-138 + i * 58, -330, 44, 30, light, 3)) +
      tiledRoof(0, -430, 430, 96, roof),
  );

/** A white garden wall with a round gate; what lies behind is drawn around the gate's middle. */
export function gardenWall(
  top: number,
  foot: number,
  x: number,
  radius: number,
  behind: string,
  walls: Paint,
  tiles: string,
): string {
  // Puts the lowest point of the circle 24 below the foot of the wall, so the gate is open at the
  // ground instead of touching it in one point. With foot = 140 and radius = 200 the middle is at
  // -36 and the lowest point at 164.
  const middle = foot - radius + 24;
  // Two half circles, over the top and back underneath, because an SVG arc that ends where it
  // began draws nothing.
  const round = `M${x - radius} ${middle}a${radius} ${radius} 0 1 1 ${radius * 2} 0a${radius} ${radius} 0 1 1 ${-radius * 2} 0z`;
  // The wall has no hole: the view is painted over it and cut to the circle. The ring is 16 thick
  // at radius + 6, so it covers from radius - 2 to radius + 14 and hides the edge of the cut. The
  // coping follows last, with its round tiles between the two bars.
  return (
    box(-500, top, 1000, foot - top, walls) +
    box(-500, foot - 22, 1000, 22, shade(tiles, 0.1)) +
    cut(round, at(x, middle, behind)) +
    disc(x, middle, radius + 6, 'none', `stroke="${shade(tiles, 0.25)}" stroke-width="16"`) +
    box(-500, top - 34, 1000, 40, shade(tiles, -0.1)) +
    times(26, (i) => disc(-500 + i * 40, top + 4, 17, lit(tiles))) +
    box(-500, top - 46, 1000, 18, shade(tiles, 0.18), 6)
  );
}

/** An old house of the lane: bricks or plaster, a roof edge, a door and a window. */
export function laneHouse(
  x: number,
  top: number,
  foot: number,
  width: number,
  walls: string,
  door: string,
  window: number,
): string {
  // A brick is drawn where i and row leave the same remainder by 4, so the pattern moves one brick
  // to the right with each row: 0 and 4 in the first, 1 and 5 in the second. Odd rows start 33
  // further left; the extra column fills the gap this leaves on the right.
  const bricks = times(Math.ceil((foot - top) / 30), (row) =>
    times(Math.ceil(width / 66) + 1, (i) =>
      (i * 5 + row * 3) % 4 === 0
        ? box(x + i * 66 - (row % 2) * 33, top + row * 30, 62, 26, shade(walls, 0.14), 3)
        : '',
    ),
  );
  const frame = shade(door, -0.25);
  // Just the sign of window counts, and 0 goes with the negative numbers. The two leaves together
  // are 120 wide, so width - 148 leaves the same margin of 28 on the right as the other case does
  // on the left. The window takes its height from doorTop as well.
  const [left, doorTop] = [x + (window > 0 ? 28 : width - 148), foot - 250];
  // The window goes to the side away from the door. With the window on the right, its sill begins
  // at width - 168 and the door frame ends at 160, so a house needs a width of 328 to keep them
  // apart.
  const pane = window > 0 ? x + width - 150 : x + 34;
  // The cut trims bricks that run past the sides or the foot. Step, roof edge and roof tiles stay
  // outside it because they are meant to stick out: the roof edge goes 14 beyond the wall on
  // either side.
  return (
    cut(
      `M${x} ${top}h${width}v${foot - top}h${-width}z`,
      box(x, top, width, foot - top, lit(walls, 0.35)) + bricks,
    ) +
    box(left - 12, doorTop - 14, 144, 264, frame, 4) +
    box(left, doorTop, 58, 250, lit(door), 2) +
    box(left + 62, doorTop, 58, 250, lit(door), 2) +
    disc(left + 48, doorTop + 130, 7, '#ffcf5c') +
    disc(left + 72, doorTop + 130, 7, '#ffcf5c') +
    box(left - 20, foot - 12, 160, 14, '#b9b3aa', 3) +
    box(pane - 10, doorTop + 6, 130, 120, '#7d4a2f', 5) +
    box(pane, doorTop + 16, 110, 100, '#6fa3b0 #a9d0cf', 2) +
    line(`M${pane + 55} ${doorTop + 16}v100M${pane} ${doorTop + 60}h110`, '#7d4a2f', 8) +
    box(pane - 18, doorTop + 126, 146, 14, '#c9bda8', 4) +
    box(x - 14, top - 30, width + 28, 34, '#4f5f68', 5) +
    times(Math.ceil(width / 34) + 1, (i) => disc(x - 4 + i * 34, top + 2, 15, lit('#6f8088')))
  );
}

/** Two storeys, cut open, with a lift shaft between them. Floors lie at -133 and 127. */
export const openHouse = (): string =>
  box(-362, -446, 556, 590, '#b98a6a', 10) +
  box(-376, -470, 584, 36, '#d9694a', 10) +
  box(-376, -470, 584, 9, '#f08a68', 5) +
  box(-346, -428, 524, 295, '#fff0cf #ffe3b0') +
  faint(
    0.5,
    times(9, (i) => box(-338 + i * 60, -428, 26, 295, '#ffd996')),
  ) +
  box(-346, -150, 524, 17, '#e0a868') +
  box(-346, -113, 240, 240, '#e9f4ea #d3e8d8') +
  box(16, -113, 162, 240, '#ffe9dc #fbd8c4') +
  plank(-362, -133, 262, 20, '#a86a44', 4) +
  plank(10, -133, 184, 20, '#a86a44', 4) +
  box(-104, -133, 118, 262, '#3d4a5c #2b3543') +
  line('M-92-133V127M2-133V127', '#8ba0b0', 7) +
  line('M-52-133V127M-38-133V127', '#5d6c7f', 4) +
  box(24, -26, 30, 62, '#f4f7fa #c3ced8', 6) +
  shape('M39-18l9 14h-18zM39 28l9-14h-18z', '#ff9a3c') +
  box(-346, 108, 240, 19, '#a9c9b0') +
  box(16, 108, 162, 19, '#e8b59c') +
  plank(-376, 126, 584, 22, '#c3b7a4', 4);
