/*
 * Builds the picture side of the level: first the figures with their clips, then the tree of nodes
 * that shows them. Touches go two ways: taps on the monk and the cat call methods of level111,
 * while muyu and yu both carry dragGongDe. The fish exists twice, as a part inside the wooden fish
 * and as the node yu, which starts hidden and is the one that can be dragged.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { actor, effect, figure, letter, person } from '../../../kit/figures';
import { cheer, hop, idle, left, plunge, startle, swim, talk, wobble } from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, hidden, layer, node, prefab, size, use } from '../../../stage/scene';
import { box, picture, text } from '../../../stage/words';
import { dragGongDe } from './dragGongDe';
import { level111 } from './level111';

/**
 * One look for both merit texts, the 46 high one handed to level111 as add1Prefab and the 84 high
 * add999.
 */
const plus = (words: string, height: number) =>
  text(words, height, { ink: '#ffe27a', outline: '#8f2a1c' });

/**
 * Added to the end of a picture name, so the fish asks for 'part:鱼#ffdf96*30'.
 */
const inside = '#ffdf96*30';
/**
 * Times are fractions of a clip's seconds. In MuYu_Qiao the mallet lands at 0.25 of 0.45 seconds,
 * about 0.11, and body, lid and fish have their first jolt at that same 0.25; move one and the
 * others must follow, or the knock no longer looks like its cause. The eyes begin and end at
 * opacity 0, so the dizziness lasts no longer than the knock. MuYu_Kai does not loop: the lid
 * stays opaque until its last stretch, while the fish rises and fades.
 */
const woodenFish = ensemble(
  {
    cushion: { picture: 'muyu-cushion', at: [0, -112], width: 300 },
    hollow: { picture: 'muyu-hollow', at: [0, 12], width: 240 },
    body: { picture: 'muyu-body', at: [0, -38], width: 256 },
    fish: { picture: `part:鱼${inside}`, at: [0, -52], width: 88 },
    eyes: { picture: 'eyes:dizzy', at: [0, -40], width: 74, hidden: true },
    lid: { picture: 'muyu-lid', at: [0, 58], width: 256 },
    mallet: { picture: 'muyu-mallet', at: [128, 118], width: 130 },
  },
  {
    stand: { seconds: 1, parts: {} },
    MuYu_Qiao: {
      seconds: 0.45,
      parts: {
        mallet: { times: [0, 0.25, 1], angle: [0, 26, 0], x: [0, -34, 0], y: [0, -24, 0] },
        lid: { times: [0, 0.25, 0.5, 1], y: [0, -7, 5, 0], angle: [0, 0, -2, 0] },
        body: { times: [0, 0.25, 0.6, 1], scaleX: [1, 1.05, 0.98, 1], scaleY: [1, 0.95, 1.02, 1] },
        fish: { times: [0, 0.25, 0.5, 0.75, 1], angle: [0, -9, 9, -5, 0] },
        eyes: { times: [0, 0.1, 0.9, 1], opacity: [0, 1, 1, 0] },
      },
    },
    MuYu_Kai: {
      seconds: 0.5,
      parts: {
        lid: { x: [0, -60], y: [0, [420, 'faster']], angle: [0, 50], opacity: [1, 1, 1, 0] },
        mallet: { x: [0, 90], opacity: [1, 0] },
        fish: { times: [0, 0.4, 1], y: [0, 20, 60], opacity: [1, 1, 0] },
      },
    },
  },
);

/**
 * The full board lies over the plain one and fades in over 2 seconds. GongDe_Stand2 then swells
 * the full board alone by 5 percent, so it belongs after the fade.
 */
const merit = ensemble(
  {
    plain: { picture: 'merit-board' },
    full: { picture: 'merit-board-full', hidden: true },
  },
  {
    stand: { seconds: 1, parts: {} },
    GongDe_JianBIan: { seconds: 2, parts: { full: { opacity: [0, 1] } } },
    GongDe_Stand2: {
      seconds: 1.2,
      loop: true,
      parts: { full: { scaleX: [1, 1.05, 1], scaleY: [1, 1.05, 1] } },
    },
  },
);

/**
 * 鱼 has eight strokes, counted from 0: strokes 0 to 6 make the body and 7, the long line at the
 * bottom, has a role of its own. Together the two limbs must cover all eight.
 */
const fish = letter(
  '鱼',
  {
    Yu_Stand: idle(1.2),
    Yu_Weiba: wobble(0.3),
    Yu_Stand2: idle(0.5),
    Yu_TiaoHe: plunge(1),
    Yu_You: left(swim(1)),
  },
  {
    strokes: {
      colour: '#e23b2e',
      weight: 34,
      face: [-4, 2],
      limbs: [
        { role: 'body', strokes: '0-6', joint: [0, -60] },
        { role: 'spark', strokes: '7' },
      ],
    },
  },
);

/**
 * The origin is the middle of the 750 by 1334 stage and y grows upwards. The river is 1000 wide,
 * so it reaches 125 past the stage on both sides, and heshui4 at x 600 starts wholly outside, its
 * left edge at 500. The node yu waits at (40, -20), 130 above the middle of muyu, and has layer 3
 * to lie over the hat and the flying merit on layer 2.
 */
export const scene = prefab(
  'Level_111',
  use(level111, { md, add1Prefab: node('add', plus('功德+1', 46)) }),
  size(750, 1334),
  node('backdrop', backdrop('river-temple')),
  node('light', hidden, at(0, 345), figure(effect('light'), 'animation', 620)),
  node(
    'GongDe',
    at(0, 345),
    figure(merit, 'stand', 256),
    node('gongdeNum', layer(1), at(100, 4), text('0', 92, { ink: '#ffdf8a', family: 'text' })),
    node('gongdeNum1', hidden, layer(1), at(100, 4), text('圆满', 74, { ink: '#b5301c' })),
  ),
  node(
    'river',
    at(0, -440),
    box(1, 1000, 200),
    size(1000, 200),
    node('heshui1', at(-260, 20), picture('drift-waves', 200)),
    node('heshui2', at(50, -10), picture('drift-lotus', 190)),
    node('heshui3', at(330, 30), picture('drift-leaves', 190)),
    node('heshui4', at(600, 0), picture('drift-waves', 200)),
  ),
  node(
    'monk',
    at(-262, -290),
    shadow(140),
    speaks('boy'),
    figure(person('monk', { pray: idle(), talk: talk(1.4), cheer: cheer() }), 'pray', 330),
    button(click(level111, 'clickMonk')),
  ),
  node('hat', hidden, layer(2), at(-262, 700), picture('muyu-lid', 200)),
  node(
    'muyu',
    at(40, -150),
    size(330, 330),
    figure(woodenFish, 'stand', 330),
    dragGongDe,
    node('voice', at(0, 40), size(100, 290), speaks('tiny')),
  ),
  node('add1', layer(2), at(250, 10)),
  node(
    'cat',
    at(296, -300),
    shadow(110),
    speaks('cat'),
    figure(
      actor('cat', {
        sit: left(idle()),
        sniff: left(hop(0.8)),
        stares: left(startle(0.8)),
      }),
      'sit',
      150,
    ),
    button(click(level111, 'clickCat')),
  ),
  node(
    'yu',
    hidden,
    layer(3),
    at(40, -20),
    size(190, 190),
    speaks('tiny'),
    figure(fish, 'Yu_Stand', 200),
    box(0, 90, 90),
    dragGongDe,
    node('shuihua', hidden, figure(effect('splash'), 'animation', 300)),
  ),
  node('add999', hidden, layer(4), plus('功德+999', 84)),
  guangGuang,
);
