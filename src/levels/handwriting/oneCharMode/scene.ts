/*
 * Builds the node tree of the level and ties it to OneCharMode by names. The refs find the pad and
 * the label by their paths, and the buttons call methods of the mode, so a renamed node or method
 * must change here too. The clips of the two figures are played by key from the mode: shock once a
 * character is alive, glad and rest when the cat is poked. The side of 540 is also the one the
 * play scripts write for.
 */
import { actor, person } from '../../../kit/figures';
import { cheer, idle, left, startle, talk } from '../../../kit/motions';
import { backdrop, md } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { Label } from '../../../stage/looks';
import { at, layer, node, prefab, ref, size, use } from '../../../stage/scene';
import { paints } from '../../../XqModuleRes/frame/paints';
import { pill } from '../../../XqModuleRes/frame/words';
import { nineSpace1 } from '../nineSpace1';
import { board, pad, somebody, table } from '../scene';
import { OneCharMode } from './OneCharMode';
import outlines from './outlines.json';

const teacher = person('wiseman', { rest: idle(), talk: talk(1.6), shock: startle() });
const cat = actor('cat', { rest: left(idle()), glad: left(cheer()) });

export const scene = prefab(
  'oneCharMode',
  size(750, 1334),
  use(OneCharMode, {
    md,
    ziCom: ref('nineSpace', nineSpace1),
    lbDesc: ref('board/lbDesc', Label),
  }),
  node('backdrop', backdrop('old-study')),
  somebody('teacher', -268, teacher, 'grandpa', 290, button(click(OneCharMode, 'pokeTeacher'))),
  somebody('cat', 268, cat, 'cat', 196, button(click(OneCharMode, 'pokeCat'))),
  table({ light: '#a9683a', dark: '#7a4322', rim: '#4f2a14', edge: '#d99a58' }),
  board,
  pad(540, -150, 'writing-sheet', outlines),
  // Over the margin of the pad.
  pill(
    'btOk',
    '交卷',
    340,
    88,
    paints.sky,
    layer(1),
    at(0, -474),
    button(click(OneCharMode, 'onBtnOk')),
  ),
);
