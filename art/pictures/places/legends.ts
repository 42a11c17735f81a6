// Places that old stories go to: heaven, the underworld, a city gate, a camp. The ground begins close
// to the player.
import { shade } from '../svg';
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
  type Table,
  times,
} from '../things/shapes';
import { tiledRoof } from './buildings';
import { growth, hills, path, pillar, slabs } from './land';
import { falling } from './nature';
import { place, put } from './place';
import { cloud, mist, sky, sun } from './sky';

/** A gate of posts and roofs that one walks through; its foot is the zero point. */
const archway = (posts: string, roof: string, board: string): string =>
  [-250, -110, 110, 250]
    .map(
      (x) =>
        box(x - 19, -330, 38, 330, lit(posts), 6) + box(x - 32, -28, 64, 30, lit('#d9d4cc'), 6),
    )
    .join('') +
  box(-280, -346, 560, 32, lit(shade(posts, -0.2)), 5) +
  box(-112, -420, 224, 76, lit(board), 8) +
  box(-98, -408, 196, 52, shade(board, 0.3), 5) +
  tiledRoof(-195, -404, 190, 62, roof) +
  tiledRoof(195, -404, 190, 62, roof) +
  tiledRoof(0, -506, 300, 92, roof);

/** A wall of large stones with battlements. */
export function cityWall(top: number, foot: number, colour: string): string {
  // The seed is fixed, so the scattered stones do not depend on the caller, only on the size of
  // the wall.
  const chance = dice(8);
  // The battlements reach 4 below `top` and are painted first, so the wall covers their lower
  // ends. The number of rows is rounded down, which keeps the last row of stones at least 4 above
  // the foot: from -160 to 140 there are 7 rows, and the last ends at 122. Odd rows shift 40 to
  // the left, and eleven stones 96 apart still reach the right edge after that shift.
  return (
    times(13, (i) => box(-510 + i * 82, top - 42, 54, 46, lit(colour), 4)) +
    box(-500, top, 1000, foot - top, `${shade(colour, 0.12)} ${shade(colour, -0.16)}`) +
    box(-500, top, 1000, 14, shade(colour, 0.34)) +
    times(Math.floor((foot - top - 20) / 38), (row) =>
      times(11, (i) =>
        chance() < 0.36
          ? box(-500 + i * 96 - (row % 2) * 40, top + 22 + row * 38, 88, 32, shade(colour, 0.16), 5)
          : '',
      ),
    )
  );
}

/**
 * Things that stand on the ground share its height: the archway has its foot at zero and is moved
 * to 140, where the slabs of the underworld begin, and the city wall ends at 140 for the same
 * reason. The gate tower ends at -170 + 10 = -160, the top of that wall, and is painted before it
 * so that the battlements stand in front. The arch's stone band is 16 wide on a radius of 108, so
 * it begins exactly at the opening's radius of 100.
 */
export const legends: Table = {
  'backdrop-underworld': () =>
    place(
      box(-500, -900, 1000, 1100, '#0c1a1e #14383a #2a6a58'),
      glow(0, -40, 520, '#7fffb0', 0.45),
      pillar(-400, 150, 280, 640, '#163638 #235250') +
        pillar(410, 150, 300, 700, '#163638 #235250'),
      shape(
        'M-420-900L-370-560-330-900zM-190-900L-150-640-100-900zM120-900L170-600 230-900zM330-900L370-520 430-900z',
        '#0a1518',
      ),
      at(0, 140, archway('#6a2f4a', '#2f4a5a', '#8a2f3a')),
      mist(130, 150, '#8fffc4'),
      slabs(140, '#3a5a5a #26444a #172c34', '#0f2026', '#6fa89a'),
      [-330, 330]
        .map((x) => put('stone-lamp', x, 230, 0.95) + glow(x, 60, 150, '#7fffb0', 0.8))
        .join(''),
      [-370, 350].map((x, i) => standing('skull', x, 600 - i * 30, 90)).join(''),
    ),
  'backdrop-city-gate': () =>
    place(
      sky('#6fbfe8 #cfeaf2 #fdf0d2', 100),
      sun(-260, -400, '#ffdf7a', 42) + cloud(250, -450, 1),
      at(
        0,
        -170,
        box(-190, -130, 380, 140, '#a8473a') +
          times(5, (i) => box(-172 + i * 72, -104, 52, 84, '#ffe0a0', 3)) +
          times(6, (i) => box(-192 + i * 74, -134, 16, 140, lit('#c9564a'), 3)) +
          tiledRoof(0, -240, 500, 116, '#5a7a6a'),
      ),
      cityWall(-160, 140, '#b8a68a'),
      shape('M-100 140V-10a100 100 0 0 1 200 0V140z', '#4a3a34 #6a5444') +
        line('M-108 140V-10a108 108 0 0 1 216 0V140', '#e0d0b0', 16) +
        shape(
          'M-96 140V-10A96 96 0 0 1-40-92V140zM96 140V-10A96 96 0 0 0 40-92V140z',
          lit('#9c4a34'),
        ) +
        times(10, (i) => disc(i % 2 ? 68 : -68, -30 + Math.floor(i / 2) * 36, 6, '#ffcf5c')),
      slabs(140, '#e4d4b4 #ccb68e #b09870', '#94805c', '#fff4dc'),
      [-300, 300].map((x) => put('war-banner', x, 190, 0.95)).join(''),
    ),
  'backdrop-rice-terraces': () =>
    place(
      sky('#8fc4d9 #d4eae4 #f4f7e0', 0),
      cloud(-230, -440, 1.1) + cloud(230, -380, 0.9),
      pillar(-270, 0, 420, 260, '#9cc8b8 #cfe6d4') + pillar(260, 0, 460, 330, '#94c2b4 #cfe6d4'),
      mist(-20, 160),
      times(5, (i) => {
        // The five terraces start at -40, 2, 44, 86 and 128. They must be drawn from top to
        // bottom, because each hill is filled down to the lower edge and covers all below its own
        // line.
        const y = -40 + i * 42;
        // There is one colour for each terrace, so a higher count above needs more entries here,
        // or `shade` is handed undefined.
        const colours = ['#a9d977', '#8fcc62', '#b4dc7c', '#86c25a', '#9cd068'];
        // The pool lies from 7 to 25 below y, under the terrace's edge line, which never sinks
        // below y. Pools change sides from step to step and grow from 150 to 206 in half width as
        // they come nearer. The seed moves with i, so that the edges differ.
        return (
          hills(y, 26, `${colours[i]} ${shade(colours[i], -0.14)}`, '#eaf7b8', 3 + i, 2) +
          oval(i % 2 ? 190 : -170, y + 16, 150 + i * 14, 9, '#d4f0f4', 'opacity=".9"')
        );
      }),
      put('village-house', 260, 100, 0.62),
      hills(180, 26, '#9cd45c #6fb042 #4a8a34', '#e6f79a', 9, 2),
      path(0, 168, '#f2dfb0 #dcc088', '#b89a62', 90),
      growth(210, '#4a8a34', ['#fff', '#ffe27a'], 7),
    ),
  'backdrop-plum-yard': () =>
    place(
      sky('#5a6f9c #a9b4cc #f0d4cc', 100),
      box(-500, -200, 1000, 330, '#f4ece4 #ddd2cc') +
        box(-500, -236, 1000, 40, '#4a5468') +
        times(26, (i) => disc(-500 + i * 40, -194, 17, lit('#5f6b80'))) +
        box(-500, -250, 1000, 22, '#ffffff', 10),
      disc(-60, -30, 120, '#8fa0b8 #c9d0dc') +
        disc(-60, -30, 120, 'none', 'stroke="#6a7488" stroke-width="16"') +
        at(-60, 60, put('stone-lamp', 0, 22, 0.6)),
      hills(140, 20, '#fbfcff #dde6f4 #aebfdc', '#ffffff', 5, 2),
      at(
        280,
        190,
        line(
          'M0 0Q-30-120 20-210T-40-400M14-190Q90-250 110-340M-8-260Q-110-290-170-370M20-210Q-60-200-120-230',
          '#5a3a3c',
          24,
        ) +
          times(44, (i) => {
            // 2.4 radians is close to the golden angle, so blossoms that follow each other never
            // line up in spokes.
            const turn = i * 2.4;
            // The square root spreads the blossoms evenly over the area. Number 11 of 44 sits at
            // half the reach, 95 of 190, so a quarter of them fill the inner quarter of the
            // surface. Without it they would crowd in the middle.
            const reach = Math.sqrt(i / 44) * 190;
            // The crown is flattened to 62 percent of its height and centred at (-30, -320) from
            // the foot of the tree, around the ends of the branches.
            const [x, y] = [Math.cos(turn) * reach - 30, Math.sin(turn) * reach * 0.62 - 320];
            // Five petals stand a fifth of a turn apart, and the yellow middle is painted last to
            // cover the place where they meet. Each third blossom takes the second pink.
            return (
              times(5, (leaf) =>
                disc(
                  x + Math.sin(leaf * 1.257) * 9,
                  y - Math.cos(leaf * 1.257) * 9,
                  8,
                  i % 3 ? '#e4476a' : '#f47a94',
                ),
              ) + disc(x, y, 5, '#ffe27a')
            );
          }),
      ),
      falling(['#f47a94', '#e4476a'], 22, 4),
      oval(-250, 420, 130, 16, '#c9d6ea') + oval(190, 500, 170, 20, '#bfcde4'),
    ),
};
