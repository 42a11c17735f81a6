/*
 * Builds the stage that level6 plays on: three brothers in a row, three peaches, the altar, and
 * the hidden nodes that the level shows later. The pieces and the level meet through names and box
 * tags. dragTao feeds on tag 1 and wins on tag 2, while level6 finds nodes and clips by the
 * strings given here.
 */
import { speaks } from '../../../kit/captions';
import { effect, figure, person } from '../../../kit/figures';
import {
  bow,
  drink,
  eat,
  faint,
  feeling,
  idle,
  laugh,
  left,
  motion,
  run,
  showing,
  talk,
} from '../../../kit/motions';
import { brush } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import type { Voice } from '../../../kit/sounds';
import { button, click, InputBlocker } from '../../../stage/button';
import type { Clip } from '../../../stage/clip';
import { at, hidden, layer, node, prefab, size, use } from '../../../stage/scene';
import { box, glyph, picture } from '../../../stage/words';
import { remark } from '../../baseScript/Remark';
import { dragTao } from './dragTao';
import { level6 } from './level6';

/**
 * The height of the brothers' feet. Their shapes are measured upward from it.
 */
const ground = -470;

/** Off like a balloon. */
const balloon = motion(3, {
  all: {
    times: [0, 0.35, 0.45, 0.7, 1],
    y: [0, 0, 12, 260, [900, 'faster']],
    angle: [0, 0, -5, 7, -8],
  },
  handL: { times: [0, 0.35], x: [0, -8], y: [0, 34] },
  handR: { times: [0, 0.35], x: [0, 8], y: [0, 34] },
  face: { times: [0, 0.35], picture: ['wow', 'dizzy'] },
});

/**
 * One name yields the node, the clip names and the click handler. For 'Liu' these are btnLiu,
 * Liu_Eat, Liu_Broke and clickLiu, and level6 must spell them the same way.
 */
const brother = (
  name: 'Liu' | 'Guan' | 'Zhang',
  who: string,
  voice: Voice,
  x: number,
  more: Record<string, Clip> = {},
) => {
  // The extra clips come last so that they can replace a common one, as Zhang's bow does.
  const clips = {
    stand: idle(),
    talk: talk(1.2),
    bow: bow(1.6),
    [`${name}_Eat`]: eat(1.4, 'peach'),
    [`${name}_Broke`]: balloon,
    ...more,
  };
  // Tag 1 marks someone who can be fed. The box is 330 high with its centre at 165, so it reaches
  // from the feet to the top of the figure.
  return node(
    `btn${name}`,
    at(x, ground),
    shadow(150),
    speaks(voice),
    figure(person(who, clips), 'stand', 330),
    box(1, 170, 330, 0, 165),
    button(click(level6, `click${name}`)),
  );
};

/**
 * The peaches are numbered from 1, as i starts at 0. They share dragTao with guan_6, which has a
 * rule of its own there and can win only once it is active. The blocker 'bg' has the highest layer
 * number here and is shown while a brother eats.
 */
export const scene = prefab(
  'Level_6',
  use(level6, { md }),
  size(750, 1334),
  node('backdrop', backdrop('peach-garden')),
  node('light', hidden, at(0, 100), figure(effect('light'), 'animation', 520)),
  node('altar', at(0, -80), picture('altar', 400), remark('offered')),
  node('Gong', at(0, 150), glyph('贡/0-6#d9473f*20', 236), box(2, 300, 430, 0, -85)),
  node(
    'LGZ3',
    hidden,
    at(0, -44),
    speaks('hero'),
    figure(person('guanYu', { Guan_Xiao: showing('gold', laugh()) }), 'Guan_Xiao', 300),
  ),
  brother('Liu', 'liuBei', 'man', -245),
  brother('Guan', 'guanYu', 'hero', 0, {
    Guan_Drunk: drink(2, 'sake'),
    Guang_Fall: faint(),
  }),
  brother('Zhang', 'zhangFei', 'pig', 245, {
    bow: left(bow(1.6)),
    Zhang_Walk: feeling('angry', run()),
  }),
  ...[
    [-290, 250],
    [-210, 90],
    [285, 190],
  ].map(([x, y], i) =>
    node(`Tao${i + 1}`, layer(1), at(x, y), brush('桃#e2456f', 140), box(0, 70, 70), dragTao),
  ),
  node(
    'guan_6',
    hidden,
    layer(1),
    at(0, -310),
    speaks('hero'),
    brush('关#2f8f4e', 230),
    box(0, 90, 90),
    dragTao,
  ),
  node('bg', hidden, layer(3), size(3000, 3000), use(InputBlocker)),
  node('poof', hidden, layer(2), at(0, -310), figure(effect('poof'), 'animation', 300)),
  guangGuang,
);
