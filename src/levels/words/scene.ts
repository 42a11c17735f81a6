import { guangGuang, md } from '../../kit/scenery';
import { click } from '../../stage/button';
import { at, type NodeData, node, prefab, size, type Trait, use } from '../../stage/scene';
import { plate, text } from '../../stage/words';
import { ink, paints } from '../../XqModuleRes/frame/paints';
import { boardParts } from '../slots/board';
import { SlotsLevel } from '../slots/SlotsLevel';
import { trayTop, wordSlots, wordTray } from '../slots/words';
import { chainBoard } from './chain/board';
import { ChainLevel } from './chain/ChainLevel';
import { commaBoard, gapParts, misreadBoard, rooms, runawayBoard } from './gaps/board';
import { CommaLevel } from './gaps/CommaLevel';
import { GapLevel } from './gaps/GapLevel';
import { MisreadLevel } from './gaps/MisreadLevel';
import { RunawayLevel } from './gaps/RunawayLevel';
import { OrderLevel } from './OrderLevel';
import { pill, placeOf, top } from './place';
import { answerOf, wordsOf } from './read';
import type { LevelData, OrderData } from './types';
import { verseBoard } from './verses/board';
import { VerseLevel } from './verses/VerseLevel';
import { WordsLevel } from './WordsLevel';

/** How many words there are, where not all are needed. */
const counter = node(
  'userWordLabel',
  at(0, -82),
  plate(140, 50, paints.cream, { radius: 25, depth: 4 }),
  node('words', text('', 32, { ink })),
);

function orderBoard(data: OrderData): NodeData[] {
  const [words, answer] = [wordsOf(data), answerOf(data)];
  const buttons = trayTop(words) + 62;
  return [
    ...wordSlots(answer.length, answer, top, ...(answer.length < words.length ? [counter] : [])),
    pill('cancelBtn', '撤回', -284, buttons, click(SlotsLevel, 'clickCancel')),
    pill('shuangxin', '重来', 284, buttons, click(SlotsLevel, 'clickRefresh')),
    wordTray(words),
  ];
}

const askWords = click(WordsLevel, 'poke');
const askGap = click(GapLevel, 'poke');

/** The level under the name it is known by, and what stands in it. */
function partsOf(name: string, data: LevelData): [Trait, ...NodeData[]] {
  switch (data.kind) {
    case 'order': {
      const { [name]: Level } = { [name]: class extends OrderLevel {} };
      return [
        use(Level, { md, data, ...boardParts }),
        ...placeOf(data, askWords),
        ...orderBoard(data),
      ];
    }
    case 'verse': {
      const { [name]: Level } = { [name]: class extends VerseLevel {} };
      const level = use(Level, { md, data, ...boardParts });
      return [level, ...placeOf(data, askWords), ...verseBoard(data)];
    }
    case 'chain': {
      const { [name]: Level } = { [name]: class extends ChainLevel {} };
      const level = use(Level, { md, data, ...boardParts });
      return [level, ...placeOf(data, askWords), ...chainBoard(data)];
    }
    case 'commas': {
      const { [name]: Level } = { [name]: class extends CommaLevel {} };
      const level = use(Level, { md, data, room: rooms.comma, ...gapParts });
      return [level, ...placeOf(data, askGap), ...commaBoard(data)];
    }
    case 'misread': {
      const { [name]: Level } = { [name]: class extends MisreadLevel {} };
      const level = use(Level, { md, data, room: rooms.comma, ...gapParts });
      return [level, ...placeOf(data, askGap), ...misreadBoard(data)];
    }
    case 'runaways': {
      const { [name]: Level } = { [name]: class extends RunawayLevel {} };
      const level = use(Level, { md, data, room: rooms.character, ...gapParts });
      return [level, ...placeOf(data, askGap), ...runawayBoard(data)];
    }
  }
}

export const wordsScene = (name: string, data: LevelData): NodeData =>
  prefab(`Level_${name.replace('level', '')}`, size(750, 1334), ...partsOf(name, data), guangGuang);
