/*
 * Turns the table of a level into its whole scene. The kind chooses a level script and a board;
 * the script gets the table as data together with the pieces it builds from. wordsScene then puts
 * the place, the board and the closing node into one prefab.
 */
import { guangGuang, md } from '../../kit/scenery';
import { type NodeData, prefab, size, type Trait, use } from '../../stage/scene';
import { named } from '../baseScript/named';
import { boardParts } from '../slots/board';
import { chainBoard } from './chain/board';
import { ChainLevel } from './chain/ChainLevel';
import { commaBoard, gapParts, misreadBoard, rooms, runawayBoard } from './gaps/board';
import { CommaLevel } from './gaps/CommaLevel';
import { MisreadLevel } from './gaps/MisreadLevel';
import { RunawayLevel } from './gaps/RunawayLevel';
import { orderBoard } from './order/board';
import { scripts } from './order/levels';
import { placeOf } from './place';
import type { LevelData } from './types';
import { verseBoard } from './verses/board';
import { VerseLevel } from './verses/VerseLevel';

/** The level, and the board that it plays on. */
function partsOf(name: string, data: LevelData): [Trait, NodeData[]] {
  // A table may borrow the script of another level; without that, the level's own name is used.
  // Only the kinds order and commas look at it.
  const { script = name } = data;
  const slots = { md, ...boardParts };
  const gaps = { md, ...gapParts, room: rooms.comma };
  switch (data.kind) {
    case 'order':
      // Sentence levels have classes of their own, so the name must be a key of scripts. The other
      // kinds pass a shared class through named.
      return [use(scripts[script], { ...slots, data }), orderBoard(data)];
    case 'verse':
      return [use(named(name, VerseLevel), { ...slots, data }), verseBoard(data)];
    case 'chain':
      return [use(named(name, ChainLevel), { ...slots, data }), chainBoard(data)];
    case 'commas':
      return [use(named(script, CommaLevel), { ...gaps, data }), commaBoard(data)];
    case 'misread':
      return [use(named(name, MisreadLevel), { ...gaps, data }), misreadBoard(data)];
    case 'runaways': {
      // Replaces the room for a comma that gaps brings along: here a whole character goes into the
      // gap.
      const room = rooms.character;
      return [use(named(name, RunawayLevel), { ...gaps, data, room }), runawayBoard(data)];
    }
  }
}

export function wordsScene(name: string, data: LevelData): NodeData {
  const [level, board] = partsOf(name, data);
  // level128 becomes Level_128.
  const number = name.replace('level', '');
  return prefab(`Level_${number}`, size(750, 1334), level, ...placeOf(data), ...board, guangGuang);
}
