// Answers from the keyboard: a new level is a table of what can be written and who reads it.
import type { Family } from '../record';
import type { Typed } from './types';

const answerOf = (data: Typed): string => {
  if (data.kind === 'find') return [...data.Anser].join(' ');
  // Two lines of five.
  if (data.kind === 'verse') return data.Anser.replace(/^.{5}/, '$&，');
  return data.kind === 'reply' ? '写什么都对' : data.Anser;
};

export const family: Family<Typed> = {
  level(name, data) {
    const { title, levelTitle, tip, winText, loseText = '谁把我灯关了？' } = data;
    const record = {
      bundleName: 'normalMode',
      name: data.name,
      level: name.replace('level', ''),
      levelType: 1,
      title,
      levelTitle,
      tips: `${tip}#${answerOf(data)}`,
      winText,
      loseText,
    };
    const endings = data.kind === 'reply' ? data.praise : undefined;
    return { places: {}, record, winLine: winText, endings };
  },
  scene: async (name, data) => (await import('./scene')).typedScene(name, data),
  sounds: async (_name, data) => (await import('./sounds')).soundsOf(data),
};
