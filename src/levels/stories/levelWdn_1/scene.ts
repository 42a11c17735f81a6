/*
 * Sets out the way home with all that will happen on it: the house, dog, rock, dialog, umbrella
 * and false winning page are there from the start, but for the house hidden, transparent or scaled
 * to nothing. The level script finds them by name and brings them on at their moments, so names
 * and clip names here have to match those in the script. The house is the character 家 on painted
 * pictures: strokes 0-2 lie on the roof, 3-9 on the wall, and a pig waits behind them for the
 * burst.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { actor, effect, figure, person } from '../../../kit/figures';
import { idle, laugh, left, run, tremble, walk } from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import type { Clip, Moves } from '../../../stage/clip';
import type { Paint } from '../../../stage/looks';
import {
  at,
  hidden,
  layer,
  node,
  opacity,
  prefab,
  scale,
  size,
  turn,
  use,
} from '../../../stage/scene';
import { area, picture, plate } from '../../../stage/words';
import { paints } from '../../../XqModuleRes/frame/paints';
import { line, lines, sign } from '../../../XqModuleRes/frame/words';
import { levelWdn_1 } from './levelWdn_1';

/**
 * Gives tiles and strokes the very same moves, so the roof stays one thing. In Jia_Zha both fly up
 * by 900 and tilt to -70; with separate moves the writing could slide off its tiles.
 */
const roofs = (moves: Moves): Clip['parts'] => ({ tiles: moves, roof: moves });

/** 家 is a pig under a roof. */
const home = ensemble(
  {
    pig: { picture: 'flip:pig', at: [0, -138], width: 160, foot: 0, hidden: true },
    soot: { picture: 'dashing-away', at: [70, 20], width: 60, hidden: true },
    wall: { picture: 'home-wall', at: [0, -54], width: 222 },
    body: 'part:家/3-9#8a3f22*26',
    tiles: { picture: 'home-roof', at: [0, 74], width: 282 },
    roof: 'part:家/0-2#fff0c4*34',
  },
  {
    Jia_Stand: {
      seconds: 2.4,
      loop: true,
      parts: roofs({ y: [0, 5, 0] }),
    },
    Jia_Zha: {
      seconds: 1.2,
      parts: {
        ...roofs({ y: [0, [420, 'slower'], 900], angle: [0, -40, -70] }),
        body: { times: [0, 0.1, 0.5, 0.6], scaleX: [1, 1.3, 0.9, 0.2], opacity: [1, 1, 1, 0] },
        wall: { times: [0, 0.1, 0.5, 0.6], scaleX: [1, 1.2, 1, 0.2], opacity: [1, 1, 1, 0] },
      },
    },
    Jia_Sui: {
      seconds: 1.6,
      loop: true,
      parts: {
        pig: { colour: ['#8a7a80'], angle: [-2, 2, -2] },
        soot: { y: [0, 60], opacity: [0, 0.9, 0], angle: [90] },
        body: { opacity: [0] },
        ...roofs({ opacity: [0] }),
        wall: { opacity: [0] },
      },
    },
    Jia_Xiao: {
      seconds: 0.8,
      loop: true,
      parts: {
        pig: { y: [0, 26, 0], scaleY: [0.94, 1.04, 0.94] },
        body: { opacity: [0] },
        ...roofs({ opacity: [0] }),
        wall: { opacity: [0] },
      },
    },
  },
);

/** Looks like a button; a finger falls through it. */
const painted = (name: string, words: string, width: number, paint: Paint, x: number, y: number) =>
  node(name, at(x, y), plate(width, 92, paint, { radius: 46 }), line('Label', words, 42));

/**
 * Transparent instead of hidden, because the script changes nothing but its opacity: in at 28.3,
 * out at 33.8. Layer 5 puts it above the dialog and the start button, and the veil of 6000 by 6000
 * reaches far beyond the scene's 1000 by 1800. Its three buttons are merely painted, so a tap on
 * one is a touch like any other and loses.
 */
const fakeWinPage = node(
  'fakeWinPage',
  opacity(0),
  layer(5),
  node('veil', area(6000, 6000, '#2b1405'), opacity(150)),
  node('light', at(0, 130), picture('win-light', 3000)),
  node(
    'board',
    at(0, 130),
    plate(620, 470, paints.cream, { radius: 40, depth: 14 }),
    sign('恭喜你，成功过关', at(0, 235)),
    node('trophy', at(0, 62), picture('trophy', 180)),
    node('left', at(-180, 70), turn(8), picture('party-popper', 120)),
    node('right', at(180, 70), turn(-8), picture('flip:party-popper', 120)),
    lines('line', '太厉害了！快点下一关！', 44, 540, at(0, -126)),
  ),
  painted('BtnNext', '下一关', 420, paints.gold, 0, -190),
  painted('BtnExit', '返回', 220, paints.sky, -125, -320),
  painted('BtnShare', '分享', 220, paints.sky, 125, -320),
);

/**
 * Starts at scale 0 and is opened by a tween to 1, so it needs no hiding beforehand. Neither
 * answer does what it says: both are painted, and choosing 修好它 or 算了 loses the level alike.
 */
const dialog = node(
  'dialog',
  at(0, 250),
  scale(0),
  layer(4),
  plate(580, 320, paints.cream, { radius: 40, depth: 14 }),
  sign('家没了', at(0, 160)),
  lines('line', '点一下，马上修好！', 46, 500, at(0, 40)),
  painted('BtnYes', '修好它', 230, paints.gold, -130, -84),
  painted('BtnNo', '算了', 230, paints.sky, 130, -84),
);

/** The level feels fingers everywhere, and nothing in it keeps them. */
export const scene = prefab(
  'LevelWDN_1',
  use(levelWdn_1, { md }),
  size(1000, 1800),
  node('backdrop', backdrop('way-home')),
  node('homeAnim', at(216, -70), shadow(260, 0, -146), figure(home, 'Jia_Stand', 300)),
  node('mouth', at(216, -130), size(160, 120), speaks('pig')),
  node('boomEffect', hidden, at(216, -130), figure(effect('explosion'), 'animation', 520)),
  node('umbrella', hidden, at(127, -68), picture('long-umbrella', 440)),
  node(
    'man',
    at(-262, -340),
    shadow(140),
    speaks('man'),
    figure(
      person('man', { None: idle(), animation: walk(), scared: tremble(), happy: laugh(1.4) }),
      'None',
      340,
    ),
  ),
  node(
    'dog',
    at(280, -330),
    opacity(0),
    speaks('dog'),
    figure(actor('dog', { Gou_Move: left(run()) }), 'Gou_Move', 190),
    node('slipper', layer(1), at(-96, 96), picture('thong-sandal', 70)),
  ),
  node('rock', at(-260, 380), opacity(0), layer(2), picture('falling-rock', 110)),
  dialog,
  node(
    'startBtn',
    at(0, 40),
    layer(3),
    plate(400, 120, paints.gold, { radius: 60 }),
    line('Label', '开始游戏', 56),
  ),
  fakeWinPage,
  guangGuang,
);
