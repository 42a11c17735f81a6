// What both modes stand on: a table with the pad, and two behind it with a board between them.
import { speaks } from '../../kit/captions';
import { figure } from '../../kit/figures';
import type { SizedFigure } from '../../kit/puppet';
import type { Voice } from '../../kit/sounds';
import { Label, Mask, type Paint } from '../../stage/looks';
import {
  anchor,
  at,
  hidden,
  layer,
  type NodeData,
  node,
  ref,
  size,
  type Trait,
  use,
} from '../../stage/scene';
import { alsoUses, picture, plate, text } from '../../stage/words';
import { ink, paints } from '../../XqModuleRes/frame/paints';
import { Surface } from '../draw/Surface';
import { Character, type Outlines } from './Character';
import { nineSpace1 } from './nineSpace1';
import { em } from './square';

/** Who stands behind the table is seen above this line. */
const tableTop = 136;

export const somebody = (
  name: string,
  x: number,
  who: SizedFigure,
  voice: Voice,
  wide: number,
  ...more: Trait[]
): NodeData => node(name, at(x, tableTop - 44), figure(who, 'rest', wide), speaks(voice), ...more);

export const table = (paint: Paint): NodeData =>
  node('table', at(0, tableTop - 500), plate(1080, 1000, paint, { radius: 22, depth: 0 }));

/** Says what is wanted, and then what was written. */
export const board: NodeData = node(
  'board',
  at(0, 252),
  plate(330, 170, paints.cream, { radius: 34 }),
  node('lbDesc', at(0, 4), text('', 34, { ink, width: 300, height: 140 })),
);

/** The sheet is as wide as told; a finger may begin a thumb beside it, and further to the left and right. */
export const pad = (side: number, y: number, sheet: string, outlines: Outlines): NodeData =>
  node(
    'nineSpace',
    layer(1),
    at(0, y),
    size(side + 176, side + 88),
    node('sheet', picture(sheet, side + 28)),
    node(
      'paper',
      size(side, side),
      use(Mask, {}),
      node('lbTopic', use(Character, { outlines, side: side * em, ink: '#b08c70' })),
      node('gdi', Surface),
    ),
    node('lbAnswer', use(Character, { outlines, side: side * em })),
    // However long, it begins inside the frame of the sheet.
    node(
      'lbAnswerPy',
      hidden,
      at(-side * 0.45, side * 0.42),
      anchor(0, 0.5),
      text('', 44, { ink }),
    ),
    alsoUses('eyes:laugh'),
    use(nineSpace1, {
      side,
      gdi: ref('nineSpace/paper/gdi', Surface),
      lbTopic: ref('nineSpace/paper/lbTopic', Character),
      lbDesc: ref('board/lbDesc', Label),
      lbAnswer: ref('nineSpace/lbAnswer', Character),
      lbAnswerPy: ref('nineSpace/lbAnswerPy', Label),
    }),
  );
