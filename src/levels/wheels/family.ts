// Comic strips with wheels: a new one is a file in tables/ (types.ts tells how to write one).
import type { Family } from '../record';
import type { WheelData } from './types';

export const family: Family<WheelData> = {
  level(name, data) {
    // Going through a number drops leading zeros: "level007" becomes "7".
    const number = `${Number(name.replace('level', ''))}`;
    const { places, title, levelTitle, tip, winText, sentences, right } = data;
    // `right` holds places in `sentences`, so a place outside that list would throw here.
    const solutions = right.map((place) => sentences[place][0]);
    const list = solutions.map((sentence, i) => `${i + 1}.${sentence}`);
    // Several answers are numbered, a single one stands bare.
    const answer = solutions.length > 1 ? list.join(' ') : solutions[0];
    const record = {
      mode: 0,
      bundleName: 'normalMode',
      name: `Level_${number}`,
      level: number,
      gameAloneBundle: `level${number}`,
      levelType: 1,
      title,
      levelTitle,
      tips: `${tip}#${answer}`,
      winText,
      loseText: '谁把我灯关了？',
      ...data.record,
    };
    return { places, record, winLine: winText };
  },
  // Takes the name from the finished record, because `data.record` is spread last and may replace
  // it. The scene's code is loaded only when asked for.
  scene: async (name, data) =>
    (await import('./scene')).wheelScene(name, family.level(name, data).record.name, data),
  sounds: async (_name, data) => (await import('./clips')).clipsOfStrip(data),
};
