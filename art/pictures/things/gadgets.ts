// Things of today that have no place in an old picture.
import { plank, shadow, written } from './parts';
import { box, disc, line, lit, mirrored, oval, shape, type Table, thing, times } from './shapes';

function drone(x: number): string {
  return (
    box(x - 6, -80, 12, 26, lit('#4a5561'), 4) + oval(x, -83, 26, 5, '#9fb2c0', 'opacity=".75"')
  );
}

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
  drone: () =>
    thing(
      200,
      100,
      line('M-70-60L70-60', '#4a5561', 9) + box(-34, -76, 68, 40, lit('#f2f5f7'), 16),
      disc(0, -42, 12, '#39414b') +
        disc(-3, -45, 4, '#8fdcff') +
        line('M-26-36L-38-6M26-36L38-6', '#4a5561', 6),
      drone(-74) + mirrored(0, drone(-74)),
    ),
  'code-sign': () =>
    thing(
      120,
      170,
      box(-50, -12, 100, 9, lit('#59b36a'), 4) + box(-6, -40, 12, 32, '#c3ccd3'),
      box(-54, -166, 108, 132, lit('#4fb565'), 12) + box(-42, -134, 84, 84, '#fff', 6),
      times(49, (i) => {
        const [column, row] = [i % 7, Math.floor(i / 7)];
        const corner =
          (column < 2 || column > 4) && (row < 2 || row > 4) && !(column > 4 && row > 4);
        return corner || (i * 7 + row * 3) % 5 < 2
          ? box(-36 + column * 10.4, -128 + row * 10.4, 9, 9, '#2b3038', 1)
          : '';
      }),
      written('扫码', 0, -150, 24, '#fff'),
    ),
  'parcel-locker': () =>
    thing(
      270,
      290,
      shadow(260),
      plank(-126, -284, 252, 272, '#3f9fb0', 10),
      times(12, (i) => {
        const [x, y] = [-114 + (i % 3) * 78, -228 + Math.floor(i / 3) * 52];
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
