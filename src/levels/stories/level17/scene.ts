/*
 * Sets up the yard with the painted dragon, the bell, the dog and the thief, and defines their
 * clips. Taps go to level17 through buttons, while 耳, 龙 and 聋 carry dragLong, which answers
 * according to the number of the box they are dropped on. Much of what comes later is already
 * here, hidden or at scale 0, and the level only shows, moves and swaps it. Names of nodes and
 * clips are what ties the two together.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { actor, figure, person } from '../../../kit/figures';
import { cheer, idle, ouch, run, sleep, sneak, startle, swing } from '../../../kit/motions';
import { brush } from '../../../kit/pieces';
import { backdrop, guangGuang, md, nearer } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip } from '../../../stage/clip';
import {
  anchor,
  at,
  hidden,
  layer,
  node,
  prefab,
  scale,
  size,
  tint,
  turn,
  use,
} from '../../../stage/scene';
import { area, box, picture } from '../../../stage/words';
import { dragLong } from './dragLong';
import { level17, missing } from './level17';

/**
 * One fixed value for each part keeps it visible throughout. Both clips of the whole dragon use
 * this; Long_Que_Stand moves nothing, and so the parts stay hidden there.
 */
const whole = { longZui: { opacity: [1] }, longJiao: { opacity: [1] }, longYan: { opacity: [1] } };
/**
 * No offset is needed, since wall and parts are drawn around the same zero point.
 */
const lacking = (part: string) => ({ picture: part, at: [0, 0] as [number, number], hidden: true });
/** Drawn as large as it is shown. */
const stone = ensemble(
  {
    long: 'wall-dragon',
    longZui: lacking('dragon-mouth'),
    longJiao: lacking('dragon-horn'),
    longYan: lacking('dragon-eye'),
  },
  {
    Long_Que_Stand: { seconds: 1, parts: {} },
    Long_DaiJi: { seconds: 1.6, parts: whole },
    Long_Tu: { seconds: 1, parts: whole },
  },
);

/** One character that turns into another. */
const word = (character: string, stand: string, change: string) => {
  // Swells to 1.15, shrinks to 0.9 and turns from white to yellow. 龙 and 耳 share this clip, so
  // they change alike when played together.
  const away: Clip = {
    seconds: 0.5,
    parts: {
      word: { scaleX: [1, 1.15, 0.9], scaleY: [1, 1.15, 0.9], colour: ['#ffffff', '#ffd94a'] },
    },
  };
  // The clip names come from the caller, because changeLong plays Er_Long on one word and
  // Long_Bian on the other.
  return ensemble(
    { word: `loose:${character}` },
    { [stand]: { seconds: 1, parts: {} }, [change]: away },
  );
};

/**
 * Paired by index with missing from level17: longZui takes the mouth, longJiao the horn, longYan
 * the eye. A new order in one list needs the same in the other.
 */
const parts = ['dragon-mouth', 'dragon-horn', 'dragon-eye'];
/** Everything that belongs to the painting lies around this point. */
const painting = at(110, 255);

/** Blown into the yard. */
const leaves = [
  [150, -480, 20],
  [-40, -452, 130],
  [-330, -480, 75],
  [325, -400, -40],
  [30, -705, 200],
];

/**
 * Both Ren and Ren1 must have the bitten clip, as the level plays it on whichever is active. It
 * comes after the spread, so no clip passed in can replace it.
 */
const thief = (clips: Record<string, Clip>) =>
  person('thief', { ...clips, bitten: ouch(1.2) }, { mood: 'sly' });

/**
 * Box numbers are what the drop rules in dragLong go by: earArea is 1 and takes 龙, dogArea is 3
 * and takes 聋, and 耳 can go to 龙 itself (0) or to longArea (5). That area reaches from y 415 down
 * to -65, well below the painting's frame, which ends at 63; so 耳 dropped 290 under the dragon's
 * middle, at -35, still counts. The parts of the dragon come after Long, so that they lie on top
 * of it.
 */
export const scene = prefab(
  'Level_17',
  use(level17, { md }),
  size(750, 1334),
  nearer(
    1.15,
    -60,
    node('backdrop', backdrop('courtyard')),
    ...leaves.map(([x, y, angle]) =>
      node('leaf', at(x, y), turn(angle), tint('#9fc4b4'), picture('fallen-leaf', 54)),
    ),
    // A screen of painted silk that stands in the yard.
    ...[-160, 160].map((aside) =>
      node(
        'leg',
        at(110 + aside, -10),
        area(24, 150, '#7a4a2a', 6),
        node('foot', at(0, -72), area(86, 18, '#5f371e', 9)),
      ),
    ),
    node('frame', painting, area(404, 384, '#b5793f', 10)),
    node('silk', painting, area(368, 350, '#f3e3bd', 4)),
    ...[62, 448].map((height) => node('rail', at(110, height), area(440, 22, '#7a4a2a', 11))),
    node(
      'Long',
      painting,
      figure(stone, 'Long_Que_Stand', 256),
      size(360, 380),
      button(click(level17, 'clickLong')),
    ),
    ...missing.map((part, i) => node(part, hidden, painting, picture(parts[i], 400))),
    // Also below the painting, where 耳 stands in 聋.
    node('longArea', at(110, 175), size(300, 480), box(5)),
    node('frame', at(-205, -70), anchor(0.5, 0), picture('bell-frame', 240)),
    node(
      'Ling',
      at(-205, 0),
      figure(actor('bronze-bell', { Ling_Stand: idle(), LingDang: swing(0.5) }), 'Ling_Stand', 120),
    ),
    node('LingClick', at(-205, 40), size(220, 220), button(click(level17, 'clickLing'))),
    node('dogArea', at(-205, -290), size(210, 190), box(3)),
    node(
      'Dog',
      layer(1),
      at(-205, -375),
      figure(
        actor('dog', { Gou_Stand: idle(), Gou_Move: run(), Gou_Idle: sleep() }),
        'Gou_Stand',
        210,
      ),
      button(click(level17, 'clickDog')),
    ),
    node(
      'Xiang',
      hidden,
      at(-110, -180),
      picture('zzz', 90),
      node('deaf', at(-95, 45), brush('聋', 100)),
    ),
    node('earArea', at(228, -150), size(170, 190), box(1)),
    node(
      'Er',
      at(228, -200),
      figure(word('耳', 'Er_Stand', 'Er_Long'), 'Er_Stand', 190),
      box(9, 80, 80),
      dragLong,
    ),
    node(
      'Ren',
      at(50, -375),
      figure(thief({ Ren_Stand: sneak(), Ren: startle() }), 'Ren_Stand', 270),
      speaks('man'),
      button(click(level17, 'clickRen')),
    ),
    node(
      'Ren1',
      hidden,
      at(90, -375),
      figure(thief({ Walk_1: idle(), animation: sneak(0.8) }), 'Walk_1', 270),
      speaks('man'),
      button(click(level17, 'clickRen')),
    ),
    node(
      'Ren2',
      hidden,
      at(-200, -105),
      figure(thief({ animation: cheer() }), 'animation', 192),
      speaks('man'),
      node('loot', at(92, 0), anchor(0.5, 0), picture('bronze-bell', 110)),
    ),
    node(
      'LongWord',
      layer(1),
      at(-40, 250),
      scale(0),
      figure(word('龙', 'Long_Stand', 'Long_Bian'), 'Long_Stand', 190),
      box(0, 80, 80),
      dragLong,
    ),
    node('LongWord2', hidden, layer(1), at(228, -95), brush('聋', 200), box(2, 80, 80), dragLong),
  ),
  guangGuang,
);
