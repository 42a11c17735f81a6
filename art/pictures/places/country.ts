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
import { growth, hills, mountain, pillar } from './land';
import { bank, water, willow } from './nature';
import { place, put } from './place';
import { floorBoards } from './room';
import { cloud, mist, sky, snow, stars, streaks, sun } from './sky';

/** A row of bamboo stems from top to bottom, with leaves at their joints. */
function stems(foot: number, places: number[], width: number, colour: string, seed = 1): string {
  const chance = dice(seed);
  return times(places.length, (i) => {
    const x = places[i];
    const end = foot + Math.round(chance() * 24);
    const step = width * 5;
    return (
      box(x - width / 2, -900, width, 900 + end, lit(colour), width / 3) +
      times(Math.floor((880 + end) / step), (joint) => {
        const y = end - (joint + 1) * step;
        const side = joint % 2 ? 1 : -1;
        const leaf = `M0 0Q${side * width * 2} ${-width} ${side * width * 4.4} ${width * 0.7}Q${side * width * 2} ${width * 0.9} 0 0z`;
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
  return Array.from({ length: count }, (_, i) =>
    Math.round(-490 + ((i + 0.2 + chance() * 0.6) * 980) / count),
  );
}

/** A steep wall of rock beside the way; `side` is -1 on the left. */
const cliff = (side: -1 | 1, paint: string, light: string): string =>
  `<g transform="scale(${side} 1)">${
    shape('M500-560L430-520 372-380 330-340 296-180 240-120 214 40 170 150H500z', paint) +
    shape(
      'M430-520L372-380 330-340 380-330 420-420zM296-180L240-120 214 40 262-30 300-110z',
      light,
    ) +
    line('M470-300L400-180 380-20M420-240L360-90', '#5f7590', 6, 'opacity=".4"')
  }</g>`;

const crater = (x: number, y: number, width: number): string =>
  oval(x, y, width / 2, width * 0.17, '#8a8da6') +
  oval(x, y + width * 0.03, width * 0.44, width * 0.12, '#6d7190') +
  line(
    `M${x - width * 0.46} ${y + width * 0.07}Q${x} ${y + width * 0.26} ${x + width * 0.46} ${y + width * 0.07}`,
    '#dfe1ee',
    5,
  );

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
  'backdrop-mountain-pass': () =>
    place(
      sky('#3f9ae0 #a4d8f6 #eaf7fd', 120),
      mountain(-150, 130, 620, 420, '#cfe0ef', '#9ab6d4', '#ffffff') +
        mountain(220, 130, 560, 330, '#c4d8ea', '#8fadcd', '#ffffff'),
      cliff(-1, '#8fa4bd #6d839f', '#f7fbff') + cliff(1, '#8299b4 #647a97', '#f7fbff'),
      box(-190, -90, 380, 240, '#a9b4c4 #8a97aa') +
        times(8, (row) =>
          times(6, (i) =>
            (i + row) % 3
              ? ''
              : box(-186 + i * 64 - (row % 2) * 4, -84 + row * 29, 58, 25, '#bcc6d4', 4),
          ),
        ) +
        times(6, (i) => box(-196 + i * 70, -132, 44, 46, lit('#a9b4c4'), 4)) +
        times(6, (i) => box(-200 + i * 70, -140, 52, 16, '#fff', 8)) +
        shape('M-62 150V30a62 62 0 0 1 124 0V150z', '#3f5578 #7f9cc0') +
        line('M-68 150V30a68 68 0 0 1 136 0V150', '#dfe7f0', 12),
      hills(165, 26, '#ffffff #e2edf7 #bfd3e8', '#ffffff', 6, 2),
      shape(
        'M-58 146H58Q60 300 190 480T330 900H-330Q-300 620-170 470T-58 146z',
        '#d3e2f0 #c0d5e9',
      ) +
        times(7, (i) =>
          oval((i % 2 ? 26 : -26) * (1 + i * 0.25), 210 + i * 58, 12 + i * 2.4, 6 + i, '#a3bfdc'),
        ),
      standing('evergreen-tree', -330, 260, 190) + standing('evergreen-tree', 350, 300, 230),
      snow(-500, -900, 1000, 1800, 3),
    ),
  'backdrop-river-bridge': () =>
    place(
      sky('#6a7ac4 #d99ac4 #ffc0a8 #ffe6b8', 40),
      streaks('#ffe6dc', 5, -560, -160) + sun(-60, -250, '#fff0b8', 54),
      pillar(-380, 40, 300, 260, '#9a8fc4 #e0b0c4') + pillar(330, 40, 360, 330, '#a294c8 #e6b6c4'),
      mist(30, 160, '#fff0e4'),
      water(40, 240, '#ffd2b8 #c49ac4 #8a86c0', '#fff6e4', 4),
      put('stone-bridge', 130, 190, 1.25),
      bank(236, '#b8c47a #8aa468 #5f8460', '#fff0b4', 5),
      willow(-470, 270, 560, '#93b862', 4),
      growth(270, '#56804e', ['#fff', '#ffc4d8'], 9, 34),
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
  'backdrop-harbour': () =>
    place(
      sky('#5a3f86 #c4567a #ff8f5c #ffd98a', 60),
      streaks('#ffc49a', 8, -600, -120) + glow(-120, 50, 460, '#fff3b0', 0.95),
      disc(-120, 40, 96, '#fff0a8 #ffb84a'),
      water(60, 170, '#ff9f6a #c4607a #7a4a86', '#ffe6b0', 7),
      at(
        300,
        110,
        shape('M-110 40Q-80-20-20-16T120 40z', '#5a3a5a') +
          shape('M-44-10L-28-330H28L44-10z', '#fff1e0>#f7dcc8>#c9a0a0') +
          shape('M-40-90L-36-160H36L40-90zM-34-220L-31-280H31L34-220z', lit('#e4574c')) +
          box(-40, -344, 80, 18, '#5a3a5a', 5) +
          box(-24, -392, 48, 50, '#ffe98a', 4) +
          shape('M-36-390L0-432 36-390z', '#e4574c') +
          glow(0, -368, 170, '#fff3a8', 0.8),
      ),
      standing('sailboat', -330, 120, 120),
      floorBoards(160, '#b87a5c #8f5648 #6a3e40', '#4a2a34'),
      [-390, -130, 130, 390]
        .map((x) => box(x - 20, 66, 40, 130, lit('#7a4a44'), 8) + oval(x, 70, 20, 8, '#c98f74'))
        .join('') + line('M-390 100Q-260 160-130 100M130 100Q260 160 390 100', '#e9c9a0', 9),
      put('crate', -330, 580, 1.1) + put('barrel', 335, 590, 1),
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
