// A village shop on a winter evening: dark wood, the lamp is warm, the snow outside is blue.
import {
  at,
  box,
  cut,
  disc,
  faint,
  glow,
  line,
  lit,
  oval,
  shape,
  standing,
  type Table,
  times,
} from '../things/shapes';
import { place } from './place';
import { floorBoards, wall } from './room';
import { snow } from './sky';

const night = '#35508f #6f95cc #b9d3ee';

/** A house far off with snow on its roof and a light in its window. */
const farHouse = (x: number, y: number) =>
  at(
    x,
    y,
    box(-26, -30, 52, 30, '#4a4a70') +
      shape('M-36-28L0-56 36-28z', '#f4f8ff') +
      box(-8, -22, 16, 14, '#ffd76a'),
  );

/** What is seen through the window; its frame is a thing, so that snow can fall behind it. */
const winterView = (x: number, y: number, width: number, height: number) => {
  const [w, h] = [width / 2, height / 2];
  return at(
    x,
    y,
    glow(0, 0, 260, '#9fc4ff', 0.45) +
      cut(
        `M${-w} ${-h}h${width}v${height}h${-width}z`,
        box(-w, -h, width, height, night) +
          disc(-50, -h + 44, 17, '#f4f8ff') +
          disc(-43, -h + 39, 15, '#4464a3') +
          oval(-40, h - 16, 90, 44, '#cfe0f5') +
          farHouse(-42, h - 54) +
          oval(50, h, 90, 50, '#eef5ff') +
          standing('evergreen-tree', 46, h - 36, 84),
      ),
  );
};

/** A padded curtain keeps the cold out; somebody has pushed it aside. */
const doorway = (x: number, foot: number, width: number, height: number) => {
  const w = width / 2;
  return at(
    x,
    foot,
    box(-w - 18, -height - 18, width + 36, height + 18, '#4a2a1e', 5) +
      box(-w - 14, -height - 14, width + 28, height + 14, lit('#95583a'), 4) +
      box(-w, -height, width, height, night) +
      snow(-w, -height, width, height - 60, 8) +
      shape(`M${-w}-46Q0-66 ${w}-40V0H${-w}z`, '#eef5ff #a9c4e6') +
      shape(
        `M${-w} ${-height}H${w}V${-height * 0.72}Q${w - 20} ${-height * 0.62} ${w - 66} ${-height * 0.52}Q${-w + 34} ${-height * 0.38} ${-w + 26} 0H${-w}z`,
        lit('#3f6a5a'),
      ) +
      line(
        `M${w} ${-height * 0.72}Q${w - 20} ${-height * 0.62} ${w - 66} ${-height * 0.52}Q${-w + 34} ${-height * 0.38} ${-w + 26}-4`,
        '#b98552',
        9,
      ) +
      faint(
        0.5,
        line(
          `M${-w + 34} ${-height}V${-height * 0.5}M${w - 34} ${-height}V${-height * 0.7}M0 ${-height}V${-height * 0.58}`,
          '#2a4a40',
          4,
        ),
      ),
  );
};

const lamp = (x: number, y: number) =>
  line(`M${x}-900V${y - 34}`, '#24140f', 5) +
  disc(x, y + 10, 19, '#fffbe6') +
  shape(
    `M${x - 66} ${y + 8}Q${x - 30} ${y - 14} ${x - 16} ${y - 36}H${x + 16}Q${x + 30} ${y - 14} ${x + 66} ${y + 8}z`,
    lit('#3f7a6a'),
  ) +
  line(`M${x - 66} ${y + 8}H${x + 66}`, '#f4f1ea', 5);

export const villageShop: Table = {
  'backdrop-village-shop': () =>
    place(
      wall('#3a2219 #5c3828 #6e4632', 'boards', '#40261b', 190, '#452a1e'),
      times(5, (i) => box(-476 + i * 238, -900, 34, 470, lit('#4a2c20'))),
      box(-500, -446, 1000, 40, '#8a5038 #4a2a1e') + box(-500, -446, 1000, 6, '#b8744c'),
      winterView(262, -170, 184, 254),
      doorway(442, 190, 104, 330),
      floorBoards(190, '#8a5a3e #6a4230', '#3a2118'),
      glow(98, -270, 430, '#ffc96a', 0.5),
      lamp(98, -310),
    ),
  /** Lies over the whole room: warm in the middle, blue from the window, dark in the corners. */
  'village-shop-light': () => ({
    ...place(
      `<radialGradient id="v" cx=".5" cy=".52" r=".62"><stop offset=".5" stop-color="#1a0c1c" stop-opacity="0"/><stop offset="1" stop-color="#1a0c1c" stop-opacity=".5"/></radialGradient>
      <rect x="-500" y="-900" width="1000" height="1800" fill="url(#v)"/>`,
      faint(0.22, shape('M190-270H336L250 760H-330z', '#a9ccff #a9ccff00')),
      glow(98, -290, 420, '#ffb347', 0.24),
      glow(290, 320, 260, '#ff8a3c', 0.3),
    ),
    pixels: 0.2,
  }),
};
