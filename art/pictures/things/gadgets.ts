// Machines of today for homes and streets.
import { plank, shadow, written } from './parts';
import { box, disc, line, lit, oval, shape, type Table, thing, times } from './shapes';

/**
 * Modern machines are drawn as SVG markup, each by its own function in the table and layered from
 * back to front. Repeated details such as lamps and locker doors get their positions from a
 * running index.
 */
export const gadgets: Table = {
  'robot-cleaner': () =>
    thing(
      160,
      70,
      oval(0, -10, 74, 9, '#4a2418', 'opacity=".2"'),
      box(-72, -44, 144, 34, lit('#3d4650'), 16) + oval(0, -46, 72, 17, '#f7f9fa #d6dde2'),
      oval(0, -50, 17, 6, '#3d4650') + disc(-46, -26, 4, '#5fe0ff') + disc(-30, -24, 4, '#5fe0ff'),
    ),
  router: () =>
    thing(
      140,
      110,
      line('M-48-30V-104M48-30V-104M0-30V-104', '#39414b', 9),
      plank(-64, -42, 128, 38, '#4a5561', 10),
      times(4, (i) => disc(-36 + i * 18, -24, 4, '#7dffa0')),
    ),
  'parcel-locker': () =>
    thing(
      270,
      290,
      shadow(260),
      plank(-126, -284, 252, 272, '#3f9fb0', 10),
      times(12, (i) => {
        // Twelve doors fill three columns 78 apart and four rows 52 apart. Index 4 gives column 1
        // and row 1, so x = -36 and y = -176. Doors of 72 by 46 leave gaps of 6.
        const [x, y] = [-114 + (i % 3) * 78, -228 + Math.floor(i / 3) * 52];
        // That middle door alone is drawn as an open compartment, without the orange dot.
        return i === 4
          ? box(x, y, 72, 46, '#24414d #59b3c4', 5) + box(x + 8, y + 7, 56, 26, '#bfeaf2', 3)
          : box(x, y, 72, 46, lit('#f2f5f0'), 5) + disc(x + 61, y + 23, 4, '#f57f2c');
      }),
      written('快递柜', 0, -252, 34, '#fff'),
    ),
  'charging-post': () =>
    thing(
      130,
      230,
      shadow(100),
      plank(-42, -222, 84, 212, '#f2f5f7', 16) + box(-30, -204, 60, 50, '#24414d', 6),
      shape('M4-200l-18 26h12l-4 18 20-28H2z', '#7dff8a'),
      line('M42-130Q66-120 56-70T30-60', '#2b3038', 8) + box(12, -76, 22, 30, lit('#4fb565'), 5),
    ),
};
