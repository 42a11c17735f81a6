// The night of the seventh: a river of stars, a meadow on earth, magpies, and what hides in 日.
import { growth, hills } from '../../../../art/pictures/places/land';
import { place } from '../../../../art/pictures/places/place';
import { moon, sky, stars } from '../../../../art/pictures/places/sky';
import { paintedCloud } from '../../../../art/pictures/places/stages';
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { written } from '../../../../art/pictures/things/parts';
import {
  box,
  cut,
  disc,
  faint,
  glow,
  line,
  lit,
  oval,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * Only the middle line of the river. It is stroked five times below, each stroke narrower and 0.07
 * opaque: where all five overlap that makes 1 - 0.93^5, about 0.3, while the outermost rim keeps
 * 0.07.
 */
const river = 'M130-900Q190-560 120-300T90 60 150 420';
/** Its light fades towards the banks. */
const light = [330, 280, 230, 180, 130]
  .map((width) => line(river, '#a9c8ff', width, 'opacity=".07"'))
  .join('');

/**
 * Listed from far to near. The dense stars are cut to a band around the river, and a second,
 * sparser lot is strewn over the whole sky; hills and growth come last and cover the river's lower
 * end.
 */
const night = place(
  sky('#12104a #28307e #5a5ab8 #a98ad0', 420),
  faint(0.55, glow(130, -420, 420, '#8fc4ff', 0.8) + glow(110, 60, 460, '#ffb8e8', 0.7)),
  light,
  cut('M0-900H260L210 400H-10z', stars(9, 400, '#ffffff', 170)),
  stars(21, 380, '#fff', 70),
  moon(-300, -120, 40),
  paintedCloud(-330, 290, 1.1, '#7a78c8', '#a9a4ea') +
    paintedCloud(370, 300, 1, '#7a78c8', '#a9a4ea'),
  hills(352, 44, '#4a7f8a #35636e', '#8fd0c0', 3, 2),
  hills(392, 26, '#5f9a78 #3f7562 #2c5650', '#b9ecb0', 6, 2),
  growth(410, '#2f5f52', ['#fff', '#ffd0ec', '#ffe27a'], 8, 50),
);

/**
 * Kept apart from the body, so that it can be placed and turned by itself.
 */
const wing = drawing(
  90,
  80,
  shape('M6 12Q40-8 66 20 84 44 60 76 20 66 6 12z', lit('#3f6ad0')) +
    line('M30 26Q50 40 52 60M44 20Q64 34 62 56', '#a9c4ff', 5),
);

/** It looks to the right. */
const body = drawing(
  170,
  110,
  shape('M48 60L4 30Q-2 44 12 56L2 66Q20 76 52 74z', lit('#2a3568')) +
    oval(86, 66, 48, 30, '#22284e') +
    shape('M50 72Q80 104 124 78 130 60 118 56 90 78 50 72z', '#fff') +
    disc(124, 42, 25, '#22284e') +
    shape('M144 34L168 44 144 52z', '#ffb02e') +
    disc(131, 38, 7, '#fff') +
    disc(133, 38, 4, '#1a1a2e'),
);

/** 日 after 日, as far down as the earth. */
const ladder = drawing(
  92,
  684,
  line('M15 10V670M77 10V670', '#c98a2c', 18) +
    line('M15 10V670M77 10V670', '#ffd76a', 12) +
    times(12, (i) => line(`M15 ${26 + i * 56}H77`, '#c98a2c', 16)) +
    times(12, (i) => line(`M15 ${25 + i * 56}H77`, '#ffd76a', 10)),
);

/** What she has woven hangs from her cloud. */
const brocade = drawing(
  190,
  240,
  box(4, 0, 182, 214, '#7a2450', 8) +
    box(10, 0, 170, 206, lit('#e2558f'), 6) +
    box(24, 14, 142, 178, 'none', 4, 'stroke="#ffd76a" stroke-width="5"') +
    written('织', 95, 104, 128, '#fff3c4') +
    times(9, (i) => line(`M${16 + i * 20} 212V232`, '#ffd76a', 6)),
);

const cloud = drawing(270, 130, paintedCloud(136, 96, 0.86, '#f4ecff', '#b9a4ea'));

/**
 * Twelve rays in white, long and short by turns, each with a dot at its tip. `pixels` is added to
 * what `drawing` returns, so it must stay after the spread.
 */
const burst = {
  ...drawing(
    200,
    200,
    times(12, (i) => {
      // 0.5236 is a twelfth of a full turn in radians, or 30 degrees. Ray 0 has x 0 and y 1 and so
      // points straight down.
      const [x, y] = [Math.sin(i * 0.5236), Math.cos(i * 0.5236)];
      // Even rays are the long ones. Ray 0 runs from (100, 124) to (100, 176), and its dot at
      // (100, 192) with radius 7 ends at 199, just inside the drawing of 200.
      const far = i % 2 ? 70 : 92;
      return (
        line(
          `M${100 + x * 24} ${100 + y * 24}L${100 + x * (far - 16)} ${100 + y * (far - 16)}`,
          '#fff',
          7,
        ) + disc(100 + x * far, 100 + y * far, 7, '#fff')
      );
    }),
  ),
  pixels: 1.5,
};

/**
 * The keys are the names by which pictures are asked for; the constants above can be renamed
 * freely, the keys cannot.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-seventh-night': night,
  'magpie-body': body,
  'magpie-wing': wing,
  'sun-ladder': ladder,
  'woven-name': brocade,
  'weaver-cloud': cloud,
  'star-burst': burst,
};
