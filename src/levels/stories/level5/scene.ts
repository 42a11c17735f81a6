/*
 * Builds the stage of level 5, where 锅 is split into a pot of strokes 0-9 and a man of strokes
 * 10-11. Once he is out, the level hides the painted nodes and shows HG2 and Ren1/alive, which can
 * move. The numbers in `box` tie the scene to the drop rules in `dragGuo`: 2 heats the pot, 3
 * burns the man and 4 feeds him. Places are counted from the middle of the pot, so the whole set
 * moves with x and y.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { actor, effect, figure, letter } from '../../../kit/figures';
import { appear, burn, eat, flicker, idle } from '../../../kit/motions';
import { brush, strokes, strokesInSquare } from '../../../kit/pieces';
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip, Moves } from '../../../stage/clip';
import { at, hidden, layer, node, prefab, size, use } from '../../../stage/scene';
import { box } from '../../../stage/words';
import { remark } from '../../baseScript/Remark';
import { dragGuo } from './dragGuo';
import { level5 } from './level5';

/** 锅 stands here. */
const [x, y, width] = [60, -130, 540];
/**
 * Used for the whole character and for the moving pot, so that the change from Guo to HG2 does not
 * show in the colour.
 */
const iron = '#39424f*18';

/**
 * Gives the three painted parts the same moves, so the pot stays in one piece; steam and soup are
 * left out.
 */
const whole = (moves: Moves): Clip['parts'] => ({ jin: moves, kou: moves, jiong: moves });

/**
 * Kou_Za has to start where Kou_Dao ends, at angle -84 and y -60, because the level plays one
 * after the other; from there each part flies its own way. Steam and soup are hidden until Guo_02
 * gives them opacity.
 */
const pot = ensemble(
  {
    jin: `part:锅/0-4${iron}`,
    kou: `part:锅/5-7${iron}`,
    jiong: `part:锅/8-9${iron}`,
    steam: { picture: 'dashing-away', at: [60, 150], width: 60, hidden: true },
    soup: { picture: 'pot-of-food', at: [62, 62], width: 74, hidden: true },
  },
  {
    Stand: { seconds: 1, parts: {} },
    Guo_01: { seconds: 0.5, parts: whole({ scaleY: [1, 0.94, 1.04, 1] }) },
    Guo_02: {
      seconds: 0.8,
      loop: true,
      parts: {
        kou: { y: [0, 4, 0, 3, 0], x: [0, 1, -1, 0] },
        soup: { y: [0, 5, 0], opacity: [1] },
        steam: { y: [0, 34], opacity: [0, 0.9, 0], angle: [90] },
      },
    },
    Kou_Dao: { seconds: 0.7, parts: whole({ angle: [0, 8, [-84, 'slower']], y: [0, 0, -60] }) },
    Kou_Za: {
      seconds: 0.8,
      parts: {
        jin: { angle: [-84, -150], x: [0, -90], y: [-60, -120] },
        kou: { angle: [-84, 40], x: [0, 90], y: [-60, -150] },
        jiong: { angle: [-84, -200], x: [0, 40], y: [-60, -130] },
      },
    },
  },
);

/**
 * Ren1 stands at (155, -190) and its strokes are set back by (-95, 60), to (60, -130), the middle
 * of Guo; that closes the character. HG1 lies at y -415 with its box raised by 50, so the box ends
 * at -320, while that of the man in the pot ends at -220. Any less room and he would burn in his
 * own pot.
 */
export const scene = prefab(
  'Level_5',
  use(level5, { md }),
  size(750, 1334),
  node('backdrop', backdrop('plum-yard')),
  node('plum', at(222, 140), size(300, 220), remark('plum')),
  // In the pot or under it: fire heats it all the same.
  node('stove', at(x + 35, y - 160), size(410, 420), box(2)),
  node('Guo', at(x, y), strokesInSquare('锅', `0-9${iron}`, width)),
  node('guoclick', at(x, y), size(500, 480), button(click(level5, 'clickKongGuo'))),
  node(
    'HG2',
    hidden,
    at(x, y),
    figure(pot, 'Stand', width),
    node('push', size(440, 460), button(click(level5, 'clickGuo'))),
  ),
  // Also while 锅 is whole.
  node('mouth', at(x + 126, y + 122), size(170, 130), box(4)),
  node(
    'HG1',
    hidden,
    // Below the man: he can stay in his pot without burning.
    at(x + 110, y - 285),
    figure(actor('fire', { Huo_01: appear(), Huo_02: flicker() }), 'Huo_02', 120),
    box(3, 100, 90, 0, 50),
  ),
  node('Huo', layer(2), at(-240, -410), brush('火#e2502a', 170), box(1, 120, 120), dragGuo),
  node(
    'Ren1',
    layer(1),
    at(x + 95, y - 60),
    size(180, 230),
    box(0, 60, 60),
    dragGuo,
    node('part', strokes('锅', `10-11${iron}`, width, -95, 60), speaks('tiny')),
    node(
      'alive',
      hidden,
      at(0, -95),
      figure(letter('人', { stand: idle(), burn: burn() }), 'stand', 190),
      speaks('tiny'),
    ),
  ),
  node(
    'ren',
    hidden,
    layer(1),
    at(x + 150, y + 170),
    speaks('tiny'),
    figure(letter('人', { Eat: eat(1, 'steaming-bowl') }), 'Eat', 190),
  ),
  node('smoke', hidden, layer(2), at(x + 126, y), figure(effect('smoke'), 'animation', 200)),
  guangGuang,
);
