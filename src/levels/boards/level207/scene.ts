/*
 * Builds the phone, its lock and grandma as a tree of nodes, and hands the level script the parts
 * it works with. Dots and keys both come from the rows and keys of the chain data, so a changed
 * sentence changes the board and the answer together. The script finds the other nodes by name,
 * which is why names such as Suo, photo and key0 must stay as they are.
 */
import { speaks } from '../../../kit/captions';
import { figure, person } from '../../../kit/figures';
import { cheer, idle, refuse, talk } from '../../../kit/motions';
import { backdrop, guangGuang, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { Label, Pen } from '../../../stage/looks';
import { at, hidden, layer, node, prefab, ref, size, turn, use } from '../../../stage/scene';
import { alsoUses, area, pen, picture, plate, text } from '../../../stage/words';
import { Countdown } from '../../baseScript/Countdown';
import { clock } from '../../baseScript/clock';
import { keys, numberOf, rows } from './chain';
import { LevelLianXian12 } from './LevelLianXian12';
import { inks, LevelLianXian12Item } from './LevelLianXian12Item';

const bright = '#f4fbff';
/**
 * Dots join within 50 of their middle, so 140 from row to row leaves a strip of 40 where a finger
 * joins nothing.
 */
const pitch = { x: 152, y: 140 };
const phone = { x: 86, y: -14 };

/**
 * The script plays these clips by name: rest, talk, no and cheer.
 */
const grandma = person('grandma', {
  rest: idle(),
  talk: talk(),
  no: refuse(),
  cheer: cheer(),
});

/**
 * The name counts along the rows from 0, as the plays and tests expect: row 3, column 1 is dot10,
 * at x 0 and y -210. The script colours the child bg.
 */
const dots = rows.flatMap((row, down) =>
  [...row].map((character, across) =>
    node(
      `dot${down * 3 + across}`,
      at((across - 1) * pitch.x, (1.5 - down) * pitch.y),
      node('ring', area(112, 112, '#8fb5c4', 56)),
      node('bg', area(104, 104, inks.rests, 52)),
      node('lb', at(0, 2), text(character, 60, { ink: bright })),
      use(LevelLianXian12Item, { currentNum: numberOf(character) }),
    ),
  ),
);

const screen = { light: '#3c5878', dark: '#1e2c45', rim: '#141c2c', edge: '#5b7ba0' };
const body = { light: '#3b3f4a', dark: '#20232c', rim: '#0f1118', edge: '#6d7484' };

/**
 * The answer is one string of two-digit numbers, with "|" between the keys; 奶奶的 becomes 191921.
 * Both pens lie in dots without an offset, because the script draws in the coordinates of that
 * node. The clock stands still until the first dot is joined. A wrong chain lowers the tries first
 * and then hides the key of that number, so key2 goes first and key0 last. The open lock is in no
 * node at the start, hence its extra mention.
 */
export const scene = prefab(
  'Level_207',
  size(750, 1334),
  use(LevelLianXian12, {
    lbWrong: ref('lbWrong', Label),
    answerNumber: keys.map((key) => [...key].map(numberOf).join('')).join('|'),
    clock: ref('clock', Countdown),
    DrawingBoard: ref('dots/DrawingBoard', Pen),
    DrawingBoard1: ref('dots/DrawingBoard1', Pen),
  }),
  alsoUses('unlocked'),
  node('backdrop', backdrop('kitchen-table')),
  node('phone', at(phone.x, phone.y), plate(520, 920, body, { radius: 60, depth: 14 })),
  node(
    'screen',
    at(phone.x, phone.y),
    plate(480, 868, screen, { radius: 42, depth: 0, shadow: false }),
  ),
  node('owner', at(phone.x - 40, 370), text('我的手机', 40, { ink: bright })),
  node('Suo', at(phone.x + 150, 374), picture('locked', 74)),
  node('lbWrong', at(phone.x, 298), text('', 32, { ink: '#ffe08a', width: 440 })),
  node(
    'dots',
    at(phone.x, -26),
    size(480, 580),
    node('DrawingBoard1', pen({ lineWidth: 22 })),
    node('DrawingBoard', pen({ lineWidth: 16 })),
    ...dots,
  ),
  ...[0, 1, 2].map((i) => node(`key${i}`, at(phone.x + (i - 1) * 76, -372), picture('key', 58))),
  clock(-276, 390, { timer: 'allButAndroid', ticks: 'each', counts: false }),
  node(
    'photo',
    hidden,
    layer(1),
    at(phone.x, phone.y),
    plate(
      480,
      868,
      { light: '#8fd6f5', dark: '#d9f3d0', rim: '#7cc06a', edge: '#d9f6ff' },
      { radius: 42, depth: 0, shadow: false },
    ),
    node('lawn', at(0, -270), area(478, 320, '#8fcf62', 40)),
    node('girl', at(-104, -130), picture('standing:girl/laugh', 190)),
    node('granny', at(96, -90), picture('standing:grandma/laugh', 230)),
    node('ball', at(10, 180), turn(14), picture('basketball', 120)),
    node('title', at(0, 330), text('小红和我', 52, { ink: '#2f5f86' })),
  ),
  node(
    'grandma',
    layer(2),
    at(-266, -520),
    figure(grandma, 'rest', 330),
    speaks('grandma'),
    shadow(190),
    button(click(LevelLianXian12, 'askGrandma')),
  ),
  guangGuang,
);
