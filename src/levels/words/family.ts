// Words to put in their places: a new level is a file in tables/ (types.ts tells how to write one).
import type { Family } from '../record';
import { answerTextOf } from './answers';
import { endingsOf } from './order/read';
import type { LevelData } from './types';

/** Clips of other levels lie under these numbers. */
const taken = ['34', '40', '41', '42'];

export const family: Family<LevelData> = {
  level(name, data) {
    const number = name.replace('level', '');
    const { title, levelTitle, tip, winText, loseText } = data;
    const record = {
      bundleName: 'normalMode',
      name: `Level_${number}`,
      level: taken.includes(number) ? `words${number}` : number,
      levelType: 1,
      title,
      levelTitle,
      tips: `${tip}#${answerTextOf(data)}`,
      winText,
      loseText,
    };
    const endings = data.kind === 'order' ? endingsOf(data) : undefined;
    return { places: {}, record, winLine: winText, endings };
  },
  scene: async (name, data) => (await import('./scene')).wordsScene(name, data),
  sounds: async (_name, data) => (await import('./sounds')).soundsOf(data),
};
