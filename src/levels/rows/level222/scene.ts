/*
 * Builds the level's scene: boy and parrot, a row of boards made from the list of opposites, and
 * the button that hands in. Taps on them reach level222 by method name, and boards and figures add
 * a string that tells which one was tapped.
 */
import { speaks } from '../../../kit/captions';
import { actor, figure, person } from '../../../kit/figures';
import { cheer, cry, idle, laugh, nod, point } from '../../../kit/motions';
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, node, prefab, ref, size, use } from '../../../stage/scene';
import { alsoUses, picture, plate, text } from '../../../stage/words';
import { ink, paints } from '../../../XqModuleRes/frame/paints';
import { bigButton, OUTSTANDING, silent } from '../../../XqModuleRes/frame/words';
import { item, rowBoard, top } from '../board';
import { level222 } from './level222';
import { opposites } from './opposites';

const parrot = actor('parrot', { rests: idle(), talks: nod(), laughs: laugh() });
const boy = person('boy', { rests: idle(), points: point(), cheers: cheer(), cries: cry() });

/**
 * Each entry is a function of a place, so the node is built only once a place is passed in. The
 * name counts from 1, the click argument from 0: board '1' sends '0', just as the sound keys begin
 * with back0.
 */
const boards = opposites.map(
  ([[word, icon], [, back]], i) =>
    ({ x, y }: { x: number; y: number }) =>
      node(
        `${i + 1}`,
        at(x, y),
        plate(item.width, item.height, paints.cream, { radius: 24, depth: 10 }),
        button(click(level222, 'clickDaanEffect', `${i}`)),
        node('icon', at(-92, 4), picture(icon, 92), alsoUses(back)),
        node('daanLabel', at(52, 4), text(word, 70, { ink })),
      ),
);

/**
 * daanNode is found by its path, so ScrollView/content has to match the node names in this tree.
 */
export const scene = prefab(
  'Level_222',
  size(750, 1334),
  use(level222, { md, daanNode: ref('ScrollView/content') }),
  node('backdrop', backdrop('lakeside')),
  node(
    'boy',
    at(210, top - 130),
    figure(boy, 'rests', 330),
    speaks('boy'),
    button(click(level222, 'poke', 'boy')),
  ),
  ...rowBoard(boards),
  node(
    'parrot',
    at(-210, top - 8),
    figure(parrot, 'rests', 170),
    speaks('tiny'),
    button(click(level222, 'poke', 'parrot')),
  ),
  node(
    'submit',
    at(0, -462),
    bigButton('submitBtn', '交卷', OUTSTANDING, 300, [click(level222, 'submitBtnEvent')], silent),
  ),
  guangGuang,
);
