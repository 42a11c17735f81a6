/*
 * Lays out a word grid level as a tree of nodes: a header with counter and perhaps a clock, the
 * board behind the scaled grid, the prize, the replay button and the panel for found phrases. The
 * components are tied together by `ref`, which names nodes by their path, so whoever renames or
 * moves a node has to change the refs to it. Two facts of the data decide which parts exist:
 * whether there are `seconds`, and whether some phrase has a prompt.
 */
import { tapEffect } from '../../Game/Obj/tapEffect';
import { button, click } from '../../stage/button';
import { Layout } from '../../stage/layout';
import { Label } from '../../stage/looks';
import {
  at,
  hidden,
  layer,
  type NodeData,
  node,
  opacity,
  prefab,
  ref,
  scale,
  size,
  thumb,
  turn,
  use,
} from '../../stage/scene';
import { alsoUses, picture, plate, text } from '../../stage/words';
import { tap } from '../../XqModuleRes/frame/btButton';
import { ink, paints } from '../../XqModuleRes/frame/paints';
import { pill } from '../../XqModuleRes/frame/words';
import { Countdown } from '../baseScript/Countdown';
import { named } from '../baseScript/named';
import { Party } from '../baseScript/Party';
import { colours } from './colours';
import { FoundBoard } from './FoundBoard';
import { cellItem, type Frames, pitch } from './gridCell';
import { promptQueue } from './promptQueue';
import { phrasesOf, rowsOf } from './read';
import type { GridRules } from './rules';
import type { GridData } from './types';
import { wordGridLevel } from './wordGridLevel';

/** The room for the grid; a grid of any size fills it, so that a thumb finds every cell. */
const rooms = {
  usual: { width: 696, height: 690, y: -82 },
  /** Below the button that asks. */
  asking: { width: 696, height: 566, y: -144 },
};
/**
 * How far the board shows beyond the grid on each side. It is added after the zoom, so it stays
 * equally wide for a grid of any size.
 */
const border = 14;
/** Where the counter stands, and found phrases appear. */
const header = 376;

/**
 * Rules that name no timer get `outsideBrowsers`, and with that timer alone the countdown is
 * exact. The ref to the label starts at the top of the scene, not at this node, so it holds only
 * while the clock hangs in `header`.
 */
const clock = (seconds: number, { timer = 'outsideBrowsers', unit = '' }: GridRules) =>
  node(
    'timeNode',
    plate(272, 92, paints.cream, { radius: 46 }),
    node('lb', at(-64, 2), text('倒计时：', 28, { ink })),
    node('lb_time', at(58, 2), text('', 50, { ink: '#d1442c' })),
    use(Countdown, {
      seconds,
      timer,
      unit,
      isExact: timer === 'outsideBrowsers',
      label: ref('header/timeNode/lb_time', Label),
    }),
  );

/**
 * The grid keeps its own size, cells times `pitch`, and is scaled as a whole by the tighter of
 * both directions. For 9 × 9 in the usual room that is the height, as 690 is less than 696; with
 * prompts it is 566. The width is taken from the first row, so there has to be one, and the others
 * must be as long.
 */
export function gridScene(level: string, name: string, data: GridData): NodeData {
  // Without `seconds` the header holds the counter alone, which is then 196 wide instead of 150.
  // The first two pictures stand left and right of the header; the left one is also the prize
  // where the data names none.
  const { seconds } = data;
  const { board } = colours[data.colour];
  const rows = rowsOf(data);
  const [width, height] = [rows[0].length * pitch, rows.length * pitch];
  const asks = phrasesOf(data).some(({ prompt }) => prompt);
  const room = asks ? rooms.asking : rooms.usual;
  const zoom = Math.min(room.width / width, room.height / height);
  const di: Frames = [`tile-${data.colour}`, 'tile-lit', 'tile-miss'];
  const answer = data.answerPicture ? [data.answerPicture] : [];
  const guests = [...data.pictures, 'sparkles', 'glowing-star'];
  const [left, right] = data.pictures;
  // Beside a clock two numbers of two digits have little room.
  const isTight = seconds !== undefined && phrasesOf(data).length > 9;

  // The level gets `countdown` and `prompts` under the same conditions under which their nodes are
  // added further down. Keep both in step, or a ref names a node that was never built. The prize
  // lies where the grid lies and starts at opacity 0; the found board and the party both hold on
  // to it, so it has to exist from the beginning.
  return prefab(
    name,
    size(750, 1334),
    use(named(level, wordGridLevel), {
      data,
      di,
      md: data.rules.ripple === 'nowhere' ? null : tapEffect,
      item: cellItem,
      gridNode: ref('grid'),
      board: ref('phrase', FoundBoard),
      ...(seconds ? { countdown: ref('header/timeNode', Countdown) } : {}),
      ...(asks ? { prompts: ref('asking/sound', promptQueue) } : {}),
    }),
    alsoUses(...di, ...guests, ...answer),
    node('background', picture(`backdrop-paper-${data.colour}`, 1000, { endless: true })),
    node('left', at(-290, header), turn(8), picture(left, 116)),
    node('right', at(290, header), turn(-8), picture(right, 116)),
    node(
      'header',
      at(0, header),
      use(Layout, { spacing: 16 }),
      node(
        'count',
        plate(seconds ? 150 : 196, 92, board, { radius: 46 }),
        node('number', at(0, 2), text('', isTight ? 44 : 54, { ink: '#fffaf0' })),
      ),
      ...(seconds ? [clock(seconds, data.rules)] : []),
    ),
    node(
      'board',
      at(0, room.y),
      plate(width * zoom + 2 * border, height * zoom + 2 * border, board, { radius: 34 }),
    ),
    node('prize', at(0, room.y), opacity(0), picture(data.prize ?? left, 470)),
    node('grid', at(0, room.y), size(width, height), scale(zoom)),
    ...(asks ? [promptButton] : []),
    pill(
      'chongwan',
      '重来',
      170,
      62,
      paints.sky,
      hidden,
      at(0, -486),
      button(tap, click(wordGridLevel, 'btnClickToInit')),
    ),
    node(
      'phrase',
      hidden,
      layer(1),
      at(0, header),
      plate(400, 124, paints.cream, { radius: 50 }),
      node('words', at(0, 2), text('', 64, { ink: '#c8371f' })),
      use(FoundBoard, {
        label: ref('phrase/words', Label),
        // Over counter and clock at once.
        least: seconds ? 450 : 0,
        left: ref('left'),
        right: ref('right'),
        counter: ref('header/count/number', Label),
        prize: ref('prize'),
        party: ref('party', Party),
      }),
    ),
    node('party', layer(2), at(0, room.y), use(Party, { pictures: guests, host: ref('prize') })),
  );
}

/**
 * Nothing here depends on the data, so one constant serves all grids. What is asked comes from
 * `promptQueue`, which looks upwards for the level when it loads; the button therefore has to hang
 * below the node with `wordGridLevel`. The label starts with the text that the queue puts back
 * after each sound.
 */
const promptButton = node(
  'asking',
  at(0, 236),
  node('question', at(0, 44), text('请问你听到了什么？', 30, { ink })),
  node(
    'sound',
    at(0, -22),
    plate(330, 84, paints.yellow, { radius: 42 }),
    thumb(),
    button(tap, click(promptQueue, 'playSoundListOne')),
    node('speaker', at(-108, 0), picture('speaker-high-volume', 62)),
    node('soundTime', at(36, 0), text('点击播放', 36, { ink })),
    use(promptQueue, { soundTime: ref('asking/sound/soundTime', Label) }),
  ),
);
