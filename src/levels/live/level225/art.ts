// A park from above, and worries with bad manners.
import { icon } from '../../../../art/pictures/icons';
import { type Drawing, drawing, inside } from '../../../../art/pictures/svg';
import {
  at,
  box,
  dice,
  disc,
  glow,
  line,
  oval,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';
import { drawings as me, sign } from '../me';
import { area, worries } from './flight';

/**
 * Matched to worries by position: the last, 圆, gets the last ink. A longer list there needs more
 * inks here.
 */
const inks = [
  '#6b5bb8',
  '#8a4f9e',
  '#4f6fa8',
  '#a85a6a',
  '#5f7f4a',
  '#b0783a',
  '#7a6250',
  '#4a8790',
];

/**
 * A side of 1 is for the left eye, -1 for the right, so the pupils look inwards and the brows
 * slope down to the middle. The left brow runs from -34, -54 to -6, -42.
 */
const eye = (x: number, side: number): string =>
  disc(x, -34, 13, '#ffffff') +
  disc(x + side * 3, -31, 6, '#2b1c2e') +
  line(`M${x - side * 15}-54L${x + side * 13}-42`, '#2b1c2e', 7);

/** A ball of storm with a character on it. */
const worry = (character: string, ink: string): Drawing =>
  drawing(
    160,
    160,
    shape(
      `M${Array.from({ length: 24 }, (_, i) => {
        const [turn, far] = [(i * Math.PI) / 12, i % 2 ? 66 : 77];
        return `${(far * Math.cos(turn)).toFixed(1)} ${(far * Math.sin(turn)).toFixed(1)}`;
      }).join('L')}z`,
      ink,
      'stroke="#2b1c2e" stroke-width="4" stroke-linejoin="round"',
    ) +
      glow(-20, -26, 56, '#ffffff', 0.35) +
      eye(-19, 1) +
      eye(19, -1) +
      sign(character, '#fffaf0', 0, 24, 76, 44),
    -80,
    -80,
  );

/** Blows to the left of a ball that flies to the right. */
const wind = drawing(
  150,
  110,
  [-34, 0, 34]
    .map((y, i) => line(`M${i === 1 ? -70 : -50} ${y}H40`, '#ffffff', 9, 'opacity=".7"'))
    .join(''),
  -75,
  -55,
);

/**
 * The play area is 900 wide, which leaves 300 on each side for trees and the ends of the paths.
 */
const width = 1500;
/** Higher than the play area by so much that nobody has to run behind title and clock. */
const height = 2300;
/**
 * One generator serves all flowers, each drawing x, y and colour in turn. An extra draw in between
 * would shift everything after it.
 */
const random = dice(7);
/**
 * Spread evenly around zero: with a room of 1500, a draw of 0 gives -750 and one of 0.5 gives 0.
 */
const somewhere = (room: number) => (random() - 0.5) * room;

/**
 * Shadow, rail and posts are drawn in this order, so that the posts stand in front.
 */
const fence = (x1: number, y1: number, x2: number, y2: number): string => {
  // Counts the gaps, not the posts. The upper fence is 932 long, which makes 18.64, rounded to 19
  // gaps and so 20 posts about 49 apart. A fence has to be at least 25 long, or there would be no
  // gap to divide by.
  const posts = Math.round(Math.hypot(x2 - x1, y2 - y1) / 50);
  return (
    line(`M${x1} ${y1 + 8}L${x2} ${y2 + 8}`, '#4f7a34', 20, 'opacity=".4"') +
    line(`M${x1} ${y1}L${x2} ${y2}`, '#fffaf0', 12) +
    times(posts + 1, (i) => {
      // The share i / posts runs from 0 to 1, so both ends get a post and fences that meet share a
      // corner.
      const [x, y] = [x1 + ((x2 - x1) * i) / posts, y1 + ((y2 - y1) * i) / posts];
      return box(x - 8, y - 20, 16, 34, '#ffffff #e2d8c4', 6);
    })
  );
};

/**
 * Light and shade are see-through white and dark green, so they suit any colour of leaves. The
 * shadow on the ground lies inside the same group and grows with the tree.
 */
const tree = (x: number, y: number, size: number, leaves: string): string =>
  at(
    x,
    y,
    oval(14, 22, 92, 84, '#3f6a2c', 'opacity=".35"') +
      disc(0, 0, 84, leaves) +
      disc(-30, -26, 44, '#ffffff', 'opacity=".16"') +
      disc(30, 24, 36, '#2f5a24', 'opacity=".12"'),
    size,
  );

/**
 * The yellow middle comes last and covers the inner ends of the petals.
 */
const flower = (x: number, y: number, colour: string): string =>
  times(5, (i) => {
    // A fifth of a full turn, 72 degrees, for each petal.
    const turn = (i * Math.PI) / 2.5;
    return disc(x + 9 * Math.cos(turn), y + 9 * Math.sin(turn), 7, colour);
  }) + disc(x, y, 5, '#ffe27a');

/**
 * Takes the middle of the thing, while inside is given its upper left corner. Icons count as 128
 * across, so a duck of 60 is drawn at about 0.47, with its shadow 26 below the middle.
 */
const thing = (name: string, x: number, y: number, size: number): string =>
  oval(x + 4, y + size * 0.44, size * 0.46, size * 0.12, '#3f6a2c', 'opacity=".35"') +
  inside(icon(name), x - size / 2, y - size / 2, size / 128);

/**
 * The fence stands 16 outside the play area, at 466 and 641, and follows when the area changes.
 */
const [right, bottom] = [area.width / 2 + 16, area.height / 2 + 16];
/**
 * The park draws an index below 4, so that number has to change with the length of this list.
 */
const petals = ['#ffffff', '#ffb3c8', '#ffd45c', '#c9a5f2'];

/**
 * Painted from the ground up: grass and stripes, flowers, paths over the flowers, then pond, fence
 * and trees. The path is drawn twice, 140 and then 124 wide, which leaves a darker rim of 8 on
 * each side. The inner trees stand at 570 with leaves about 92 wide from the middle, so they end
 * at 478, just outside the fence at 466.
 */
const park = (): Drawing => ({
  ...drawing(
    width,
    height,
    box(-width / 2, -height / 2, width, height, '#a9d86a #86c255') +
      times(15, (i) =>
        box(-width / 2, -height / 2 + i * 160, width, 80, '#ffffff', 0, 'opacity=".09"'),
      ) +
      times(56, () =>
        flower(somewhere(width), somewhere(height), petals[Math.floor(random() * 4)]),
      ) +
      ['#e3cd92', '#f6e3b4']
        .map((colour, i) =>
          line(
            'M60-1160Q20-1080-60-960C-300-600 160-330 0 20S-260 560 80 960Q140 1060 130 1160M-760-60C-400-160-260 60 0 20S420 60 760 160',
            colour,
            140 - i * 16,
          ),
        )
        .join('') +
      disc(0, 20, 190, '#fbedc6 #f0d9a2') +
      disc(0, 20, 130, 'none', 'stroke="#e2c486" stroke-width="8" stroke-dasharray="34 20"') +
      oval(270, -330, 130, 96, '#f6e3b4') +
      oval(270, -334, 114, 80, '#8fdcf2 #56b4dc') +
      line('M210-350q20-12 40 0t40 0M260-310q16-10 32 0t32 0', '#ffffff', 6, 'opacity=".7"') +
      at(
        -280,
        390,
        box(-90, -70, 180, 140, '#ff8f7a', 10) +
          times(4, (i) => box(-90 + i * 48, -70, 24, 140, '#ffffff', 0, 'opacity=".45"')),
        1,
        12,
      ) +
      fence(-right, -bottom, right, -bottom) +
      fence(-right, -bottom, -right, bottom) +
      fence(right, -bottom, right, bottom) +
      fence(-right, bottom, right, bottom) +
      [-1070, -800, -560, -310, -60, 190, 440, 690, 880, 1090]
        .map(
          (y, i) =>
            tree(-620 + (i % 2) * 50, y, 1.1, i % 3 ? '#5fae4a' : '#f2a0b8') +
            tree(620 - (i % 2) * 50, y + 70, 1.1, i % 3 === 1 ? '#f2a0b8' : '#4f9f4a'),
        )
        .join('') +
      [-400, -160, 90, 330]
        .map(
          (x, i) =>
            tree(x - 50, -1010, 1.05, i % 2 ? '#5fae4a' : '#6fbe52') +
            tree(x, -800, 0.95, i % 2 ? '#6fbe52' : '#f7b6c6') +
            tree(x + 60, 800, 0.95, i % 2 ? '#f7b6c6' : '#5fae4a') +
            tree(x, 1010, 1.05, i % 2 ? '#6fbe52' : '#4f9f4a'),
        )
        .join('') +
      thing('duck', 250, -350, 60) +
      thing('basket', -310, 370, 70) +
      thing('watermelon', -236, 404, 56),
    -width / 2,
    -height / 2,
  ),
  pixels: 1,
});

/**
 * The number after worry is the tag that dress looks up. The own pictures come after those of me,
 * so on equal names the ones here win. Ring, knob and wind have zero in their middle or close to
 * it, which lets the knob sit centred in the ring at 0, 0 and the wind turn about its worry.
 */
export const drawings: Record<string, Drawing> = {
  ...me,
  park: park(),
  'worry-wind': wind,
  'stick-ring': drawing(
    220,
    220,
    disc(0, 0, 104, '#ffffff', 'opacity=".28"') +
      disc(0, 0, 104, 'none', 'stroke="#ffffff" stroke-width="7" opacity=".8"'),
    -110,
    -110,
  ),
  'stick-knob': drawing(
    100,
    104,
    disc(0, 5, 46, '#c2560f') +
      disc(0, 0, 46, '#ffb84d #ff8a2b', 'stroke="#ffffff" stroke-width="4"') +
      oval(-12, -18, 18, 11, '#ffffff', 'opacity=".45"'),
    -50,
    -50,
  ),
  ...Object.fromEntries(worries.map((one, i) => [`worry-${i}`, worry(one, inks[i])])),
};
