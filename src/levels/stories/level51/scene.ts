/*
 * Builds the node tree of the level: 姜 and 女 as figures made of parts, the fish and the bird on
 * their paths, and the hidden nodes that are shown later. The place of the hook and of 女 is worked
 * out from the centre, the width and the rod of 姜, so these move together when he is moved. The
 * level finds nodes and clips by name, and the fish component builds the names of its paths from
 * nodeName. Those strings have to match, as the compiler does not compare them.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { actor, effect, figure } from '../../../kit/figures';
import { adore, fly, startle, sway, swim } from '../../../kit/motions';
import { path } from '../../../kit/paths';
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip, Moves } from '../../../stage/clip';
import { at, hidden, layer, node, prefab, size, thumb, use } from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { dragJiang } from './dragJiang';
import { fish } from './fish';
import { level51 } from './level51';

/** The middle of 姜, and how wide it is. */
const [x, y, width] = [-205, 44, 310];
/**
 * Added to the name of each stroke of 姜, so that his three pieces look like one character.
 */
const ginger = '#b4602a*18';
/**
 * The parts of 姜 are placed in a frame 256 wide that is drawn 310 wide, so one unit there is about
 * 1.21 in the scene. What is worked out in the frame has to be multiplied by this before it can
 * place a node.
 */
const zoom = width / 256;
/** Where 女 is in it, and where he grips the rod. */
const [nvX, nvY] = [-4, -56];
/**
 * Counted in the frame of 姜, not in the scene, like the place of 女 above.
 */
const grip: [number, number] = [22, 4];
/**
 * The height of the drawing 'taigong-rod', which is used at its own width of 22. If the two
 * differ, the line no longer hangs from the end of the rod.
 */
const long = 280;
/**
 * Takes degrees from the upright and gives sine and cosine, the shares across and up: 0 gives 0
 * and 1, 90 gives 1 and 0.
 */
const sides = (angle: number) => [Math.sin, Math.cos].map((side) => side((angle * Math.PI) / 180));
/** The end of the rod, leaning so far to the right. */
const tipAt = (angle: number): [number, number] => {
  const [sin, cos] = sides(angle);
  // For 70 degrees this is 22 + 280 * 0.940 = 285 across and 4 + 280 * 0.342 = 100 up.
  return [grip[0] + long * sin, grip[1] + long * cos];
};
/**
 * The lean at rest. The line is fixed here and withRod moves it by the difference from here, so 70
 * is also where Jiang_Shuai ends and YuGan_Stand begins. In the scene it is about 140,165, which
 * play.ts repeats as its own `tip`.
 */
const tip = tipAt(70);
/**
 * The line hangs down about 180 units of the frame, so the hook is at -205 + 285 * 1.21 = 140 and
 * 44 + (100 - 180) * 1.21 = -53.
 */
const hook = { x: x + tip[0] * zoom, y: y + (tip[1] - 180) * zoom };

/**
 * Names a part in a clip without giving it any movement, as Nv_Stand does with the eyes.
 */
const rest: Moves = {};
/**
 * The eyes rise by 3 and come back to 0, so a looping clip joins without a jump.
 */
const still = (eyes = 'eyes:smile'): Clip['parts'] => ({
  eyes: { y: [0, 3, 0], picture: [eyes] },
});
/** He holds a rod, and 女 is somebody of her own. */
const withRod = (eyes: string, ...leans: number[]): Clip['parts'] => ({
  ...still(eyes),
  stroke: { opacity: [0] },
  nv: { opacity: [0] },
  rod: { angle: leans.map((lean) => -lean) },
  line: {
    x: leans.map((lean) => tipAt(lean)[0] - tip[0]),
    y: leans.map((lean) => tipAt(lean)[1] - tip[1]),
  },
});

/**
 * Leans are counted to the right and angles the other way, so a lean of 70 is an angle of -70. At
 * 67 the line is moved by about -5 and +14, which keeps it on the end of the rod. The clips with
 * the rod hide the part nv, because level51 shows the node Nv in the same step as it starts
 * YuGan_Stand; otherwise she would be seen twice.
 */
const jiang = ensemble(
  {
    nv: `part:姜/6-8${ginger}`,
    yang: `part:姜/0-4${ginger}`,
    stroke: `part:姜/5${ginger}`,
    eyes: { picture: 'eyes:smile', at: [-6, 96], width: 62 },
    line: { picture: 'taigong-line', at: tip, width: 28, foot: 1, hidden: true },
    rod: { picture: 'taigong-rod', at: grip, width: 22, foot: 0, hidden: true },
    piece: { picture: 'taigong-rod-stump', at: [150, 40], width: 20, hidden: true },
    stars: { picture: 'dizzy', at: [10, 140], width: 60, hidden: true },
  },
  {
    Jiang_Stand: { seconds: 2.6, loop: true, parts: still() },
    Jiang_Dou: {
      seconds: 0.7,
      parts: Object.fromEntries(
        ['nv', 'yang', 'stroke', 'eyes'].map((part) => [part, { x: [0, -9, 8, -6, 4, 0] }]),
      ),
    },
    Jiang_Chang: {
      seconds: 0.7,
      parts: {
        eyes: { picture: ['eyes:wow'] },
        stroke: { x: [0, 100, 92], scaleX: [1, 2.6, 2.47] },
      },
    },
    Jiang_Shuai: {
      seconds: 1,
      parts: {
        eyes: { picture: ['eyes:laugh'] },
        stroke: { opacity: [0] },
        rod: { times: [0, 0.45, 0.75, 1], angle: [-88, 30, -80, -70] },
        line: { times: [0, 0.7, 1], opacity: [0, 0, 1], scaleY: [0, 0, 1] },
      },
    },
    YuGan_Stand: { seconds: 2, loop: true, parts: withRod('eyes:smile', 70, 67, 70) },
    YuGan_Dou: { seconds: 0.8, parts: withRod('eyes:wow', 70, 58, 80, 62, 74, 70) },
    YuGan_Qi: { seconds: 1, loop: true, parts: withRod('eyes:love', 45, 43, 45) },
    YuGan_Duan: {
      seconds: 1,
      parts: {
        ...withRod('eyes:cry', 70),
        rod: { angle: [-70, -40], picture: ['taigong-rod-stump'] },
        piece: { angle: [-70, -190], x: [0, 60], y: [0, [-220, 'faster']] },
        line: { y: [0, [-260, 'faster']], opacity: [1, 0.2] },
      },
    },
    Jiang_BeiZa: {
      seconds: 1.2,
      loop: true,
      parts: {
        ...still('eyes:dizzy'),
        yang: { angle: [0, 5, 0, -5, 0] },
        stars: { angle: [0, 360], opacity: [1] },
      },
    },
  },
);

/**
 * These are the same strokes 6-8 that 姜 has as his part nv. They are shifted by 4,56, the opposite
 * of her place in him, so that she is centred on her own node. That node stands at about -210,-24
 * and is drawn at the same width, so she appears just where the part was.
 */
const nv = ensemble(
  {
    body: { picture: 'loose:姜/6-8#d94f86', at: [-nvX, -nvY] },
    eyes: { picture: 'eyes:smile', at: [0, 30], width: 56 },
    flower: { picture: 'hibiscus', at: [34, 52], width: 36 },
  },
  {
    Nv_Stand: { seconds: 2, loop: true, parts: { flower: { angle: [0, 12, 0] }, eyes: rest } },
    Nv_Dou: {
      seconds: 0.4,
      loop: true,
      parts: {
        body: { angle: [0, 4, -4, 0] },
        eyes: { angle: [0, 4, -4, 0], picture: ['eyes:love'] },
        flower: { angle: [0, 20, -20, 0] },
      },
    },
  },
);

/**
 * Each pair of paths is a closed round: the first ends where the second begins, and the second
 * ends where the first began. The fish and the bird are placed at the start of their first way.
 * The first number of the hook's box is the 1 under which dragJiang lists the drop of 女. Of the
 * handles on 姜, JiangChild gives way to JiangChild1 after the stroke has grown, and that one to
 * JiangChild2 after the cast.
 */
export const scene = prefab(
  'Level_51',
  use(level51, { md }),
  size(750, 1334),
  node('backdrop', backdrop('river-bend')),
  path('BezierFish_1', [-270, -450], [-90, -440], [100, -320], [290, -350]),
  path('BezierFish_2', [290, -350], [120, -460], [-80, -350], [-270, -450]),
  path('BezierBird_1', [-290, 280], [-100, 340], [100, 240], [290, 300]),
  path('BezierBird_2', [290, 300], [100, 350], [-100, 230], [-290, 280]),
  // From above the tip of the rod down to the hook.
  node('hook', at(hook.x, hook.y), size(150, 260), box(1, 170, 440, 0, 70)),
  node(
    'Jiang',
    at(x, y),
    speaks('grandpa'),
    figure(jiang, 'Jiang_Stand', width),
    node('btn', at(0, 0), size(280, 300), button(click(level51, 'clickRen'))),
    node('JiangChild', at(0, 4), size(300, 110), dragJiang),
    node('JiangChild1', hidden, at(90, 4), size(480, 130), dragJiang),
    node('JiangChild2', hidden, at(160, 60), size(260, 110), button(click(level51, 'clickYuGan'))),
  ),
  node(
    'Fish',
    at(-270, -450),
    speaks('tiny'),
    use(fish, { nodeName: 'Fish', runTime: 4 }),
    figure(
      actor('fish', {
        Yu_You: swim(),
        Yu_Tiao: startle(),
        Yu_Yao_01: adore(0.5),
        Yu_Yao_02: sway(1),
      }),
      'Yu_You',
      190,
    ),
    button(click(level51, 'clickFish')),
    node('AiXin1', hidden, at(-50, 150), picture('red-heart', 50)),
    node('AiXin2', hidden, at(50, 180), picture('red-heart', 70)),
  ),
  node(
    'Nv',
    hidden,
    layer(1),
    at(x + nvX * zoom, y + nvY * zoom),
    figure(nv, 'Nv_Stand', width),
    node('nvChild', size(230, 150), box(0, 80, 80), dragJiang),
  ),
  node(
    'Bird',
    at(-290, 280),
    use(fish, { nodeName: 'Bird', runTime: 5 }),
    node('load', at(8, 0), picture('peach', 58)),
    figure(actor('bird', { Niao_Fly: fly(), Niao_La: startle() }), 'Niao_Fly', 110),
    button(click(level51, 'clickBird')),
    // The peach hangs below it.
    thumb(180),
  ),
  node('Shit', hidden, layer(1), picture('peach', 62)),
  node('splash', hidden, layer(1), at(hook.x, -200), figure(effect('splash'), 'animation', 220)),
  guangGuang,
);
