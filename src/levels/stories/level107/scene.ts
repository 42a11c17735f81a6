/*
 * Builds the node tree that level107 drives, along with the clips of the baby and of the breakable
 * CaiFu tile. Scenes1 holds the four gift rows, the start button and the hidden gold; Scenes2,
 * hidden at first, holds the pages of the life. The level finds nodes by path and puts some clip
 * names together from a look or a crack number, so a name changed here has to change there too.
 * Touches reach the level through buttons or through the pieces dragDian and dragYing.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { effect, figure } from '../../../kit/figures';
import { brush } from '../../../kit/pieces';
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip, Moves } from '../../../stage/clip';
import type { Paint } from '../../../stage/looks';
import {
  at,
  hidden,
  layer,
  type NodeData,
  node,
  prefab,
  size,
  thumb,
  use,
} from '../../../stage/scene';
import { area, box, glyph, plate, text } from '../../../stage/words';
import { ink, paints } from '../../../XqModuleRes/frame/paints';
import { bigButton, OUTSTANDING, plus, silent } from '../../../XqModuleRes/frame/words';
import { dragDian } from './dragDian';
import { dragYing } from './dragYing';
import { level107 } from './level107';

// ---- 婴, and what becomes of it

interface Dress {
  hat?: string;
  hands?: string;
  mood?: string;
  /** Of gold. */
  gold?: boolean;
}

/** What is a left one and a right one. */
const pairs = ['baby-wing', 'flexed-biceps'];

/**
 * The first and last values are equal, so the loop closes without a jump.
 */
const bounces: Moves = { y: [0, 10, 0], scaleY: [1, 1.03, 1] };
/**
 * Starts squashed and ends at full height, so it suits a clip that runs once, as in `boasts`.
 */
const leaps: Moves = { y: [0, 60, 0, 30, 0], scaleY: [0.9, 1.1, 0.9, 1.05, 1] };
/**
 * Makes a clip from a dress. Body, face and hat share the same moves so that they stay together,
 * and a part that is not asked for is left out: TiZhi has no hat, so its clip has no hat part.
 */
const dressed = (
  { hat, hands, mood = 'smile', gold }: Dress,
  seconds = 1.2,
  moves = bounces,
): Clip => {
  // `side` is 1 for left and -1 for right, so the hands swing against each other: 8, -8, 8 and -8,
  // 8, -8. Only what is listed in `pairs` is mirrored on the right; a money bag looks the same in
  // both hands.
  const hand = (side: number): Moves => ({
    picture: [side < 0 && pairs.includes(hands ?? '') ? `flip:${hands}` : (hands ?? 'none')],
    y: [0, 16, 0],
    angle: [side * 8, -side * 8, side * 8],
  });
  // In gold, the moves go to the gold word and the plain one gets opacity 0, or both would be seen
  // at once. The rays turn behind their own `angle` and take no part in the bounce.
  return {
    seconds,
    loop: true,
    parts: {
      [gold ? 'gold' : 'plain']: moves,
      ...(gold ? { plain: { opacity: [0] }, rays: { angle: [0, [60, 'even']] } } : {}),
      face: { ...moves, picture: [`look:${mood}`] },
      ...(hat ? { hat: { ...moves, picture: [hat] } } : {}),
      ...(hands ? { left: hand(1), right: hand(-1) } : {}),
    },
  };
};

/**
 * Keyed by look. One dress feeds both the standing clip and the boast, so the two can't drift
 * apart.
 */
const gifted = {
  YanZhi: { hat: 'ribbon', hands: 'kiss-mark', mood: 'love' },
  ZhiLi: { hat: 'graduation-cap', hands: 'open-book' },
  TiZhi: { hands: 'flexed-biceps', mood: 'laugh' },
  CaiFu: { hat: 'crown', hands: 'money-bag' },
};
/** Shows off with it. */
const boasts = (dress: Dress): Clip => ({ ...dressed(dress, 1.2, leaps), loop: false });

/** Something comes from above, and that was it. */
const struckBy = (thing: string): Clip => {
  // Times are shares of the clip: the thing comes down at 0.45 of 2.6 s, about 1.2 s, and by 0.6
  // the word is flat at a quarter of its height and stays so.
  const falls: Moves = {
    times: [0, 0.45, 0.6, 1],
    scaleY: [1, 1, 0.25, 0.25],
    y: [0, 0, -70, -70],
  };
  // The face takes the timing and the squash from `falls` but drops only to -22, not -70, as it
  // has its own height on the word.
  return {
    seconds: 2.6,
    parts: {
      plain: falls,
      face: {
        ...falls,
        y: [0, 0, -22, -22],
        picture: ['look:wow', 'look:dizzy', 'look:dizzy', 'look:dizzy'],
      },
      thing: {
        times: [0, 0.45, 0.6, 1],
        picture: [thing],
        y: [420, [40, 'faster'], -20, -20],
        angle: [0, 40, 60, 60],
      },
    },
  };
};

const sinks = (thing: string): Clip => {
  // Here the word sways and then tips to 84 degrees, almost lying down, without being squashed.
  const falls: Moves = { times: [0, 0.3, 0.6, 1], angle: [0, -8, 12, 84], y: [0, 0, 0, -40] };
  // The length equals the 2.6 s after which `dies` loops Angel; a longer clip would be cut off.
  // The thing stays at x 70 and only grows a little.
  return {
    seconds: 2.6,
    parts: {
      plain: falls,
      face: { ...falls, picture: ['look:wow', 'look:sad', 'look:dizzy', 'look:dizzy'] },
      thing: { picture: [thing], y: [130, 150], x: [70], scaleX: [0.6, 0.8], scaleY: [0.6, 0.8] },
    },
  };
};

/**
 * Parts come first, as they are at rest, then the clips. Each look of routes 1 to 5 needs a
 * `_Stand` and a `_Die`, because level107 builds those names from `look`. Route 6 skips both
 * methods that do so, which is why Sheng is a clip by itself. The boast of ZhiLi is called ZhiLi2,
 * as `signs` expects.
 */
const ying = ensemble(
  {
    rays: { picture: 'ef-rays', width: 400, hidden: true },
    left: { picture: 'sparkles', at: [-136, -6], width: 82, hidden: true },
    right: { picture: 'sparkles', at: [136, -6], width: 82, hidden: true },
    plain: 'part:婴#e0609a*30',
    gold: { picture: 'part:婴#f0a81c*34', hidden: true },
    face: { picture: 'look:smile', at: [0, -52], width: 92 },
    hat: { picture: 'crown', at: [0, 124], width: 92, hidden: true },
    thing: { picture: 'gem-stone', width: 150, hidden: true },
  },
  {
    Ying_Stand: dressed({}),
    Ying_Die: sinks('thermometer'),
    YanZhi_Stand: dressed(gifted.YanZhi),
    YanZhi: boasts(gifted.YanZhi),
    YanZhi_Die: struckBy('rock'),
    ZhiLi_Stand: dressed(gifted.ZhiLi),
    ZhiLi2: boasts(gifted.ZhiLi),
    ZhiLi_Die: sinks('hatching-chick'),
    TiZhi_Stand: dressed(gifted.TiZhi, 0.8),
    TiZhi: boasts(gifted.TiZhi),
    TiZhi_Die: sinks('watermelon'),
    CaiFu_Stand: dressed(gifted.CaiFu),
    CaiFu: boasts(gifted.CaiFu),
    CaiFu_Die: struckBy('gem-stone'),
    Angel: {
      ...dressed({ hat: 'halo', hands: 'baby-wing', mood: 'smile' }, 1.6),
    },
    Ying_BianJin: {
      seconds: 2,
      parts: {
        plain: { opacity: [1, 0], scaleX: [1, 1.2], scaleY: [1, 1.2] },
        gold: { opacity: [0, 1], scaleX: [1, 1.2, 1], scaleY: [1, 1.2, 1] },
        rays: { opacity: [0, 1], angle: [0, 90] },
        face: { picture: ['look:wow'] },
      },
    },
    Ying_BianSheng: dressed({ hat: 'crown', hands: 'sparkles', mood: 'laugh', gold: true }),
    Sheng: dressed({ hat: 'crown', hands: 'red-heart', mood: 'love', gold: true }),
  },
);

// ---- the gifts

const shaken: Moves = { times: [0, 0.2, 0.4, 0.6, 0.8, 1], angle: [0, -9, 8, -6, 4, 0] };
/**
 * Uses the same shake as tile and word, so the crack doesn't slide about on the tile.
 */
const cracked = (crack: number): Clip['parts'] => ({
  crack: { ...shaken, picture: [`gift-crack-${crack}`] },
});
/**
 * Stays solid until 0.6, then swells to 1.5 while it fades. The clip takes 1 s, so this starts
 * together with the shatter sound that level107 schedules at 0.6 s.
 */
const bursts: Moves = {
  times: [0, 0.2, 0.4, 0.6, 1],
  scaleX: [1, 1.15, 0.9, 1, 1.5],
  scaleY: [1, 1.15, 0.9, 1, 1.5],
  opacity: [1, 1, 1, 1, 0],
};
/**
 * A standing clip shows the crack of the hit before it: after hit 2, Cai_Stand3 keeps
 * gift-crack-2. No Cai_Stand4 is needed, since the tile is hidden after hit 3.
 */
const caiFu = ensemble(
  {
    tile: { picture: 'gift-gold', width: 256 },
    word: { picture: 'part:财#ffffff*22', width: 190 },
    crack: { picture: 'gift-crack-1', width: 250, hidden: true },
  },
  {
    Cai_Stand: { seconds: 1, parts: {} },
    Cai_Lie1: { seconds: 0.5, parts: { tile: shaken, word: shaken, ...cracked(1) } },
    Cai_Stand2: { seconds: 1, parts: { crack: { picture: ['gift-crack-1'] } } },
    Cai_Lie2: { seconds: 0.5, parts: { tile: shaken, word: shaken, ...cracked(2) } },
    Cai_Stand3: { seconds: 1, parts: { crack: { picture: ['gift-crack-2'] } } },
    Cai_Lie3: {
      seconds: 1,
      parts: { tile: bursts, word: bursts, crack: { ...bursts, picture: ['gift-crack-3'] } },
    },
  },
);

/**
 * dragDian takes the gift from the name of the parent node, so these buttons must sit directly in
 * the row, under the names JiaHao and JianHao.
 */
const round = (paint: Paint, ...sign: NodeData[]) => [
  plate(88, 88, paint, { radius: 44, depth: 8 }),
  thumb(96),
  ...sign,
  dragDian,
];
const minus = node('minus', at(0, 2), area(40, 11, '#ffffff', 5));

/**
 * The name has to be a `Gift`, since level107 builds paths such as Scenes1/YanZhi/num from it, and
 * the tag is the drop number dragYing looks for. The tile shows the first character of `words`, 颜
 * for 颜值. Only CaiFu gets the figure that can crack.
 */
const gift = (name: string, words: string, tag: number, y: number, paint: Paint) =>
  node(
    name,
    at(0, y),
    plate(664, 106, paints.cream, { radius: 30, depth: 8 }),
    box(tag, 640, 96),
    name === 'CaiFu'
      ? node(
          'comSpSk',
          at(-268, 2),
          figure(caiFu, 'Cai_Stand', 104),
          button(click(level107, 'clickShuXingCaiFuLabel')),
        )
      : node(
          name,
          at(-268, 2),
          plate(98, 92, paint, { radius: 22, depth: 6 }),
          button(click(level107, 'clickShuXingLabel')),
          node('word', glyph(`${words[0]}#ffffff*22`, 78)),
        ),
    node('label', at(-146, 2), text(words, 44, { ink })),
    node('JianHao', at(0, 2), ...round(paints.blue, minus)),
    node('num', at(128, 2), text('0', 60, { ink, family: 'text' })),
    node('JiaHao', at(256, 2), ...round(paints.orange, plus)),
    node('comSpS', hidden, layer(1), at(128, 2), figure(effect('stars'), 'animation', 190)),
  );

const rose: Paint = { light: '#ff9fc0', dark: '#f0608f', rim: '#b03060', edge: '#ffd0e0' };
const green: Paint = { light: '#9fdc7a', dark: '#57ad45', rim: '#2f7a2c', edge: '#d6f7bc' };

// ---- the life

const page = (i: number, y: number, high: number, words: string) =>
  node(
    `page${i}`,
    at(0, y),
    ...(i > 1 ? [hidden] : []),
    plate(712, high, paints.cream, { radius: 30, depth: 8 }),
    node(`label_${i}`, text(words, 42, { ink, width: 664, align: 'left', family: 'text' })),
  );

/**
 * Pages 2 and 3 are empty here because `labelLoad` writes them once the route is known. The gold
 * rests at x -298, -186 and -74, which `breaks` uses as landing places. The start button is
 * silent, as the level plays its own sound for an early start.
 */
export const scene = prefab(
  'Level_107',
  use(level107, { md }),
  size(750, 1334),
  node('backdrop', backdrop('nursery')),
  node(
    'Scenes2',
    hidden,
    node('labelBG', size(750, 1040), button(click(level107, 'labelBGClickEvent'))),
    page(1, 56, 98, '0岁  你出生了'),
    page(2, -86, 162, ''),
    page(3, -260, 162, ''),
    node('more', at(0, -420), text('点一下，长一岁', 44, { ink: '#ffffff', outline: '#a8583c' })),
  ),
  node('Ying', at(0, 282), speaks('tiny'), figure(ying, 'Ying_Stand', 204)),
  node(
    'Scenes1',
    node('pool', at(-40, 157), text('点数', 44, { ink: '#ffffff', outline: '#a8583c' })),
    node('ShuXingLabel', at(50, 157), text('20', 44, { ink: '#ffffff', outline: '#a8583c' })),
    gift('YanZhi', '颜值', 1, 64, rose),
    gift('ZhiLi', '智力', 2, -52, paints.blue),
    gift('TiZhi', '体质', 3, -168, green),
    gift('CaiFu', '财富', 4, -284, paints.yellow),
    bigButton(
      'startGame',
      '开始人生',
      OUTSTANDING,
      300,
      [click(level107, 'startGameClickEvent')],
      silent,
      at(190, -430),
    ),
    node(
      'tishi',
      hidden,
      layer(3),
      at(0, -110),
      plate(480, 130, paints.cream, { radius: 30, depth: 8 }),
      node('words', text('点数还没用完！', 46, { ink })),
    ),
    ...[1, 2, 3].map((i) =>
      node(
        `Jin${i}`,
        hidden,
        layer(2),
        at(-410 + i * 112, -430),
        brush('金#e09a0c', 116),
        box(0, 40, 40),
        dragYing,
      ),
    ),
  ),
  guangGuang,
);
