// Pairs to connect: a new level is a file in tables/ (types.ts tells how to write one).
import type { Family, LevelRecord } from '../record';
import { clipsOfPairs } from './clips';
import { tipsOf } from './tips';
import type { LinkData } from './types';

export const family: Family<LinkData> = {
  level(name, data) {
    const number = name.replace('level', '');
    const { places, differs, title, levelTitle, winText, loseText = '谁把我灯关了？' } = data;
    const own: Omit<LevelRecord, 'tips'> = {
      bundleName: 'normalMode',
      name: `Level_${number}`,
      level: number,
      gameAloneBundle: `level${number}`,
      levelType: 5,
      title,
      levelTitle,
      winText,
      loseText,
      ...data.record,
    };
    const { tips, tipsView } = tipsOf(name, data);
    const record = { ...own, tips };
    // Some lists call a loss a success.
    const loseLine = record.loseText === loseText ? undefined : loseText;
    return { places, record, differs, loseLine, tipsView };
  },
  scene: async (name, data) =>
    (await import('./scene')).linkScene(name, family.level(name, data).record.name, data),
  sounds: async (_, data) => {
    const { lookOf } = await import('./looks');
    return clipsOfPairs(data, lookOf(data).voice);
  },
};
