/*
 * Builds the level's picture and binds it to its classes. One table gives the nine places around
 * the demon, and the stones, the hidden characters and the golden circle take their positions from
 * it. The circle and the two demons are figures whose clips bear the names that level13 and
 * cyXiaoYao play. The pieces to drag get dragCY, which tells what they meet by the first number of
 * a box.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { actor, effect, figure, letter } from '../../../kit/figures';
import { appear, feeling, float, laugh, shake, vanish } from '../../../kit/motions';
import { brush } from '../../../kit/pieces';
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip, Moves } from '../../../stage/clip';
import { at, hidden, layer, node, opacity, prefab, size, thumb, use } from '../../../stage/scene';
import { area, box, glyph, picture } from '../../../stage/words';
import { cyWord, cyXiaoYao } from './demons';
import { dragCY } from './dragCY';
import { level13 } from './level13';

/** Around the demon, clockwise from above. 者 and 斗 stand in each other's place. */
const ring: Record<string, [x: number, y: number]> = {
  临: [0, 352],
  兵: [200, 262],
  者: [272, 45],
  斗: [225, -165],
  皆: [0, -212],
  阵: [-225, -165],
  列: [-272, 45],
  前: [-262, 198],
  行: [-165, 318],
};
/**
 * Gives a node the position of its character in the ring, so moving an entry there moves the
 * stone, the carving and the button together.
 */
const place = (word: string) => at(...ring[word]);
/**
 * Put straight after the character in a glyph's name, as in 临#ffd94a.
 */
const gold = '#ffd94a';

/** The light finds it wherever the candle is held against it. */
const hiddenWord = (name: string, word: string) =>
  node(name, place(word), glyph(`${word}${gold}`, 96), size(100, 100), box(1, 150, 200), cyWord);

/** Nine stones: five can be read, four look empty. */
const stones = Object.keys(ring).map((word) =>
  node('stone', place(word), opacity(150), area(112, 112, '#2a1b52', 56)),
);
/**
 * The ring without the four hidden ones. A hidden character listed here could be read from the
 * start and give the riddle away.
 */
const carved = [...'兵斗阵前行'].map((word) =>
  node(word, place(word), opacity(225), glyph(`${word}${gold}`, 88)),
);

/** A character of the circle at the place of one of the ring. */
const golden = (word: string, where: string) => {
  // The ring is measured on the scene, but the circle's node stands at y 45. So 临 at 352 becomes
  // 307 inside it. The place is named apart from the character because 者 and 斗 are drawn at each
  // other's.
  const [x, y] = ring[where];
  return { picture: `glyph:${word}${gold}`, width: 92, at: [x, y - 45] as [number, number] };
};
/**
 * These two stay hidden in the circle until a clip gives them opacity 1, which is when the
 * exchange is done.
 */
const exchanged = { 者: { opacity: [1] }, 斗: { opacity: [1] } };

/**
 * The seven that keep their places. They are part of the circle from its first clip on.
 */
const still = ['临', '兵', '皆', '阵', '列', '前', '行'];
/**
 * Gives the glow, the circle and the listed characters the same moves. Without a list 者 and 斗 are
 * left out, as they are hidden until the exchange.
 */
const all = (moves: Moves, words = still): Clip['parts'] =>
  Object.fromEntries(['glow', 'circle', ...words].map((part) => [part, moves]));
/**
 * The clips follow the level: it appears, idles, idles again with the exchanged pair, and then
 * vanishes or breaks. Vanishing lists the pair as well, since it follows an exchange. Breaking
 * leaves it out, since no exchange has taken place then. In ZhenFa_ChuXian the circle's own entry
 * comes after the common ones and so replaces theirs.
 */
const spell = ensemble(
  {
    glow: { picture: 'ef-glow', width: 560, at: [0, 0] },
    circle: { picture: 'spell-circle', width: 410, at: [0, 0] },
    ...Object.fromEntries(still.map((word) => [word, golden(word, word)])),
    // The two that have changed places.
    者: { ...golden('者', '斗'), hidden: true },
    斗: { ...golden('斗', '者'), hidden: true },
  },
  {
    ZhenFa_ChuXian: {
      seconds: 1.3,
      parts: {
        ...all({ opacity: [0, 1] }),
        circle: {
          angle: [-120, 0],
          opacity: [0, 1, 1],
          scaleX: [0.3, 1.06, 1],
          scaleY: [0.3, 1.06, 1],
        },
      },
    },
    ZhenFa_Idle: { seconds: 2, parts: { circle: { opacity: [0.75, 1, 0.75] } } },
    ZhenFa_Idle2: {
      seconds: 6,
      parts: {
        circle: {
          angle: [
            [0, 'even'],
            [360, 'even'],
          ],
          colour: ['#fff3a8'],
        },
        ...exchanged,
      },
    },
    ZhenFa_XiaoShi: {
      seconds: 1.4,
      parts: all({ opacity: [1, 1, 0], scaleX: [1, 1.1, 0.4], scaleY: [1, 1.1, 0.4] }, [
        ...still,
        ...Object.keys(exchanged),
      ]),
    },
    ZhenFa_PoSui: {
      seconds: 1.1,
      parts: all({
        times: [0, 0.1, 0.2, 0.3, 1],
        x: [0, -9, 9, -6, 0],
        y: [0, 0, 0, 0, [-260, 'faster']],
        opacity: [1, 1, 1, 1, 0],
      }),
    },
  },
);

/**
 * The character itself is the body. Its first three strokes, the 女 on the left, move as an arm,
 * and the other four as the trunk, each about its own joint.
 */
const demon = letter(
  '妖',
  {
    DaYao_Idle: float(2.6),
    DaYao_XiaoYao: laugh(0.9),
    DaYao_DouDong: feeling('cry', shake(0.9)),
    DaYao_GuaiXiao: laugh(1.6),
  },
  {
    mood: 'sly',
    strokes: {
      colour: '#a15ad8',
      weight: 26,
      face: [0, 92],
      limbs: [
        { role: 'armL', strokes: '0-2', joint: [-20, 0] },
        { role: 'body', strokes: '3-6', joint: [0, -90] },
      ],
    },
  },
);

/** A character of the circle that can be picked; it looks like the others. */
const movable = (name: string, word: string, picked: 'clickDou' | 'clickZhe') =>
  node(name, hidden, place(word), glyph(`${word}${gold}`, 92), button(click(level13, picked)));

/**
 * A template: breed puts a new copy into the level after a tap on the big demon. Its box carries
 * 4, the number under which the candle's rule for a small demon is kept.
 */
const smallDemon = prefab(
  'XiaoYao',
  // At the demon's foot, beside the candle's way.
  at(112, -78),
  layer(1),
  figure(
    actor('ogre', {
      XiaoYao_ChuSheng: appear(),
      XiaoYao_YouDang: float(1.4),
      XiaoYao_XiaoShi: vanish(),
    }),
    undefined,
    86,
  ),
  box(4, 60, 60, 0, 0),
  cyXiaoYao,
);

/**
 * The names are what the level asks for, so they must stay as they are. A trailing 1 marks the
 * second look of a piece: Dou1 is the button that turns into Dou, while mie1 is what mie becomes
 * after its strike. The candle's box lies at 95 above its middle, where the flame is, so it is the
 * flame and not the wax that touches things. The hidden characters have boxes larger than
 * themselves, which forgives an inexact hand.
 */
export const scene = prefab(
  'Level_13',
  use(level13, { md, xiaoYao: smallDemon }),
  size(750, 1334),
  node('backdrop', backdrop('temple')),
  node('zhenfa', hidden, at(0, 45), figure(spell, undefined, 256)),
  node('words', ...stones, ...carved),
  hiddenWord('Lin', '临'),
  hiddenWord('Zhe', '者'),
  hiddenWord('Jie', '皆'),
  hiddenWord('Lie', '列'),
  node('Dou', hidden, place('斗'), glyph(`斗${gold}`, 96)),
  movable('Dou1', '斗', 'clickDou'),
  movable('Zhe1', '者', 'clickZhe'),
  node('Yao', at(0, 35), figure(demon, 'DaYao_Idle', 270), button(click(level13, 'clickYao'))),
  // Above its eyes, and what it says last comes out of the smoke.
  node('mouth', at(0, 205), size(2, 2), speaks('demon')),
  node('puff', hidden, at(0, 35), figure(effect('smoke'), 'animation')),
  node('yaoArea', at(0, 35), size(200, 220), box(3)),
  node('mie1', hidden, layer(2), at(0, 145), brush('灭', 110)),
  node('mo1', hidden, layer(2), at(0, -75), brush('魔', 110)),
  node('mie', hidden, layer(2), at(-210, -400), brush('灭', 170), box(2, 80, 80), dragCY),
  node('mo', hidden, layer(2), at(210, -400), brush('魔', 170), box(2, 80, 80), dragCY),
  node(
    'Zhu',
    layer(2),
    at(0, -435),
    brush('烛', 150),
    thumb(230),
    box(0, 40, 44, 0, 95),
    dragCY,
    node('flame', at(0, 95), picture('fire', 62)),
  ),
  guangGuang,
);
