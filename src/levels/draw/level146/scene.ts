/*
 * Builds the underwater classroom: two pupils, a glass pane that takes the finger, and two
 * buttons. Touches on the pane go through `drag_146` to `level146`, which puts sheets of bubbles
 * into `DrawingBoard`.
 */
import { speaks } from '../../../kit/captions';
import { actor, figure } from '../../../kit/figures';
import { cheer, float, left } from '../../../kit/motions';
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, layer, node, prefab, ref, size, use } from '../../../stage/scene';
import { picture } from '../../../stage/words';
import { paints } from '../../../XqModuleRes/frame/paints';
import { pill } from '../../../XqModuleRes/frame/words';
import { drag_146, level146 } from './level146';

/**
 * `name` is also what `poke` receives, and there it serves as the name of a sound, so it must stay
 * a key of `sounds`. `who` only picks the figure; right of the middle it is mirrored.
 */
const pupil = (who: string, name: string, x: number, width: number) => {
  const clips = { rest: float(), glad: cheer() };
  const turned = { rest: left(float()), glad: left(cheer()) };
  return node(
    name,
    at(x, 176),
    figure(actor(who, x > 0 ? turned : clips), 'rest', width),
    speaks(name === 'octopus' ? 'pig' : 'tiny'),
    button(click(level146, 'poke', name)),
  );
};

const tool = (
  name: string,
  words: string,
  x: number,
  method: 'reStartBtnEvent' | 'submitBtnEvent',
) =>
  pill(
    name,
    words,
    300,
    88,
    method === 'submitBtnEvent' ? paints.gold : paints.sky,
    at(x, -470),
    button(click(level146, method)),
  );

/**
 * `DrawingBoard` must stay apart from the pane, since a restart destroys all its children.
 */
export const scene = prefab(
  'Level_146',
  size(750, 1334),
  use(level146, { md, DrawingBoard: ref('DrawingBoard'), tianZiGe: ref('tianZiGe') }),
  node('backdrop', backdrop('underwater')),
  pupil('octopus', 'octopus', -210, 176),
  pupil('tropical-fish', 'fish', 230, 130),
  node('tianZiGe', at(0, -136), picture('glass-pane', 580), drag_146),
  node('DrawingBoard', layer(1)),
  tool('restart', '重写', -166, 'reStartBtnEvent'),
  tool('submit', '交作业', 166, 'submitBtnEvent'),
  guangGuang,
);
