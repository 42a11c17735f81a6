/*
 * Builds the lane as one tree of nodes: people with their motions, old props, and the ten things
 * of today that are to be held. Taps and holds end in lv00074, which in turn finds nodes here by
 * name and path, so the names of the elephant's, the runner's and the television's nodes must
 * agree with those in that class. Inside the room the nodes are listed from the sky down to what
 * is nearest.
 */
import { speaks } from '../../../kit/captions';
import { actor, figure, person } from '../../../kit/figures';
import { holdSign } from '../../../kit/holdSign';
import { cheer, feeling, holding, idle, motion, run } from '../../../kit/motions';
import { shadow } from '../../../kit/scenery';
import type { Voice } from '../../../kit/sounds';
import { wiggle } from '../../../kit/wiggle';
import { Mask } from '../../../stage/looks';
import { at, hidden, node, prefab, size, turn, use } from '../../../stage/scene';
import { picture } from '../../../stage/words';
import { means } from '../means';
import {
  answerSigns,
  type Place,
  prop,
  roomParts,
  searchRoom,
  standing,
  thing,
  type Words,
} from '../room';
import { sways } from '../Sways';
import { onTap, wobbles } from '../Tap';
import { lv00074 } from './lv00074';
import { lv00074Item } from './lv00074Item';

/**
 * Times are shares of the motion's length. In the 1.4 seconds of fanning the eyes are shut from
 * about 1.2 to 1.3.
 */
const blink = { times: [0, 0.86, 0.93], picture: ['', 'blink', ''] };
/** The head keeps still, so that the headphones stay on it. */
const fanning = holding(
  'palm-fan',
  motion(1.4, { face: blink, handR: { x: [10, -16, 10], y: [52], angle: [14, -16, 14] } }),
);
/**
 * The selfie stick is no part of her but a thing of its own, 'zipaigan', with a fixed place beside
 * her. Her hands therefore hardly move: one keeps still and the other rises by 6 and returns to
 * where it began, so the round closes without a jump.
 */
const posing = motion(2, {
  face: { picture: ['laugh'] },
  handR: { x: [16], y: [104] },
  handL: { x: [26], y: [70, 76, 70] },
});
/**
 * A breath is the body growing wider by 4 in 100 and back. Both hands have a single place each,
 * which keeps them still through the round.
 */
const napping = motion(3, {
  face: { picture: ['blink'] },
  body: { scaleX: [1, 1.04, 1] },
  ...{ handL: { x: [-20], y: [10] }, handR: { x: [-20], y: [10] } },
});
/**
 * The slingshot goes with the hand, unlike the selfie stick and the headphones, since it is not
 * something to be found.
 */
const aiming = holding('slingshot', idle());

const grandpa = person('grandpa', { Idle: fanning });
/**
 * The chess player who misses his elephant; a tap on him makes the level ask for it again, as long
 * as it has not been found.
 */
const player = person('strongman', { Idle: feeling('sad', idle()) });
const farmer = person('farmer', { Idle: idle() });
const girl = person('girl', { Idle: posing });
const boy = person('boy', { Idle: aiming });
const sleeper = person('man', { Idle: napping });
/**
 * Both motions are needed by name: the runner starts with 'run', and daxiangIsClick changes it to
 * 'cheer'.
 */
const elephant = actor('elephant', { run: run(), cheer: cheer() });

/**
 * One tag ties three lists together: the item's own number, the line spoken when it is found, and
 * the place in answerSprites. Tag 6, the router, speaks 'sound/6' and is the seventh picture,
 * 'nest-router'. The words at the end are handed on to the node, such as sways, a voice, or hidden
 * for what appears later. The elephant has tag 9 but is put together by hand, because its picture
 * and the place to press are separate nodes.
 */
const modern = (
  tag: number,
  name: string,
  drawing: string,
  place: Place,
  called: string,
  ...words: Words
) =>
  thing(lv00074Item, name, { tag, picture: drawing, at: place, called, sound: `${tag}` }, ...words);

/** It answers a tap with a voice of its own. */
const sings = (name: string, x: number, y: number, width: number, clip: string) =>
  node(
    name,
    picture(name, width),
    standing(x, y),
    onTap(lv00074, (level, made) => {
      // `made` is the tapped node itself, so only this one wiggles, while the level plays the
      // clip.
      wiggle(made);
      level.sound(clip);
    }),
  );

/** A door of the lane: somebody at home answers. */
const door = (name: string, x: number, voice: Voice) =>
  node(
    name,
    at(x, -4),
    size(146, 272),
    speaks(voice),
    onTap(lv00074, (level) => {
      // The door's name is also the name of what is said behind it, so both have to be renamed
      // together. The knock does not wait for the voice.
      level.say(name);
      level.sound('knock');
    }),
  );

/** Small and on the ground. */
const onGround = (name: string, x: number, y: number, width: number) => [
  node('shadow', at(x, y + 4), picture('ef-shadow', width * 0.8)),
  prop(name, x, y, width),
];

/**
 * needCount, answers and the length of answerSprites are all ten and have to change together. The
 * elephant is two siblings: 'daxiangImg' clips the running figure to a gap 210 wide, while
 * 'daxiang' stands still over it and takes the finger, so the place to press does not run away.
 * Both start hidden and are shown and hidden together by the level. 'gongtingju' and 'xiandaiju'
 * lie where the television is and stay hidden until a tap on 'tvOpen' puts them in its place.
 */
export const scene = prefab(
  'lv00074',
  size(750, 1334),
  use(lv00074, {
    needCount: 10,
    ...roomParts,
    answerSprites: [
      'delivery-box',
      'code-sign',
      'cat-that-rides',
      'drone',
      'selfie-stick',
      'big-headphones',
      'nest-router',
      'bubble-tea',
      'emperor-on-phone',
      'elephant',
    ],
  }),
  ...searchRoom(
    { backdrop: 'summer-lane', colour: '#e9cf8e', answers: 10 },
    door('redDoor', -428, 'woman'),
    door('blueDoor', 454, 'grandma'),
    // In the sky and in the tree
    prop('kite', 300, 420, 110, sways(10, 16, 6, 5)),
    modern(6, 'luyouqi', 'nest-router', [-232, 268, 130], '路由器', speaks('tiny')),
    prop('dragonfly', 118, 96, 66, sways(14, 8, 0, 3)),
    prop('dragonfly', -2, 176, 58, sways(-12, 9, 0, 3.6)),
    modern(3, 'wurenji', 'drone', [64, 126, 104], '无人机', sways(12, 10, 4, 4)),
    sings('cicada', -128, 20, 44, 'cicada'),
    prop('loudspeaker', 200, 146, 66),
    prop('washing-line', 378, 30, 240, sways(0, 0, 1, 3)),
    // Between the houses
    node(
      'daxiangImg',
      hidden,
      size(210, 230),
      at(60, -28),
      Mask,
      node('runner', at(0, -100), figure(elephant, 'run', 170)),
    ),
    node(
      'daxiang',
      hidden,
      size(200, 170),
      at(60, -50),
      use(lv00074Item, { tagNum: 9, isAnswer: true, isneedScale: false, sound: '9' }),
      answerSigns('棋盘来的象', 0, 104),
    ),
    // Along the houses
    prop('coal-briquettes', -400, -170, 80),
    prop('clay-jar', -466, -190, 90),
    prop('table', -296, -215, 180),
    node(
      'tvOpen',
      picture('old-tv', 156),
      standing(-296, -134),
      onTap(lv00074, (level) => level.onOpenTv()),
    ),
    node('gongtingju', hidden, picture('old-tv-palace', 156), standing(-296, -134)),
    modern(8, 'xiandaiju', 'emperor-on-phone', [-309, -107, 84], '手机', hidden, speaks('robot')),
    node(
      'nongmin',
      at(214, -179),
      shadow(150),
      figure(farmer, 'Idle', 290),
      speaks('man'),
      wobbles,
    ),
    prop('iron-hoop', 446, -178, 100),
    prop('melon-cart', 240, -200, 250),
    modern(1, 'erweima', 'code-sign', [320, -126, 76], '二维码'),
    // In the middle
    node('nanhai', at(-40, -350), shadow(110), figure(boy, 'Idle', 270), speaks('boy'), wobbles),
    prop('bamboo-chair', -438, -400, 120),
    node(
      'yeye',
      at(-318, -462),
      figure(grandpa, 'Idle', 290),
      speaks('grandpa'),
      wobbles,
      means('erji'),
    ),
    modern(5, 'erji', 'big-headphones', [-318, -250, 104], '耳机'),
    node(
      'dashu',
      at(-186, -462),
      figure(player, 'Idle', 290),
      speaks('hero'),
      onTap(lv00074, (level) => level.askForElephant()),
    ),
    prop('chess-table', -250, -476, 250),
    prop('enamel-mug', -338, -364, 46),
    modern(7, 'naicha', 'bubble-tea', [-158, -366, 62], '奶茶'),
    node(
      'nvhai',
      at(184, -462),
      shadow(110),
      figure(girl, 'Idle', 270),
      speaks('girl'),
      wobbles,
      means('zipaigan'),
    ),
    modern(4, 'zipaigan', 'selfie-stick', [254, -326, 74], '自拍杆'),
    prop('cool-melon', 42, -462, 108),
    prop('ice-lolly-box', 402, -436, 104),
    prop('soda-crate', 298, -430, 112),
    // Nearest
    modern(
      2,
      'saodiji',
      'cat-that-rides',
      [-60, -600, 112],
      '扫地机',
      speaks('cat'),
      sways(56, 0, 0, 7),
    ),
    prop('bamboo-bed', -318, -690, 300),
    node(
      'xiaodi',
      at(-222, -606),
      turn(90),
      figure(sleeper, 'Idle', 226),
      speaks('pig'),
      onTap(lv00074, (level) => level.say('nap')),
    ),
    prop('watermelon', -194, -622, 54),
    prop('marbles', 20, -716, 130),
    node('shadow', at(130, -544), picture('ef-shadow', 80)),
    sings('rooster', 130, -548, 92, 'crow'),
    ...onGround('baby-chick', 180, -596, 44),
    prop('old-bicycle', 330, -670, 270),
    modern(0, 'waimai', 'delivery-box', [250, -542, 100], '外卖箱'),
    ...onGround('shuttlecock', 140, -720, 60),
  ),
  node('entry', hidden, node('spr', picture('elephant'))),
  holdSign,
);
