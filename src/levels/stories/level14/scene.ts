/*
 * Builds the desk with 电脑 on it and gives each stroke its second life. The characters 月 and 凶 are
 * figures that hold both the character and its machine, and clips change one into the other.
 * Invisible nodes on top take the taps, and the level swaps them as the machines appear. 亠 and the
 * cable share the piece dragDianNao, which tells them apart by their node names.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { effect, figure } from '../../../kit/figures';
import { backdrop, guangGuang, md, nearer } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip } from '../../../stage/clip';
import { anchor, at, hidden, layer, node, prefab, scale, size, use } from '../../../stage/scene';
import { alsoUses, area, box, picture } from '../../../stage/words';
import { dragDianNao } from './dragDianNao';
import { level14 } from './level14';

/**
 * For a part that is visible at rest and has no place in a clip.
 */
const gone = { opacity: [0] };
const there = { opacity: [1] };
/** A character shrinks away and a machine springs up in its place. */
const becomes = (from: string, to: string): Clip => ({
  seconds: 0.8,
  parts: {
    [from]: { times: [0, 0.3, 0.45], scaleX: [1, 1.1, 0], scaleY: [1, 0.8, 0] },
    [to]: { times: [0.4, 0.65, 0.8, 1], scaleX: [0, 1.15, 0.95, 1], scaleY: [0, 1.2, 0.94, 1] },
  },
});

/**
 * The character is named in ZhuJi_KaiJi as well, since it is not hidden at rest and would
 * otherwise stand behind the running case.
 */
const yue = ensemble(
  {
    yue: { picture: 'glyph:月', at: [0, 0] },
    case: { picture: 'computer-case', width: 180, hidden: true },
    on: { picture: 'computer-case-on', width: 180, hidden: true },
  },
  {
    Yue_Stand: { seconds: 1, parts: {} },
    Yue_ZhuJi: becomes('yue', 'case'),
    ZhuJi_KaiJi: { seconds: 0.6, parts: { yue: gone, on: { scaleY: [0.96, 1.03, 1], ...there } } },
  },
);

/**
 * Both screens, and the broken one further down, are 235 wide and sit at 0,-44, so changing one
 * for another moves nothing. Change these numbers together.
 */
const xiong = ensemble(
  {
    xiong: { picture: 'part:脑/6-9', at: [-44, 22] },
    screen: { picture: 'monitor', at: [0, -44], width: 235, hidden: true },
    on: { picture: 'monitor-on', at: [0, -44], width: 235, hidden: true },
  },
  {
    Xiong_Stand: { seconds: 1, parts: {} },
    Xiong_PinMu: becomes('xiong', 'screen'),
    Xiong_KaiJi: {
      seconds: 0.6,
      parts: { xiong: gone, on: { scaleX: [0.96, 1.03, 1], ...there } },
    },
    Weg: { seconds: 1, parts: { xiong: gone } },
  },
);

/**
 * The first number of a box is what the drop rules in dragDianNao go by: 3 under 凶 takes 亠, 1 in 月
 * takes the cable. The cable's width of 147 has to equal restLength there, to which it springs
 * back, and its end sits at 141 because lateUpdate keeps it 6 short of the width. The broken case
 * stands at 40,-20, exactly where yue was, so the explosion does not shift it.
 */
export const scene = prefab(
  'Level_14',
  use(level14, { md }),
  size(750, 1334),
  nearer(
    1.06,
    -90,
    node('backdrop', at(0, 20), scale(1.12), backdrop('study')),
    node('desk', at(0, -150), anchor(0.5, 1), picture('desk', 800)),
    node('yueArea', at(55, -20), size(110, 190), box(1)),
    // Under 凶 or on it, where it stands in 脑.
    node('xsqArea', at(232, -20), size(210, 310), box(3)),
    node(
      'diandian',
      layer(1),
      at(-255, 0),
      picture('part:电/0-3,4:0-62', 130),
      button(click(level14, 'clickWord')),
    ),
    node('ef_dian', hidden, at(-255, 20), figure(effect('sparks'))),
    node(
      'yue',
      at(40, -20),
      figure(yue, 'Yue_Stand', 250),
      node('yue_nao', size(140, 220), button(click(level14, 'clickWord'))),
      node('yue_nao1', hidden, size(190, 240), button(click(level14, 'clickZhuji'))),
      node(
        'yue_nao2',
        hidden,
        layer(1),
        at(0, -2),
        picture('power-key', 100),
        button(click(level14, 'clickKj')),
      ),
    ),
    node(
      'zjbroke',
      hidden,
      layer(3),
      at(40, -20),
      speaks('robot'),
      picture('computer-case-broken', 200),
    ),
    node('zjSmoke', hidden, layer(3), at(40, 60), figure(effect('smoke'), 'animation')),
    node(
      'xiong',
      at(232, 20),
      figure(xiong, 'Xiong_Stand', 250),
      speaks('tiny'),
      node('xiong_nao', size(190, 190), button(click(level14, 'clickWord'))),
      node(
        'xiong_nao1',
        hidden,
        at(0, -44),
        size(240, 210),
        button(click(level14, 'clickXianshiqi')),
      ),
      node('broke', hidden, layer(1), at(0, -44), picture('monitor-broken', 235)),
    ),
    node(
      'dianxian',
      layer(2),
      at(-246, -84),
      area(147, 14, '#5b2d10', 7),
      anchor(0, 0.5),
      use(dragDianNao),
      node(
        'dianXianCollider',
        at(141, 0),
        anchor(0, 0.5),
        picture('cable-hook'),
        alsoUses('cable-plug'),
        box(2, 44, 60),
      ),
    ),
    node('xsq', at(0, -325), picture('loose:脑/4-5', 190), box(0, 80, 60), dragDianNao),
  ),
  guangGuang,
);
