/*
 * Builds the street with its seller, the face and the four characters to taste, and ties them to
 * their code. A click on the face runs clickJiong, while the tastes carry dragLaTiao, whose rules
 * are picked by node name. The level finds its pieces by the same names, so a renamed node has to
 * be renamed there too.
 */
import { speaks } from '../../../kit/captions';
import { actor, effect, figure, person } from '../../../kit/figures';
import { cry, eat, idle, motion, showing, spit, sway, tremble } from '../../../kit/motions';
import { brush, strokes, strokesInSquare } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, hidden, layer, node, prefab, size, use } from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { dragLaTiao } from './dragLaTiao';
import { level18 } from './level18';

/**
 * Each track ends on the value it began with, so the face is back at rest when Jiong takes the
 * place of Jiong1.
 */
const sigh = motion(1.4, {
  icon: { times: [0, 0.4, 1], scaleY: [1, 1.08, 1], y: [0, 6, 0], angle: [0, -3, 0] },
});

/**
 * The level plays these clips by name: Jiong_Chi for each bite, then the clip of the taste or
 * Jiong_KaiXin.
 */
const jiong = actor('jiong', {
  stand: idle(),
  Jiong_Chi: eat(1.1),
  Jiong_Suan: showing('jiong-suan', tremble()),
  Jiong_Tian: showing('jiong-tian', sway()),
  Jiong_Tian_02: showing('jiong-zhuya', tremble()),
  Jiong_Ku: showing('jiong-ku', cry()),
  Jiong_La: showing('jiong-la', spit(0.9, 'fire')),
  Jiong_KaiXin: showing('jiong-xiao', sway(0.8)),
});

/** How large 辣 is, and its colour. */
const hot = 250;
const red = '#c8321c';

/**
 * Strokes 0-10 and 12-13 belong to La and stroke 11 to ShuTiao, so each of the 14 is drawn once.
 * Both use the same size, which keeps the loose stroke in its place. Latiao starts hidden until
 * changeLaTiao shows it.
 */
export const scene = prefab(
  'Level_18',
  use(level18, { md }),
  size(750, 1334),
  node('backdrop', backdrop('lantern-street')),
  node(
    'seller',
    at(-280, -130),
    shadow(120),
    speaks('grandma'),
    figure(person('grandma', { stand: idle() }), 'stand', 260),
  ),
  node(
    'Jiong',
    at(-20, -190),
    shadow(250),
    speaks('boy'),
    figure(jiong, 'stand', 310),
    button(click(level18, 'clickJiong')),
    box(1, 260, 260, 0, 150),
  ),
  node(
    'Jiong1',
    hidden,
    at(-20, -190),
    speaks('boy'),
    figure(actor('jiong', { DaiJi: sigh }), 'DaiJi', 310),
  ),
  node('notes', hidden, layer(1), at(-20, 110), figure(effect('notes'), 'animation', 240)),
  node('Suan', at(-280, -410), brush('酸#a8a01c', 150), box(0, 110, 110), dragLaTiao),
  node('Tian', at(-130, -420), brush('甜#e0669a', 150), box(0, 110, 110), dragLaTiao),
  node('Ku', at(22, -420), brush('苦#5d8a4a', 150), box(0, 110, 110), dragLaTiao),
  node(
    'La',
    at(235, -360),
    strokesInSquare('辣', `0-10,12-13${red}`, hot),
    box(0, 130, 130),
    dragLaTiao,
    node('ShuTiao', strokes('辣', `11${red}`, hot), dragLaTiao),
    node('Latiao', hidden, layer(1), picture('latiao', 56), box(0, 60, 120), dragLaTiao),
  ),
  guangGuang,
);
