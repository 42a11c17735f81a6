// A computer's desktop, and what has got into it.
import { hills } from '../../../../art/pictures/places/land';
import { place } from '../../../../art/pictures/places/place';
import { cloud } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import {
  at,
  box,
  disc,
  glow,
  line,
  oval,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';
import { sign } from '../me';

/**
 * Ten stalks with a knob each, 36 degrees apart. They start at radius 44, inside the body of
 * radius 54 that is painted later, so no gap shows at the root; the knobs end at 68 + 10 = 78,
 * just within the 80 of the picture.
 */
const knobs = times(10, (i) => {
  const turn = (i * Math.PI) / 5 + 0.2;
  const [x, y] = [Math.cos(turn), Math.sin(turn)];
  return (
    line(`M${x * 44} ${y * 44}L${x * 66} ${y * 66}`, '#4a2f86', 9) +
    disc(x * 68, y * 68, 10, '#b884f5 #7a4fd0')
  );
});
/**
 * The side is 1 for the left eye and -1 for the right one, which mirrors it: the pupil moves 2
 * towards the nose, and the brow falls from -40 at its outer end to -31 at the inner one, for an
 * angry look.
 */
const eye = (x: number, side: number): string =>
  disc(x, -22, 13, '#ffffff') +
  disc(x + side * 2, -19, 6, '#2b1c3e') +
  line(`M${x - side * 15}-40L${x + side * 12}-31`, '#2b1c3e', 6);
/**
 * The wide dark stroke under the thin bright one gives the crack an outline.
 */
const crack = (path: string): string => line(path, '#2b1c3e', 5) + line(path, '#ffe27a', 2);

/**
 * Cracks come last, since they must lie over the face and the sign.
 */
const virus = (cracks = ''): Drawing =>
  drawing(
    160,
    160,
    knobs +
      disc(0, 0, 54, '#a46bf0 #6a3fc4', 'stroke="#4a2f86" stroke-width="4"') +
      glow(-16, -22, 40, '#ffffff', 0.4) +
      eye(-17, 1) +
      eye(17, -1) +
      sign('毒', '#fffaf0', 0, 22, 54, 40) +
      cracks,
    -80,
    -80,
  );
const first = crack('M-50-10L-30 0-38 18-20 26');
/**
 * It contains the first crack, so the damage seems to grow from one picture to the next.
 */
const second = first + crack('M52-6L34 4 44 20 26 32 30 48M-8-54L2-36-8-24');

/** Words on the taskbar would be read; signs are enough. */
const desktop = (): Drawing =>
  place(
    box(-500, -900, 1000, 1800, '#3d7fd0 #8fd0f2 #d8f2e6'),
    cloud(-260, -300, 1.1),
    cloud(230, -180, 0.8),
    cloud(-60, 20, 0.6),
    hills(150, 60, '#b4e29a #7fc46a', '', 3),
    hills(260, 70, '#8fd069 #4fa350', '#d6f5b0', 5),
    oval(0, 900, 900, 560, '#7cc858 #3f9146'),
    box(-500, 420, 1000, 480, '#20324f #15233a'),
    box(-500, 420, 1000, 4, '#6f92c4'),
    box(-356, 438, 76, 76, '#ff9d3c #f0702a', 20),
    disc(-318, 486, 14, '#ffffff') +
      disc(-340, 470, 7, '#ffffff') +
      disc(-326, 459, 7, '#ffffff') +
      disc(-310, 459, 7, '#ffffff') +
      disc(-296, 470, 7, '#ffffff'),
    box(-262, 444, 200, 64, '#ffffff', 32, 'opacity=".16"'),
    disc(-228, 474, 13, 'none', 'stroke="#dbe8ff" stroke-width="6"') +
      line('M-218 484l10 10', '#dbe8ff', 7),
    ['#ffd45c', '#7fd08a', '#f58aa0']
      .map((colour, i) => box(-34 + i * 74, 448, 56, 56, colour, 14))
      .join(''),
    at(-6, 476, shape('M-16-12H-4L2-6H16V14H-16z', '#ffffff')),
    at(68, 476, line('M-14 10L-4-8 4 4 12-12', '#ffffff', 6)),
    at(142, 476, shape('M-10-14L14 0-10 14z', '#ffffff')),
  );

/**
 * Legs and feelers are one path painted first, so that body and head cover their inner ends.
 */
const bug = drawing(
  120,
  120,
  line(
    'M-50-20L-28-10M-54 12H-28M-48 42L-26 28M50-20L28-10M54 12H28M48 42L26 28M-14-40L-26-56M14-40L26-56',
    '#3a2418',
    7,
  ) +
    oval(0, 12, 32, 42, '#ff6a4d #c9302c', 'stroke="#3a2418" stroke-width="4"') +
    line('M0-24V52', '#3a2418', 4) +
    disc(0, -34, 18, '#3a2418') +
    disc(-8, -38, 6, '#ffffff') +
    disc(8, -38, 6, '#ffffff') +
    disc(-14, 8, 6, '#3a2418') +
    disc(14, 24, 6, '#3a2418'),
  -60,
  -60,
);

/**
 * The darker disc of the red cross lies 4 lower as a shaded rim, which is why that picture is
 * higher than it is wide.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-desktop': desktop(),
  du: virus(),
  'du-lie1': virus(first),
  'du-lie2': virus(second),
  'desktop-bug': bug,
  'red-cross': drawing(
    92,
    96,
    disc(0, 4, 42, '#9c2415') +
      disc(0, 0, 42, '#ff8a72 #e0402c', 'stroke="#ffffff" stroke-width="5"') +
      line('M-15-15L15 15M15-15L-15 15', '#ffffff', 10),
    -46,
    -46,
  ),
};
