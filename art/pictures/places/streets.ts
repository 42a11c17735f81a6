// Streets, yards and roofs of a town, with a ground that begins close to the player.
import { type Drawing, shade } from '../svg';
import {
  at,
  box,
  cut,
  dice,
  disc,
  glow,
  line,
  lit,
  oval,
  type Paint,
  shape,
  standing,
  type Table,
  times,
} from '../things/shapes';
import { lattice, tiledRoof } from './buildings';
import { slabs, town } from './land';
import { place, put } from './place';
import { cloud, moon, rain, sky, stars, sun } from './sky';

/** A wooden house front with paper doors, as high as a person needs. */
const shopFront = (x: number, foot: number, width: number, wood: string, light: Paint): string => {
  // Doors are about 96 wide. A front of 380 gets 4, and each has 350 / 4 = 87.5, of which 12 stay
  // free as a post. A front narrower than 48 would get none.
  const doors = Math.round(width / 96);
  const each = (width - 30) / doors;
  // Everything is drawn around the middle of the foot, so heights are negative. The beam and the
  // roof come after the doors and cover their upper ends.
  return at(
    x,
    foot,
    box(-width / 2, -350, width, 350, shade(wood, -0.35)) +
      times(doors, (i) => lattice(15 - width / 2 + i * each, -296, each - 12, 282, light, wood)) +
      box(-width / 2 - 8, -338, width + 16, 28, lit(wood), 5) +
      box(-width / 2 - 8, -14, width + 16, 16, '#7d7a9c', 3) +
      tiledRoof(0, -450, width + 60, 118, '#3c4a86'),
  );
};

/**
 * The y is the lower end of the lantern, and all else is measured in its width. At 74 the cord
 * runs from 111 to about 59 above y, and the glow lies about 33 above it, behind the paper.
 */
const lantern = (x: number, y: number, width: number): string =>
  line(`M${x} ${y - width * 1.5}V${y - width * 0.8}`, '#3a2440', 4) +
  glow(x, y - width * 0.45, width * 1.7, '#ffb04a', 0.5) +
  standing('red-paper-lantern', x, y, width);

/** A stall with a striped awning; what it sells stands on its counter. */
const stall = (x: number, foot: number, colour: string, goods: string[]): string => {
  // A stripe is 50 wide at the top and 57 at the bottom, so the awning spreads from 300 to 342.
  // The arc closes each stripe with a round flap; its radius of 28 is slightly short for a width
  // of 57, and SVG enlarges it to fit.
  const stripes = times(6, (i) =>
    shape(
      `M${-150 + i * 50}-330H${-100 + i * 50}L${-114 + i * 57}-230a28 28 0 0 1-57 0z`,
      i % 2 ? '#fffaf0' : colour,
    ),
  );
  // The second row starts two goods further on, so equal things are not in front of each other:
  // with four goods the rows are 0 1 2 3 0 and 2 3 0 1 2. The list must not be empty, because the
  // remainder by zero finds no name.
  const rows = times(2, (row) =>
    times(5, (i) =>
      standing(goods[(i + row * 2) % goods.length], -116 + i * 58, -86 + row * 34, 62),
    ),
  );
  // The goods come before the counter, whose top at -62 hides the feet of the front row at -52.
  // The awning is last and hangs over all of it.
  return at(
    x,
    foot,
    box(-146, -250, 14, 250, lit('#a9744a')) +
      box(132, -250, 14, 250, lit('#a9744a')) +
      rows +
      box(-156, -62, 312, 62, lit('#c98a55'), 5) +
      times(6, (i) => box(-146 + i * 51, -52, 42, 42, shade('#c98a55', 0.16), 4)) +
      stripes,
  );
};

/** Old houses behind, with a few windows lit. */
const farRoofs = (foot: number, walls: string, roof: string): string =>
  times(3, (i) => {
    const width = 300 + (i % 2) * 50;
    // The houses stand at -380, 5 and 390. The middle one is 50 wider and 24 higher, so the roofs
    // do not form one straight line.
    return at(
      -380 + i * 385,
      foot - (i % 2) * 24,
      box(-width * 0.4, -110, width * 0.8, 150, walls) +
        times(3, (i) => {
          // This i counts windows and hides the i of the houses. For a width of 300 they start at
          // -78, -18 and 42 and are 34 wide, so the group is nearly centred.
          const x = -width * 0.26 + i * width * 0.2;
          // The cross has the colour of the wall, which divides the light into four panes.
          return box(x, -84, 34, 40, '#ffd27a', 4) + line(`M${x + 17}-84v40M${x}-64h34`, walls, 5);
        }) +
        tiledRoof(0, -196, width, 92, roof),
    );
  });

/** A roof to stand on: rows of round tiles that run down to the player. */
const roofGround = (top: number, colour: string): string => {
  // The sides of the tiles meet 420 above the top of the roof, and the steps between the rows grow
  // from 62 to 170, so the roof seems to come closer.
  const [vanish, rows] = [top - 420, [0, 62, 136, 226, 334, 464, 620, 790]];
  const x = (slope: number, y: number) => Math.round(slope * (y - vanish));
  return (
    box(-500, top, 1000, 900 - top, shade(colour, -0.34)) +
    times(17, (i) => {
      // A rib takes 0.76 of a step of 0.17 and the dark ground shows between the ribs. Number 8
      // lies in the middle, from -0.0646 to 0.0646, which is about 54 wide at the top.
      const [a, b] = [(i - 8.38) * 0.17, (i - 7.62) * 0.17];
      const rib = `M${x(a, top)} ${top}H${x(b, top)}L${x(b, 900)} 900H${x(a, 900)}z`;
      // The first and the last depth are the ends of the roof itself and get no tile edge.
      const ends = rows.slice(1, -1).map((row) => {
        // The bow gets deeper with the distance, from about 10 in the first row to about 33 in the
        // last.
        const [y, bow] = [top + row, 8 + row * 0.04];
        // A curve of this kind goes only halfway to its control point, so twice the bow is needed
        // to hang down by the bow. The dark and the light line below use the same path, and the
        // narrower light one lies on top.
        return `M${x(a, y)} ${y}Q${x((a + b) / 2, y)} ${y + bow * 2} ${x(b, y)} ${y}`;
      });
      return (
        shape(rib, lit(colour)) +
        line(ends.join(''), shade(colour, -0.34), 9) +
        line(ends.join(''), shade(colour, 0.3), 3)
      );
    })
  );
};

/**
 * The oval is far wider than high, 85 by about 15 for a width of 170, so it lies flat on the
 * ground. The short bright line left of the middle is the reflection.
 */
const puddle = (x: number, y: number, width: number): string =>
  oval(x, y, width / 2, width * 0.09, '#b9cbdc', 'opacity=".55"') +
  line(`M${x - width * 0.25} ${y - 3}h${width * 0.3}`, '#f2f8ff', 4, 'opacity=".7"');

/** By night, under a full moon that hangs where it can be seen. */
export const rooftops = (x: number, y: number, radius: number): Drawing =>
  place(
    sky('#071a3a #12406a #2f7f94', 120),
    stars(17, 0, '#f4fbff', 130) + moon(x, y, radius, '#fff2c0'),
    farRoofs(110, '#143a58', '#1f5674'),
    roofGround(170, '#3f7f94'),
    box(-500, 128, 1000, 50, lit('#2f6a80'), 8) +
      box(-500, 128, 1000, 12, '#7fc0cc', 6) +
      times(11, (i) => disc(-500 + i * 100, 166, 17, lit('#4a90a4'))),
    glow(x, 240, 420, '#cfeeff', 0.25),
  );

/**
 * Layers go from far to near here too, and the ground often comes between them: in the market the
 * middle stall is drawn before the slabs and the two side stalls after them. In the lantern street
 * the outer lanterns hang higher because the rope does: x = 250 gives y = -181 and x = 85 gives
 * -154, so their cords start at about -292 and -265, at or just above the rope. The rain at the
 * bus stop is the last layer because it falls in front of everything.
 */
export const streets: Table = {
  'backdrop-lantern-street': () =>
    place(
      sky('#10153f #2a2f6e #6a4f8a', 140),
      stars(12, -330, '#fff', 60) + moon(30, -410, 40),
      farRoofs(130, '#2b2b5e', '#363a78'),
      shopFront(-345, 140, 380, '#8a4a44', '#ffe7a0 #ffb355') +
        shopFront(365, 140, 360, '#7a4a5a', '#ffd98a #f59a4a'),
      slabs(140, '#6a629c #474682 #302f62', '#242354', '#9a92cc'),
      glow(-330, 210, 330, '#ffb860', 0.55) + glow(350, 210, 330, '#ffb860', 0.55),
      line('M-500-330Q0-190 500-330', '#3a2440', 5),
      [-250, -85, 85, 250].map((x) => lantern(x, x * x * 0.0005 * -1 - 150, 74)).join(''),
    ),
  'backdrop-bus-stop': () =>
    place(
      sky('#3c4d6c #6b8099 #a9b8bf', 120),
      town(125, ['#5b6f88', '#647a92', '#536780'], '#ffe3a0', 3, 430),
      slabs(125, '#9aa8b4 #8494a4', '#5f7084', '#c9d6e0'),
      glow(-60, -60, 420, '#fff0b8', 0.5),
      box(-300, -196, 14, 330, lit('#4a5a6e')) + box(206, -196, 14, 330, lit('#4a5a6e')),
      box(-284, -160, 490, 250, '#e6f2f6', 4, 'opacity=".45"') +
        box(-264, -140, 130, 190, lit('#f2b33d'), 8) +
        box(-250, -126, 102, 110, '#fff6dc', 5) +
        line('M-238 6H-160M-238 26H-184', '#8a5a24', 8),
      put('bench', 50, 140, 1),
      box(-330, -222, 580, 34, lit('#2f9a8a'), 12) + box(-330, -222, 580, 9, '#7fd4c4', 5),
      box(294, -250, 12, 390, lit('#4a5a6e')) +
        disc(300, -270, 52, '#fff') +
        disc(300, -270, 44, '#2f9a8a') +
        box(274, -292, 52, 36, '#fff', 8) +
        box(280, -286, 40, 16, '#8fc4d8', 3) +
        disc(286, -254, 6, '#fff') +
        disc(314, -254, 6, '#fff'),
      puddle(-230, 250, 170) + puddle(250, 330, 220),
      box(-500, 440, 1000, 24, '#d3dde4 #a3b2c0') +
        box(-500, 464, 1000, 440, '#56657a #3f4c60') +
        times(4, (i) => box(-470 + i * 270, 600, 150, 16, '#e6edf2', 6)),
      rain(-500, -900, 1000, 1800, '#e6f2ff', 4),
    ),
  'backdrop-morning-market': () =>
    place(
      sky('#8fd8ee #dff4ee #fff2cf', 100),
      sun(70, -380, '#ffe07a', 40) + cloud(-190, -430, 0.9) + cloud(300, -400, 0.7),
      town(120, ['#f2d9b8', '#f7e3c4', '#ecd0b0'], '#ffffff', 9, 300),
      stall(-10, 90, '#f2a03c', ['potato', 'eggplant', 'onion', 'bell-pepper']),
      slabs(90, '#f2e0c0 #dcc39c #c9ab80', '#a98c64', '#fffaea'),
      stall(-320, 150, '#3fa56a', ['leafy-green', 'carrot', 'tomato', 'cucumber']) +
        stall(330, 150, '#e4574c', ['red-apple', 'tangerine', 'banana', 'grapes']),
      put('cabbage-pile', -330, 560, 1.1) + put('crate', 330, 570, 1.1),
    ),
  'backdrop-rooftops': () => rooftops(-210, -360, 74),
  'backdrop-school-yard': () => {
    const chance = dice(3);
    // The trees stand at -440, 0 and 440. The school is drawn after them, so the middle one is
    // behind it.
    const trees = times(3, (i) => standing('deciduous-tree', -440 + i * 440, 96, 150));
    // The fourth window of each row is left out because the clock tower covers that place, from
    // -48 to 48. The red ground starts at 150, while the grass goes on to 156, so no gap can open
    // between them. The running lanes start beyond the sides, at -560 and further out, and are
    // therefore cut to the ground. The flagpole comes last, so its foot at 120 stands on the grass
    // in front of the house.
    return place(
      sky('#5fc0f2 #c4ecfa #f2fbf4', 100),
      cloud(-290, -440, 1) + cloud(120, -470, 0.8) + cloud(360, -390, 0.7),
      trees,
      box(-330, -300, 660, 400, '#fff1d6 #f7dcb4', 6) +
        box(-350, -322, 700, 32, lit('#e4694c'), 8) +
        times(3, (row) =>
          times(7, (i) =>
            i === 3
              ? ''
              : box(-304 + i * 90, -268 + row * 116, 66, 74, '#8a6a54', 5) +
                box(-299 + i * 90, -263 + row * 116, 56, 64, '#8fd0ea #d4effa', 3) +
                line(`M${-271 + i * 90} ${-263 + row * 116}v64`, '#fff', 5),
          ),
        ) +
        box(-48, -322, 96, 422, '#f2b98a #e8a070') +
        disc(0, -230, 36, '#fff') +
        disc(0, -230, 36, 'none', 'stroke="#8a4a34" stroke-width="7"') +
        line('M0-230V-254M0-230L16-222', '#5a3424', 6) +
        box(-36, -40, 72, 140, lit('#5f9ab8'), 5) +
        line('M0-40V100', '#dff0f7', 5),
      box(-500, 96, 1000, 60, '#a4d96a #7fc04c') +
        times(30, () => disc(-480 + chance() * 960, 108 + chance() * 36, 4, shade('#a4d96a', 0.4))),
      box(-500, 150, 1000, 750, '#e8805a #d9664a #c4523c'),
      cut(
        'M-500 150h1000v750h-1000z',
        times(5, (i) =>
          line(
            `M${-560 - i * 130} ${170 + i * 74}Q0 ${230 + i * 118} ${560 + i * 130} ${170 + i * 74}`,
            '#fff3e6',
            6 + i * 2,
          ),
        ),
      ),
      line('M-352 120V-440', '#dfe6ea', 10) + shape('M-347-436h120l-26 36 26 36h-120z', '#ffcf4a'),
    );
  },
};
