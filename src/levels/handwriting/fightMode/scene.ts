/*
 * Builds the stage of the duel: two people, a board, a row of slots, the pad and two buttons. The
 * mode gets its parts through ref paths and looks up others by name, such as lbAnswer, cuo and
 * giant, so a node renamed here must be renamed there too. Buttons name their methods as strings.
 */
import { person } from '../../../kit/figures';
import { cheer, idle, laugh, left, run, talk, tremble } from '../../../kit/motions';
import { backdrop, md } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { Label } from '../../../stage/looks';
import { at, hidden, inside, layer, node, prefab, ref, size, use } from '../../../stage/scene';
import { picture, plate, text } from '../../../stage/words';
import { paints } from '../../../XqModuleRes/frame/paints';
import { Character } from '../Character';
import { nineSpace1 } from '../nineSpace1';
import { board, pad, somebody, table } from '../scene';
import { fightMode } from './fightMode';
import outlines from './outlines.json';

/** As many places as the richest topic needs. */
const places = 11;

/**
 * The keys are the clips that the mode asks for: talk and rest when poked, glad at the win.
 */
const pupil = person('maid', { rest: idle(), talk: talk(1.4), glad: cheer() });
/**
 * Unlike the others, flees is not wrapped in left: it plays while pushAnswer moves the giant to x
 * 640.
 */
const giant = person('giant', {
  rest: left(idle()),
  glad: left(laugh()),
  shock: left(tremble()),
  flees: run(),
});

/**
 * The slots are made once and setSlots switches on as many as a topic wants, so places must not be
 * less than the largest wanted: pushAnswer takes the slot by its index.
 */
export const scene = prefab(
  'fightMode',
  size(750, 1334),
  use(fightMode, {
    md,
    ziCom: ref('nineSpace', nineSpace1),
    lbDesc: ref('board/lbDesc', Label),
    ndAnswerList: ref('answerList'),
  }),
  node('backdrop', backdrop('arena')),
  somebody('teacher', -262, pupil, 'girl', 262, button(click(fightMode, 'pokeTeacher'))),
  somebody('giant', 262, giant, 'demon', 236, button(click(fightMode, 'pokeGiant'))),
  table({ light: '#e0b070', dark: '#b57a3c', rim: '#7a4a1f', edge: '#ffe0a0' }),
  board,
  node(
    'answerList',
    at(0, -466),
    ...Array.from({ length: places }, (_, i) =>
      node(
        `slot${i + 1}`,
        plate(92, 92, paints.cream, { depth: 6 }),
        node('lbAnswer', use(Character, { outlines, side: 80, bold: 0.05 })),
      ),
    ),
  ),
  inside(
    pad(496, -144, 'battle-banner', outlines),
    'nineSpace',
    node('dui', hidden, at(200, 200), picture('check-mark-button', 92)),
    node('cuo', hidden, at(200, 200), picture('cross-mark', 92)),
  ),
  node(
    'btOk',
    layer(1),
    at(-312, -330),
    plate(104, 76, paints.gold, { radius: 34 }),
    node('words', at(0, 2), text('交 卷', 32)),
    button(click(fightMode, 'onBtnOk')),
  ),
  node(
    'btTool',
    layer(1),
    at(318, -330),
    plate(92, 92, paints.gold, { radius: 46 }),
    node('lamp', at(0, 4), picture('light-bulb', 58)),
    node('video', at(26, 32), picture('clapper-board', 36)),
    button(click(fightMode, 'onBtnTool')),
  ),
);
