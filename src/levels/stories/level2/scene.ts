/*
 * Builds the picture that the level class plays on: a door, the lock in several pieces, three
 * number keys, the man and what waits inside. The class reaches nodes and clips by the names given
 * here, so both must change together. 锁 and 门 are cut up by strokes, which lets the lock come
 * apart and the dot of 门 be dragged alone. What is hidden at first is shown by the class later.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { effect, figure, person } from '../../../kit/figures';
import { cheer, holding, idle, laugh, left, talk, tremble } from '../../../kit/motions';
import { strokes } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip } from '../../../stage/clip';
import { anchor, at, hidden, layer, node, prefab, size, use } from '../../../stage/scene';
import { box, picture, text } from '../../../stage/words';
import { dragKey } from './dragKey';
import { level2 } from './level2';

/** The middle of 锁, and how wide it is. */
const [x, y, width] = [-30, -110, 300];
/** What 门 is written in. */
const wood = '#5b2d10';

/**
 * The beam sweeps down and up within the first half of the clip. At 0.55 of 2.4 seconds, about 1.3
 * seconds in, it goes out, the eyes take on `mood`, and `mark` pops up to 1.2 before it settles at
 * 1.
 */
const seen = (mood: string, mark: string): Clip => ({
  seconds: 2.4,
  parts: {
    beam: { times: [0, 0.25, 0.5, 0.55], y: [110, -110, 110, 110], opacity: [1, 1, 1, 0] },
    eyes: { times: [0, 0.55, 1], picture: ['eyes:wow', `eyes:${mood}`, `eyes:${mood}`] },
    mark: {
      times: [0, 0.55, 0.65, 1],
      opacity: [0, 0, 1, 1],
      scaleX: [0, 0, 1.2, 1],
      scaleY: [0, 0, 1.2, 1],
      picture: [mark],
    },
  },
});

const lock = ensemble(
  {
    top: 'part:锁/5-7#ffe9b0',
    eyes: { picture: 'eyes:smile', at: [50, 116], width: 84 },
    beam: { picture: 'scan-beam', hidden: true },
    mark: { picture: 'sparkles', at: [120, 130], width: 60, hidden: true },
  },
  {
    Stand: { seconds: 1, parts: {} },
    Shuai: seen('love', 'sparkles'),
    Chou: seen('dizzy', 'question-mark'),
  },
);

/**
 * The door is anchored at its left edge, so shrinking `scaleX` folds it towards that side. The
 * keyhole sits at (34, -150), but its box is moved by (-64, 40) back to (-30, -110), the middle of
 * the lock, with the same 320 by 350 as `panel`. The number keys stand at y -90, -190 and -290.
 */
export const scene = prefab(
  'Level_2',
  use(level2, { md }),
  size(750, 1334),
  node('backdrop', backdrop('landing')),
  node(
    'inside',
    hidden,
    at(-60, -30),
    picture('laid-table', 484),
    node(
      'mum',
      at(-70, -400),
      speaks('woman'),
      figure(person('aunt', { serve: holding('pot-of-food', laugh(1.6)) }), 'serve', 330),
    ),
  ),
  node(
    'cs2',
    at(-320, -30),
    anchor(0, 0.5),
    picture('front-door', 520),
    // What is written on the door does not shrink with it.
    node('knock', at(260, 0), size(520, 890), button(click(level2, 'doorShake'))),
  ),
  node('men', strokes('门', `1-2${wood}`, 330, -60, 240)),
  node('suo_1', at(x, y), picture('lock-panel', 320)),
  // Once there is a keyhole, the whole lock takes the key.
  node('bg', hidden, at(x + 64, y - 40), picture('keyhole', 110), box(1, 320, 350, -64, 40)),
  node('suo_9', strokes('锁', '0-4#ffe9b0', width, x, y)),
  node('suo', at(x, y), speaks('robot'), figure(lock, 'Stand', width)),
  node('panel', at(x, y), size(320, 350), dragKey),
  node('lower', node('suo_2', strokes('锁', '8-11#ffe9b0', width, x, y), box(0), dragKey)),
  ...[1, 2, 3].map((i) =>
    node(
      `key-${i}`,
      at(-250, 10 - i * 100),
      picture(`key-${i}`, 84),
      button(click(level2, 'numberShake')),
      node('sign', at(0, 3), text(`${i}`, 46, { ink: '#ffffff' })),
    ),
  ),
  node(
    'man',
    at(250, -480),
    shadow(130),
    speaks('man'),
    figure(
      person('man', {
        stand: left(idle()),
        talk: left(talk(1.2)),
        scared: left(tremble()),
        happy: left(cheer()),
      }),
      'stand',
      330,
    ),
    button(click(level2, 'clickMan')),
  ),
  node('men_1', layer(1), strokes('门', `0${wood}`, 330, -60, 240), box(0, 70, 70), dragKey),
  node('light', hidden, at(-60, 330), figure(effect('sparks'), 'animation', 300)),
  guangGuang,
);
