/*
 * Builds the tree of nodes that level68 moves about. The level reaches into it by name, with paths
 * such as 'shi/wei' and 'zhou/full' and clips such as 'Zhou_He', so a name changed here must
 * change there as well. Taps go straight to methods of the level, while the rice has its own piece
 * for holding and pulling.
 */
import { speaks } from '../../../kit/captions';
import { actor, figure, person } from '../../../kit/figures';
import {
  cheer,
  drink,
  feeling,
  flicker,
  idle,
  motion,
  showing,
  sneeze,
  spit,
} from '../../../kit/motions';
import { brush, strokes, strokesInSquare } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, layer, type NodeData, node, opacity, prefab, size, use } from '../../../stage/scene';
import { picture } from '../../../stage/words';
import { dragZhuZhou } from './dragZhuZhou';
import { level68 } from './level68';

const simmers = { ...motion(0.9, { icon: { y: [0, 3, 0], scaleX: [1, 1.01, 1] } }), loop: true };
/**
 * Each state swaps the picture but keeps the same simmering, so the pot does not stop moving when
 * something falls in.
 */
const porridge = actor('porridge-thin', {
  stand: simmers,
  Zhou_Hong: showing('porridge-red', simmers),
  Zhou_Lv: showing('porridge-salty', simmers),
  Zhou_He: showing('porridge-hairy', simmers),
  Zhou_FeiTeng: showing('porridge-rice', simmers),
});

const taster = person('grandpa', {
  Ren_Stand: feeling('sad', idle()),
  Ren_He: drink(1.4),
  Ren_La: spit(0.9, 'fire'),
  Ren_Xian: feeling('dizzy', idle(0.6)),
  Ren_Mao: sneeze(),
  Ren_Le: feeling('love', cheer()),
});

/**
 * Shared by the face and the whiskers: strokes 0-2 and 3-8 are cut from one 咪, and fit together as
 * long as both are drawn at the same size.
 */
const kitten = 210;
const ink = '#5a2410*26';
const label = '#fff3d6*12';

/**
 * Both methods return at once when `isMove` is set, so a second tap, or one on the other
 * seasoning, changes nothing.
 */
const seasoning = (
  name: string,
  what: string,
  x: number,
  tapped: 'moveJiaoToTarget' | 'moveYanToTarget',
): NodeData =>
  node(
    name,
    layer(1),
    at(x, -400),
    speaks('tiny'),
    brush(what, 170),
    button(click(level68, tapped)),
  );

/**
 * The 粥 is split too: 'letters' has the strokes 0-2 and 9-11, and 'full' the 米 between them, 3-8.
 * That one waits at opacity 0 until `boils` fades it in.
 */
export const scene = prefab(
  'Level_68',
  use(level68, { md }),
  size(750, 1334),
  node('backdrop', backdrop('inn')),
  node(
    'ren',
    at(-215, -190),
    shadow(170),
    speaks('grandpa'),
    figure(taster, 'Ren_Stand', 430),
    button(click(level68, 'pokeTaster')),
  ),
  node('flame', at(100, -262), figure(actor('fire', { burn: flicker() }), 'burn', 230)),
  node(
    'zhou',
    at(100, -150),
    figure(porridge, 'stand', 400),
    node('pot', at(0, 170), size(330, 330)),
    node('letters', layer(1), at(0, 102), strokesInSquare('粥', `0-2,9-11${label}`, 200)),
    node('full', layer(1), at(0, 102), opacity(0), strokesInSquare('粥', '3-8#ffd84f*18', 200)),
  ),
  seasoning('jiao', '椒#d9382b', -260, 'moveJiaoToTarget'),
  node(
    'shi',
    at(0, -400),
    size(kitten, kitten),
    speaks('cat'),
    node(
      'tou',
      strokesInSquare('咪', `0-2${ink}`, kitten),
      node('ears', at(-58, 52), picture('kitten-ears', 84)),
      button(click(level68, 'moveShiToTarget')),
    ),
    node('wei', strokes('咪', `3-8${ink}`, kitten), dragZhuZhou),
  ),
  seasoning('yan', '盐#5d86a8', 260, 'moveYanToTarget'),
  guangGuang,
);
