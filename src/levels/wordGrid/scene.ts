import { tapEffect } from '../../Game/Obj/tapEffect';
import { button, click } from '../../stage/button';
import { Label } from '../../stage/looks';
import {
  at,
  hidden,
  layer,
  type NodeData,
  node,
  prefab,
  ref,
  scale,
  size,
  thumb,
  turn,
  use,
} from '../../stage/scene';
import { alsoUses, area, picture, plate, text } from '../../stage/words';
import { tap } from '../../XqModuleRes/frame/btButton';
import { ink, paints } from '../../XqModuleRes/frame/paints';
import { colours } from './colours';
import { cellItem, type Frames, pitch } from './gridCell';
import { gridCountdown } from './gridCountdown';
import * as levels from './levels';
import { Party } from './Party';
import { PhraseBanner } from './PhraseBanner';
import { phrasesOf, rowsOf } from './phrases/read';
import type { GridData } from './phrases/types';
import { promptQueue } from './promptQueue';
import { wordGridLevel } from './wordGridLevel';

/** The room for the grid; a grid of any size fills it, so that a thumb finds every cell. */
const room = { width: 696, height: 690, y: -82 };
const border = 14;

/** Seconds, and whether it only runs in mini-game hosts. */
const clocks: Record<string, [seconds: number, inMiniGames?: boolean]> = {
  level0041: [120],
  level0049: [100],
  level0050: [100],
  level98: [80, true],
};

const clock = (seconds: number, inMiniGames = false) =>
  node(
    'timeNode',
    at(170, 300),
    plate(210, 60, paints.cream, { radius: 30, depth: 6 }),
    node('lb', at(-38, 1), text('倒计时：', 28, { ink })),
    node('lb_time', at(56, 1), text('', 32, { ink: '#d1442c' })),
    use(gridCountdown, {
      num_countDown: seconds,
      miniGameOnlyTimer: inMiniGames,
      restarts: inMiniGames,
      lab_countDown: ref('timeNode/lb_time', Label),
    }),
  );

export function gridScene(level: string, name: string, data: GridData): NodeData {
  const { paper, board } = colours[data.colour];
  const rows = rowsOf(data);
  const [width, height] = [rows[0].length * pitch, rows.length * pitch];
  const zoom = Math.min(room.width / width, room.height / height);
  const di: Frames = [`tile-${data.colour}`, 'tile-lit', 'tile-miss'];
  const guests = [...data.pictures, 'sparkles', 'glowing-star'];
  const asks = phrasesOf(data).some(({ prompt }) => prompt);
  const time = clocks[level];
  const [left, right] = data.pictures;

  return prefab(
    name,
    size(750, 1334),
    use((levels as Record<string, typeof wordGridLevel>)[level] ?? wordGridLevel, {
      data,
      di,
      md: tapEffect,
      item: cellItem,
      gridNode: ref('grid'),
      counter: ref('count/number', Label),
      banner: ref('phrase', PhraseBanner),
      party: ref('party', Party),
      ...(time ? { countdown: ref('timeNode', gridCountdown) } : {}),
      ...(asks ? { prompts: ref('sound', promptQueue) } : {}),
    }),
    alsoUses(...di, ...guests),
    node('background', area(3000, 3000, paper)),
    node('left', at(-270, 366), turn(8), picture(left, 130)),
    node('right', at(270, 366), turn(-8), picture(right, 130)),
    node(
      'count',
      at(0, 366),
      plate(230, 92, board, { radius: 46 }),
      node('number', at(0, 2), text('', 54, { ink: '#fffaf0' })),
    ),
    ...(time ? [clock(...time)] : []),
    node(
      'board',
      at(0, room.y),
      plate(width * zoom + 2 * border, height * zoom + 2 * border, board, { radius: 34 }),
    ),
    node('grid', at(0, room.y), size(width, height), scale(zoom)),
    ...(asks ? [promptButton] : []),
    node(
      'chongwan',
      hidden,
      at(0, -486),
      plate(170, 62, paints.sky, { radius: 31, depth: 8 }),
      thumb(),
      button(tap, click(wordGridLevel, 'btnClickToInit')),
      node('words', at(0, 1), text('重来', 34)),
    ),
    node(
      'phrase',
      hidden,
      layer(1),
      at(0, 366),
      plate(400, 124, paints.cream, { radius: 50 }),
      node('words', at(0, 2), text('', 64, { ink: '#c8371f' })),
      use(PhraseBanner, { label: ref('phrase/words', Label) }),
    ),
    node('party', layer(2), at(0, room.y), use(Party, { pictures: guests })),
  );
}

const promptButton = node(
  'sound',
  at(0, 240),
  plate(260, 84, paints.yellow, { radius: 42 }),
  thumb(),
  button(tap, click(promptQueue, 'playSoundListOne')),
  node('speaker', at(-84, 0), picture('speaker-high-volume', 60)),
  node('soundTime', at(32, 0), text('点击播放', 32, { ink })),
  use(promptQueue, { soundTime: ref('sound/soundTime', Label) }),
);
