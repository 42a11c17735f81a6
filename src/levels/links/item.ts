// How an item is built: a face with words, a picture, or a recording to hear.

import { mixColours } from '../../stage/colour';
import { Label, Pen } from '../../stage/looks';
import {
  at,
  hidden,
  type NodeData,
  node,
  ref,
  size,
  type Trait,
  thumb,
  use,
} from '../../stage/scene';
import { widthOf } from '../../stage/text';
import { pen, picture, plate, text } from '../../stage/words';
import { named } from '../baseScript/named';
import { answerOf } from './clips';
import { linkItem } from './linkItem';
import type { LinkLook } from './looks';
import { type Measures, pictureShare, speakerRoom } from './measure';
import { rulesOf } from './rules';
import { isRiddle, read, type Thing, writtenOn } from './sides';
import { type Trim, waves } from './trims';
import type { LinkData } from './types';

export const trimmed =
  (trim: Trim, width: number, height: number): Trait =>
  (made, making) => {
    pen()(made, making);
    trim(made.get(Pen) as Pen, width, height);
  };

/** What all items of a level share. */
export interface Sheet {
  level: string;
  data: LinkData;
  look: LinkLook;
  measures: Measures;
}

/** The end of a line sits on the edge that faces the other column: how far letters stay away from there. */
const ringRoom = 26;
/** By so much a text gives way at the most, to stay clear of the other edge. */
const giving = 5;

function aside(words: string, size: number, room: number, width: number): number {
  const longest = Math.max(...words.split('\n').map((line) => widthOf(line, size, 'title')));
  return Math.min(giving, Math.max(0, ringRoom - (width - Math.min(longest, room)) / 2));
}

/** Words, a picture, or the picture on the left of the words. */
function plain(
  { words, picture: icon }: Thing,
  width: number,
  small: number,
  label: Trait,
  isTimed: boolean,
  shift: number,
) {
  const iconX = words ? small / 2 + 14 - width / 2 : 0;
  const beside = (icon ? small / 2 + 2 : 0) - (isTimed ? speakerRoom / 2 : 0);
  const wordsX = beside || shift;
  return [
    ...(icon ? [node('icon', at(iconX, 1), picture(icon, small))] : []),
    ...(words ? [node('words', at(wordsX, 1), label)] : []),
  ];
}

/** A loudspeaker with waves and how long it lasts; the words are for those who hear nothing. */
function recording(
  seconds: number,
  width: number,
  small: number,
  look: LinkLook,
  label: Trait,
  shift: number,
) {
  const { ink, paint } = look.item;
  const colour = mixColours(ink, paint.dark, 0.45);
  return [
    node(
      'BoFang',
      node(
        'speaker',
        at(small / 2 + 12 - width / 2, 1),
        picture('speaker-high-volume', small * 0.8),
      ),
      node(
        'waves',
        at(small / 2 - 34, 1),
        trimmed(waves(colour, seconds), width - small - 116, small * 0.7),
      ),
    ),
    // Beside the end of its line.
    node('timeLabel', at(width / 2 - 54, 1), text('', 28, { ink })),
    node('caption', hidden, at(shift, 1), label),
  ];
}

/** Beside words: a small loudspeaker where they can be heard, and how long that lasts. */
function speaker(width: number, ink: string, hasSpeaker: boolean, hasTime: boolean) {
  const x = (width - speakerRoom) / 2 - 16;
  const [size, y] = hasSpeaker ? [22, -20] : [24, 1];
  return [
    ...(hasSpeaker
      ? [node('BoFang', at(x, hasTime ? 14 : 1), picture('speaker-high-volume', hasTime ? 34 : 44))]
      : []),
    ...(hasTime ? [node('timeLabel', at(x, y), text('', size, { ink }))] : []),
  ];
}

export function itemOf(
  { level, data, look, measures }: Sheet,
  side: 'left' | 'right',
  row: number,
  pair: number,
): NodeData {
  const column = side === 'left' ? 'Left' : 'Right';
  const name = `Sprite${column}${row + 1}`;
  const thing = read(data.pairs[pair][side === 'left' ? 0 : 1]);
  const { length, relinks } = rulesOf(data);
  const { pitch, height, top } = measures;
  const { x, width, size: letters, words } = measures[side];
  const { paint, ink, radius, depth, trim } = look.item;
  const small = height * pictureShare;
  const isHeard = isRiddle(thing);
  const isTimed = side === 'left' && length !== undefined;
  const hasSpeaker = isTimed && thing.clip !== undefined;
  const hasTime = isTimed && length !== 'hidden';
  const room = isHeard ? width - 40 : words;
  const shift = (side === 'left' ? -1 : 1) * aside(writtenOn(thing), letters, room, width);
  const label = text(writtenOn(thing), letters, {
    ink,
    width: room,
    height: height - 4,
    lineHeight: 1.12,
    family: data.family ?? 'title',
  });
  const part = (path: string) => `${name}/${path}`;
  // Number 85 was the first.
  const piece = `lianliankan${column}${level === 'level85' ? '' : level.replace('level', '_')}`;

  return node(
    name,
    at(x, top - pitch * (row + 0.5)),
    size(width, height),
    thumb(Math.max(88, pitch)),
    node('New Sprite', plate(width, height, paint, { radius, depth, shadow: depth > 0 })),
    ...(trim ? [node('trim', trimmed(trim, width, height))] : []),
    ...(isHeard
      ? recording(thing.clip?.seconds ?? 0, width, small, look, label, shift)
      : plain(thing, width, small, label, isTimed, shift)),
    ...(isTimed && !isHeard ? speaker(width, ink, hasSpeaker, hasTime) : []),
    use(named(relinks ? 'LevelLianXian_1Item' : piece, linkItem), {
      thing,
      side,
      tagNum: pair + 1,
      face: look.item,
      ...(isHeard ? { caption: ref(part('caption')) } : {}),
      ...(hasSpeaker ? { BoFang: ref(part('BoFang')) } : {}),
      ...(hasTime
        ? {
            timeLabel: ref(part('timeLabel'), Label),
            timed: thing.clip ?? answerOf(data.pairs[pair], look.voice),
          }
        : {}),
    }),
  );
}
