// A room to search in, as scene words: searchRoom({ … }, prop('stool', 120, -300, 90), …).
// Places count from the middle of the picture; x and y are where a thing stands.

import { guangGuang } from '../../kit/scenery';
import { edge } from '../../stage/layout';
import { Sprite } from '../../stage/looks';
import {
  at,
  hidden,
  layer,
  type NodeData,
  node,
  opacity,
  ref,
  scale,
  size,
  type Trait,
  use,
} from '../../stage/scene';
import { area, pen, picture, plate, text } from '../../stage/words';
import { paints } from '../../XqModuleRes/frame/paints';
import type { levelFindSpriteAnswerNode } from './levelFindSpriteAnswerNode';
import { fitInto } from './levelFindSpriteBase';
import { levelFindSpriteItemBaseNew } from './levelFindSpriteItemBaseNew';
import { showsAll } from './ShowsAll';
import { slot, slotAt } from './strip';
import { takesFingers, wobbles } from './Tap';

/**
 * The strip lies above the buttons of the page, the picture fills the rest of the screen. `answers`
 * is how far below the middle of the strip they hang.
 */
const strip = { below: 124, height: 262, zoom: 0.74, answers: -7 };
/** Covers what the tallest phones show. */
const room = { width: 1000, height: 1500 };

export type Words = (NodeData | Trait)[];

/** The lower edge of its picture comes here. */
export const standing =
  (x: number, y: number): Trait =>
  (made) => {
    made.position = { x, y: y + made.height / 2 };
  };

/** Something that belongs to the room. */
export const prop = (name: string, x: number, y: number, width: number, ...words: Words) =>
  node(name, picture(name, width), standing(x, y), wobbles, ...words);

/** What shows that a thing was found: a ring, and for a while its name. */
export const answerSigns = (called = '', y = 0, name = -70): NodeData =>
  node(
    'answer',
    at(0, y),
    node('quan', pen({ lineWidth: 9, strokeColour: '#e8402c' })),
    ...(called
      ? [
          node(
            'nameFrame',
            at(0, name),
            layer(1),
            plate(called.length * 30 + 36, 48, paints.cream, { radius: 22, depth: 5 }),
            node('words', text(called, 28)),
          ),
        ]
      : []),
  );

/** Where a thing stands, and how wide it is. */
export type Place = [x: number, y: number, width: number];

interface Thing {
  tag: number;
  picture: string;
  at: Place;
  called?: string;
  sound?: string;
}

/** Something to be found. */
export const thing = (
  type: new () => levelFindSpriteAnswerNode,
  name: string,
  { tag, picture: drawing, at: [x, y, width], called, sound = '' }: Thing,
  ...words: Words
) =>
  node(
    name,
    picture(drawing, width),
    standing(x, y),
    use(type, { tagNum: tag, isAnswer: true, sound }),
    ...words,
    answerSigns(called),
  );

interface Room {
  backdrop: string;
  /** Behind the strip. */
  colour: string;
  /** How many answers there are, and how many stand in a row. */
  answers: number;
  columns?: number;
  /** Pictures of the answers, in their order: their shadows lie in the strip. */
  shadows?: string[];
  /** How much of the strip's width they take. */
  slots?: number;
  maxScale?: number;
  /** How the picture is panned and zoomed, when not as in most rooms. */
  zoom?: Words;
  /** How large what lies in the picture is drawn. */
  drawn?: number;
  /** What lies over the picture and stays when that is panned. */
  over?: NodeData[];
}

/** What every level script knows of its room; "entry" is the model of an answer. */
export const roomParts = {
  AMPNode: ref('mask/picture'),
  answerContent: ref('strip/answers'),
  answerNode: ref('entry'),
};
/** The same where things are sold. */
export const salesParts = { ...roomParts, floatContent: ref('float'), floatItem: ref('floatItem') };

/** Where the picture of a named answer will lie. */
const shadowOf = (name: string): NodeData =>
  node('shadow', at(0, 15), opacity(70), (made) => {
    made.colour = '#30180a';
    fitInto(made.add(Sprite), name, 68);
  });

/** The level's nodes but for its script and its models: mask/picture/bg, strip/answers, float. */
export const searchRoom = (
  {
    backdrop,
    colour,
    answers,
    columns = 5,
    shadows = [],
    slots = slot.width,
    maxScale = 3,
    drawn = 1,
    // In this order: a window that changes first shows all again, if nobody has panned or zoomed.
    zoom = [showsAll, use(levelFindSpriteItemBaseNew, { maxScale })],
    over = [],
  }: Room,
  ...things: NodeData[]
): NodeData[] => [
  node('ground', area(6000, 6000, colour)),
  node(
    'mask',
    edge({ top: 0, bottom: strip.below + strip.height, left: 0, right: 0 }, true),
    node(
      'picture',
      size(room.width, room.height),
      ...zoom,
      node(
        'bg',
        scale(drawn),
        node('backdrop', use(Sprite, { picture: `backdrop-${backdrop}`, endless: true })),
        ...things,
      ),
    ),
    ...over,
  ),
  node(
    'strip',
    size(room.width, strip.height),
    takesFingers,
    edge({ bottom: strip.below }),
    node('tray', plate(730, strip.height - 12, paints.cream, { radius: 30 })),
    ...Array.from({ length: answers }, (_, i) => {
      const { x, y } = slotAt(i, columns, slots);
      const [width, height] = [slots / columns, slot.height].map((side) => side * strip.zoom);
      return node(
        'slot',
        at(x * strip.zoom, y * strip.zoom + strip.answers),
        area(width - 10, height - 10, '#f3dcae', 18),
        ...shadows.slice(i, i + 1).map(shadowOf),
      );
    }),
    node('answers', at(0, strip.answers), scale(strip.zoom)),
  ),
  node('float', layer(1)),
  guangGuang,
];

const model = (...words: Words) =>
  node('entry', hidden, node('spr', at(0, 32), use(Sprite)), ...words);

/** The model for `answerNode` where an answer has a name. */
export const namedModel = model(node('lab', at(0, -44), text('', 28)));

/** The models for `answerNode` and `floatItem` of a level where things are sold. */
export const moneyModels: NodeData[] = [
  model(
    node('name', at(0, -28), text('', 28)),
    node('value', at(0, -57), text('', 31, { ink: '#d0371f' })),
  ),
  node('floatItem', hidden, node('guang', picture('ef-rays', 460)), node('spr', use(Sprite))),
];
