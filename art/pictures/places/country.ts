// Out in the country: forest, mountains, river, sea, and further up. The ground begins close to the player.
import { shade } from '../svg';
import {
  at,
  box,
  dice,
  disc,
  faint,
  glow,
  line,
  lit,
  oval,
  shape,
  standing,
  type Table,
  times,
} from '../things/shapes';
import { growth, hills, mountain } from './land';
import { place, put } from './place';
import { cloud, sky, stars, sun } from './sky';

/** A row of bamboo stems from top to bottom, with leaves at their joints. */
function stems(foot: number, places: number[], width: number, colour: string, seed = 1): string {
  // The whole row shares one run of chance: each stem takes a number for its end, then one for
  // each joint. Another stem, width or foot can therefore move the leaves of all stems that
  // follow.
  const chance = dice(seed);
  return times(places.length, (i) => {
    const x = places[i];
    // Stems end up to 24 below foot, so that their lower ends form no straight line.
    const end = foot + Math.round(chance() * 24);
    // Joints are five widths apart, so thick stems in front have fewer of them: 110 apart at width
    // 22, but 270 at width 54.
    const step = width * 5;
    // Counting with 880 instead of 900 keeps the highest joint at least 20 below the top of the
    // stem. With end = 150 and width = 22, 1030 / 110 gives 9 joints, the last at -840.
    return (
      box(x - width / 2, -900, width, 900 + end, lit(colour), width / 3) +
      times(Math.floor((880 + end) / step), (joint) => {
        // Counted upwards from the lower end, beginning one step above it, so no joint sits on the
        // ground.
        const y = end - (joint + 1) * step;
        const side = joint % 2 ? 1 : -1;
        // Drawn from its own zero point, the joint, and moved there by at. The tip lies 4.4 widths
        // out and 0.7 of a width down, so the leaf droops; side mirrors it.
        const leaf = `M0 0Q${side * width * 2} ${-width} ${side * width * 4.4} ${width * 0.7}Q${side * width * 2} ${width * 0.9} 0 0z`;
        // The ring is 0.12 of the width wider than the stem on either side. Roughly two joints in
        // five get a leaf.
        return (
          box(x - width * 0.62, y, width * 1.24, width * 0.3, shade(colour, 0.3), 3) +
          (chance() < 0.4 ? at(x, y, shape(leaf, shade(colour, 0.12))) : '')
        );
      })
    );
  });
}

/** Places from edge to edge, none quite where one expects it. */
function scattered(count: number, seed: number): number[] {
  const chance = dice(seed);
  // The 980 units are split into equal slots and each place stays between 0.2 and 0.8 of its own.
  // The list is therefore in rising order, and neighbours keep at least 0.4 of a slot between
  // them: with 9 places about 43 units, enough for stems 22 wide.
  return Array.from({ length: count }, (_, i) =>
    Math.round(-490 + ((i + 0.2 + chance() * 0.6) * 980) / count),
  );
}

/**
 * The hollow is smaller than the rim and set a little lower, which leaves the far rim broad and
 * the near one thin: at width 280 about 22 against 6. The light line runs along the near edge.
 */
const crater = (x: number, y: number, width: number): string =>
  oval(x, y, width / 2, width * 0.17, '#8a8da6') +
  oval(x, y + width * 0.03, width * 0.44, width * 0.12, '#6d7190') +
  line(
    `M${x - width * 0.46} ${y + width * 0.07}Q${x} ${y + width * 0.26} ${x + width * 0.46} ${y + width * 0.07}`,
    '#dfe1ee',
    5,
  );

/**
 * Each scene hands its layers to place from back to front, so their order decides what hides what:
 * the two thick bamboo stems come last to stand before everything. On the road, nearness is made
 * by growing steps: the white marks begin at 70, 136, 254, 424 and 646. The furrows leave a gap
 * that widens faster than the road; at the last one, y = 458, the gap reaches 414 to each side and
 * the road about 288.
 */
export const country: Table = {
  'backdrop-bamboo-forest': () =>
    place(
      box(-500, -900, 1000, 1100, '#4f9a5a #a9d98a #e9f7c0'),
      glow(60, -200, 520, '#fdffd9', 0.85),
      faint(0.5, stems(130, scattered(16, 5), 12, '#8fc47a', 5)) +
        stems(150, scattered(9, 8), 22, '#5fa856', 8),
      hills(170, 30, '#b4d96a #7cb04a #4a8238', '#e6f7a0', 4, 2),
      faint(
        0.35,
        times(4, (i) => shape(`M${-330 + i * 170}-900h70l190 1240h-170z`, '#ffffe0 #ffffe000')),
      ),
      growth(190, '#3f7a34', [], 6, 40),
      stems(600, [-352, 372], 54, '#3f8a48', 6),
    ),
  'backdrop-country-road': () =>
    place(
      sky('#1f94e8 #7fd0f8 #e6f8fa', 40),
      sun(-40, -420, '#ffe14a', 52),
      cloud(-280, -300, 1.4) + cloud(250, -270, 1.1) + cloud(420, -450, 1.2),
      hills(20, 70, '#a9d9a0 #8cc48a', '', 6),
      hills(60, 20, '#ffd95a #f2b633 #d9962a', '#fff0a0', 2, 3),
      times(7, (i) =>
        line(
          `M${-520 + i * 14} ${110 + i * 58}H${-150 - i * 44}M${150 + i * 44} ${110 + i * 58}H${520 - i * 14}`,
          '#e0a02a',
          9 + i * 2,
          'opacity=".6"',
        ),
      ),
      shape('M-110 50H110L480 900H-480z', '#c9ccd0 #9aa0a8') +
        line('M-110 50L-480 900M110 50L480 900', '#fff6dc', 12) +
        times(5, (i) =>
          shape(
            `M${-5 - i * 2} ${70 + i * i * 26 + i * 40}h${10 + i * 4}l${2 + i} ${26 + i * 14}h${-14 - i * 6}z`,
            '#fff',
          ),
        ),
      [
        [190, 90, 0.5],
        [260, 170, 0.8],
        [356, 280, 1.15],
      ]
        .map(([x, y, scale]) =>
          at(
            x,
            y,
            box(-7, -330, 14, 330, lit('#8a5a3c')) + box(-58, -306, 116, 12, lit('#8a5a3c'), 4),
            scale,
          ),
        )
        .join(''),
      put('haystack', -310, 190, 0.9),
      [-345, 350].map((x, i) => standing('sunflower', x, 640 - i * 20, 210)).join(''),
    ),
  'backdrop-moon': () =>
    place(
      box(-500, -900, 1000, 1800, '#05061c #14163e #2c2f66'),
      stars(23, 60, '#fff', 170),
      glow(190, -300, 330, '#6fc4ff', 0.7),
      disc(190, -300, 112, '#5fc0f2 #2f7fd0 #1f4f9a') +
        shape(
          'M110-350Q150-400 200-392 240-360 206-332 190-290 150-300 104-306 110-350zM220-270Q270-290 284-250 270-212 226-220 196-240 220-270zM140-244q40-8 44 20-20 30-40 6z',
          '#7fce7a',
        ) +
        line('M96-320Q150-290 236-318M130-216Q200-240 270-204', '#fff', 11, 'opacity=".75"'),
      mountain(-360, 140, 420, 190, '#a3a6c0', '#7a7e9c') +
        mountain(380, 140, 380, 140, '#a3a6c0', '#7a7e9c'),
      hills(150, 36, '#d0d2e2 #a9acc6 #7f83a4', '#f4f5ff', 3, 2),
      crater(-270, 230, 170) +
        crater(230, 290, 230) +
        crater(-130, 470, 280) +
        crater(370, 520, 190),
    ),
};
