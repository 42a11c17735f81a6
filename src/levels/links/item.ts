// How an item is built: a face with words, a picture, or a recording to hear.

import { mixColours } from '../../stage/colour';
import { Label, Pen } from '../../stage/looks';
import { at, hidden, type NodeData, node, ref, type Trait, thumb, use } from '../../stage/scene';
import { pen, picture, plate, text } from '../../stage/words';
import { named } from '../baseScript/named';
import { linkItem } from './linkItem';
import type { LinkLook } from './looks';
import { type Measures, pictureShare } from './measure';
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

/** Words, a picture, or the picture on the left of the words. */
function plain({ words, picture: icon }: Thing, width: number, small: number, label: Trait) {
  const iconX = words ? small / 2 + 14 - width / 2 : 0;
  return [
    ...(icon ? [node('icon', at(iconX, 1), picture(icon, small))] : []),
    ...(words ? [node('words', at(icon ? small / 2 + 2 : 0, 1), label)] : []),
  ];
}

/** A speaker with waves and the time that is left; the words are for those who hear nothing. */
function recording(seconds: number, width: number, small: number, look: LinkLook, label: Trait) {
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
        at(small / 2 - 6, 1),
        trimmed(waves(colour, seconds), width - small - 100, small * 0.7),
      ),
      // Beside the end of its line.
      node('timeLabel', at(width / 2 - 54, 1), text('', 28, { ink })),
    ),
    node('caption', hidden, at(0, 1), label),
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
  const { pitch, height, top } = measures;
  const { x, width, size, words } = measures[side];
  const { paint, ink, radius, depth, trim } = look.item;
  const small = height * pictureShare;
  const isHeard = isRiddle(thing);
  const label = text(writtenOn(thing), size, {
    ink,
    width: isHeard ? width - 40 : words,
    height: height - 4,
    lineHeight: 1.12,
    family: data.family ?? 'title',
  });
  const part = (path: string) => `${name}/${path}`;
  const recorded = {
    caption: ref(part('caption')),
    BoFang: ref(part('BoFang')),
    timeLabel: ref(part('BoFang/timeLabel'), Label),
  };

  return node(
    name,
    at(x, top - pitch * (row + 0.5)),
    plate(width, height, paint, { radius, depth, shadow: depth > 0 }),
    thumb(Math.max(88, pitch)),
    ...(trim ? [node('trim', trimmed(trim, width, height))] : []),
    ...(isHeard
      ? recording(thing.clip?.seconds ?? 0, width, small, look, label)
      : plain(thing, width, small, label)),
    use(
      named(
        data.rules?.relinks
          ? 'LevelLianXian_1Item'
          : `lianliankan${column}_${level.slice('level'.length)}`,
        linkItem,
      ),
      {
        thing,
        side,
        tagNum: pair + 1,
        face: look.item,
        ...(isHeard ? recorded : {}),
      },
    ),
  );
}
