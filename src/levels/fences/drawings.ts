// A board as it is drawn from its letters: lawn, ponds, bridges, and woods around it; stakes, and what
// somebody thinks of.
import type { Drawing } from '../../../art/pictures/draw';
import { icon } from '../../../art/pictures/icons';
import { place } from '../../../art/pictures/places/place';
import { drawing, inside, shade } from '../../../art/pictures/svg';
import {
  at,
  box,
  cut,
  dice,
  disc,
  line,
  lit,
  oval,
  shape,
  times,
} from '../../../art/pictures/things/shapes';
import { type Board, FenceGrid, PowerType } from './FenceGrid';
import { cellSize, centreOf, middle } from './space';

export interface Look {
  /** Two greens, or whatever the ground is, that change from cell to cell. */
  ground: [string, string];
  /** What grows around the board, from dark to light. */
  around: [string, string, string];
  water: string;
  /** The rim of the ponds. */
  bank: string;
  flowers: string[];
}

/** A tree from above. */
const crown = (x: number, y: number, radius: number, colour: string): string =>
  disc(x + 3, y + 7, radius, '#23451f', 'opacity=".35"') +
  disc(x, y, radius, colour) +
  disc(x - radius * 0.2, y - radius * 0.24, radius * 0.66, '#c8ec7a', 'opacity=".22"') +
  disc(x - radius * 0.32, y - radius * 0.38, radius * 0.3, '#eaffb0', 'opacity=".3"');

const tuft = (x: number, y: number, colour: string): string =>
  line(`M${x - 7} ${y}l-4-9M${x} ${y}v-13M${x + 7} ${y}l4-9`, colour, 4);
const bloom = (x: number, y: number, colour: string): string =>
  times(5, (i) => disc(x + Math.sin(i * 1.257) * 5, y - Math.cos(i * 1.257) * 5, 4, colour)) +
  disc(x, y, 3, '#ffc93c');

/** Planks that lie across the way. */
function bridge(x: number, y: number, cell: number, isUpright: boolean, rails: string): string {
  const planks = times(4, (i) => {
    const from = -cell / 2 + (i * cell) / 4;
    const [left, top, width, height] = isUpright
      ? [-cell / 2, from, cell, cell / 4 - 2]
      : [from, -cell / 2, cell / 4 - 2, cell];
    return box(left, top, width, height, lit(i % 2 ? '#c98a4b' : '#d59a58', 0.5), 3);
  });
  return at(x, y, box(-cell / 2, -cell / 2, cell, cell, '#7a4a26') + planks + rails);
}

export function field(board: Board, look: Look): Drawing {
  const grid = new FenceGrid(board);
  const { ceilxy: size } = grid;
  const cell = cellSize(size);
  const chance = dice(size.x + 7 * size.y);
  const cells = Array.from({ length: size.x * size.y }, (_, i) => {
    const [x, y] = [i % size.x, Math.floor(i / size.x)];
    const centre = centreOf(size, { x, y });
    return {
      x,
      y,
      kind: grid.groundAt({ x, y }),
      left: middle.x + centre.x - cell / 2,
      top: -middle.y - centre.y - cell / 2,
    };
  });
  const isWet = (x: number, y: number) => {
    const kind = grid.groundAt({ x, y });
    return kind === PowerType.RIVER || (kind === PowerType.BRIDGE && !isQuay(x, y));
  };
  /** A bridge with no water beside it is a quay. */
  const isQuay = (x: number, y: number) =>
    [-1, 1].every(
      (d) =>
        grid.groundAt({ x: x + d, y }) !== PowerType.RIVER &&
        grid.groundAt({ x, y: y + d }) !== PowerType.RIVER,
    );

  const [width, height] = [size.x * cell, size.y * cell];
  const [left, top] = [middle.x - width / 2, -middle.y - height / 2];
  const lawn = cells.map(({ x, y, left, top }) =>
    box(left, top, cell + 0.5, cell + 0.5, look.ground[(x + y) % 2]),
  );
  const wet = cells.filter(({ x, y }) => isWet(x, y));
  /** All ponds, `grown` on every side; neighbours flow together, also over the edge. */
  const ponds = (paint: string, grown: number) =>
    wet
      .map(({ x, y, left, top }) => {
        const flows = (dx: number, dy: number) =>
          isWet(x + dx, y + dy) || !grid.isOnBoard({ x: x + dx, y: y + dy });
        const inset = 5 - grown;
        const [a, b] = [flows(-1, 0) ? -6 : inset, flows(1, 0) ? -6 : inset];
        const [c, d] = [flows(0, 1) ? -6 : inset, flows(0, -1) ? -6 : inset];
        const whole = (da: number, db: number, dc: number, dd: number, round: number) =>
          box(left + da, top + dc, cell - da - db, cell - dc - dd, paint, round);
        const round = cell * 0.3 + grown;
        return (
          whole(inset, inset, inset, inset, round) +
          (flows(-1, 0) ? whole(a, cell / 2, inset, inset, 0) : '') +
          (flows(1, 0) ? whole(cell / 2, b, inset, inset, 0) : '') +
          (flows(0, 1) ? whole(inset, inset, c, cell / 2, 0) : '') +
          (flows(0, -1) ? whole(inset, inset, cell / 2, d, 0) : '') +
          (flows(1, 0) && flows(0, -1) && flows(1, -1) ? whole(cell / 2, b, cell / 2, d, 0) : '') +
          (flows(-1, 0) && flows(0, -1) && flows(-1, -1)
            ? whole(a, cell / 2, cell / 2, d, 0)
            : '') +
          (flows(1, 0) && flows(0, 1) && flows(1, 1) ? whole(cell / 2, b, c, cell / 2, 0) : '') +
          (flows(-1, 0) && flows(0, 1) && flows(-1, 1) ? whole(a, cell / 2, c, cell / 2, 0) : '')
        );
      })
      .join('');
  const ripples = wet
    .map(({ left, top }) => {
      const [x, y] = [left + cell * (0.2 + chance() * 0.3), top + cell * (0.3 + chance() * 0.5)];
      return line(
        `M${x} ${y}q${cell / 10}-7 ${cell / 5} 0t${cell / 5} 0`,
        '#ffffff',
        4,
        'opacity=".5"',
      );
    })
    .join('');
  const bridges = cells
    .filter(({ kind }) => kind === PowerType.BRIDGE)
    .map(({ x, y, left, top }) => {
      const isUpright = isWet(x - 1, y) || isWet(x + 1, y);
      const is = (dx: number, dy: number) =>
        grid.groundAt({ x: x + dx, y: y + dy }) === PowerType.RIVER;
      const half = cell / 2;
      const rail = (x: number, y: number, width: number, height: number) =>
        box(x, y, width, height, lit('#8a5228', 0.6), 4);
      const rails =
        (is(-1, 0) ? rail(-half - 5, -half - 4, 10, cell + 8) : '') +
        (is(1, 0) ? rail(half - 5, -half - 4, 10, cell + 8) : '') +
        (is(0, 1) ? rail(-half - 4, -half - 5, cell + 8, 10) : '') +
        (is(0, -1) ? rail(-half - 4, half - 5, cell + 8, 10) : '');
      return bridge(left + half, top + half, cell, isUpright, rails);
    })
    .join('');
  const growth = cells
    .filter(({ x, y, kind }) => kind === PowerType.KONG && !grid.unitAt({ x, y }) && chance() < 0.4)
    .map(({ left, top }, i) => {
      const [x, y] = [left + cell * (0.25 + chance() * 0.5), top + cell * (0.4 + chance() * 0.4)];
      return i % 3 === 0 && look.flowers.length > 0
        ? bloom(x, y, look.flowers[(i / 3) % look.flowers.length])
        : tuft(x, y, shade(look.ground[0], -0.16));
    })
    .join('');
  const [dark, mid, light] = look.around;
  const trees = times(330, (i) => {
    const [x, y] = [chance() * 940 - 470, -860 + (i / 330) * 1720];
    const [inX, inY] = [
      Math.abs(x - middle.x) < width / 2 + 34,
      y > top - 40 && y < top + height + 40,
    ];
    return inX && inY ? '' : crown(x, y, 24 + chance() * 16, i % 3 ? mid : light);
  });
  const edge = `M${left + 24} ${top}H${left + width - 24}q24 0 24 24V${top + height - 24}q0 24-24 24H${left + 24}q-24 0-24-24V${top + 24}q0-24 24-24z`;
  return place(
    box(-500, -900, 1000, 1800, dark),
    trees,
    line(edge, shade(dark, -0.25), 22, 'opacity=".55"'),
    cut(
      edge,
      lawn.join('') +
        growth +
        ponds(shade(look.bank, -0.3), 9) +
        ponds(look.bank, 5) +
        ponds(shade(look.water, -0.12), 0) +
        ponds(look.water, -5) +
        ripples +
        bridges,
    ),
    line(edge, shade(light, 0.1), 8),
  );
}

/** A wolf from head to tail. */
const wolf = (lids = ''): Drawing =>
  drawing(
    128,
    128,
    line('M26 92Q4 92 8 66', '#8d8f98', 15) +
      line('M9 74L8 66', '#f2f2f4', 13) +
      times(4, (i) => box(28 + i * 17, 96, 13, 28, i % 2 ? '#9b9da6' : '#7d7f89', 6)) +
      oval(58, 90, 38, 22, '#a6a8b1') +
      oval(64, 99, 24, 11, '#d5d6dc') +
      inside(icon('wolf'), 34, 4, 0.72) +
      lids,
  );
const lid = (x: number) =>
  oval(x, 50, 7, 8, '#b0b0b0') + line(`M${x - 6} 51q6 5 12 0`, '#5b5d66', 3);

const stake = drawing(
  52,
  96,
  box(8, 20, 36, 76, '#6f3f1b', 8) +
    shape('M8 26L26 2 44 26V90q-18 8-36 0z', '#a9683a>#d59a58>#b8713a') +
    shape('M8 26L26 2 44 26q-18 8-36 0z', '#f0cf9a>#e2b473') +
    line('M20 44v30M31 38v22', '#9a5d2e', 3, 'opacity=".7"'),
);

/** Somebody thinks of this. */
export const thought = (...wishes: Drawing[]): Drawing =>
  drawing(
    128,
    128,
    inside(icon('thought-balloon')) +
      wishes
        .map((picture, i) => {
          const scale = (wishes.length > 1 ? 44 : 62) / Math.max(picture.width, picture.height);
          const x = 67 + (i - (wishes.length - 1) / 2) * 46;
          return inside(
            picture,
            x - (picture.width * scale) / 2,
            56 - (picture.height * scale) / 2,
            scale,
          );
        })
        .join(''),
  );

export const common: Record<string, Drawing> = {
  'grey-wolf': wolf(),
  'grey-wolf-shut': wolf(lid(62) + lid(89)),
  stake,
  paw: drawing(
    34,
    34,
    oval(17, 22, 9, 7.5, '#6b4a2c') +
      disc(6, 15, 3.6, '#6b4a2c') +
      disc(13, 8, 4, '#6b4a2c') +
      disc(21, 8, 4, '#6b4a2c') +
      disc(28, 15, 3.6, '#6b4a2c'),
  ),
  'swimming-duck': drawing(
    128,
    112,
    oval(60, 98, 52, 11, '#ffffff', 'opacity=".45"') + cut('M0 0H128V98H0z', inside(icon('duck'))),
  ),
  'takes-back': drawing(
    80,
    80,
    inside(stake, 28, 24, 0.48) +
      line('M22 62A31 31 0 1 1 58 62', '#ffffff', 9) +
      shape(
        'M8 50L34 54 20 74z',
        '#ffffff',
        'stroke="#ffffff" stroke-width="4" stroke-linejoin="round"',
      ),
  ),
};
