/*
 * Builds the flat in which the ten reasons are searched for, with the chat laid over it. A tap on
 * furniture goes up to lv00077, which reveals the open look and the find by their paths; the finds
 * themselves are lv00077Item components. Node names are therefore part of the logic: renaming one
 * here breaks a path in the level, the item or the play script.
 */
import { speaks } from '../../kit/captions';
import { figure, person } from '../../kit/figures';
import { feeling, idle, stamp, tremble } from '../../kit/motions';
import { shadow } from '../../kit/scenery';
import { Button, button, click, InputBlocker } from '../../stage/button';
import { at, hidden, layer, node, opacity, prefab, ref, size, use } from '../../stage/scene';
import { area, picture, plate, text } from '../../stage/words';
import { paints } from '../../XqModuleRes/frame/paints';
import { answerSigns, namedModel, prop, searchRoom, standing, thing } from '../find/room';
import { onTap } from '../find/Tap';
import { ChatNode } from './ChatNode';
import { lv00077 } from './lv00077';
import { lv00077Item } from './lv00077Item';

/**
 * The keys are the clip names that lv00077 loops: 'animation' for a burst of anger, 'Idle' once
 * she has calmed down.
 */
const girlfriend = person('woman', { Idle: feeling('angry', idle()), animation: stamp() });
const boyfriend = person('man', { Idle: feeling('sad', tremble(2)) });

/**
 * The width is that of the picture, so a find can be resized without touching its position.
 */
type Place = [x: number, y: number, width: number];
/**
 * For finds that lie open from the start. Those inside furniture call thing directly, because they
 * also need hidden.
 */
const reason = (tag: number, name: string, drawing: string, place: Place, ...words: []) =>
  thing(lv00077Item, name, { tag, picture: drawing, at: place }, ...words);

/** What is written in a chat; his words stand on the right in green. */
const says = (words: string, y: number, isHis = false) =>
  node(
    'line',
    at(isHis ? 90 : -20, y),
    plate(isHis ? 90 : 230, isHis ? 54 : 96, isHis ? green : white, {
      radius: 18,
      depth: 0,
      shadow: false,
    }),
    node('words', text(words, 26, { width: isHis ? 80 : 206, lineHeight: 1.2 })),
  );
/**
 * The function above uses these two colours although they are declared after it. That works
 * because it first runs while chat is built, further down; building chat above this line would
 * throw. All four shades are equal, which keeps the bubbles flat.
 */
const green = { light: '#a9e58a', dark: '#a9e58a', rim: '#a9e58a', edge: '#a9e58a' };
const white = { light: '#ffffff', dark: '#ffffff', rim: '#ffffff', edge: '#ffffff' };

/**
 * Hidden until lv00077Item finds it at mask/chatNode and switches it on for the phone. The veil is
 * far larger than the 750 by 1334 scene and blocks input, so the room behind cannot be tapped
 * while the chat is read.
 */
const chat = node(
  'chatNode',
  hidden,
  layer(5),
  ChatNode,
  node('veil', area(3000, 3000, '#2a1c3a'), opacity(150), InputBlocker),
  node(
    'phone',
    at(0, -90),
    picture('chat-phone'),
    says('今天好累，走了一万步，鞋都磨破了……', 170),
    says('哦', 88, true),
    says('你就没有别的话想说吗？', 2),
    says('哦', -80, true),
    says('哦？！', -160),
  ),
  node(
    'closeBtn',
    at(150, 190),
    plate(84, 84, paints.red, { radius: 42 }),
    text('×', 60),
    button(click(ChatNode, 'onCloseChat')),
  ),
);
void Button;

/**
 * The answer pictures stand in tag order, like answerLab in the level, and needCount agrees with
 * the ten answers. Each piece of furniture is a group of three: the closed look that takes the
 * tap, the open look at opacity 0, and the hidden find. A tap on chouti, for example, makes
 * choutiSpr opaque and shows xkp. Under the loose board the order is turned round: the opened
 * floor comes first and the board after it, so the board covers it until it is lifted. The
 * boyfriend is a find himself, tag 7, set up by hand because he is a figure and not a picture.
 */
export const scene = prefab(
  'lv00077',
  size(750, 1334),
  use(lv00077, {
    needCount: 10,
    AMPNode: ref('mask/picture'),
    answerContent: ref('strip/answers'),
    answerNode: ref('entry'),
    answerSprites: [
      'game-cards',
      'soccer-ball',
      'game-console',
      'secret-money',
      'laundry-basket',
      'dirty-dishes',
      'spiral-calendar',
      'standing:man',
      'mobile-phone',
      'bubble-tea',
    ],
  }),
  ...searchRoom(
    { backdrop: 'family-flat', colour: '#b98a5c', answers: 10, over: [chat] },
    // On the wall
    prop('framed-picture', 340, 190, 96),
    reason(6, 'rili', 'spiral-calendar', [250, 60, 96]),
    // Along the wall
    prop('sofa-red', -470, -300, 260),
    prop('bookshelf', 455, -262, 180),
    node(
      'xiaokapian',
      node(
        'chouti',
        picture('chest', 170),
        standing(-296, -262),
        onTap((made) => made.getAbove(lv00077)?.onClickChouTi()),
      ),
      node('choutiSpr', opacity(0), picture('chest-open', 170), standing(-296, -262)),
      thing(lv00077Item, 'xkp', { tag: 0, picture: 'game-cards', at: [-296, -190, 96] }, hidden),
    ),
    prop('teddy-bear', -330, -110, 80),
    prop('potted-flower', -250, -112, 70),
    prop('table', 0, -262, 210),
    node(
      'meinvzhibo',
      node(
        'dianshi',
        picture('tv', 230),
        standing(0, -160),
        onTap((made) => made.getAbove(lv00077)?.onClickTV()),
      ),
      node('mt', opacity(0), picture('tv-football', 230), standing(0, -160)),
      thing(lv00077Item, 'mnzb', { tag: 1, picture: 'soccer-ball', at: [0, -130, 60] }, hidden),
    ),
    node(
      'nvxingpengyou',
      node(
        'guizi',
        picture('wardrobe', 180),
        standing(292, -262),
        onTap((made) => made.getAbove(lv00077)?.onClickGuiZi()),
      ),
      node('nvxingpengyou', opacity(0), picture('wardrobe-open', 267), standing(292, -262)),
      thing(lv00077Item, 'nxpy', { tag: 2, picture: 'game-console', at: [292, -170, 110] }, hidden),
    ),
    node(
      'figure',
      node('nv', at(170, -392), shadow(160), figure(girlfriend, 'Idle', 330), speaks('woman')),
      node(
        'daoqian',
        at(-160, -392),
        shadow(150),
        figure(boyfriend, 'Idle', 310),
        speaks('man'),
        use(lv00077Item, { tagNum: 7, isAnswer: true }),
        answerSigns('', 155),
      ),
    ),
    // In front
    prop('tea-table', -10, -476, 270),
    reason(5, 'wan', 'dirty-dishes', [-94, -400, 100]),
    reason(9, 'naicha', 'bubble-tea', [4, -400, 80]),
    reason(8, 'shouji', 'mobile-phone', [92, -400, 70]),
    reason(4, 'yifu', 'laundry-basket', [-300, -478, 130]),
    node(
      'sifangqian',
      node('money', opacity(0), picture('floor-boards-open', 190), standing(250, -486)),
      node(
        'floor',
        picture('loose-board', 190),
        standing(250, -470),
        onTap((made) => void made.getAbove(lv00077)?.onTouchFloor()),
      ),
      thing(lv00077Item, 'sfq', { tag: 3, picture: 'secret-money', at: [250, -470, 100] }, hidden),
    ),
    // Nearest
    prop('socks', -300, -600, 90),
    prop('wilted-flower', -170, -610, 80),
    prop('cat', 20, -632, 130),
    prop('game-die', 170, -590, 56),
    prop('guitar', 310, -634, 120),
  ),
  namedModel,
);
