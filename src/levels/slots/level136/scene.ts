/*
 * Builds the page from riddles: one group of pictures and one dim lantern for each, with two
 * people to poke, a clock and the board below. The groups and lanterns are numbered from 1, and
 * level136 finds them by these names, so both have to keep the same numbering.
 */
import { speaks } from '../../../kit/captions';
import { figure, person } from '../../../kit/figures';
import { cheer, clap, idle, left, think } from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { Label } from '../../../stage/looks';
import { at, node, opacity, prefab, ref, size, use } from '../../../stage/scene';
import { picture, plate, text } from '../../../stage/words';
import { clock } from '../../baseScript/clock';
import { board, boardParts } from '../board';
import { level136 } from './level136';
import { riddles, tiles } from './riddles';

const master = person('grandpa', { rest: idle(), glad: clap() });
const girl = person('girl', { thinks: left(think()), glad: left(cheer()) });

const paper = { light: '#fffdf2', dark: '#ffeec2', rim: '#b8322a', edge: '#d9483b' };

/**
 * The row is centred whatever its length: two pictures lie at -56 and 56, three at -112, 0 and
 * 112.
 */
const pictures = ({ pictures }: (typeof riddles)[number], i: number) =>
  node(
    `pictures${i + 1}`,
    at(0, 28),
    ...pictures.map((name, j) =>
      node(name, at((j - (pictures.length - 1) / 2) * 112, 0), picture(name, 100)),
    ),
  );

/**
 * Four slots are enough for the longest answer. The 16 tiles make rows of 6, 6 and 4, with 102
 * from one to the next, so their centres lie at -264, -366 and -468, clear of the slots at -136.
 */
export const scene = prefab(
  'Level_136',
  use(level136, { md, ...boardParts, zhengqueDaAn: ref('zhengqueDaAn', Label) }),
  size(750, 1334),
  node('backdrop', backdrop('lantern-street')),
  node(
    'master',
    at(-250, -66),
    figure(master, 'rest', 236),
    speaks('grandpa'),
    shadow(140),
    button(click(level136, 'poke', 'poke-master')),
  ),
  node(
    'girl',
    at(250, -66),
    figure(girl, 'thinks', 236),
    speaks('girl'),
    shadow(130),
    button(click(level136, 'poke', 'poke-girl')),
  ),
  node('sheet', at(0, 338), plate(520, 196, paper, { radius: 28, depth: 12 })),
  node('riddle', at(0, 342), ...riddles.map(pictures)),
  node('zhengqueDaAn', at(0, 293), text('', 36, { ink: '#b8322a' })),
  ...riddles.map((_, i) =>
    node(`lantern${i + 1}`, opacity(110), at((i - 2) * 76, 130), picture('red-paper-lantern', 62)),
  ),
  clock(0, 30, { timer: 'miniGames' }),
  ...board({
    slots: 4,
    y: -138,
    tiles,
    columns: 6,
    tile: 92,
    space: 10,
    slotPiece: 'revokeDaAn',
    tilePiece: 'dragKanTu_136',
  }),
  guangGuang,
);
