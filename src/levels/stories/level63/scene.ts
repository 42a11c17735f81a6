/*
 * Builds the node tree of the level and the figures in it, with the clips that the level class
 * plays by name. The gourd is split into a jug, a moon and a lid, so that the last two can be
 * dragged while the jug has hidden copies of both for its own clips. Positions come from the
 * shared gourd and moonHome points, which keeps the strokes in line. Pills and gold lie hidden at
 * the gourd until the level shows them.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { effect, figure, person } from '../../../kit/figures';
import {
  bow,
  cheer,
  faint,
  feeling,
  idle,
  left,
  motion,
  nod,
  showing,
  tremble,
} from '../../../kit/motions';
import { brush, strokes } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip, Moves } from '../../../stage/clip';
import { at, hidden, layer, node, opacity, prefab, scale, size, use } from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { remark } from '../../baseScript/Remark';
import { dragDanYao } from './dragDanYao';
import { level63 } from './level63';
import { gourd, moonHome } from './place';

/** How large 葫 is. */
const width = 300;
/**
 * One colour string for all strokes of 葫, so that nothing changes its look when a part of the jug
 * takes the place of the lid or the moon.
 */
const brown = '#8a4a1e*18';

/**
 * Shared by the four parts of the jug, which therefore shake as one.
 */
const rattles: Moves = { angle: [0, -9, 9, -7, 7, 0], x: [0, -8, 8, -6, 6, 0] };
/** The level tips the gourd over, with all that is still in it. */
const pours: Clip = {
  seconds: 0.7,
  parts: { yue: { opacity: [1] }, gu: { x: [0, -6, 4, 0] }, gourd: { scaleY: [1, 0.96, 1.03, 1] } },
};

/**
 * At rest cao and yue stay hidden, because the nodes HuCao and HuYue draw them. The clip names
 * must match those that level63 builds, such as Gu_Dao_01 to Gu_Dao_03, even though the three
 * pours are the same.
 */
const jug = ensemble(
  {
    gourd: { picture: 'medicine-gourd', at: [0, 34], width: 286 },
    gu: `part:葫/3-7${brown}`,
    cao: { picture: `part:葫/0-2${brown}`, hidden: true },
    yue: { picture: `part:葫/8-11${brown}`, hidden: true },
  },
  {
    Gu_Stand: { seconds: 1, parts: {} },
    Hu_YaoHuang: {
      seconds: 0.8,
      parts: { gourd: rattles, gu: rattles, cao: rattles, yue: rattles },
    },
    Gu_Dao_01: pours,
    Gu_Dao_02: pours,
    Gu_Dao_03: pours,
  },
);

/** The more is saved, the brighter it is. */
const savings = (n: number): Clip => ({
  seconds: 0.9,
  parts: {
    home: { opacity: [0] },
    yue: {
      angle: [0, -24, 22, -18, 14, 0],
      scaleX: [1, 1 + n * 0.08],
      scaleY: [1, 1 + n * 0.08],
    },
    ...Object.fromEntries(
      Array.from({ length: n }, (_, i) => [
        `coin${i + 1}`,
        {
          x: [0, (i - 1) * 46 - 20],
          y: [0, [70, 'slower'], [-60, 'faster']],
          opacity: [1, 1, 0],
          angle: [0, 200],
        } satisfies Moves,
      ]),
    ),
  },
});
/**
 * Hidden until a savings clip moves it. With n = 2, coin1 drifts to x -66 and coin2 to -20, while
 * coin3 has no moves.
 */
const coin = { picture: 'coin', width: 46, hidden: true };
/** Its strokes lie beside the middle of 葫, but in the middle of the node. */
const aside: [number, number] = [-48, 28];

/**
 * The home picture is what lies in the gourd at rest. The clips set it to opacity 0 and move the
 * loose yue instead, which ends at 1.08, 1.16 or 1.24 of its size after one, two or three months.
 * Yue_Jin then takes over near that last size and squeezes it to a narrow strip.
 */
const moon = ensemble(
  {
    home: { picture: `part:葫/8-11${brown}`, at: aside },
    yue: { picture: `loose:葫/8-11${brown}`, at: aside, hidden: true },
    coin1: coin,
    coin2: coin,
    coin3: coin,
  },
  {
    Yue_Stand: { seconds: 1, parts: {} },
    Yue_Hua_01: savings(1),
    Yue_Hua_02: savings(2),
    Yue_Hua_03: savings(3),
    Yue_Jin: {
      seconds: 0.3,
      parts: { home: { opacity: [0] }, yue: { scaleX: [1.2, 0.2], scaleY: [1.2, 1.5] } },
    },
  },
);

/**
 * All clips but the last show the ill skin, so he looks well only in Ren_Hao, which the level
 * loops after the gold.
 */
const patient = person(
  'man',
  {
    Ren_Stand: left(feeling('sad', showing('ill', idle(3)))),
    Ren_WanYao: left(feeling('cry', showing('ill', bow(1.4)))),
    Ren_Shou: left(
      feeling(
        'wow',
        showing(
          'ill',
          motion(1.2, { all: { scaleX: [1, 1.1, 0.4, 0.5, 0.42], scaleY: [1, 0.96, 1.06] } }),
        ),
      ),
    ),
    Ren_Dao: left(showing('ill', faint(1.2))),
    Ren_Dou: left(feeling('wow', showing('ill', { ...tremble(0.12), seconds: 1.2 }))),
    Ren_Hao: left(showing('fine', cheer())),
  },
  { skins: ['ill', 'fine'] },
);

/**
 * The number n goes into the node name and into the box, and both must agree with the cures table
 * in level63. A pill starts hidden, transparent and at 0.3 of its size, and dragToRight brings it
 * to full opacity and scale 1.
 */
const pill = (n: number, colour: string) =>
  node(
    `Yao${n}`,
    hidden,
    layer(1),
    at(gourd.x - 60, gourd.y),
    opacity(0),
    scale(0.3),
    brush(`丸${colour}`, 130),
    box(n, 80, 80),
    dragDanYao,
  );

/**
 * The names of the nodes are what level63 looks them up by, so renaming one means changing both
 * files. HuClick covers the gourd as a separate node, which lets the level switch off tapping by
 * hiding it while the gourd stays visible.
 */
export const scene = prefab(
  'Level_63',
  use(level63, { md }),
  size(750, 1334),
  node('backdrop', backdrop('herb-hut')),
  node(
    'Ren',
    layer(1),
    at(210, -490),
    shadow(160),
    speaks('man'),
    figure(patient, 'Ren_Stand', 360),
    box(0, 110, 240),
    button(click(level63, 'clickRen')),
  ),
  node(
    'doctor',
    at(-265, -245),
    shadow(140),
    figure(person('wiseman', { stand: feeling('smile', nod(2.4)) }), 'stand', 330),
    speaks('grandpa'),
    remark('boast'),
  ),
  node('Dou1', hidden, layer(1), at(110, -240), picture('snowflake', 70)),
  node('Dou2', hidden, layer(1), at(312, -200), picture('snowflake', 56)),
  node('HuGu', at(gourd.x, gourd.y), figure(jug, 'Gu_Stand', width)),
  node('HuClick', at(gourd.x, gourd.y), size(280, 280), button(click(level63, 'clickHulu'))),
  node(
    'HuYue',
    at(moonHome.x, moonHome.y),
    figure(moon, 'Yue_Stand', width),
    node('Yue', hidden, size(150, 190), dragDanYao),
  ),
  node(
    'HuCao',
    layer(1),
    strokes('葫', `0-2${brown}`, width, gourd.x, gourd.y),
    size(270, 110),
    dragDanYao,
  ),
  pill(1, '#8a5cc8'),
  pill(2, '#c8433a'),
  pill(3, '#2f8fb0'),
  node(
    'jinTiao',
    hidden,
    layer(1),
    at(gourd.x + 60, gourd.y - 50),
    picture('sticker:months-of-gold', 180),
    box(4, 100, 70),
    dragDanYao,
  ),
  node(
    'ef_Jin',
    hidden,
    layer(1),
    at(gourd.x + 60, gourd.y - 40),
    figure(effect('glitter'), 'animation', 300),
  ),
  guangGuang,
);
