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
  ref,
  size,
  use,
} from '../../../stage/scene';
import { picture, plate, text } from '../../../stage/words';
import { ink, paints } from '../../../XqModuleRes/frame/paints';
import { SlotTile } from '../../slots/SlotTile';
import { side, wordTray } from '../../slots/words';
import { counter, pictures, tool, top } from '../place';
import type { CommaData, MisreadData, RunawayData, Things } from '../types';
import { GapRow } from './GapRow';
import { MisreadLevel } from './MisreadLevel';
import { commasOf, rowOf, rowOfRunaway } from './read';

const step = 112;
const widest = 720;

/** What a comma and a character need in a row. */
export const rooms = { comma: 46, character: side };

export const gapParts = { row: ref('row', GapRow), tray: ref('tray') };

/** Room is what comes into a line. */
function rowBoard(rows: string[], room: number, ...more: NodeData[]): NodeData[] {
  const lines = rows.flatMap((row) => row.split('/'));
  const longest = Math.max(...lines.map(({ length }) => length));
  const letters = Math.max(...rows.map((row) => row.replaceAll('/', '').length));
  const pitch = Math.min(96, (widest - room) / longest);
  const height = Math.max(...rows.map((row) => row.split('/').length)) * step + 30;
  const middle = top - height / 2;
  const mark = (name: string, shows: string) =>
    node(name, hidden, layer(4), at(0, middle - height / 2 - 78), picture(shows, 130));
  return [
    node('rowBoard', at(0, middle), plate(746, height, paints.cream, { radius: 30 }), ...more),
    node(
      'row',
      at(0, middle),
      ...Array.from({ length: letters }, (_, i) =>
        node(`letter${i + 1}`, text('', Math.min(80, pitch * 0.92), { ink })),
      ),
      use(GapRow, { board: ref('rowBoard'), pitch, step }),
    ),
    mark('dui', 'check-mark-button'),
    mark('cuo', 'cross-mark'),
  ];
}

/** Its sign lies low and to the left in the square of a letter. */
const comma = node(
  'tray',
  layer(1),
  node(
    'comma',
    layer(1),
    at(0, -440),
    size(130, 130),
    node('disc', plate(130, 130, paints.white, { radius: 65, depth: 9 })),
    node('face', at(52, 76), text('，', 230, { ink: '#d1442c' })),
    use(SlotTile, { face: '，', slotScale: 0.42 }),
  ),
);

export const commaBoard = ({ sentence }: CommaData): NodeData[] => [
  ...rowBoard([rowOf(sentence)], rooms.comma * commasOf(sentence).length),
  comma,
];

const bubble = (name: string, things: Things): NodeData =>
  node(
    name,
    hidden,
    layer(2),
    at(110, -50),
    plate(430, 220, paints.cream, { radius: 80 }),
    ...pictures(things),
  );

export const misreadBoard = ({ sentence, shows }: MisreadData): NodeData[] => [
  ...rowBoard([rowOf(sentence)], rooms.comma),
  comma,
  tool('chexiao', '撤回', -250, -440, click(MisreadLevel, 'Reset')),
  tool('tijiao', '就这么念', 250, -440, click(MisreadLevel, 'nextSub'), paints.gold),
  bubble('reading', shows.sentence),
  bubble('misreading', shows.misread),
];

export const runawayBoard = ({ sayings, tiles }: RunawayData): NodeData[] => [
  ...rowBoard(
    sayings.map(([saying]) => rowOfRunaway(saying)),
    rooms.character,
    counter(280),
  ),
  ...sayings.map(([, name], i) =>
    node(
      `guest${i + 1}`,
      hidden,
      at(-94 + (i % 5) * 92 + (i > 4 ? 46 : 0), i > 4 ? -110 : -210),
      anchor(0.5, 0),
      picture(`sticker:${name}`, 92),
    ),
  ),
  node('mouth', size(10, 10), speaks('tiny')),
  wordTray([...tiles]),
];
