// What the tips say, read out of what each level accepts.
import { idiomsOf } from './chain/read';
import { sentencesOf } from './order/read';
import type { LevelData } from './types';

const listOf = (texts: string[]): string => texts.map((text, i) => `${i + 1}.${text}`).join(' ');

export function answerTextOf(data: LevelData): string {
  switch (data.kind) {
    case 'order':
      // Only a missing answer falls back to the first sentence; an empty one is kept.
      return data.answer ?? sentencesOf(data)[0];
    case 'commas':
    case 'misread':
      return data.sentence.replace('/', '');
    case 'verse':
      // A string pattern replaces just its first match, so each call takes the next slash: the
      // first becomes a comma, the second a full stop, the third a comma.
      return data.verse
        .replace(/[[|\]]/g, '')
        .replace('/', '，')
        .replace('/', '。')
        .replace('/', '，');
    case 'chain':
      return listOf(idiomsOf(data));
    case 'runaways':
      return listOf(data.sayings.map(([saying]) => saying.replace(/[[\]]/g, '')));
  }
}
