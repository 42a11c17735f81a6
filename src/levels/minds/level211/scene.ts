/*
 * Builds the whole level as one tree of nodes, with the rabbit and the wheel as animated figures
 * and the cards laid out in grids. The level class finds views and their children by name, so
 * names and nesting have to match its paths. Most views start hidden and are faded in by the class
 * one after another. The pages lie at the bottom, and choice, rules, verdict, wheel and curtain
 * lie above them by layer.
 */
import { ensemble } from '../../../kit/ensemble';
import { effect, figure } from '../../../kit/figures';
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { button, click, InputBlocker } from '../../../stage/button';
import type { Clip } from '../../../stage/clip';
import { Label } from '../../../stage/looks';
import {
  at,
  hidden,
  layer,
  type NodeData,
  node,
  prefab,
  ref,
  size,
  turn,
  use,
} from '../../../stage/scene';
import { alsoUses, picture, plate, text } from '../../../stage/words';
import { paints } from '../../../XqModuleRes/frame/paints';
import { pill } from '../../../XqModuleRes/frame/words';
import { answers, bubble, marker, pages } from '../parts';
import { cardCount, cellCount, levelGuessBase_211 } from './levelGuessBase_211';
import { verdict, words } from './words';

const loops = (seconds: number, parts: Clip['parts']): Clip => ({ seconds, loop: true, parts });
/**
 * Four values, to match the four times in the clip below.
 */
const small = [1, 0.72, 0.72, 1];
/**
 * The head drops by 84 and shrinks to 0.72 while it is down in the hat. Over the 1.8 seconds of
 * hides it is down from about 0.22 to 1.44, and the clip makes both paws transparent.
 */
const into = { times: [0, 0.12, 0.8, 1], y: [0, -84, -84, 0], scaleX: small, scaleY: small };

/** Deep in the hat only its ears can be seen. */
const rabbit = ensemble(
  {
    ...Object.fromEntries(
      ['open', 'shut', 'wide'].map((look) => [
        look,
        { picture: `conjuror-${look}`, at: [0, -34], width: 190, foot: 0.2, hidden: true },
      ]),
    ),
    hat: { picture: 'rabbit-hat', at: [0, -112], width: 220 },
    left: { picture: 'rabbit-paw', at: [-58, -56], width: 50 },
    right: { picture: 'rabbit-paw', at: [58, -56], width: 50 },
  },
  {
    rest: loops(2.6, { open: { y: [0, 6, 0], angle: [0, 2, 0] } }),
    sees: loops(0.9, {
      wide: { y: [0, 22, 0] },
      left: { y: [0, 16, 0] },
      right: { y: [0, 16, 0] },
    }),
    ponders: loops(1.2, { shut: { angle: [0, -9, 8, 0] } }),
    hides: loops(1.8, { shut: into, left: { opacity: [0] }, right: { opacity: [0] } }),
    chants: loops(1.4, {
      shut: { angle: [0, 8, 0, -8, 0] },
      left: { x: [-30, -50, -30], y: [40, 90, 40] },
      right: { x: [30, 50, 30], y: [90, 40, 90] },
    }),
    bows: loops(1.2, {
      open: { y: [0, -18, 0] },
      left: { x: [-40, -60, -40], y: [70, 100, 70] },
      right: { x: [40, 60, 40], y: [70, 100, 70] },
    }),
  },
);

/**
 * A full turn ends where it began, so the loop shows no jump. The level class speeds it up to
 * 1.15, which makes a turn last about 2.6 seconds instead of 3.
 */
const wheel = ensemble(
  { wheel: { picture: 'rabbit-wheel', width: 256 } },
  {
    animation: loops(3, { wheel: { angle: [0, [-360, 'even']] } }),
  },
);

/**
 * Lays cards out row by row from the top left, centred on the parent. With 28 cards in 7 columns
 * and a pitch of 100 by 141, the first lies at (-300, 211.5) and the last at (300, -211.5).
 */
const grid = (
  count: number,
  columns: number,
  width: number,
  pitch: [x: number, y: number],
  card: (i: number) => string,
): NodeData[] =>
  Array.from({ length: count }, (_, i) => {
    // Rounded up, so an unfinished last row still gets its place.
    const rows = Math.ceil(count / columns);
    // For i = 27 and 7 columns this gives column 6 and row 3.
    const [column, row] = [i % columns, Math.floor(i / columns)];
    // Half of the columns lie on each side of 0. The y below is counted the other way round,
    // because y grows upwards here and row 0 has to be on top.
    const x = (column - (columns - 1) / 2) * pitch[0];
    // Node names count from 0 while pictures count from 1, so they are not the same number.
    return node(`card${i}`, at(x, ((rows - 1) / 2 - row) * pitch[1]), picture(card(i), width));
  });

const felt = { light: '#2f8f6a', dark: '#1f6b50', rim: '#8f1c30', edge: '#ffd45c' };
/**
 * Faces and backs use this one layout, so the backs lie exactly over the cards that they hide.
 */
const pageCards = (card: (i: number) => string) => grid(cellCount, 7, 97, [100, 141], card);
/**
 * Shared by the felt, the faces and the backs, which have to stay on top of each other.
 */
const middle = -92;
/**
 * Larger than the 750 by 1334 of the scene, and it keeps touches from what lies below. It is
 * spread into the views that fill the whole screen.
 */
const cover = [size(1000, 1800), InputBlocker];

/**
 * The layers decide what hides what: choice and rules on 1, the two endings on 2, the wheel on 3,
 * the curtain on 4 and the touch lock endSprite on 6. The wheel can therefore cover an ending, and
 * the lock covers everything below it. The six of pageNum sets how many answers are asked for. The
 * characters in bg2 start hidden because the class drops them in one at a time, and Label holds a
 * picture of a card that is replaced at run time.
 */
export const scene = prefab(
  'Level_211',
  size(750, 1334),
  use(levelGuessBase_211, {
    md,
    pageNum: 6,
    pItem: marker('glowing-star'),
    bubble: ref('q/bubble/words', Label),
    words,
  }),
  alsoUses(...Array.from({ length: cardCount }, (_, i) => `card-${i + 1}`)),
  node('backdrop', backdrop('magic-stage')),
  node(
    'teller',
    at(-240, 332),
    figure(rabbit, 'rest', 176),
    button(click(levelGuessBase_211, 'poke')),
  ),
  node('q', bubble(words.picks)),
  pages,
  node(
    'bgGeZi',
    at(0, middle),
    plate(726, 596, paints.yellow, { radius: 30, depth: 12 }),
    node('felt', plate(708, 580, felt, { radius: 24, depth: 0, shadow: false })),
  ),
  node('wordLayer', at(0, middle), size(710, 570), ...pageCards(() => 'card-back')),
  node('wordLayerBei', hidden, at(0, middle), ...pageCards(() => 'card-back')),
  ...answers,
  node(
    'popupPlace',
    hidden,
    at(186, 254),
    plate(350, 70, paints.dusk, { radius: 35, depth: 0 }),
    node('words', text('还剩两页，别看错！', 34, { ink: '#fff6dc' })),
  ),
  node(
    'selectPlace',
    hidden,
    layer(1),
    at(0, -162),
    size(750, 736),
    InputBlocker,
    node('hem', plate(742, 736, paints.yellow, { radius: 30, depth: 12 })),
    node('felt', plate(724, 720, felt, { radius: 24, depth: 0, shadow: false })),
    node(
      'sprites',
      at(0, 56),
      size(720, 610),
      ...grid(cardCount, 9, 71, [79, 101], (i) => `card-${i + 1}`),
    ),
    pill(
      'btn',
      '记住了',
      320,
      92,
      paints.gold,
      button(click(levelGuessBase_211, 'selectBtnEvent')),
      at(0, -302),
    ),
  ),
  node(
    'popup',
    hidden,
    layer(1),
    at(0, -162),
    size(750, 736),
    InputBlocker,
    node('sheet', plate(742, 736, paints.cream, { radius: 30, depth: 12 })),
    ...['接下来有六页牌', '看见你的牌，就点“有”', '没看见，就点“没有”'].flatMap((line, i) => [
      node('icon', at(-262, 236 - i * 150), picture(['eyes', 'ok-hand', 'raised-hand'][i], 92)),
      node('line', at(66, 236 - i * 150), text(line, 44, { width: 500 })),
    ]),
    pill(
      'btn',
      '好的',
      320,
      92,
      paints.gold,
      button(click(levelGuessBase_211, 'haodeBtnEvent')),
      at(0, -262),
    ),
  ),
  node(
    'bagua',
    hidden,
    layer(3),
    ...cover,
    node('place', backdrop('magic-show')),
    node('comsps', at(0, 120), figure(wheel, 'animation', 620)),
    node(
      'label',
      at(0, -330),
      text('转一转，看一看，\n你的心思藏哪边？', 54, { ink: '#fff6dc', outline: '#7a1f3a' }),
    ),
  ),
  node(
    'resultPage',
    hidden,
    layer(2),
    ...cover,
    node('bg', backdrop('magic-show')),
    node(
      'applause',
      hidden,
      ...[-250, 250].map((x) =>
        node('confetti', at(x, 60), figure(effect('confetti'), 'animation', 300)),
      ),
    ),
    node(
      'bg2',
      ...[...verdict].map((character, i) =>
        node(
          'character',
          hidden,
          at(((i % 4) - 1.5) * 124, i < 4 ? 400 : 284),
          turn([-6, 4, -3, 7][i % 4]),
          text(character, 100, { ink: '#fff3c4', outline: '#7a1f3a' }),
        ),
      ),
    ),
    node('teller', at(0, -380), figure(rabbit, 'rest', 270)),
    node('Label', hidden, at(0, 34), picture('card-1', 250)),
  ),
  node(
    'endNode',
    hidden,
    layer(2),
    ...cover,
    node('place', backdrop('magic-show')),
    node('teller', at(0, -130), figure(rabbit, 'rest', 420)),
    node('words', at(0, 330), text(words.gone, 80, { ink: '#fff3c4', outline: '#7a1f3a' })),
  ),
  node(
    'prePage',
    layer(4),
    ...cover,
    node('curtain', backdrop('magic-closed')),
    node(
      'label',
      at(0, 60),
      text('心里选一张牌\n我一猜就中', 84, { ink: '#fff3c4', outline: '#6a1424' }),
    ),
  ),
  node('endSprite', hidden, layer(6), ...cover),
  guangGuang,
);
