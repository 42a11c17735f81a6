/*
 * Builds the throne room and the minister, whose name is a puzzle: 相 comes apart into 木 and 目, 目
 * shrinks to a mouth, and wood in a mouth makes 困. His four stages, Xiang to Xiang4, lie ready at
 * nearly the same spot, and the first alone starts visible. Pieces that carry dragXiang can be
 * pulled, while taps on the emperor and the guards go to handlers of level9.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { actor, figure, person } from '../../../kit/figures';
import {
  holding,
  idle,
  left,
  motion,
  ouch,
  sleep,
  startle,
  talk,
  walk,
} from '../../../kit/motions';
import { strokes } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, hidden, layer, node, opacity, prefab, size, turn, use } from '../../../stage/scene';
import { area, box, picture } from '../../../stage/words';
import { remark } from '../../baseScript/Remark';
import { dragXiang } from './dragXiang';
import { level9 } from './level9';

/**
 * Colours the 木 strokes in each stage, so the piece stays recognisable from 相 to 困.
 */
const wood = '#f2a64a*34';
/**
 * Colours 目 and the mouth that it becomes.
 */
const eye = '#fff0c8*34';
/**
 * Both halves of 相 are drawn at this one width; with different widths strokes 0-3 and 4-8 would no
 * longer fit together.
 */
const width = 420;

const hat = (x: number, y: number, wide = 190) =>
  node('hat', at(x, y), picture('minister-hat', wide));
const eyes = (mood: string, x: number, y: number, wide = 96) =>
  node('eyes', at(x, y), picture(`eyes:${mood}`, wide));

/**
 * Strokes 0, 1 and 6 of 困 are its frame, the mouth. Yawn and Mu_BiYan both end at scale 1, the
 * size at rest.
 */
const mouth = ensemble(
  { kou: `part:困/0-1,6${eye}` },
  {
    Open: { seconds: 1, parts: {} },
    Yawn: {
      seconds: 1.2,
      parts: { kou: { scaleX: [0.6, 0.7, 1.08, 1], scaleY: [1, 0.8, 1.16, 1] } },
    },
    Mu_BiYan: { seconds: 1, parts: { kou: { scaleX: [1.1, 0.96, 1], scaleY: [1.1, 0.96, 1] } } },
  },
);

/**
 * Strokes 2-5 fill the gap that the mouth leaves in 困. Xiang4 draws both at 400, so the seven
 * strokes meet as one character.
 */
const asleep = ensemble(
  {
    mu: `part:困/2-5${wood}`,
    eyes: { picture: 'eyes:blink', at: [0, 40], width: 70 },
  },
  { Mu: { seconds: 1, parts: { mu: { scaleX: [0.8, 1.05, 1] }, eyes: { y: [10, 0] } } } },
);

/**
 * Begins and ends at opacity 0, so the jump back to the start of the path is not seen.
 */
const snore = actor('court-snore', {
  Kun: motion(2.6, {
    icon: { x: [0, 30], y: [0, 70], scaleX: [0.4, 1.5], scaleY: [0.4, 1.5], opacity: [0, 1, 1, 0] },
  }),
});

/**
 * The name is both the node's name and the argument of the click, so one handler can tell the two
 * guards apart.
 */
const guard = (name: string, x: number) => {
  // The guard at 285 is turned left and the one at -285 stays as drawn: both look to the middle.
  const facing = x > 0 ? left : (clip: ReturnType<typeof idle>) => clip;
  // The turn is outermost, so the sword is mirrored together with its bearer.
  const clips = {
    Wei_Stand: facing(holding('long-sword', idle())),
    Wei: facing(holding('long-sword', ouch(0.9))),
    walk: facing(holding('long-sword', walk())),
    sleep: facing(holding('long-sword', sleep())),
  };
  return node(
    name,
    at(x, -235),
    shadow(130),
    speaks('man'),
    figure(person('soldier', clips), 'Wei_Stand', 320),
    node('weibtn', at(0, 160), size(150, 300), button(click(level9, 'onClickWei', name))),
  );
};

/**
 * Shared by Zhen and Zhen2, which are one emperor in two figures.
 */
const court = speaks('hero');

export const scene = prefab(
  'Level_9',
  use(level9, { md }),
  size(750, 1334),
  node('backdrop', backdrop('throne-room')),
  node('dusk', area(6000, 6000, '#2a1038'), opacity(85)),
  node('candles', at(-225, 70), picture('court-candles', 190), remark('candles')),
  node('candles', at(225, 70), picture('court-candles', 190), remark('candles')),
  node(
    'Zhen',
    at(0, 0),
    court,
    figure(person('emperor', { stand: idle(), talk: talk(1.6), sleep: sleep() }), 'stand', 260),
    button(click(level9, 'onClickZhen')),
  ),
  node(
    'Zhen2',
    hidden,
    at(0, 0),
    court,
    figure(
      person('emperor', { animation: startle(), animation2: left(startle()) }),
      'animation',
      260,
    ),
  ),
  guard('Wei1', -285),
  guard('Wei2', 285),
  node(
    'Xiang',
    at(0, -305),
    speaks('grandpa'),
    size(width, 500),
    // Above the whole of him, and it goes with this half.
    node('left', strokes('相', `0-3${wood}`, width), dragXiang, hat(99, 197)),
    node('right', strokes('相', `4-8${eye}`, width), dragXiang, eyes('wow', 0, 92, 110)),
  ),
  node(
    'Xiang2',
    hidden,
    at(0, -305),
    speaks('grandpa'),
    size(width, 500),
    node('right', strokes('目', `0-1,4${eye}`, 430, 110, 0), dragXiang, eyes('wow', 0, 150, 110)),
    node('heng', strokes('目', `2${eye}`, 430, 110, 0), dragXiang),
    node('heng2', strokes('目', `3${eye}`, 430, 110, 0), dragXiang),
    node('left', strokes('相', `0-3${wood}`, width, -60, 0), dragXiang, hat(0, 205)),
  ),
  node(
    'Xiang3',
    hidden,
    at(0, -305),
    speaks('grandpa'),
    size(width, 500),
    node(
      'right',
      at(110, 0),
      figure(mouth, 'Open', 370),
      box(1, 240, 240),
      dragXiang,
      eyes('sad', 0, 168, 110),
    ),
    node(
      'left',
      strokes('相', `0-3${wood}`, width, -90, 0),
      box(0, 80, 80),
      dragXiang,
      hat(0, 205),
    ),
  ),
  node(
    'Xiang4',
    hidden,
    at(0, -300),
    speaks('grandpa'),
    size(width, 500),
    node('right', figure(mouth, 'Open', 400)),
    node('left', figure(asleep, 'Mu', 400)),
    node('hat', at(30, 200), turn(-14), picture('minister-hat', 230)),
    node('hl', hidden, layer(1), at(150, 230), figure(snore, 'Kun', 90)),
  ),
  guangGuang,
);
