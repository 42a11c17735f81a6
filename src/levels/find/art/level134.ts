// A village in the snow on the last evening of the year, and a beast that fears red.

import { growth, hills, mountain } from '../../../../art/pictures/places/land';
import { place } from '../../../../art/pictures/places/place';
import { sky, snow, stars } from '../../../../art/pictures/places/sky';
import type { Drawing } from '../../../../art/pictures/svg';
import {
  at,
  box,
  disc,
  glow,
  line,
  lit,
  oval,
  shape,
  standing,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * The point is the upper left corner of the pane, and the frame stands out 7 on every side, hence
 * 104 by 94 around 90 by 80. The bars are set for just this size, at 30 and 60 across and at 40
 * down.
 */
const lattice = (x: number, y: number): string =>
  box(x - 7, y - 7, 104, 94, '#5c4a48', 5) +
  box(x, y, 90, 80, '#ffe9a0 #ffc25e') +
  line(`M${x + 30} ${y}v80M${x + 60} ${y}v80M${x} ${y + 40}h90`, '#6b5652', 5);

/**
 * One string, painted in its order: wall, windows, door, roof, the snow on it and at last the
 * icicles, which must lie over the edge of the snow. The door and its frame both end at 30, where
 * the wall ends. The icicles are 66 apart, and the remainder by 3 makes them 22, 32 and 42 long,
 * twice over.
 */
const house =
  box(-520, -210, 400, 240, '#b8a9a4 #94858c') +
  lattice(-475, -130) +
  lattice(-220, -130) +
  box(-358, -150, 110, 180, '#4b3d44', 4) +
  box(-350, -142, 94, 172, lit('#7b6258')) +
  disc(-274, -56, 5, '#ffcf5c') +
  shape('M-540-200L-500-306H-150L-84-200z', '#5d6a8c') +
  shape(
    'M-540-206L-504-322Q-330-340-146-322L-78-206Q-96-186-118-200-150-180-186-200-230-178-270-200-320-180-360-200-410-180-450-200-500-184-540-206z',
    '#ffffff #dce8fa',
  ) +
  times(6, (i) => shape(`M${-480 + i * 66}-194l7 ${22 + (i % 3) * 10} 7-22z`, '#cfe6fa'));

/**
 * From the far to the near, as each layer covers those before it. The trunk starts at 130 and the
 * nearer hills come after it, so its foot stands in the snow instead of on top. The white strokes
 * on the branches follow the dark ones and are narrower, 8 against 22. The falling snow is last,
 * in front of everything.
 */
const village = place(
  sky('#14215a #3a55a0 #7f9ed8 #d3def4', 0),
  stars(8, -350, '#fff', 60),
  mountain(-180, 30, 620, 300, '#8fa8d8', '#7088c0', '#f4f8ff') +
    mountain(300, 30, 720, 380, '#9ab2de', '#7690c6', '#ffffff'),
  hills(20, 40, '#e4eefc #c4d6f0', '#ffffff', 3),
  glow(-300, 0, 300, '#ffd98a', 0.45),
  house,
  line('M14 130Q30-20 10-190M16-40L-60-130M18-80L90-170M12-130L-30-220', '#4a4460', 22) +
    line('M-62-140Q-40-126 16-52M92-180Q70-150 22-92', '#f4f8ff', 8),
  hills(110, 30, '#f4f9ff #d4e2f6 #b4c8e8', '#ffffff', 7, 2),
  line('M-470 250Q-200 200 40 260T480 240', '#a9c0e4', 10, 'opacity=".5"'),
  growth(160, '#8fa6cc', [], 5, 24),
  snow(-500, -880, 1000, 1740, 4),
);

/**
 * A heap with its flat side on 0 and its middle at x 0. Only the places across are shares of the
 * width; the heights are fixed, so a drift of 70 is as high as one of 376, but steeper. It belongs
 * at the end of a thing, where it buries the feet of what was drawn before.
 */
const drift = (width: number): string =>
  shape(
    `M${-width / 2} 0Q${-width * 0.36}-44 ${-width * 0.1}-34 ${width * 0.16}-56 ${width * 0.3}-26 ${width * 0.44}-22 ${width / 2} 0z`,
    '#ffffff #d8e6f8',
  );

/**
 * The two colours of the beast's mane, taken in turn. Its eleven spikes turn about one point from
 * -150 to 150 degrees in steps of 30, which leaves a gap below, and both ends get the first
 * colour.
 */
const icicles = ['#6f8fd8', '#5a7ac8'];

/**
 * The shapes are laid out around x 0 with their feet at y 0, so what is higher has a smaller y.
 * They have to keep within the width and height that come first: the washing runs from -166 to 166
 * and up to -146, in 340 by 150. Whoever moves a shape outwards must enlarge these two as well.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-snow-village': village,
  'new-year-beast': thing(
    330,
    330,
    at(
      -10,
      -10,
      oval(0, -8, 140, 14, '#5a74ac', 'opacity=".35"') +
        line('M104-70Q168-80 150-150 140-180 158-200', '#5470c0', 30) +
        times(11, (i) =>
          at(0, -130, shape('M-26-92L0-150 26-92z', icicles[i % 2]), 1, -150 + i * 30),
        ) +
        oval(0, -104, 122, 104, lit('#6f8fe0')) +
        oval(0, -62, 78, 56, '#cfe0ff') +
        oval(-66, -10, 36, 18, lit('#5a78cc')) +
        oval(66, -10, 36, 18, lit('#5a78cc')) +
        shape(
          'M-58-196Q-76-262-30-284-44-236-22-204zM58-196Q76-262 30-284 44-236 22-204z',
          '#ffe2a0',
        ) +
        times(2, (i) => {
          // The pupil sits at 0.8 of the way, 35.2 instead of 44, so both eyes look inwards. It is
          // still well inside the white, which is 30 wide to each side.
          const x = i ? 44 : -44;
          return oval(x, -146, 30, 34, '#fff') + disc(x * 0.8, -140, 12, '#22305c');
        }) +
        line('M-78-190L-22-176M78-190L22-176', '#2f4488', 11) +
        oval(0, -112, 20, 13, '#2f4488') +
        shape('M-70-92Q0-58 70-92 58-34 0-32T-70-92z', '#27305e') +
        shape(
          'M-56-86l10 24 12-17zM56-86l-10 24-12-17zM-20-76l8 16 9-14zM20-76l-8 16-9-14z',
          '#fff',
        ),
    ),
  ),
  'lantern-in-snow': thing(
    150,
    126,
    at(0, 0, standing('red-paper-lantern', 0, -2, 112), 1, 22),
    drift(146),
  ),
  'envelope-in-boots': thing(
    130,
    120,
    at(14, -40, standing('red-envelope', 0, 0, 66), 1, 14),
    times(2, (i) =>
      at(
        -26 + i * 46,
        0,
        shape('M-22-70H16V-26Q40-24 38 0H-22z', lit('#5a6484')) +
          box(-25, -76, 44, 14, '#e8eefa', 6) +
          box(-22, -6, 60, 8, '#39405a', 3),
      ),
    ),
  ),
  'snowman-with-pepper': thing(
    170,
    190,
    standing('snowman-without-snow', 0, 0, 186),
    at(20, -112, standing('hot-pepper', 0, 22, 44), 1, 225),
  ),
  'winter-washing': thing(
    340,
    150,
    box(-166, -146, 10, 146, lit('#7a6a70'), 4) + box(156, -146, 10, 146, lit('#7a6a70'), 4),
    line('M-162-138Q0-112 162-138', '#5a5470', 4),
    shape('M-140-128l24-4 24 6 14 20-14 8v36h-48v-36l-12-8z', lit('#6f9ad8')),
    shape('M84-124l50-6 6 78h-22l-4-50-10 52h-22z', lit('#e8c46a')),
  ),
  'red-briefs': thing(
    90,
    70,
    shape('M-42-66Q0-58 42-66L44-40Q20-34 14-4H-14Q-20-34-44-40z', lit('#e8332c')),
    line('M-42-60Q0-52 42-60', '#ffd05c', 7),
    line('M-30-68v10M30-66v10', '#fff', 6),
  ),
  'nest-with-scarf': thing(
    130,
    110,
    at(
      -2,
      -20,
      standing('bird', 0, -34, 70) +
        shape('M-56-34Q0-56 56-34L50-14Q0-30-50-14z', lit('#e8402f')) +
        shape('M34-26l18 44 16-6-14-44z', '#d0342a') +
        line('M-30-38v14M-6-44v14M18-42v14', '#ffb09a', 5) +
        shape('M-60-22Q0 0 60-22 48 4 0 4T-60-22z', lit('#8a6a58')) +
        line('M-50-12L-10 0M-30-14L20-2M10-10L48-12', '#5f4640', 4),
      0.95,
    ),
  ),
  'haws-in-fence': thing(
    80,
    150,
    line('M0 0V-146', '#d9b078', 6),
    times(
      5,
      (i) => disc(0, -44 - i * 22, 15, lit('#e0281f')) + disc(-5, -50 - i * 22, 4, '#ffd0c0'),
    ),
    drift(70),
  ),
  'snowy-fence': thing(
    380,
    120,
    box(-186, -78, 372, 12, '#8a7a84') + box(-186, -42, 372, 12, '#7a6a76'),
    times(
      6,
      (i) =>
        box(-180 + i * 68, -104, 18, 104, lit('#94848c'), 6) +
        oval(-171 + i * 68, -104, 15, 8, '#fff'),
    ),
    drift(376),
  ),
};
