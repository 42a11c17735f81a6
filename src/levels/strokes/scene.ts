/*
 * Builds the node tree of a level in which characters are found in the strokes of a big one.
 * strokeScene looks up script and touch settings by the data's play and puts together backdrop,
 * treats, board, big character, parts, marks and buttons. Script, board and parts are linked by
 * refs, which are paths of node names, so a name must be the same in the node and in its ref.
 * Layers decide what lies in front: the character and its parts are in 1, the board in 2, the
 * marks in 3.
 */
import { backdrop, guangGuang, md } from '../../kit/scenery';
import { click } from '../../stage/button';
import type { Paint } from '../../stage/looks';
import type { ComponentClass } from '../../stage/node';
import { at, hidden, layer, type NodeData, node, prefab, ref, size, use } from '../../stage/scene';
import { alsoUses, picture, plate, text } from '../../stage/words';
import { paints } from '../../XqModuleRes/frame/paints';
import { named } from '../baseScript/named';
import { Board } from './Board';
import { readWay } from './fingers';
import { reader, restarts, submits } from './foot';
import { Part, Parts, type Touch } from './Parts';
import { cutsOf, hiddenIn } from './read';
import { SwipedLevel } from './SwipedLevel';
import { strokeLevel } from './strokeLevel';
import { PressedLevel, TouchedLevel } from './TouchedLevel';
import type { StrokeData } from './types';
import allWays from './ways.json';

/**
 * Touched and followed share a script and differ only in isSwiped, which strokeScene hands on to
 * Parts with the rest of touch.
 */
const plays: Record<StrokeData['play'], { script: ComponentClass<strokeLevel>; touch: Touch }> = {
  swiped: { script: SwipedLevel, touch: { givesBack: true, isSwiped: true } },
  pressed: { script: PressedLevel, touch: {} },
  touched: { script: TouchedLevel, touch: { takesAtOnce: true } },
  followed: { script: TouchedLevel, touch: { takesAtOnce: true, isSwiped: true } },
};

const boards: Record<StrokeData['board'], { frame: Paint; slot: Paint }> = {
  wood: { frame: paints.wood, slot: flat('#f7dfb0', '#ecc98c', '#8a4f21') },
  bamboo: {
    frame: { light: '#a9cf62', dark: '#7fae3f', rim: '#4d7526', edge: '#d3ec9a' },
    slot: flat('#f6f7d8', '#e3ebb4', '#5f8a2c'),
  },
  stone: {
    frame: { light: '#a9b3b8', dark: '#818d95', rim: '#56616a', edge: '#d3dce0' },
    slot: flat('#eef0ea', '#d5dad4', '#66727a'),
  },
  chalk: {
    frame: { light: '#4a7d68', dark: '#356250', rim: '#8a5a33', edge: '#c98648' },
    slot: flat('#e9f3e6', '#cfe0cf', '#27493c'),
  },
  cloth: {
    frame: { light: '#f08a80', dark: '#d85f62', rim: '#9c3a44', edge: '#ffc3b5' },
    slot: flat('#fff3e6', '#ffe0cd', '#a9444b'),
  },
  gold: {
    frame: { light: '#f3cf6b', dark: '#d9a33a', rim: '#946416', edge: '#fff0b5' },
    slot: flat('#fffbea', '#f7e8bf', '#a97a22'),
  },
};

/**
 * It has to be a function declaration, because boards calls it further up while the module loads;
 * a const would not be set yet.
 */
function flat(light: string, dark: string, rim: string): Paint {
  return { light, dark, rim, edge: rim };
}

const width = 651;
const pitchY = 90;
/**
 * The upper edge of the board. Its centre is taken from here, 460 - 206 / 2 = 357, so a change of
 * height moves only the lower edge.
 */
const top = 460;

/** Places in two rows under the title. */
function board({ goal, board }: StrokeData): NodeData {
  const { frame, slot } = boards[board];
  // An odd goal gives the upper row one more: 19 makes 10 above and 9 below, 65.1 apart.
  const perRow = Math.ceil(goal / 2);
  const pitch = width / perRow;
  const slots = Array.from({ length: goal }, (_, i) => {
    const row = Math.floor(i / perRow);
    // Each row is centred by its own number of places. With 19, the upper row begins at -4.5 *
    // 65.1 and the lower at -4 * 65.1, so the lower one is set in by half a place.
    const inRow = row === 0 ? perRow : goal - perRow;
    const x = ((i % perRow) - (inRow - 1) / 2) * pitch;
    const face = plate(pitch - 8, pitchY - 8, slot, { radius: 15, depth: 0, shadow: false });
    // The rows lie at 49 and -41. The refs for Board below are made from these names.
    return node(`copyLabel${i}`, at(x, (0.5 - row) * pitchY + 4), face);
  });
  const height = 2 * pitchY + 26;
  return node(
    'copyLabels',
    // What is found flies there in front of the big character.
    layer(2),
    at(0, top - height / 2),
    plate(width + 26, height, frame, { radius: 26 }),
    ...slots,
    use(Board, { slots: slots.map(({ name }) => ref(`copyLabels/${name}`)) }),
  );
}

/** What shows for a second what the level thinks of an answer. */
function marks({ play, pinyin, square: [, x, y] }: StrokeData): NodeData[] {
  const mark = (name: string, sign: string) =>
    node(name, hidden, layer(3), at(x, y), picture(sign, 160));
  const reading = node(
    'PinYinNode',
    hidden,
    layer(3),
    at(x, y - 130),
    text('', 104, { ink: '#2457a6', outline: '#fffaf0' }),
  );
  // Only a swiped level with a reading has both signs; a pressed one has none. The script's flash
  // leaves out names that have no node.
  const isJudged = play === 'swiped' && pinyin;
  return [
    ...(isJudged ? [mark('duiNode', 'check-mark-button'), mark('cuoNode', 'cross-mark')] : []),
    ...(play === 'touched' || play === 'followed' ? [mark('loseNode', 'cross-mark')] : []),
    ...(pinyin ? [reading] : []),
  ];
}

export function strokeScene(level: string, data: StrokeData): NodeData {
  const { treats, names, clips } = data;
  const [side, x, y] = data.square;
  // Parts count from 1 in the names of nodes and pictures, while cuts and ways count from 0.
  const parts = cutsOf(data).map((_, i) => `${names.part}${i + 1}`);
  // Parts gets ways and parts as two lists in the same order, so there must be one way for each
  // cut. They are read with side / 1024, which is 0.5 for a side of 512.
  const ways = (allWays as Record<string, string[]>)[level];
  const { script, touch } = plays[data.play];
  const piece = named(names.piece, Part);
  return prefab(
    `Level_${level.replace('level', '')}`,
    size(750, 1334),
    use(named(level, script), {
      md,
      data,
      art: level,
      parts: ref(names.parts, Parts),
      board: ref('copyLabels', Board),
    }),
    alsoUses(...hiddenIn(data).map(({ character }) => `${level}-${character}`)),
    node('backdrop', backdrop(data.backdrop)),
    ...(treats?.at ?? []).map(([x, y, width], i) =>
      node(`treat${i}`, hidden, at(x, y), picture(treats?.picture ?? '', width)),
    ),
    board(data),
    node('whole', layer(1), at(x, y), picture(`${level}-whole`, undefined, { placed: true })),
    node(
      names.parts,
      layer(1),
      at(x, y),
      size(side, side),
      ...parts.map((part, i) =>
        node(
          part,
          hidden,
          picture(`${level}-part${i + 1}`, undefined, { placed: true }),
          use(piece, { clip: clips.click }),
        ),
      ),
      use(Parts, {
        ways: ways.map((way) => readWay(way, side / 1024)),
        parts: parts.map((part) => ref(`${names.parts}/${part}`, Part)),
        touch,
      }),
    ),
    ...marks(data),
    reader(data.reader, click(strokeLevel, 'askReader')),
    restarts('重选', click(strokeLevel, 'reStartBtnEvent')),
    submits('找到了！', click(strokeLevel, 'submitBtnEvent')),
    guangGuang,
  );
}
