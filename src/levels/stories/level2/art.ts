// The landing in front of a flat in the evening, its door, and the case of a lock that thinks it is clever.
import { place, put } from '../../../../art/pictures/places/place';
import {
  floorBoards,
  floorTiles,
  hangingLamp,
  wall,
  window,
} from '../../../../art/pictures/places/room';
import { moon, stars } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing, shade } from '../../../../art/pictures/svg';
import { plank } from '../../../../art/pictures/things/parts';
import {
  box,
  disc,
  glow,
  line,
  lit,
  standing,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * Each step lies 34 further right and 62 higher, from (300, 380) to (504, 8) for i = 6. Being 66
 * high, it overlaps the one below by 4, so no gap shows between them.
 */
const steps = times(7, (i) =>
  box(300 + i * 34, 380 - i * 62, 240, 66, lit(shade('#8f7f9c', i * 0.03)), 4),
);

/**
 * The floor starts at 380, the height also given to the wall. The panelling runs from 120 to 382,
 * 2 past that edge, so no seam opens there. Lamp and glow share x = -40 and have to be moved
 * together.
 */
const backdrop = place(
  wall('#7f6f98 #a98fa8 #d9ae9c', 'plain', '', 380),
  box(-500, 120, 1000, 262, '#6f8f8a #5a7a78') + box(-500, 112, 1000, 12, '#e5d8c4'),
  floorTiles(380, '#a58f94 #6f5f74', '#8c7886'),
  steps,
  line('M300 300L560 -180', '#5f4a3a', 16),
  hangingLamp(-40, -560, '#e8a94a'),
  glow(-40, -420, 420, '#ffd98a', 0.5),
);

/** Home: the table is laid, and the light is on. */
const home: Drawing = {
  ...drawing(
    484,
    880,
    wall('#ffe7b8 #ffd394', 'dots', '#ffdda4', 210, '#c98a55') +
      window(
        -96,
        -190,
        170,
        190,
        box(-90, -100, 180, 200, '#2d3f7d #6a6fb0') + stars(5, 90, '#fff', 60) + moon(30, -40, 24),
        '#b9793f',
      ) +
      put('lucky-knot', 164, -70, 0.8) +
      floorBoards(210, '#d99f62 #b9773f', '#9c5f30') +
      put('table', 70, 320, 1) +
      standing('pot-of-food', 34, 188, 96) +
      standing('steaming-bowl', 142, 184, 84) +
      hangingLamp(70, -330, '#e4574c') +
      glow(70, -120, 330, '#fff0b0', 0.6) +
      line('M14 86q-12-20 0-38t0-38M136 86q-12-20 0-38t0-38', '#fff', 8, 'opacity=".7"') +
      line('M-242-433H235V440', '#5a3a2a', 14),
    -242,
    -440,
  ),
  goesOn: true,
};

/** Wood with two panels; the large character is painted on it. */
const door = drawing(
  520,
  900,
  box(0, 0, 520, 900, '#5a3a2a', 10) +
    box(18, 18, 484, 882, lit('#b5603a', 0.7), 6) +
    box(48, 56, 424, 330, shade('#b5603a', -0.12), 10) +
    box(58, 66, 404, 310, lit('#c47046', 0.5), 8) +
    box(48, 430, 424, 420, shade('#b5603a', -0.12), 10) +
    box(58, 440, 404, 400, lit('#c47046', 0.5), 8),
);

/**
 * The inner plate leaves 16 free on the left and right, and the small light sits at 165, half the
 * width.
 */
const panel = drawing(
  330,
  360,
  plank(0, 0, 330, 360, '#3d4a5c', 40) +
    box(16, 14, 298, 326, '#2b3646 #3a4759', 30) +
    disc(165, 32, 7, '#7dffb0'),
);

/**
 * Disc and wedge have the same colour, and the wedge's tip at y = 64 lies inside the disc, so the
 * two merge into one hole.
 */
const keyhole = drawing(
  130,
  170,
  plank(0, 0, 130, 170, '#e5b74a', 30) +
    disc(65, 68, 24, '#4a2f12') +
    `<path d="M65 64L84 130H46Z" fill="#4a2f12"/>`,
);

/**
 * The first colour ends in 00, which means no opacity, so the beam fades out at one end. The
 * bright bar starts at 58 and covers the last 2 units of the fill.
 */
const beam = drawing(
  260,
  70,
  box(0, 0, 260, 60, '#7dffb000 #7dffb0', 0, 'opacity=".6"') + box(0, 58, 260, 8, '#c8ffe0', 4),
);

/**
 * The caps carry no sign of their own and differ only in colour.
 */
const key = (colour: string): Drawing => drawing(92, 92, plank(0, 0, 92, 92, colour, 24));

/**
 * The laid table is drawn around (0, 0), as its offsets -242 and -440 are half of 484 and 880. The
 * door, the lock parts and the keys are drawn from their upper left corner instead, so coordinates
 * can't be carried over from one kind to the other.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-landing': backdrop,
  'front-door': door,
  'laid-table': home,
  'lock-panel': panel,
  keyhole,
  'scan-beam': beam,
  'key-1': key('#e2705a'),
  'key-2': key('#5aa6d9'),
  'key-3': key('#6cb86a'),
};
