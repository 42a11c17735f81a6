// Televisions and computers, and what runs on them.
import { knob, plank, shadow } from './parts';
import {
  at,
  box,
  cut,
  disc,
  line,
  lit,
  oval,
  shape,
  standing,
  type Table,
  thing,
  times,
} from './shapes';

/**
 * Draws screens and their wall fittings as SVG, with a table that maps names to functions giving a
 * Drawing. The programmes are plain strings built once while the module loads, so the icons in
 * them are looked up then and not when a set is drawn. A set takes such a string, scales it around
 * its middle, cuts it to its glass and paints the lamps last. Pictures may be larger than the
 * glass, because the cut trims the rest.
 */
type Programme = 'off' | 'football' | 'draw';

/**
 * The zero point lies just above the soles: the feet end at y 2 and the hair near -42, so x and y
 * say where the player stands on the grass.
 */
const player = (x: number, y: number, shirt: string): string =>
  at(
    x,
    y,
    disc(0, -34, 7, '#f6cfa4') +
      shape('M-7-34Q-8-43 0-42T7-34Q0-39-7-34z', '#3b2a24') +
      shape('M-8-27H8L10-8H-10z', shirt) +
      line('M-4-8L-10 6M4-8L12 2M-8-22L-17-14M8-22L17-18', '#f6cfa4', 5),
  );

/** Pictures 160 wide and 110 high around their middle. */
const programmes: Record<Programme, string> = {
  off:
    box(-80, -55, 160, 110, '#4d5a63 #2c363e') +
    shape('M-80 30L-20-55H10L-80 78z', '#fff', 'opacity=".12"'),
  football:
    box(-80, -55, 160, 40, '#8fc9ea #bfe3f5') +
    times(16, (i) => disc(-75 + i * 10, -20, 6, ['#e4574c', '#ffd23f', '#fff', '#5b93d8'][i % 4])) +
    box(-80, -16, 160, 71, '#7cc653 #4c9f3a') +
    times(3, (i) => box(-80 + i * 56, -16, 26, 71, '#fff', 0, 'opacity=".12"')) +
    line('M-80 12H80', '#fff', 2) +
    player(-34, 26, '#e4574c') +
    player(38, 34, '#3f7fd0') +
    standing('soccer-ball', 2, 44, 22) +
    box(-74, -39, 50, 14, '#27435c', 4) +
    box(-70, -36, 18, 8, '#e4574c', 2) +
    box(-47, -36, 18, 8, '#3f7fd0', 2),
  draw:
    box(-80, -55, 160, 110, '#ffe27a #f6a54a') +
    times(
      6,
      (i) =>
        disc(-60 + i * 24, 24, 11, ['#e4574c', '#3f8fd0', '#57a773'][i % 3]) +
        disc(-63 + i * 24, 20, 4, '#fff', 'opacity=".8"'),
    ) +
    standing('trophy', 0, 8, 44),
};

/**
 * The antennas come first so that the cabinet, painted later, hides their lower ends.
 */
const oldSet = () =>
  thing(
    230,
    240,
    line('M-10-170L-52-232M10-170L46-236', '#a9a29a', 5) +
      disc(-52, -232, 5, '#d9d3ca') +
      disc(46, -235, 4, '#d9d3ca'),
    shadow(200),
    foot(-76) + foot(76),
    plank(-110, -172, 220, 158, '#a8683a', 18),
    box(-98, -160, 156, 126, '#5a3826', 18),
    cut(
      'M-92-140q0-14 14-14h118q14 0 14 14v86q0 14-14 14h-118q-14 0-14-14z',
      at(-19, -97, programmes.off, 0.96),
    ),
    shape('M-86-138q0-10 12-10h50L-86-86z', '#fff', 'opacity=".16"'),
    knob(82, -138, 12, '#e9dcc0') + knob(82, -106, 12, '#e9dcc0'),
    times(4, (i) => line(`M70 ${-78 + i * 9}h24`, '#6d4029', 4)),
  );

/**
 * x is the middle of the foot: -76 covers -85 to -67. Being a const below oldSet, it is ready only
 * because oldSet first runs after the module has loaded.
 */
const foot = (x: number): string => box(x - 9, -24, 18, 18, lit('#6d4029'), 3);

/**
 * Scale 2.02 makes the programme about 323 by 222, but the glass is 320 by 170. So only about y
 * -42 to 42 of a programme is seen; whatever must stay visible, like the score at -39, has to lie
 * within that.
 */
const flatSet = (programme: Programme) =>
  thing(
    340,
    220,
    shadow(220),
    box(-12, -36, 24, 26, lit('#5c6470')) + box(-74, -16, 148, 10, lit('#737c8a'), 5),
    box(-168, -218, 336, 188, '#2b3038', 12),
    cut('M-160-210h320v170h-320z', at(0, -125, programmes[programme], 2.02)),
    box(-168, -218, 336, 3, '#8b94a2', 2),
    disc(150, -35, 2.5, programme === 'off' ? '#e4574c' : '#7dff8a'),
  );

/**
 * Monitor compares its screen with this exact string to pick the green lamp. Wrapping or changing
 * the string on the way there would give the dull lamp.
 */
const desktop =
  box(-70, -50, 140, 100, '#49a7e8 #9fdcf6') +
  shape('M-70 20Q-30-14 10 16T70 10V50H-70z', '#86cb45') +
  disc(40, -24, 12, '#ffe27a') +
  times(3, (i) => box(-60, -40 + i * 22, 14, 14, ['#ffd23f', '#f57f2c', '#fff'][i], 3)) +
  box(-70, 40, 140, 10, '#ffffffb0');

/** What it shows is drawn 140 wide and 100 high around its middle. */
export const monitor = (screen: string) =>
  thing(
    210,
    210,
    shadow(150),
    shape('M-36-44H36L54-16H-54z', lit('#c9bfa8')) + box(-72, -22, 144, 14, lit('#e6dcc6'), 6),
    plank(-100, -204, 200, 166, '#eee5d0', 18),
    box(-84, -190, 168, 126, '#8d8674', 12),
    cut('M-78-184h156v114h-156z', at(0, -127, screen, 1.14)),
    shape('M-76-182H-20L-76-116z', '#fff', 'opacity=".16"'),
    disc(74, -53, 5, screen === desktop ? '#5fe06b' : '#b7ad96'),
  );

/**
 * Functions instead of finished drawings, so a picture is put together when its entry is called.
 */
export const screens: Table = {
  'old-tv': oldSet,
  tv: () => flatSet('off'),
  'tv-football': () => flatSet('football'),
  'tv-draw': () => flatSet('draw'),
  // A dark panel in the colours of the switched-off television; as it differs from desktop, the
  // lamp stays dull.
  monitor: () => monitor(box(-70, -50, 140, 100, '#4d5a63 #2c363e')),
  'monitor-on': () => monitor(desktop),
  'power-key': () =>
    thing(
      110,
      110,
      disc(0, -52, 52, '#2f8f4a'),
      disc(0, -57, 50, '#8dea8f #3fb65c'),
      oval(-6, -86, 28, 10, '#fff', 'opacity=".45"'),
      line('M-17-72a25 25 0 1 0 34 0M0-86v30', '#fff', 9),
    ),
  // The darker plate sits 2 lower and ends 4 lower than the bright one over it, which leaves a rim
  // along the bottom.
  socket: () =>
    thing(
      90,
      90,
      box(-43, -86, 86, 86, '#cfc5ae', 14) + box(-43, -88, 86, 84, '#fffaf0 #efe6d4', 14),
      box(-22, -66, 9, 22, '#6b5d4e', 4) +
        box(13, -66, 9, 22, '#6b5d4e', 4) +
        disc(0, -26, 6, '#6b5d4e'),
    ),
};
