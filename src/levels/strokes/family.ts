// Characters hidden in a big one: a new level is a table of parts and of what they write, and
// `npx tsx art/strokes/build.ts`.
import type { Family } from '../record';
import type { StrokeData } from './types';

export const family: Family<StrokeData> = {
  level(name, data) {
    const number = name.replace('level', '');
    const { places, title, winText, loseText = '谁把我灯关了？', character, answer } = data;
    const record = {
      bundleName: 'normalMode',
      name: `Level_${number}`,
      level: number,
      levelType: 1,
      title,
      levelTitle: `解字 · ${character}`,
      tips: `一、二、三、也算哦#${answer}`,
      winText,
      loseText,
      ...data.record,
    };
    return { places, record, winLine: data.winLine };
  },
  scene: async (name, data) => (await import('./scene')).strokeScene(name, data),
  sounds: async (_name, data) => (await import('./sounds')).soundsOf(data),
};
