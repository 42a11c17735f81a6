// Word grids: a new one is a file of phrases in tables/, and `npm run grids`.
import type { Family } from '../record';
import { clipFolder, clipsOfGrid } from './clips';
import { tipsOf } from './tips';
import type { GridData } from './types';

export const family: Family<GridData> = {
  level(name, data) {
    // Leading zeros stay: level0041 becomes Level_0041.
    const number = name.replace('level', '');
    const { places, title, levelTitle, winText, loseText = '谁把我灯关了？' } = data;
    const { differs = { normal: { levelType: 1 } } } = data;
    // The grid's own record is spread last, so it can replace any of these values.
    const record = {
      bundleName: 'normalMode',
      name: `Level_${number}`,
      level: number,
      levelType: 4,
      title,
      levelTitle,
      tips: tipsOf(data),
      winText,
      loseText,
      ...data.record,
    };
    return { places, record, differs, winLine: winText };
  },
  // The name is read from the finished record, since the data may have replaced it. The scene
  // module is loaded only when a scene is asked for.
  scene: async (name, data) =>
    (await import('./scene')).gridScene(name, family.level(name, data).record.name, data),
  sounds: async (name, data) => clipsOfGrid(data, clipFolder(family.level(name, data).record)),
};
