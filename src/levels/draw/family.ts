// Characters drawn by word of mouth: a new one is a table of hints, answers and who is there.
import type { Family } from '../record';
import type { DrawData } from './types';

export const family: Family<DrawData> = {
  level(name, data) {
    const number = name.replace('level', '');
    const { places, tip, right, answers, winLine } = data;
    const { face } = answers[right];
    const record = {
      bundleName: 'normalMode',
      name: `Level_${number}`,
      level: number,
      gameAloneBundle: `level${number}`,
      levelType: 1,
      title: '根据描述画字',
      // Pictures have no name to say; their letter does.
      tips: `${tip}#${/^[a-z]/.test(face) ? right : face}`,
      ...data.record,
    };
    return { places, record, winLine };
  },
  scene: async (name, data) =>
    (await import('./scene')).drawScene(name, family.level(name, data).record.name, data),
  sounds: async (_name, data) => (await import('./sounds')).soundsOf(data),
};
