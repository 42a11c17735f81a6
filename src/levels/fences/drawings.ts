// A board as it is drawn from its letters: lawn, ponds, bridges, and woods around it; stakes, and what
// somebody thinks of.
import type { Drawing } from '../../../art/pictures/draw';
import { icon } from '../../../art/pictures/icons';
import { place } from '../../../art/pictures/places/place';
import { drawing, inside, shade } from '../../../art/pictures/svg';
import { bloom } from '../../../art/pictures/things/parts';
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
import { cellSize, centreOf, isFine, middle } from './space';

/** Something seen from above: where it lies, how large it is, and its colour or its number. */
type Grown = (x: number, y: number, size: number, colour: string) => string;
type Lying = (x: number, y: number, i: number) => string;

export interface Look {
  /** Two colours that change from cell to cell. */
  ground: [string, string];
  lies: Lying;
  /** What is around the board: the ground there, and two colours of what stands on it. */
  around: [string, string, string];
  grows: Grown;
  water: string;
  /** The rim of the ponds. */
  bank: string;
}

export const tree: Grown = (x, y, size, colour) =>
  disc(x + 3, y + 7, size, '#23351f', 'opacity=".3"') +
  disc(x, y, size, colour) +
  disc(x - size * 0.2, y - size * 0.24, size * 0.66, '#fff3a0', 'opacity=".2"') +
  disc(x - size * 0.32, y - size * 0.38, size * 0.3, '#fffbd0', 'opacity=".3"');

export const roof: Grown = (x, y, size, colour) => {
  const [width, height] = [size * 2.1, size * 1.5];
  return at(
    x,
    y,
    box(-width / 2 + 4, -height / 2 + 9, width, height, '#1d1b3a', 4, 'opacity=".4"') +
      box(-width / 2, -height / 2, width, height / 2, shade(colour, 0.14), 4) +
      box(-width / 2, 0, width, height / 2, shade(colour, -0.16), 4) +
      times(4, (i) =>
        line(
          `M${(i - 1.5) * (width / 4)} ${-height / 2 + 3}V${height / 2 - 3}`,
          '#1d1b3a',
          2,
          'opacity=".25"',
        ),
      ) +
      box(-width / 2 - 3, -4, width + 6, 8, shade(colour, 0.3), 4) +
      box(width * 0.2, -height * 0.38, 11, 14, '#ffdf7a', 2),
  );
};

/** Grass, and now and then a flower. */
export const plants =
  (grass: string, ...flowers: string[]): Lying =>
  (x, y, i) =>
    i % 3 > 0 || flowers.length === 0
      ? line(`M${x - 7} ${y}l-4-9M${x} ${y}v-13M${x + 7} ${y}l4-9`, grass, 4)
      : bloom(x, y, 5, flowers[(i / 3) % flowers.length]);

/** Planks that lie across the way. */
function bridge(x: number, y: number, cell: number, isUpright: boolean, rails: string): string {
  const planks = times(4, (i) => {
    const from = -cell / 2 + (i * cell) / 4;
    const [left, top, width, height] = isUpright
      ? [-cell / 2, from, cell, cell / 4 - 2]
      : [from, -cell / 2, cell / 4 - 2, cell];
    return box(left, top, width, height, lit(i % 2 ? '#c98a4b' : '#d59a58', 0.5), 1);
  });
  return at(x, y, box(-cell / 2, -cell / 2, cell, cell, '#7a4a26') + planks + rails);
}

/** A pit with twigs and leaves over it. */
const trap =
  oval(0, 4, 37, 31, '#6b4a2c') +
  oval(0, 6, 32, 25, '#2c1a12') +
  line('M-34-6L30 20M-30 18L32-8M-8-24L6 32M14-22L-14 30', '#a9743f', 5) +
  times(5, (i) =>
    at(-22 + i * 11, i % 2 ? 12 : -6, oval(0, 0, 9, 5, i % 2 ? '#7fb34a' : '#c98a3a'), 1, i * 50),
  );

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
  /** Planks without water or more planks beside them. */
  const isQuay = (x: number, y: number) =>
    [
      [1, 0],
      [-1, 0],
      [0, 1],
      [0, -1],
    ].every(([dx, dy]) => {
      const kind = grid.groundAt({ x: x + dx, y: y + dy });
      return kind !== PowerType.RIVER && kind !== PowerType.BRIDGE;
    });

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
  /** The share of cells on which something lies. */
  const many = isFine(size) ? 0.1 : 0.4;
  const ripples = wet
    .filter(() => !isFine(size) || chance() < 0.3)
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
  const litter = cells
    .filter(
      ({ x, y, kind }) => kind === PowerType.KONG && !grid.unitAt({ x, y }) && chance() < many,
    )
    .map(({ left, top }, i) =>
      look.lies(left + cell * (0.25 + chance() * 0.5), top + cell * (0.4 + chance() * 0.4), i),
    )
    .join('');
  const traps = cells
    .filter(({ kind }) => kind === PowerType.XIANJING)
    .map(({ left, top }) => at(left + cell / 2, top + cell / 2, trap, isFine(size) ? 1.15 : 1))
    .join('');
  const [dark, ...colours] = look.around;
  const count = 330;
  // Nothing crosses the edge of the picture: in a wide window its outermost colours go on.
  const surroundings = times(count, (i) => {
    const [x, y] = [chance() * 880 - 440, -840 + (i / count) * 1680];
    const isBeside = Math.abs(x - middle.x) > width / 2 + 34 || y < top - 40;
    return isBeside || y > top + height + 40
      ? look.grows(x, y, 24 + chance() * 16, colours[i % 3 ? 0 : 1])
      : '';
  });
  const edge = `M${left + 24} ${top}H${left + width - 24}q24 0 24 24V${top + height - 24}q0 24-24 24H${left + 24}q-24 0-24-24V${top + 24}q0-24 24-24z`;
  return place(
    box(-500, -900, 1000, 1800, dark),
    surroundings,
    line(edge, shade(dark, -0.25), 22, 'opacity=".55"'),
    cut(
      edge,
      lawn.join('') +
        litter +
        traps +
        ponds(shade(look.bank, -0.3), 9) +
        ponds(look.bank, 5) +
        ponds(shade(look.water, -0.12), 0) +
        ponds(look.water, -5) +
        ripples +
        bridges,
    ),
    line(edge, shade(colours[1], 0.1), 8),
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
  'thinks-cabbage': thought(icon('leafy-green')),
  'thinks-sheep': thought(icon('ewe')),
  'thinks-wolf': thought(wolf()),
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
    line('M22 62A31 31 0 1 1 58 62', '#ffffff', 9) +
      shape(
        'M8 50L34 54 20 74z',
        '#ffffff',
        'stroke="#ffffff" stroke-width="4" stroke-linejoin="round"',
      ),
  ),
};
