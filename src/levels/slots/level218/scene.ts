import { speaks } from '../../../kit/captions';
import { actor, figure, person } from '../../../kit/figures';
import { cheer, fly, hop, idle, left, point, sleep, sway } from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import {
  anchor,
  at,
  hidden,
  type NodeData,
  node,
  prefab,
  scale,
  size,
  use,
} from '../../../stage/scene';
import { picture, plate, text } from '../../../stage/words';
import { roundBoard, roundParts } from '../board';
import { tiles } from './acts';
import { level218 } from './level218';

const ring = { light: '#7a3fb0', dark: '#5d2b8f', rim: '#3f1a66', edge: '#ffcf4a' };
const floor = -72;

const stands = (name: string, x: number, width: number, drawing = name) =>
  node(name, at(x, 0), anchor(0.5, 0), picture(drawing, width));
const act = (number: number, ...parts: NodeData[]) => node(`act${number}`, hidden, ...parts);

const shoe = (number: number, x: number) =>
  node(`foot${number}`, hidden, at(x, 38), picture('running-shoe', 76));

const acts = [
  act(
    1,
    node('chicken', at(-120, 120), figure(actor('rooster', { fly: fly() }), 'fly', 170)),
    node('dog', at(110, 0), figure(actor('dog', { hop: left(hop()) }), 'hop', 190)),
  ),
  act(
    2,
    node('frog', at(0, 128), figure(actor('frog', { hop: hop(1.4) }), 'hop', 130), speaks('tiny')),
    stands('well', 0, 260),
  ),
  act(
    3,
    node('tail', at(40, 108), scale(-1, 1), picture('snake', 290)),
    node('head', at(2, 116), figure(actor('tiger-face', { sway: sway() }), 'sway', 190)),
  ),
  act(
    4,
    node('snake', at(0, 56), figure(actor('snake', { sway: idle() }), 'sway', 260)),
    ...[-108, -36, 36, 108].map((x, i) => shoe(i + 1, x)),
    node('brush', at(190, 120), picture('paintbrush', 120)),
  ),
  act(
    5,
    stands('stump', 0, 130, 'wood'),
    node('farmer', at(-120, 0), figure(person('peasant', { sleep: sleep() }), 'sleep', 230)),
    node('rabbit', at(150, 0), figure(actor('rabbit', { hop: left(hop()) }), 'hop', 130)),
  ),
];

export const scene = prefab(
  'Level_218',
  use(level218, { md, ...roundParts }),
  size(750, 1334),
  node('backdrop', backdrop('circus')),
  node('ring', at(0, -136), plate(1040, 150, ring, { radius: 20, depth: 24 })),
  node(
    'host',
    at(-286, floor),
    figure(person('singer', { shows: point(), glad: cheer() }), 'shows', 300),
    speaks('hero'),
    shadow(140),
    button(click(level218, 'poke', 'ask')),
  ),
  node('comSpses', at(70, floor), ...acts),
  node('title', at(292, 418), text('', 36, { ink: '#fffaf0', outline: '#5d2b8f' })),
  ...roundBoard({
    slots: 4,
    y: -138,
    tiles,
    columns: 7,
    tile: 92,
    space: 10,
    slotPiece: 'suanShuKuang_218',
    tilePiece: 'dragMove_218',
  }),
  guangGuang,
);
