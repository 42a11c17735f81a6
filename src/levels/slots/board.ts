// How slots and tiles look, and where they lie: slots across the middle, tiles below them.

import { button, click } from '../../stage/button';
import { Label, Plate } from '../../stage/looks';
import { at, hidden, layer, type NodeData, node, opacity, ref, use } from '../../stage/scene';
import { area, picture, plate, text } from '../../stage/words';
import { ink, paints } from '../../XqModuleRes/frame/paints';
import { named } from '../baseScript/named';
import { SlotTile } from './SlotTile';
import { suanShuKuang } from './suanShuKuang';

const hollow = { light: '#e6cf9f', dark: '#f4e3bd', rim: '#e6cf9f', edge: '#cfae70' };

/** The one that the next tapped tile goes to. */
const lit = { light: '#fff0b0', dark: '#fff8dc', rim: '#fff0b0', edge: '#f0a81c' };
const flat = { radius: 24, depth: 0, shadow: false };

/** The lower edge of the tray, just above the bar of the page. */
export const lowest = -514;

export interface Tray {
  tiles: string[];
  /** The colour of each, where letters are not brown. */
  inks?: string[];
  columns: number;
  /** A square; the space between two is the same both ways. */
  tile: number;
  space: number;
  bottom?: number;
  /** Its size in a slot, as a share of that in the tray. */
  inSlot?: number;
  /** The class that a tile is known by. */
  tilePiece?: string;
}

interface Board extends Tray {
  slots: number;
  y: number;
  /** The class that a slot is known by. */
  slotPiece?: string;
}

/** Tiles that look alike have names of their own: "rose", "rose 2". */
export const namesOf = (faces: string[]): string[] =>
  faces.map((face, i) => {
    const earlier = faces.slice(0, i).filter((other) => other === face).length;
    return earlier ? `${face} ${earlier + 1}` : face;
  });

/** Signs are larger as pictures than as letters. */
const signs: Record<string, string> = { '+': 'plus', '−': 'minus', '×': 'multiply', '÷': 'divide' };

/** A picture, or a character that stands for itself. */
const faceOf = (face: string, size: number, colour = ink): NodeData =>
  /^[a-z]/.test(face) || face in signs
    ? node('face', at(0, 3), picture(signs[face] ?? face, size * 0.76))
    : node('face', at(0, 3), text(face, size * 0.62, { ink: colour }));

/** Where a level finds its board. */
export const boardParts = {
  datiKuang: ref('slots'),
  slotBoard: ref('slotBoard'),
  fuHaoKuang: ref('tray'),
};

/** The last word is the class that it is known by. */
export const slot = (i: number, size: number, x = 0, y = 0, slotPiece = 'suanShuKuang'): NodeData =>
  node(
    `slot${i + 1}`,
    at(x, y),
    plate(size, size, hollow, flat),
    use(named(slotPiece, suanShuKuang)),
    button(click(suanShuKuang, 'suanShuKuangBtnEvent')),
    node('xuanZhong', hidden, plate(size, size, lit, flat)),
  );

export function tray({
  tiles,
  inks,
  columns,
  tile,
  space,
  bottom = lowest,
  inSlot = 1,
  tilePiece = 'SlotTile',
}: Tray): NodeData {
  const piece = named(tilePiece, SlotTile);
  const rows = Math.ceil(tiles.length / columns);
  const step = tile + space;
  const names = namesOf(tiles);
  const placeOf = (i: number) => {
    const row = Math.floor(i / columns);
    // The last row may be shorter.
    const inRow = Math.min(columns, tiles.length - row * columns);
    return at(
      ((i % columns) - (inRow - 1) / 2) * step,
      bottom + tile / 2 + (rows - 1 - row) * step,
    );
  };
  return node(
    'tray',
    layer(1),
    ...tiles.map((face, i) =>
      node(
        names[i],
        layer(1),
        placeOf(i),
        plate(tile, tile, paints.white, { radius: 22, depth: 8 }),
        ...(inks ? [node('xuanzhong', hidden, plate(tile, tile, lit, flat))] : []),
        faceOf(face, tile, inks?.[i]),
        use(piece, { face, slotScale: inSlot }),
      ),
    ),
  );
}

/** A row of slots over the tray, as many as the longest answer needs. */
export const board = ({ slots, y, slotPiece, ...rest }: Board): NodeData[] => [
  node('slotBoard', at(0, y), plate(500, rest.tile + 34, paints.cream, { radius: 34 })),
  node(
    'slots',
    at(0, y + 2),
    ...Array.from({ length: slots }, (_, i) => slot(i, rest.tile + 4, 0, 0, slotPiece)),
  ),
  tray(rest),
];

/** The same with a frame that shows how an answer was taken. */
export function roundBoard(data: Board): NodeData[] {
  const [{ words }, ...rest] = board(data);
  return [node('bgImage', node('gezi', ...words)), ...rest];
}
export const roundParts = {
  ...boardParts,
  slotBoard: ref('bgImage/gezi'),
  gezi: ref('bgImage/gezi', Plate),
  title: ref('title', Label),
};

const dot = (name: string, x: number, y: number, width: number) =>
  node(name, at(x, y), area(width, width, '#fff8e4', width / 2));

/** What somebody below would like to say. */
export const thought = node(
  'thought',
  at(0, 378),
  opacity(0),
  plate(500, 108, paints.cream, { radius: 54 }),
  node('dots', dot('near', -150, -76, 30), dot('far', -186, -104, 18)),
  node('words', at(0, 3), text('', 58, { ink })),
);
export const thinker = {
  ...boardParts,
  thought: ref('thought'),
  words: ref('thought/words', Label),
};
