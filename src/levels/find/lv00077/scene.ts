/*
 * Builds the room as one tree of nodes and hangs the behaviour on it. Taps on the doors, the loose
 * board and the woman go to methods of `lv00077`, while each reason carries an `lv00077Item` with
 * its tag. The level script finds its nodes by path, such as 'mask/picture/bg/meinvzhibo/mt', so
 * names and nesting here have to agree with the strings there. The order of the nodes runs from
 * the wall to the front, later ones lying over earlier ones.
 */
import { speaks } from '../../../kit/captions';
import { figure, person } from '../../../kit/figures';
import { cheer, feeling, idle, laugh, motion, stamp } from '../../../kit/motions';
import { shadow } from '../../../kit/scenery';
import { anchor, at, hidden, node, opacity, prefab, size, use } from '../../../stage/scene';
import { picture } from '../../../stage/words';
import {
  answerSigns,
  namedModel,
  type Place,
  prop,
  roomParts,
  searchRoom,
  standing,
  thing,
  type Words,
} from '../room';
import { onTap } from '../Tap';
import { chat } from './chat';
import { lv00077 } from './lv00077';
import { lv00077Item } from './lv00077Item';
import { reasons } from './reasons';

/**
 * The keys are the clip names that `lv00077` loops: 'Idle' when calm, 'animation' for two seconds
 * of scolding, 'Xiao' at the happy end. A clip renamed here has to be renamed there too.
 */
const girlfriend = person('woman', {
  Idle: feeling('angry', idle()),
  animation: stamp(),
  Xiao: laugh(),
});
/** On his knees, and trembling. */
const kneel = motion(0.5, {
  turn: { x: [1] },
  body: { y: [-58], x: [-1.5, 1.5, -1.5] },
  face: { picture: ['sad'] },
  footL: { x: [-40], y: [4] },
  footR: { x: [-34], y: [4] },
  mark: { picture: ['sweat-droplets'], y: [0, 6, 0] },
});
/**
 * He kneels in a loop from the start. 'Xi' is looped by `lastFound`, and only if the apology was
 * not the last find.
 */
const boyfriend = person('man', { Idle: { ...kneel, loop: true }, Xi: cheer() });

/**
 * The tag does two jobs: it is what the item reports when found, and it picks the name from
 * `reasons`, so tag 6 is called '纪念日'. It has to be the number of the matching row there. `name`
 * is the node's name, which the play scripts tap.
 */
const reason = (tag: number, name: string, drawing: string, place: Place, ...words: Words) =>
  thing(lv00077Item, name, { tag, picture: drawing, at: place, called: reasons[tag][0] }, ...words);
/** Found only once its place is open. */
const inside = (...told: Parameters<typeof reason>) => reason(...told, hidden);

/**
 * A place that opens has three parts: the closed picture that takes the tap, the open one at
 * opacity 0 on the same spot, and the hidden thing. Opening makes the second opaque and shows the
 * third. The closed picture keeps its tap handler, which is how a second tap is answered. The
 * loose board differs: there the hole lies below and the board is moved off it. The kneeling man
 * is a figure and not a picture, so he does not come from `reason` but gets his item, with tag 7,
 * and his signs directly. `needCount` and `answers` equal the ten rows of `reasons`.
 */
export const scene = prefab(
  'lv00077',
  size(750, 1334),
  use(lv00077, {
    needCount: 10,
    ...roomParts,
    answerSprites: reasons.map(([, drawing]) => drawing),
  }),
  ...searchRoom(
    { backdrop: 'family-flat', colour: '#8a5a3c', answers: 10, over: [chat] },
    // On the wall
    prop('photo-of-two', -46, 84, 92),
    reason(6, 'rili', 'anniversary-calendar', [150, 46, 94]),
    prop('wall-picture', 330, 96, 96),
    prop('potted-plant', -310, 12, 70),
    reason(9, 'naicha', 'empty-tea', [-172, 12, 62]),
    // Along the wall
    prop('floor-lamp', -400, -262, 190),
    prop('sofa-red', -262, -262, 250),
    prop('teddy-bear', -334, -190, 84),
    prop('bookshelf', 432, -262, 136),
    node(
      'meinvzhibo',
      node(
        'dianshi',
        picture('tv', 200),
        standing(-12, -80),
        onTap(lv00077, (level) => level.onClickTV()),
      ),
      node('mt', opacity(0), picture('tv-football', 200), standing(-12, -80)),
      inside(1, 'mnzb', 'tv-football', [-12, -80, 200]),
    ),
    node(
      'xiaokapian',
      node(
        'chouti',
        picture('chest', 200),
        standing(-12, -262),
        onTap(lv00077, (level) => level.onClickChouTi()),
      ),
      node('choutiSpr', opacity(0), picture('chest-open', 200), standing(-12, -262)),
      inside(0, 'xkp', 'game-cards', [-12, -144, 86]),
    ),
    node(
      'nvxingpengyou',
      node(
        'guizi',
        picture('wardrobe', 176),
        standing(298, -262),
        onTap(lv00077, (level) => level.onClickGuiZi()),
      ),
      node('nvxingpengyou', opacity(0), picture('wardrobe-open', 261), standing(298, -262)),
      inside(2, 'nxpy', 'game-console', [298, -238, 108]),
    ),
    prop('luggage', 330, -8, 70),
    prop('alarm-clock', 262, -8, 56),
    node(
      'figure',
      node(
        'nv',
        at(150, -392),
        shadow(160),
        figure(girlfriend, 'Idle', 320),
        speaks('woman'),
        onTap(lv00077, (level) => level.remark('begin')),
      ),
      prop('washboard', -180, -420, 190),
      node(
        'daoqian',
        at(-172, -402),
        size(150, 240),
        anchor(0.5, 0),
        figure(boyfriend, 'Idle', 310),
        speaks('man'),
        use(lv00077Item, { tagNum: 7, isAnswer: true }),
        answerSigns(reasons[7][0], 118),
      ),
    ),
    // In front
    prop('tea-table', 20, -476, 250),
    reason(5, 'wan', 'dirty-dishes', [-60, -404, 100]),
    reason(8, 'shouji', 'phone-of-hers', [100, -404, 58]),
    node(
      'sifangqian',
      node('money', opacity(0), picture('floor-boards-open', 190), standing(272, -470)),
      node(
        'floor',
        picture('loose-floor', 190),
        standing(272, -470),
        onTap(lv00077, (level) => level.onTouchFloor(), true),
      ),
      inside(3, 'sfq', 'secret-money', [272, -446, 100]),
    ),
    // Nearest
    reason(4, 'yifu', 'worn-clothes', [-262, -556, 200]),
    prop('cat', -70, -560, 110),
    prop('robot-cleaner', 130, -590, 120),
    prop('guitar', 320, -640, 130),
    prop('stool', -320, -690, 100),
    prop('yarn', -30, -670, 64),
    prop('potted-flower', 180, -700, 90),
  ),
  namedModel,
);
