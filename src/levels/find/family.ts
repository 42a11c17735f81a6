// Pictures to search as tables; `spots.ts` tells how one is written.
import { noise, type Sound, say } from '../../kit/sounds';
import type { Family } from '../record';
import { isFind, openings, type SpotTable, wordsOf } from './spots';

export const family: Family<SpotTable> = {
  level(name, table) {
    const { places, title, levelTitle, hint, view, winText, winLine, hero, things } = table;
    const number = name.replace('level', '');
    // Numbers count the finds alone, since the filter runs first. The space between two entries is
    // also what the tip below turns into a line break.
    const answers = things
      .filter(isFind)
      .map(([, , , , more], i) => `${i + 1}.${more?.find?.replace(' ', '')}`)
      .join(' ');
    const record = {
      bundleName: 'normalMode',
      name: `Level_${number}`,
      level: number,
      gameAloneBundle: name,
      levelType: 1,
      title,
      levelTitle,
      tips: `${hint}#${view ?? answers}`,
      winText,
      loseText: '谁把我灯关了？',
    };
    // Only a view that begins with "label" gets a tip of its own, with one answer on each line;
    // otherwise this stays undefined.
    const tipsView = view?.startsWith('label')
      ? { tip: hint, answer: answers.replaceAll(' ', '\n') }
      : undefined;
    return { places, record, winLine, hero, tipsView };
  },

  // The scene code is loaded when a scene is first asked for, so reading the tables does not pull
  // it in.
  scene: async (name, table) => (await import('./spotScene')).spotScene(name, table),

  /** Lines and noises of things are named by their place in the table. */
  async sounds(_name, { begins, others, music, things }) {
    const clips: Record<string, Sound> = { 'sound/begin': say(...wordsOf(begins)) };
    if (things.some(([, , , , more]) => more?.opens)) {
      for (const [clip, heard] of Object.entries(openings)) clips[`sound/${clip}`] = noise(heard);
    }
    if (music) clips['sound/bgMusic'] = noise(music);
    for (const [i, line] of others.entries()) clips[`sound/other${i}`] = say(...wordsOf(line));
    // Here the index runs over all things, finds or not, so it can differ from the number in the
    // answers. Inserting a thing renames the clips of those after it.
    for (const [i, [, , , , more]] of things.entries()) {
      if (more?.says) clips[`sound/says${i}`] = say(...wordsOf(more.says));
      if (more?.sound) clips[`sound/noise${i}`] = noise(more.sound);
    }
    return clips;
  },
};
