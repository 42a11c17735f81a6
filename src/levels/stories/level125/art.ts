// One corner of a park four times: the same tree, bench and pond in winter, spring, summer and autumn.
import { growth, hills } from '../../../../art/pictures/places/land';
import { crown } from '../../../../art/pictures/places/nature';
import { place, put } from '../../../../art/pictures/places/place';
import { cloud, sky, sun } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing, later } from '../../../../art/pictures/svg';
import {
  at,
  box,
  dice,
  disc,
  glow,
  line,
  lit,
  oval,
  type Paint,
  shape,
  standing,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * What differs between the four pictures. above, tree and more are finished markup that park
 * inserts as it is; the paints fill shapes that park draws itself.
 */
interface Season {
  sky: Paint;
  above: string;
  far: [Paint, Paint];
  tree: string;
  /**
   * The ground's paint, then a second colour that also rims the pond: its oval of 236 by 44 lies
   * under one of 224 by 37, leaving 12 at the sides and 7 above and below.
   */
  meadow: [Paint, string];
  pond: Paint;
  /** On the water, on the bench, in the grass. */
  more: string;
}

/**
 * Layers go from back to front, so more comes last and can lie on water and bench. The seasons
 * count on these fixed places: winter's snow on the bench runs from x -88 to 128, centred on the
 * bench's 20.
 */
const park = ({ sky: air, above, far, tree, meadow, pond, more }: Season): Drawing =>
  place(
    sky(air, 60),
    above,
    hills(20, 150, far[0], '', 4) + hills(60, 70, far[1], '', 7, 2),
    hills(120, 34, meadow[0], meadow[1], 5, 2),
    oval(250, 196, 236, 44, meadow[1], 'opacity=".7"') + oval(250, 196, 224, 37, pond),
    tree,
    put('bench', 20, 214, 0.8),
    more,
  );

const bark = '#7a5240';
/** Where the tree stands, and how large it is. */
const [x, y, high] = [-186, 190, 580];
const leafy = (colour: string) => crown(x, y, high, colour, bark, 3);

/**
 * The paths begin at 0 0, the foot of the tree, and have their own size, so changing high alters
 * the leafy trees and not the bare one.
 */
const twigs =
  'M0 0Q-20-130 4-260T-10-470M2-170Q-60-230-150-300M-70-236Q-110-320-100-390M4-210Q80-280 170-330M90-290Q120-370 110-430M0-330Q-50-400-90-480M2-360Q50-430 70-510M-150-300L-200-380M170-330L236-396';
/**
 * Follows four of the twigs a few units higher: -150-312 to -196-386 lies above the twig from
 * -150-300 to -200-380.
 */
const snowed = 'M-150-312L-196-386M-66-246Q-106-326-98-392M84-300Q114-374 108-436M170-342L230-402';
const bare = at(
  x,
  y,
  line('M0 0Q-20-130 4-260', '#6b4a3c', 54) +
    line(twigs, '#6b4a3c', 20) +
    line(snowed, '#ffffff', 12),
);

/**
 * One sequence serves both calls of scattered. Spring's 26 spots take two numbers each, so autumn
 * starts after 52 draws, and another count in spring also moves the autumn leaves.
 */
const chance = dice(5);
/**
 * A draw of 0.5 for both gives x 0 and y 530. Colours take turns by index, so 60 spots in three
 * colours make 20 of each.
 */
const scattered = (colours: string[], count: number) =>
  times(count, (i) =>
    oval(
      Math.round(chance() * 900 - 450),
      Math.round(250 + chance() * 560),
      12,
      5,
      colours[i % colours.length],
      'opacity=".9"',
    ),
  );
/**
 * The wedge from the centre to the right edge looks like a slit because its colour is close to
 * summer's pond.
 */
const pad = (px: number, py: number) =>
  oval(px, py, 34, 9, '#3f9a5c') + shape(`M${px} ${py}l34-6v10z`, '#3fb0c4');

/**
 * The telephone on its stump is drawn without a receiver, since the level hides and drops that as
 * a node of its own.
 */
const stump = drawing(
  190,
  190,
  oval(95, 178, 84, 11, '#3a2418', 'opacity=".25"') +
    shape('M34 92Q40 140 20 176Q60 168 95 178T170 176Q150 140 156 92z', lit('#a9713f')) +
    oval(95, 92, 62, 17, '#e8c08a') +
    line('M62 92a33 8 0 1 0 66 0a33 8 0 1 0-66 0', '#b98a55', 4) +
    shape('M46 88Q50 50 76 46H114Q140 50 144 88z', lit('#e0392f')) +
    disc(95, 68, 16, '#fff3dc') +
    disc(95, 68, 6, '#e0392f') +
    box(58, 36, 14, 14, '#a8281f', 4) +
    box(118, 36, 14, 14, '#a8281f', 4),
);

/**
 * The lighter stroke is narrower and sits 2 higher, so more of the dark one shows below than
 * above, as shading.
 */
const receiver = drawing(
  130,
  56,
  line('M22 26Q65 2 108 26', '#a8281f', 22) +
    line('M22 24Q65 0 108 24', '#f0503f', 15) +
    box(6, 22, 34, 26, lit('#e0392f'), 10) +
    box(90, 22, 34, 26, lit('#e0392f'), 10),
);

/**
 * The endings dong, chun, xia and qiu must match the entries of seasons, from which the scene
 * builds its backdrop names.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-season-dong': park({
    sky: '#9db8d6 #d5e2ef #f4f2f0',
    above:
      cloud(-60, -330, 1.2, '#f2f6fb', '#cddaea') + cloud(300, -400, 1.5, '#f2f6fb', '#cddaea'),
    far: ['#dfe9f4 #c9d9ea', '#e9f0f8 #d5e2f0'],
    tree: bare,
    meadow: ['#ffffff #e6eff8 #c4d6ea', '#ffffff'],
    pond: '#cfe8f7 #a9d0ea',
    more:
      line('M180 196l60-8M300 206l70-10M220 212l40-2', '#ffffff', 5) +
      box(-88, 96, 216, 18, '#ffffff', 9) +
      box(-88, 156, 216, 14, '#ffffff', 7) +
      standing('snowman', -290, 500, 150),
  }),
  'backdrop-season-chun': park({
    sky: '#8fd0ee #d9eef6 #ffe6ee',
    above: sun(280, -360, '#ffe27a', 42) + cloud(90, -380, 1, '#fff', '#ffe0ea'),
    far: ['#cfe8cf #b4dab8', '#b9e0a8 #9fd08f'],
    tree: leafy('#ffa6c4'),
    meadow: ['#c0e67a #98d05a #6cb040', '#e9ffb8'],
    pond: '#8fdcf0 #5fbede',
    more:
      standing('duck', 330, 206, 62) +
      growth(250, '#5f9a3a', ['#fff', '#ff8fb0', '#ffd23f'], 6, 46) +
      scattered(['#ffc4d8', '#ffdce8'], 26) +
      standing('tulip', -320, 490, 100) +
      standing('tulip', -262, 506, 84),
  }),
  'backdrop-season-xia': park({
    sky: '#1f9cec #7fd4fa #d9f6fa',
    above: sun(250, -350, '#ffc81f', 66) + glow(250, -350, 420, '#fff3a0', 0.7),
    far: ['#8fd0a0 #6cb886', '#6cc06a #4fa850'],
    tree: leafy('#4fae3c'),
    meadow: ['#8ad04a #5cb034 #3a8a2c', '#c4f07a'],
    pond: '#3fb0d8 #2f90c4',
    more:
      pad(210, 190) +
      pad(320, 208) +
      pad(396, 190) +
      standing('lotus', 318, 206, 54) +
      growth(250, '#2f7a28', ['#ffd23f', '#ff7a4a'], 9, 36) +
      standing('watermelon', -290, 496, 120),
  }),
  'backdrop-season-qiu': later(
    park({
      sky: '#6fb4dc #cfe6ea #ffe9c4',
      above: glow(-40, -300, 420, '#fff0c0', 0.8) + cloud(280, -390, 0.8),
      far: ['#e0b070 #cf9250', '#e6a04a #d07f34'],
      tree: leafy('#ee7a2c'),
      meadow: ['#ecc860 #d8a544 #b07a30', '#fff0a8'],
      pond: '#7fc4d0 #5a9fb4',
      more:
        oval(230, 194, 16, 5, '#ee7a2c') +
        oval(330, 206, 18, 6, '#ffc93c') +
        scattered(['#ee7a2c', '#d9502c', '#ffc93c'], 60) +
        standing('mushroom', -306, 494, 96) +
        standing('chestnut', -232, 504, 60),
    }),
  ),
  'park-phone': stump,
  'park-receiver': receiver,
  'season-flake': drawing(28, 28, disc(14, 14, 10, '#ffffff', 'opacity=".9"')),
  'season-petal': drawing(30, 30, shape('M15 2Q28 12 15 28 2 12 15 2z', '#ffb0cc #ff8fb4')),
  'season-leaf': drawing(
    40,
    40,
    shape('M20 3Q36 16 20 36 4 16 20 3z', '#ffb03c #e0602c') + line('M20 12V38', '#a8481f', 2.5),
  ),
};
