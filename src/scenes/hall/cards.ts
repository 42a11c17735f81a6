// The modes as things to press.
import { modeLooks } from '../../Game/modes';
import { button, click } from '../../stage/button';
import { ProgressBar } from '../../stage/layout';
import { Label } from '../../stage/looks';
import { anchor, at, type NodeData, node, ref, scale, use } from '../../stage/scene';
import { area, picture, plate, text } from '../../stage/words';
import { tap } from '../../XqModuleRes/frame/btButton';
import { bright } from '../../XqModuleRes/frame/paints';
import { roundButton } from '../../XqModuleRes/frame/words';
import { hall } from './hall';
import { ModeCard } from './ModeCard';

/**
 * The full length of the bar's filling. The trough is 8 longer, so 4 of it show at both ends, and
 * the share is anchored at its left end, at -66, so that it grows to the right from there.
 */
const length = 132;

/** A press on the card goes on playing; its small button shows all levels. `path` is where it lies. */
export const modeCard = (path: string, mode: number): NodeData => {
  // The refs are built from path and the node's own name, so path must lead to the card's parent
  // and leave the card out: for mode 1 the bar is looked up at path/mode1/bar. Both clicks hand
  // the mode over as a string. The empty share and the 0/0 stand only until ModeCard loads and
  // fills in the score.
  const { name, line, picture: icon, paint } = modeLooks[mode];
  return node(
    `mode${mode}`,
    plate(338, 176, paint, { radius: 34, depth: 12 }),
    button(tap, click(hall, 'onBtnStart', `${mode}`)),
    node('glow', at(-108, 22), area(104, 104, bright, 52), scale(1)),
    node('icon', at(-108, 22), picture(icon, 80)),
    node('name', at(48, 56), text(name, 40, { ink: bright, outline: paint.rim })),
    node('line', at(46, 14), text(line, 27, { ink: bright, outline: paint.rim })),
    node(
      'bar',
      at(-84, -54),
      area(length + 8, 20, paint.rim, 10),
      node('share', at(-length / 2, 0), anchor(0, 0.5), area(0, 12, '#ffe45c', 6)),
      use(ProgressBar, { bar: ref(`${path}/mode${mode}/bar/share`), length }),
    ),
    node('count', at(34, -54), text('0/0', 26, { ink: bright, outline: paint.rim })),
    roundButton(
      'levels',
      { ...paint, light: paint.dark, dark: paint.rim },
      node('sign', picture('sign-levels', 44)),
      [click(hall, 'OnBtnLevelMenu', `${mode}`)],
      at(128, -49),
      scale(0.84),
    ),
    use(ModeCard, {
      mode,
      bar: ref(`${path}/mode${mode}/bar`, ProgressBar),
      count: ref(`${path}/mode${mode}/count`, Label),
    }),
  );
};
