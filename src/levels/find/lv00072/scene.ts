/*
 * Builds the room as one tree of nodes, from the wall at the back to the things nearest the
 * player. Among neighbours the later one is drawn over the earlier, so the order of the list is
 * the depth of the picture. Props and people fill the room, while the twelve things to find are
 * made by one helper that gives each a tag and a hidden stamp. AnswerNode shows that stamp when
 * its thing is found, and clickGuiZi reveals the two things inside the cabinet step by step.
 */
import { speaks } from '../../../kit/captions';
import { actor, figure, person } from '../../../kit/figures';
import { holdSign } from '../../../kit/holdSign';
import { feeling, holding, idle, motion, sleep } from '../../../kit/motions';
import { shadow } from '../../../kit/scenery';
import { Mask } from '../../../stage/looks';
import {
  at,
  hidden,
  layer,
  node,
  opacity,
  prefab,
  ref,
  scale,
  size,
  thumb,
  turn,
  use,
} from '../../../stage/scene';
import { picture } from '../../../stage/words';
import { means } from '../means';
import { type Place, prop, roomParts, searchRoom, standing, thing, type Words } from '../room';
import { sways } from '../Sways';
import { smallBecomeBig } from '../smallBecomeBig';
import { onTap, wobbles } from '../Tap';
import { AnswerNode } from './AnswerNode';
import { clickGuiZi } from './clickGuiZi';
import { lv00072 } from './lv00072';
import { snowfall } from './snowfall';

/** With a still head, so that what is on it stays in place. */
const seeing = motion(3, {
  face: { picture: ['wow', 'laugh', 'wow'], times: [0, 0.4, 0.8] },
  handR: { x: [30, 44, 24, 30], y: [96, 70, 104, 96] },
  handL: { x: [-30, -20, -46, -30], y: [70, 104, 84, 70] },
});
/**
 * The left hand goes to and fro twice, and its last three keys are equal, so it rests before the
 * next round. First and last keys agree, which lets the motion repeat without a jump.
 */
const counting = motion(4, {
  face: { times: [0, 0.9, 0.96], picture: ['smile', 'blink', ''] },
  handL: { x: [8, -6, 8, -6, 8, 8, 8], y: [26, 32, 26, 32, 26, 26, 26] },
});
/**
 * The head turns against the body, 6 degrees to its 7, so it stays nearly upright while the boy
 * sways. One hand is up while the other is down, and each track ends where it began.
 */
const balancing = motion(2.4, {
  body: { angle: [-7, 7, -7] },
  head: { angle: [6, -6, 6] },
  face: { picture: ['wow'] },
  handL: { x: [-34], y: [50, 84, 50] },
  handR: { x: [34], y: [84, 50, 84] },
});

/**
 * The figures here have a single motion each, under the name Idle, which the scene asks for when
 * it places them.
 */
const grandpa = person('grandpa', { Idle: counting });
/**
 * Built from the inside out: the usual idling, then the laughing face, then the scissors in the
 * hand.
 */
const aunt = person('aunt', { Idle: holding('scissors', feeling('laugh', idle())) });
/**
 * The goggles are not part of her but a separate answer laid over her face, which is why she needs
 * a motion of her own.
 */
const grandma = person('grandma', { Idle: seeing });
/**
 * Placed after the hoverboard, so that his feet are drawn over it.
 */
const boy = person('boy', { Idle: balancing });
const cat = actor('curled-cat', { Idle: sleep() });

/**
 * The tag counts from 0 and must be unique. It is also the place of the picture in answerSprites:
 * tag 3 is the claw machine, the fourth in that list. Anything extra, such as a sway or an
 * opacity, goes in as further words before the stamp. The stamp has to keep its name, because
 * AnswerNode looks it up as a child, and it stays hidden until the thing is found.
 */
const modern = (
  tag: number,
  name: string,
  drawing: string,
  place: Place,
  called: string,
  sound: string,
  ...words: Words
) =>
  thing(
    AnswerNode,
    name,
    { tag, picture: drawing, at: place, called, sound },
    thumb(),
    ...words,
    node('stamp', hidden, layer(1), at(38, 38), turn(14), picture('return-stamp', 62)),
  );

/** It stands on the boards along the wall. */
const cabinetAt = standing(-384, -196);

/**
 * The count of twelve stands in needCount, in answers and in the list of pictures, and must match
 * the things made with modern. The picture starts at 0.75, which makes its 1000 units fill the
 * width of 750, and minScale is the same so that it can't shrink below that. The shopkeepers come
 * before the counter and so stand behind it. In the cabinet the shoe is hidden by its parent, but
 * the toilet needs an opacity of its own because it appears later. Names given to means are those
 * of answer nodes, so rename both together.
 */
export const scene = prefab(
  'lv00072',
  size(750, 1334),
  use(lv00072, {
    needCount: 12,
    ...roomParts,
    answerSprites: [
      'wall-watch',
      'ring-light',
      'sheet-mask',
      'claw-machine',
      'hamburger',
      'self-heating-pot',
      'courier-robot',
      'vr-goggles',
      'robot-dog',
      'hoverboard',
      'glowing-shoe',
      'smart-toilet',
    ],
  }),
  ...searchRoom(
    {
      backdrop: 'village-shop',
      colour: '#5a3626',
      answers: 12,
      columns: 6,
      zoom: [
        size(1000, 1264),
        scale(0.75),
        use(smallBecomeBig, {
          minScale: 0.75,
          maxScale: 3,
          clickArea: ref('mask/picture/clickArea'),
        }),
        node('clickArea', size(1000, 1800)),
      ],
    },
    // On the wall
    prop('coop-shelves', -104, -190, 334),
    prop('coop-sign', -104, 246, 270),
    prop('cotton-coat', 140, -158, 126),
    prop('wall-calendar', 232, -100, 74),
    prop('carp-picture', 314, -124, 84),
    prop('cracker-string', 428, 174, 54),
    prop('corn-string', 474, 170, 62),
    node('guang', picture('village-shop-light')),
    node(
      'xue',
      at(262, 170),
      size(184, 254),
      Mask,
      node('xuejing', picture('winter-view')),
      snowfall,
    ),
    prop('coop-window', 262, 14, 250),
    modern(0, 'shoubiao', 'wall-watch', [98, 40, 100], '智能手表', 'watch'),
    modern(
      6,
      'jiqiren',
      'courier-robot',
      [432, -204, 112],
      '快递员',
      'robot',
      speaks('robot'),
      sways(7, 0, 0, 5),
    ),
    // The cabinet
    node(
      'guizi',
      node('closed', picture('coop-cabinet'), cabinetAt),
      node(
        'guizi',
        opacity(0),
        picture('coop-cabinet-left'),
        cabinetAt,
        clickGuiZi,
        onTap(clickGuiZi, (cabinet) => cabinet.OnClickSelf()),
        node(
          'open',
          opacity(0),
          picture('coop-cabinet-right'),
          node('cloth', picture('dust-cloth', 168), standing(-10, -196)),
          modern(10, 'paoxie', 'glowing-shoe', [44, -42, 92], '跑鞋', 'shoe'),
        ),
        modern(11, 'matong', 'smart-toilet', [-12, -196, 140], '智能马桶', 'toilet', opacity(0)),
      ),
    ),
    prop('basket', -420, 214, 84),
    prop('enamel-basin', -326, 212, 96),
    // Behind the counter
    node('shenzi', at(-156, -310), figure(aunt, 'Idle', 320), speaks('woman'), wobbles),
    node(
      'yeye',
      at(4, -310),
      figure(grandpa, 'Idle', 320),
      speaks('grandpa'),
      wobbles,
      means('mianmo'),
    ),
    modern(2, 'mianmo', 'sheet-mask', [4, -136, 116], '面膜', 'mask'),
    prop('coop-counter', -24, -410, 500),
    modern(1, 'buguangdeng', 'ring-light', [-248, -222, 116], '补光灯', 'light'),
    prop('cloth-and-ruler', -146, -224, 120),
    prop('abacus', -54, -224, 78),
    prop('ration-coupons', 22, -226, 76),
    modern(3, 'wawaji', 'claw-machine', [118, -222, 106], '娃娃机', 'claw'),
    prop('candy-jars', 204, -224, 84),
    // In front
    prop('coop-stove', 334, -424, 200),
    prop('tin-kettle', 384, -280, 92, sways(0, 0, 1.5, 0.4)),
    modern(5, 'zireguo', 'self-heating-pot', [288, -280, 92], '自热锅', 'pot'),
    prop('firewood', 446, -470, 116),
    prop('soy-vat', -262, -476, 118),
    prop('salt-vat', -156, -486, 104),
    prop('open-parcel', -262, -566, 116),
    prop('low-bench', 0, -520, 230),
    prop('bun-steamer', 0, -458, 190),
    modern(4, 'hanbao', 'hamburger', [14, -424, 88], '汉堡', 'burger'),
    node(
      'nainai',
      at(-386, -590),
      shadow(150),
      figure(grandma, 'Idle', 300),
      speaks('grandma'),
      wobbles,
      means('yanjing'),
    ),
    modern(7, 'yanjing', 'vr-goggles', [-386, -400, 120], 'VR眼镜', 'goggles'),
    modern(9, 'pinghengche', 'hoverboard', [190, -552, 150], '平衡车', 'board'),
    node('nanhai', at(190, -518), figure(boy, 'Idle', 280), speaks('boy'), means('pinghengche')),
    modern(8, 'jiqigou', 'robot-dog', [-180, -572, 140], '机器狗', 'dog', sways(14, 0, 0, 3)),
    node('mao', at(-30, -604), figure(cat, 'Idle', 130), speaks('cat'), wobbles),
    prop('open-parcel', 312, -566, 116),
    prop('cabbage-pile', 410, -640, 170),
    // What only tall screens show: nearest, and on the beam
    prop('rice-sack', -400, -800, 130),
    prop('coal-briquettes', -250, -790, 130),
    prop('thermos', -110, -800, 84),
    prop('thermos', -50, -790, 84),
    prop('clay-jar', 290, -800, 110),
    prop('clay-jar', 400, -780, 120),
    prop('clay-jar', -108, 444, 74),
    prop('basket', -12, 444, 84),
    prop('enamel-basin', 92, 444, 90),
  ),
  node('entry', hidden, node('spr', picture('wall-watch'))),
  holdSign,
);
