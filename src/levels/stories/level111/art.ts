// A yellow temple wall under ginkgo trees, a river in front of it, and a wooden fish that opens.
import { gardenWall, templeHall } from '../../../../art/pictures/places/buildings';
import { hills, slabs } from '../../../../art/pictures/places/land';
import { crown, falling, water } from '../../../../art/pictures/places/nature';
import { place } from '../../../../art/pictures/places/place';
import { sky, sun } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { gold, written } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
  disc,
  line,
  lit,
  oval,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * Only the falling leaves read this list. The crowns and the drifting leaves write the same
 * yellows out themselves, so a new shade has to be set there too.
 */
const ginkgo = ['#ffc93c', '#f7b12c', '#ffdf7a'];
/**
 * The hall is shrunk to 0.34 and handed to gardenWall as a finished piece of drawing.
 */
const inYard = at(6, 92, templeHall(0, 0, '#5a6a78', '#b5482f', '#fff0b8 #ffd27a'), 0.34);

/**
 * Listed from far to near, from the sky to the water and the leaves in front of it; in SVG what
 * comes later covers what came before.
 */
const riverTemple = place(
  sky('#8fd0dc #d9efdc #fff3d2', -60),
  sun(-250, -420, '#ffe58a', 44),
  hills(-130, 120, '#a9d0b8 #8fbfa0', '', 4),
  crown(-252, 20, 450, '#ffc93c', '#7a5240', 3) + crown(262, 20, 430, '#f7b12c', '#7a5240', 8),
  gardenWall(-130, 70, 140, 106, inYard, '#f6c04c #e5a33a', '#5d6874'),
  slabs(70, '#e8d5ae #cfb98c', '#a58e66', '#fff4d6'),
  box(-500, 306, 1000, 40, '#b9a88c #8f7f68') + box(-500, 300, 1000, 14, '#efe3c8', 4),
  water(344, 900, '#5cc4c0 #2f9aac #217a94', '#e2fff6', 5),
  falling(ginkgo, 34, 7),
);

const wood = '#b5552e';
const carved = '#ffdf96';

/**
 * The dark shape comes first and is a little larger, so it shows as a rim around the lit one. The
 * five ribs start at x 40, 85, 130, 175 and 220 and are 44 wide, so the last ends at 264, inside
 * the 300 of the lid.
 */
const lid = drawing(
  300,
  170,
  shape('M10 146Q6 8 150 8T290 146Q150 184 10 146z', '#7c3218') +
    shape('M12 138Q8 8 150 8T288 138Q150 176 12 138z', lit(wood, 0.9)) +
    line('M40 104Q52 30 130 22', '#f2a878', 12, 'opacity=".75"') +
    times(5, (i) => line(`M${40 + i * 45} 150q22 14 44 2`, '#8a3a1e', 6)) +
    written('木', 150, 84, 122, carved),
);

/**
 * As wide as the lid and the hollow, 300, so the three meet at their edges when stacked at one
 * scale. The gold discs at 36 and 264 mirror each other about the middle, 150.
 */
const body = drawing(
  300,
  176,
  shape('M10 30Q-10 170 150 170T290 30Q150 68 10 30z', '#6e2a14') +
    shape('M10 30Q-6 160 150 160T290 30Q150 68 10 30z', lit('#a84a26', 0.9)) +
    disc(36, 92, 11, gold) +
    disc(264, 92, 11, gold),
);

/** What the lid hides. */
const hollow = drawing(
  300,
  60,
  oval(150, 30, 141, 28, '#8f3d1f') + oval(150, 32, 126, 21, '#34110a'),
);

const cushion = drawing(
  360,
  78,
  shape('M20 20H340Q360 44 342 72H18Q0 44 20 20z', '#a8281f') +
    shape('M20 14H340Q356 38 342 62H18Q4 38 20 14z', lit('#dd4a3a', 0.7)) +
    line('M30 24H330', '#ff9a7a', 5) +
    line('M20 62H340', gold, 6) +
    disc(20, 64, 9, gold) +
    disc(340, 64, 9, gold),
);

/**
 * Each form is drawn twice, dark and then lighter and slimmer. The light disc also sits 2 to the
 * left and 3 higher, which leaves the dark edge widest at the lower right.
 */
const mallet = drawing(
  170,
  110,
  line('M34 78L158 14', '#6b3f22', 13) +
    line('M36 74L156 12', '#a8703f', 6) +
    disc(34, 78, 27, '#7c3a1e') +
    disc(32, 75, 25, lit('#c96a3c')),
);

/**
 * Centred on x 100, the middle of the 200 wide drift drawings: a width of 170 runs from 15 to 185.
 */
const ripple = (y: number, width: number) =>
  line(`M${100 - width / 2} ${y}h${width}`, '#e2fff6', 5, 'opacity=".8"');
/**
 * The outline is drawn around its own origin, so the turn spins the leaf in place before x and y
 * set it down.
 */
const leaf = (x: number, y: number, turn: number, colour: string) =>
  at(
    x,
    y,
    shape('M0 14Q-4 4-18-4-16-18-2-15 0-10 2-15 16-18 18-4 4 4 0 14zM-1 12h3v12h-3z', colour),
    0.9,
    turn,
  );
/**
 * Five petals share one root and turn by -64, -32, 0, 32 and 64 degrees, with the deeper pink on
 * the second and fourth.
 */
const lotus = times(5, (i) =>
  at(100, 58, shape('M0 0Q-16-20 0-46 16-20 0 0z', i % 2 ? '#ff9fc0' : '#ffc4d8'), 1, i * 32 - 64),
);

/**
 * The nails go to the corners by index: odd ones right, the first two at the top. The words come
 * last so that the panel cannot cover them.
 */
const board = (paint: string, rim: string, words: string) =>
  drawing(
    440,
    150,
    box(0, 4, 440, 146, '#4a1a12', 20) +
      box(0, 0, 440, 142, lit(rim), 20) +
      box(13, 13, 414, 116, paint, 12) +
      times(4, (i) => disc(i % 2 ? 418 : 22, i < 2 ? 22 : 120, 6, '#fff3c4')) +
      words,
  );

/**
 * The keys are picture names. Both merit boards set their words with the same numbers and differ
 * in colour alone, so swapping one for the other does not shift the text.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-river-temple': riverTemple,
  'muyu-lid': lid,
  'muyu-body': body,
  'muyu-hollow': hollow,
  'muyu-cushion': cushion,
  'muyu-mallet': mallet,
  'merit-board': board('#8f2a1c #6e1c14', gold, written('功德', 122, 71, 84, '#ffdf8a')),
  'merit-board-full': board('#ffe58a #ffc23c', '#fff0b0', written('功德', 122, 71, 84, '#b5301c')),
  'drift-lotus': drawing(
    200,
    90,
    ripple(80, 150) + oval(100, 64, 66, 15, '#3f9a5c') + oval(94, 61, 56, 10, '#6cc27a') + lotus,
  ),
  'drift-leaves': drawing(
    200,
    90,
    ripple(56, 90) +
      ripple(78, 170) +
      leaf(50, 50, 30, '#ffc93c') +
      leaf(98, 66, -50, '#f7b12c') +
      leaf(150, 48, 100, '#ffdf7a'),
  ),
  'drift-waves': drawing(200, 90, ripple(30, 70) + ripple(52, 170) + ripple(76, 110)),
};
