// A forest after sunset, and sixteen animals that should be in bed.

import { leaves } from '../../../../art/pictures/places/foliage';
import { growth, hills } from '../../../../art/pictures/places/land';
import { place } from '../../../../art/pictures/places/place';
import { moon, sky, stars, streaks } from '../../../../art/pictures/places/sky';
import type { Drawing } from '../../../../art/pictures/svg';
import { written } from '../../../../art/pictures/things/parts';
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
  standing,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * Shared by the trunk and the arms, so that they look grown together. The arms are drawn twice, 30
 * wide in a darker colour and then 20 wide in this one, which leaves a rim of 5 on both sides.
 */
const bark = '#6b4a52';

/** A thick tree whose arms reach over the clearing; the point is the middle of its foot. */
const tree = (x: number, foot: number, arms: string): string =>
  at(
    x,
    foot,
    oval(10, 0, 130, 20, '#16303a', 'opacity=".4"') +
      line(arms, '#54394a', 30) +
      line(arms, bark, 20) +
      shape(
        'M-92 6Q-44-40-50-190-50-330-70-470H66Q44-330 50-190 46-40 96 6 0 24-92 6z',
        lit(bark),
      ) +
      line('M-20-30Q-26-120-16-210M22-60Q14-190 24-330M-26-300V-400', '#4a3140', 7),
  );

/**
 * Drawn around 0, so that it can be turned about its own middle wherever it is put.
 */
const leaf = shape('M0-10Q9-1 0 10-9-1 0-10z', '#8fc98a');

/**
 * Drawn for a width of 150 and then scaled as a whole, height included: 128 gives a factor of
 * about 0.85. The point is the middle of its foot. The remainder by 3 puts the six leaves on three
 * heights, and each is turned 50 degrees further than the last, so that they don't look like a
 * row.
 */
const clump = (x: number, y: number, width: number, colour = '#3f7f62'): string =>
  at(
    x,
    y,
    disc(-44, -34, 34, lit(colour)) +
      disc(44, -32, 33, lit(colour)) +
      disc(0, -40, 40, lit(colour)) +
      box(-74, -34, 148, 34, lit(colour), 17) +
      times(6, (i) => at(-55 + i * 22, -24 - (i % 3) * 15, leaf, 1, i * 50)),
    width / 150,
  );

/**
 * The fireflies share this one dice, and each takes two throws from it. Another throw in between
 * would move those that come after it.
 */
const chance = dice(11);
const fireflies = times(26, () => {
  // The first throw is for x, the second for y. Throws of 0.5 put a firefly at 0 and 150, the
  // middle of the area they are spread over.
  const [x, y] = [chance() * 920 - 460, chance() * 700 - 200];
  return glow(x, y, 22, '#f6ff9a', 0.9) + disc(x, y, 3.5, '#fffbd0');
});

/**
 * From back to front. The firs are 100 wide but only 84 apart, so their feet overlap by 16 and no
 * sky shows between them; their tips take turns at -150, -196 and -242. The arms of the two trees
 * count from each tree's own foot: 210 from -330 ends at -120, and -226 from 356 ends at 130,
 * which leaves the middle open. The pond is two ovals, the darker one 8 larger as its bank. The
 * fireflies come last, to shine in front of the trees.
 */
const clearing = place(
  sky('#2c2f6b #6b4c96 #e07a86 #ffc48a', 20),
  stars(4, -420, '#fff', 60),
  streaks('#ffb59a', 6, -420, -120),
  moon(60, -250, 50, '#fff0c4'),
  times(13, (i) =>
    shape(
      `M${-540 + i * 84} 40L${-490 + i * 84} ${-150 - (i % 3) * 46}L${-440 + i * 84} 40z`,
      i % 2 ? '#57497f #4a5a80' : '#645088 #4f6288',
    ),
  ),
  hills(40, 34, '#4f8a78 #3a6f6c #28505a', '#9ad0a0', 5),
  tree(-330, 130, 'M0-330Q110-300 210-306M-20-300L-130-360'),
  tree(356, 110, 'M0-290Q-120-250-226-282M20-250L150-200'),
  leaves(-360, -440, 250, 120, '#35695e', 3),
  leaves(370, -430, 250, 120, '#3b7163', 8),
  glow(60, 240, 330, '#ffd88a', 0.45),
  oval(290, 486, 200, 82, '#2a5560') + oval(290, 480, 192, 74, '#7a86c4 #4a78a8'),
  line('M180 462h60M320 446h70M230 510h90M380 500h40', '#d8d4ff', 5, 'opacity=".6"'),
  growth(110, '#6fb08a', ['#ffd0e0', '#fff2b0'], 9, 40),
  fireflies,
);

/** Who sleeps wears a mask over the eyes. */
const asleep = (face: string, blanket: string): Drawing =>
  thing(
    180,
    150,
    box(-86, -92, 16, 92, lit('#a8713f'), 6) + box(72, -58, 14, 58, lit('#a8713f'), 6),
    box(-78, -40, 156, 22, lit('#c98a4b'), 6),
    oval(-38, -62, 44, 20, '#fff8ea'),
    standing(face, -36, -42, 84),
    box(-74, -96, 76, 25, '#5b5fb8', 12) + line('M-58-84q8 7 16 0M-30-84q8 7 16 0', '#fff', 4),
    shape('M-20-38Q-14-82 26-80T78-38z', blanket) +
      line('M8-76Q4-56 8-40M40-78Q44-58 42-40', '#ffffff', 5, 'opacity=".6"'),
    standing('zzz', 44, -88, 56),
  );

/**
 * Of one size, to be strewn around the hedgehog: two nuts are drawn before it and so lie behind,
 * four come after it and lie in front.
 */
const nut = (x: number, y: number): string => standing('chestnut', x, y, 44);

/**
 * What hides an animal is drawn after it: the clump over the deer and the fox, the stems over the
 * panda, the blanket over the snake. The bat is mirrored first and moved afterwards, so a y
 * becomes -118 - y: its foot at 0 comes to -118 and it hangs from the top. The order in the
 * transform matters, for a move made before the mirroring would send it the other way.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-bedtime-forest': clearing,
  'pig-in-bed': asleep('pig-face', '#e86a7c #b8486a'),
  'bear-in-bed': asleep('bear', '#4fa8c4 #37789c'),
  'forest-sign': thing(
    210,
    150,
    box(-8, -70, 16, 70, lit('#8a5a3c'), 4),
    box(-100, -142, 200, 76, lit('#c98a4b'), 14) + box(-92, -134, 184, 60, '#ffe9b8', 10),
    written('森林幼儿园', 0, -104, 34, '#5b3a24'),
  ),
  'owl-at-home': thing(
    120,
    130,
    oval(0, -64, 56, 62, lit('#8a6266')) + oval(0, -62, 47, 53, '#2a1c30'),
    standing('owl', 0, -8, 96),
  ),
  'bat-upside-down': thing(
    130,
    110,
    `<g transform="translate(0 -118) scale(1 -1)">${standing('bat', 0, 0, 124)}</g>`,
  ),
  'deer-as-twigs': thing(
    172,
    170,
    at(
      0,
      -3,
      standing('deer', 0, -26, 140) +
        line(
          'M-44-30L-66-120M-60-94L-80-116M48-34L62-130M56-92L78-112M58-108L44-128',
          '#c8694a',
          7,
        ) +
        clump(0, 0, 150),
    ),
  ),
  'fox-in-bush': thing(130, 116, standing('fox', 0, -18, 94), clump(0, 0, 128, '#4a8a5c')),
  'panda-in-bamboo': thing(
    174,
    172,
    at(
      0,
      -2,
      standing('panda', 0, -10, 104) +
        times(3, (i) => {
          // The middles of the stems are -48, 0 and 48, so one of them passes right in front of
          // the panda. Each has joints at -40, -84 and -128, which are 14 wide and stand out by 1
          // on both sides of the 12 of the stem.
          const x = -48 + i * 48;
          return (
            box(x - 6, -166, 12, 166, lit('#7fb85a'), 5) +
            times(3, (k) => line(`M${x - 7} ${-40 - k * 44}h14`, '#4f7f3c', 4)) +
            shape(`M${x} -140q26-18 36 4-20 10-36-4zM${x} -96q-26-18-36 4 20 10 36-4z`, '#8fcc62')
          );
        }),
    ),
  ),
  'hedgehog-as-chestnut': thing(
    190,
    104,
    at(
      -2,
      -3,
      nut(-60, -16) +
        nut(62, -14) +
        standing('hedgehog', 0, -4, 98) +
        nut(-68, 2) +
        nut(-34, 4) +
        nut(44, 3) +
        nut(74, 2),
    ),
  ),
  'rabbit-with-toothbrush': thing(
    110,
    120,
    at(
      0,
      -7,
      standing('rabbit-face', -6, 0, 110) +
        at(34, -16, standing('toothbrush', 0, 6, 58), 1, -50) +
        times(5, (i) => disc(-16 + i * 9, -18 - (i % 2) * 7, 7, '#fff')),
    ),
  ),
  'frog-sings': thing(
    140,
    136,
    at(
      -6,
      -2,
      oval(0, -14, 66, 14, '#2f6a4a') +
        oval(0, -18, 64, 13, '#6fbf6a') +
        standing('frog', 0, -14, 88) +
        times(2, (i) =>
          at(
            40 + i * 20,
            -88 - i * 18,
            oval(0, 0, 7, 5, '#fff2b0') + line('M6-1V-24l9 5', '#fff2b0', 4),
          ),
        ),
      0.95,
    ),
  ),
  'turtle-as-rock': thing(
    170,
    100,
    at(
      2,
      -7,
      standing('rock', -58, 8, 62) + standing('turtle', 6, 4, 98) + standing('rock', 62, 6, 48),
      0.98,
    ),
  ),
  'snail-with-luggage': thing(
    150,
    110,
    standing('luggage', 52, 0, 54),
    standing('snail', -14, 0, 100),
  ),
  'caterpillar-with-shoes': thing(
    160,
    116,
    at(
      0,
      -7,
      standing('bug', 10, -2, 108) + times(3, (i) => standing('running-shoe', -50 + i * 46, 6, 46)),
    ),
  ),
  'snake-with-blanket': thing(
    140,
    110,
    standing('snake', 0, 0, 108),
    shape('M-6-40Q26-56 56-34L58-2Q26 4-4-4z', '#f4a6b8 #d97894') +
      line('M10-46L12-2M34-46L36 0M-4-22Q28-34 58-18', '#fff', 4, 'opacity=".7"'),
  ),
};
