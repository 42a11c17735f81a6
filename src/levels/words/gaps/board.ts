// A row on its board, and what is to be carried into it.
import { speaks } from '../../../kit/captions';
import { click } from '../../../stage/button';
import {
  anchor,
  at,
  hidden,
  layer,
  type NodeData,
  node,
  opacity,
  ref,
  size,
  use,
} from '../../../stage/scene';
import { picture, plate, text } from '../../../stage/words';
import { ink, paints } from '../../../XqModuleRes/frame/paints';
import { counter, tool, top } from '../place';
import { side, tileOf, wordTray } from '../tiles';
import type { CommaData, MisreadData, RunawayData, WordsData } from '../types';
import { GapRow } from './GapRow';
import { MisreadLevel } from './MisreadLevel';
import { commasOf, rowOf, rowOfRunaway } from './read';

const step = 112;
const widest = 720;

/** What a comma and a character need in a row. */
export const rooms = { comma: 46, character: side };

/**
 * These match the row and tray fields of GapLevel; the names must stay those of the nodes built
 * below.
 */
export const gapParts = { row: ref('row', GapRow), tray: ref('tray') };

/** What a word tells of. */
const showChild = (name: string): NodeData =>
  node('showChild', at(0, 0), anchor(0.5, 0), opacity(0), picture(name, 32));

/** Room is what comes into a line. */
function rowBoard(
  rows: string[],
  room: number,
  { shows = {}, more = [] }: { shows?: CommaData['shows']; more?: NodeData[] } = {},
): NodeData[] {
  // The board is measured once for all its rows, so the sizes come from the longest line, the
  // fullest row and the row with the most lines.
  const lines = rows.flatMap((row) => row.split('/'));
  const longest = Math.max(...lines.map(({ length }) => length));
  // One node for each letter of the fullest row; GapRow hides those that a shorter row leaves
  // over.
  const letters = Math.max(...rows.map((row) => row.replaceAll('/', '').length));
  // Room is taken off before the width is shared out, so a line still fits with something laid in
  // it. With a comma of 46, ten letters get (720 - 46) / 10 = 67.4 each, while seven would get
  // 96.3 and stop at 96.
  const pitch = Math.min(96, (widest - room) / longest);
  // Two lines give 2 * 112 + 30 = 254. The middle follows from it, so the upper edge stays at top
  // however many lines there are.
  const height = Math.max(...rows.map((row) => row.split('/').length)) * step + 30;
  const middle = top - height / 2;
  // Stays hidden below the board until GapLevel.marks shows it for a while.
  const mark = (name: string, shows: string) =>
    node(name, hidden, layer(4), at(0, middle - height / 2 - 78), picture(shows, 130));
  return [
    node('rowBoard', at(0, middle), plate(746, height, paints.cream, { radius: 30 }), ...more),
    node(
      'row',
      at(0, middle),
      ...Array.from({ length: letters }, (_, i) =>
        node(
          `letter${i + 1}`,
          text('', Math.min(80, pitch * 0.92), { ink }),
          ...(shows[i + 1] ? [showChild(shows[i + 1])] : []),
        ),
      ),
      use(GapRow, { board: ref('rowBoard'), pitch, step }),
    ),
    mark('dui', 'check-mark-button'),
    mark('cuo', 'cross-mark'),
  ];
}

/** Its sign lies low and to the left in the square of a letter. */
const comma = (data: WordsData): NodeData =>
  node(
    'tray',
    layer(1),
    node(
      'DouHao',
      layer(1),
      at(0, -440),
      size(130, 130),
      node('disc', plate(130, 130, paints.white, { radius: 65, depth: 9 })),
      node('face', at(52, 76), text('，', 230, { ink: '#d1442c' })),
      tileOf(data, { face: '，', slotScale: 0.42 }),
    ),
  );

export function commaBoard(data: CommaData): NodeData[] {
  const { sentence, shows } = data;
  // Counts all commas as if they came into one line, so the row fits whichever line they fall in.
  const room = rooms.comma * commasOf(sentence).length;
  return [...rowBoard([rowOf(sentence)], room, { shows }), comma(data)];
}

/**
 * Laying the comma in another gap moves it, so the row needs room for just one.
 */
export const misreadBoard = (data: MisreadData): NodeData[] => [
  ...rowBoard([rowOf(data.sentence)], rooms.comma),
  comma(data),
  tool('chexiao', '撤回', -250, -440, click(MisreadLevel, 'Reset')),
  tool('tijiao', '就这么念', 250, -440, click(MisreadLevel, 'nextSub'), paints.gold),
];

/**
 * Guests stand in two rows of five, the second one higher and shifted by 46: the first guest is at
 * x -94, the sixth at -48. Their names count from 1, and RunawayLevel finds them by that number.
 */
export const runawayBoard = (data: RunawayData): NodeData[] => [
  ...rowBoard(
    data.sayings.map(([saying]) => rowOfRunaway(saying)),
    rooms.character,
    { more: [counter(280)] },
  ),
  ...data.sayings.map(([, name], i) =>
    node(
      `guest${i + 1}`,
      hidden,
      at(-94 + (i % 5) * 92 + (i > 4 ? 46 : 0), i > 4 ? -110 : -210),
      anchor(0.5, 0),
      picture(`sticker:${name}`, 92),
    ),
  ),
  node('mouth', size(10, 10), speaks('tiny')),
  wordTray(data, [...data.tiles]),
];
