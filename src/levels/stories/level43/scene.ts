/*
 * Builds the duel as one prefab: the swordsman in the ring, four challengers in a row below, and
 * the couple hidden until two of them unite. level43 reaches nodes and clips by name, so names
 * here and there must change together. The first number of a box is the tag by which dragJianKe
 * and level43 tell things apart: 1 to 5 for the pieces, 0 for the felt, 6 and 7 for the places
 * beside Man and Woman.
 */
import { speaks } from '../../../kit/captions';
import { faced } from '../../../kit/faced';
import { effect, figure, person } from '../../../kit/figures';
import {
  faint,
  feeling,
  holding,
  idle,
  kick,
  left,
  stamp,
  strike,
  tremble,
} from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Moves } from '../../../stage/clip';
import { at, hidden, layer, node, prefab, size, use } from '../../../stage/scene';
import { box } from '../../../stage/words';
import { dragJianKe } from './dragJianKe';
import { level43 } from './level43';

const width = 178;
/**
 * The height of the four challengers, of the boxes beside Man and Woman, and of Nan before it is
 * placed.
 */
const row = -385;

// ---- who is there

const breathe: Moves = { y: [0, 5, 0] };
const flex: Moves = { y: [0, 24, 0, 24, 0], angle: [0, -7, 0, 7, 0] };
/**
 * Ends drawn back at -20 instead of returning to 0, unlike flex; ram then follows in the charge
 * and ends thrust forward at 30.
 */
const crouch: Moves = { x: [0, -26, -20], angle: [0, 12, 10] };
const ram: Moves = { x: [0, 46, 30], angle: [0, -24, -16] };

/**
 * A clip lists its moves, the eyes, the seconds and whether it loops; Nan_Dou leaves out the last
 * two.
 */
const man = faced(
  {
    zi: 'loose:男#3f8fe0*26',
    eyes: { picture: 'eyes:smile', at: [8, 66], width: 96 },
  },
  {
    Nan_Stand_01: [breathe, 'smile', 2, true],
    Nan_Dou: [flex, 'angry'],
    Nan_Chong_01: [crouch, 'angry'],
    Nan_Chong_02: [ram, 'wow'],
  },
);
const woman = faced(
  { zi: 'loose:女#f0608f*26', eyes: { picture: 'eyes:smile', at: [-4, 34], width: 92 } },
  {
    Nv_Stand: [breathe, 'smile', 2, true],
    Nv_Dou: [flex, 'sly'],
    Nv_Chong_01: [crouch, 'angry'],
    Nv_Chong_02: [ram, 'wow'],
  },
);
/**
 * Nao_Stand is spelled the same way in the fighters of level43 and on the node Old, so all three
 * must change together.
 */
const old = faced(
  { zi: 'loose:老#8f7fc8*22', eyes: { picture: 'eyes:blink', at: [-10, 62], width: 90 } },
  {
    Nao_Stand: [breathe, 'blink', 3, true],
    Lao_Dou: [{ x: [0, -5, 5, -5, 5, 0], angle: [0, 4, -4, 4, 0] }, 'angry'],
  },
);
const child = faced(
  { zi: 'loose:少#f08a2a*26', eyes: { picture: 'eyes:laugh', at: [4, 50], width: 92 } },
  {
    Shao_Stand: [{ y: [0, 12, 0] }, 'laugh', 1.1, true],
    Shao_Dou: [flex, 'sly'],
  },
);

/** 娚: she leans on him. */
const cuddle: Moves = { angle: [-4, 5, -4], y: [0, 8, 0] };
const tease: Moves = { y: [0, 30, 0, 30, 0, 30, 0], angle: [0, -8, 8, -8, 8, -6, 0] };
/**
 * The halves are cut from other characters, where they are already narrow: strokes 0 to 2 of 好 are
 * 女, and strokes 5 to 11 of 甥 are 男. Side by side they make 娚.
 */
const both = faced(
  {
    nv: 'loose:好/0-2#f0608f*22',
    nan: 'loose:甥/5-11#3f8fe0*20',
    eyesL: { picture: 'eyes:love', at: [-66, 40], width: 74 },
    eyesR: { picture: 'eyes:love', at: [52, 66], width: 74 },
  },
  {
    Nan_Stand_02: [cuddle, 'love', 1.8, true],
    Nan_GuGua: [tease, 'laugh', 1.3],
  },
);

const sword = 'long-sword';
/**
 * He is turned left because the challengers come from that side. JianKe_Dao leaves out the sword,
 * so he falls with empty hands.
 */
const jianKe = person('swordsman', {
  JianKe_Stand: left(holding(sword, idle())),
  JianKe_Chong_01: left(holding(sword, stamp(0.5))),
  JianKe_Chong_02: left(holding(sword, kick(0.5))),
  JianKe_Da: left(strike(0.7, sword, 1)),
  JianKe_Suan: left(holding(sword, feeling('cry', tremble()))),
  JianKe_Dao: left(faint()),
});

/**
 * The felt reaches further than bettleArea: its centre is at 0, -20 and its box is 640 by 300,
 * which also covers the swordsman, so a drop on him counts as a drop in the ring. The fight itself
 * takes place at the position of bettleArea. The boxes beside Man and Woman overlap between -210
 * and -146, and the drop rules keep them apart by tag: Man answers to 7 and Woman to 6.
 */
export const scene = prefab(
  'Level_43',
  use(level43, { md }),
  size(750, 1334),
  node('backdrop', backdrop('bamboo-ring')),
  node(
    'JianKe',
    at(185, -130),
    shadow(150),
    speaks('hero'),
    figure(jianKe, 'JianKe_Stand', 340),
    button(click(level43, 'clickJianKe')),
  ),
  node('bettleArea', at(-110, -30), size(200, 200), node('felt', at(110, 10), box(0, 640, 300))),
  node(
    'composeArea',
    node('besideWoman', at(-90, row), box(7, 240, 190)),
    node('besideMan', at(-266, row), box(6, 240, 190)),
  ),
  node(
    'Man',
    at(-266, row),
    speaks('man'),
    figure(man, 'Nan_Stand_01', width),
    box(1, 80, 100),
    dragJianKe,
  ),
  node(
    'Old',
    at(90, row),
    speaks('grandpa'),
    figure(old, 'Nao_Stand', width),
    box(3, 80, 100),
    dragJianKe,
  ),
  node(
    'Child',
    at(266, row),
    speaks('boy'),
    figure(child, 'Shao_Stand', width),
    box(4, 80, 100),
    dragJianKe,
  ),
  node(
    'Woman',
    at(-90, row),
    speaks('woman'),
    figure(woman, 'Nv_Stand', width),
    box(2, 80, 100),
    dragJianKe,
  ),
  node(
    'Nan',
    hidden,
    layer(1),
    at(0, row),
    figure(both, 'Nan_Stand_02', 230),
    box(5, 90, 110),
    dragJianKe,
    node('she', at(-60, 40), size(90, 150), speaks('woman')),
    node('he', at(60, 40), size(90, 150), speaks('man')),
  ),
  node('AiXin', hidden, layer(2), figure(effect('hearts', undefined, 'AiXin'), 'AiXin', 260)),
  guangGuang,
);
