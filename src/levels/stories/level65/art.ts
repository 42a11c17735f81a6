// An evening on the pasture, and a fence with a hole that tells who made it.

import { strokesOf } from '../../../../art/pictures/glyphs';
import { growth, hills } from '../../../../art/pictures/places/land';
import { place, put } from '../../../../art/pictures/places/place';
import { sky, streaks } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing, shade } from '../../../../art/pictures/svg';
import {
  at,
  box,
  dice,
  disc,
  glow,
  line,
  lit,
  oval,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';
import { hole } from './hole';

/**
 * Painted from far to near: the low sun lies over its own glow, and the hut comes between the two
 * rows of hills so that the front row covers its foot.
 */
const backdrop = place(
  sky('#5a62ac #e58aa0 #ffcf8f', -250),
  streaks('#ffd9c4', 6, -700, -440) + glow(-190, -380, 460, '#fff0b8', 0.95),
  disc(-190, -400, 62, '#ffe9a0'),
  hills(-330, 100, '#8a7fa8 #7a7a98', '', 5),
  put('hut', 40, -320, 0.62),
  hills(-300, 40, '#8fae58 #5f8f4a #4a7a42', '#ffeaa8', 9, 2),
  growth(150, '#3f6f3a', ['#ffd9e4', '#fff0b8'], 4, 40),
);

/**
 * Fifteen boards, one every 66 units from -490, each 60 wide, so that a gap of 6 stays between
 * them. The first call of chance sets the height and the second the colour, so their order belongs
 * to the look.
 */
const boards = times(15, (i) => {
  const chance = dice(i + 3);
  const [x, high] = [-490 + i * 66, 312 + Math.round(chance() * 26)];
  const colour = shade('#b5763f', chance() * 0.2 - 0.08);
  return (
    shape(`M${x} 0V${-high}l30-22 30 22V0z`, lit(colour, 0.8)) +
    line(`M${x + 20} -30V${-high + 30}M${x + 42} -60V${-high + 70}`, shade(colour, -0.16), 3)
  );
});
/**
 * The nail heads start at -460, the middle of the first board (-490 + 30), and follow the same
 * step of 66. Changing the spacing of the boards means changing it here too.
 */
const rail = (y: number) =>
  box(-500, y, 1000, 30, '#8f5a30 #7a4a28', 8) +
  times(15, (i) => disc(-460 + i * 66, y + 15, 4, '#4f3320'));

/** 羊, grown by some units on all sides. */
const sheep = (colour: string, grown: number): string =>
  `<g transform="translate(0 ${-hole.y}) scale(${hole.width / 1024} ${-hole.width / 1024}) translate(-512 -388)" fill="${colour}" stroke="${colour}" stroke-width="${grown}" stroke-linejoin="round">${strokesOf(
    '羊',
  )
    .strokes.map((d) => `<path d="${d}"/>`)
    .join('')}</g>`;
/**
 * In an SVG mask white keeps and black removes, so the shapes vanish wherever 羊 is drawn. The id
 * must be different for each use within one picture, because the group finds its mask by it.
 */
const without = (id: string, grown: number, shapes: string): string =>
  `<mask id="${id}" maskUnits="userSpaceOnUse" x="-500" y="-370" width="1000" height="380">${box(-500, -370, 1000, 380, '#ffffff')}${sheep('#000000', grown)}</mask><g mask="url(#${id})">${shapes}</g>`;

/**
 * The dark 羊 is drawn with a stroke of 112 and cut out at 76, while the boards are cut at 104.
 * What remains visible is the band between 76 and 104. The extra up to 112 lies under the boards
 * and prevents a gap. The tufts of grass come last and cover the foot of the fence.
 */
const fence = drawing(
  1000,
  380,
  // The cut edge of the boards shows in the hole.
  without('cut', 76, sheep('#5f3a20', 112)) +
    without('gone', 104, boards + rail(-262) + rail(-78)) +
    times(24, (i) => oval(-480 + i * 42, 2, 24, 12, i % 2 ? '#6f9a48' : '#82ab50')),
  -500,
  -370,
);

/**
 * The outline around the middle of the drawing, with both legs in one path.
 */
const cloth = 'M-74-44Q0-32 74-44L92 40Q62 56 22 46L0 8-22 46Q-62 56-92 40z';
const shorts = drawing(
  200,
  120,
  shape(cloth, '#f0483a #c92a2a') +
    line('M-72-36Q0-24 72-36', '#ffd76a', 9) +
    line('M0-28V8', '#a81f24', 4) +
    [
      [-46, -2],
      [-52, 28],
      [44, 0],
      [54, 26],
    ]
      .map(([x, y]) => at(x, y, disc(0, 0, 8, '#ffd76a') + disc(0, 0, 3, '#c92a2a')))
      .join(''),
  -100,
  -60,
);

/**
 * The post is missing here: a cord and two nested boards, with an empty face.
 */
const sign = drawing(
  150,
  190,
  line('M-40-92L0-120 40-92', '#5f3a20', 6) +
    box(-62, -92, 124, 130, lit('#d9a05a'), 14) +
    box(-52, -82, 104, 110, '#f0c283', 10),
  -75,
  -130,
);

/**
 * The keys are the names under which scenes ask for these pictures.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-sheepfold': backdrop,
  'sheep-fence': fence,
  'red-shorts': shorts,
  'fold-sign': sign,
};
