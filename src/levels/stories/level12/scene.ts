/*
 * Builds the stage of level 12 and the clips that its level plays by name. 渭 is put together from
 * an ensemble for strokes 3 to 11 and a separate sandianshui node with the same centre and width,
 * so it looks whole until the drops move. Drop spots carry the numbers that dragShui answers to,
 * while clicks on the river, the giant and his name go to methods of level12.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { actor, effect, figure, person } from '../../../kit/figures';
import {
  beat,
  cheer,
  climb,
  drink,
  faint,
  idle,
  laugh,
  left,
  motion,
  tremble,
  walk,
} from '../../../kit/motions';
import { brush, strokes } from '../../../kit/pieces';
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip } from '../../../stage/clip';
import { anchor, at, hidden, node, opacity, prefab, scale, size, use } from '../../../stage/scene';
import { box, glyph, picture } from '../../../stage/words';
import { dragShui } from './dragShui';
import { level12 } from './level12';

/** The middle of 渭; its field lies on the right, the three drops on the left. */
const [x, y, width] = [-195, -290, 280];

const clip = (seconds: number, parts: Clip['parts']): Clip => ({ seconds, parts });
const gone = { opacity: [0] };
/**
 * Holds the seedling at full size in Miao_Chang while it fades, during the first 0.32 of 1.6 s.
 */
const sprout = { scaleX: [1], scaleY: [1] };
/**
 * Both later clips repeat gone for yue, so that the broken moon stays out of sight. Times are
 * shares of a clip: in Yue_Sui the moon shakes until 0.3 of 0.9 s, which is 0.27 s, and then tips
 * over, falls and fades.
 */
const wei = ensemble(
  {
    stalk: { picture: 'beanstalk', at: [34, 44], width: 230, foot: 0.02, hidden: true },
    tian: 'part:渭/3-7',
    yue: 'part:渭/8-11',
    miao: { picture: 'seedling', at: [34, 44], width: 84, foot: 0.05, hidden: true },
  },
  {
    Wei_Stand: clip(2, {}),
    Yue_Sui: clip(0.9, {
      yue: {
        times: [0, 0.1, 0.2, 0.3, 1],
        angle: [0, -6, 6, -4, [40, 'faster']],
        y: [0, 0, 0, 0, [-150, 'faster']],
        opacity: [1, 1, 1, 1, 0],
      },
    }),
    Tian_Miao: clip(0.8, {
      yue: gone,
      miao: { scaleX: [0, 1.1, 0.95, 1], scaleY: [0, 1.25, 0.9, 1] },
    }),
    Miao_Chang: clip(1.6, {
      yue: gone,
      miao: { ...sprout, times: [0, 0.2], opacity: [1, 0] },
      stalk: {
        times: [0, 0.3, 0.4, 0.7, 0.8, 1],
        scaleX: [0.2, 0.6, 0.55, 0.9, 0.86, 1],
        scaleY: [0, 0.4, 0.36, 0.86, 0.8, 1],
      },
    }),
  },
);

const kuafu = person('giant', {
  Kua_Stand: idle(),
  Kua_YiDong: walk(),
  Kua_Xiao: laugh(),
  Kua_He: drink(2),
  Kua_Ke: tremble(),
  Kua_Huang: left(faint(1.4)),
  Kua_Pa: climb(),
  Kua_Ying: cheer(),
});

/**
 * Starts and ends on the same values, so the river is back at rest when the clip stops.
 */
const waves = motion(1.2, {
  icon: { x: [0, -5, 5, -3, 0], scaleY: [1, 1.06, 0.97, 1.03, 1] },
});

/**
 * The still river copies stand 1034 apart at a width of 1060, so neighbours overlap by 26. Odd
 * ones are mirrored, which lets equal edges meet, also beside the moving weishuihe in the middle.
 */
export const scene = prefab(
  'Level_12',
  use(level12, { md }),
  size(750, 1334),
  node('backdrop', backdrop('plain')),
  node('Ri', at(-290, 190), figure(actor('sun', { animation: beat(3) }), 'animation', 190)),
  // In wide windows it flows on.
  ...[-3, -2, -1, 1, 2, 3].map((i) =>
    node(
      'river',
      at(i * 1034, -721),
      anchor(0.5, 0),
      scale(i % 2 ? -1 : 1, 1),
      picture('river', 1060),
    ),
  ),
  node('weishuihe', at(0, -710), figure(actor('river', { Shui: waves }), undefined, 1060)),
  node('touchBtn', at(120, -500), size(480, 100), button(click(level12, 'clickWeiShui'))),
  node(
    'weishui',
    at(x, y),
    figure(wei, 'Wei_Stand', width),
    node('touchPos1', at(35, 0), size(150, 250), box(2)),
    node('touchPos2', hidden, at(50, 0), size(130, 250), box(2)),
  ),
  node('sandianshui', strokes('渭', '0-2', width, x, y), box(0, 70, 70), dragShui),
  node(
    'kuafu',
    at(215, -110),
    figure(kuafu, 'Kua_Stand', 300),
    speaks('hero'),
    button(click(level12, 'clickKuaFu')),
  ),
  // His name in the sand.
  node(
    'name',
    at(215, -150),
    size(150, 88),
    button(click(level12, 'clickKuaFu')),
    ...[...'夸父'].map((word, i) => node(word, at(i * 52 - 26, 0), opacity(150), glyph(word, 50))),
  ),
  node('kuafuMouth', at(215, 30), size(170, 230), box(1)),
  node('drops', hidden, at(-170, -200), figure(effect('splash'))),
  node('shui', at(150, -365), brush('水', 210), box(0, 90, 90), dragShui),
  guangGuang,
);
