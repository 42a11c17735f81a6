// All word grids: their phrases, their places in the lists, and how the rest follows from them.
import type { FamilyLevel, LevelFile, LevelRecord } from '../record';
import { clipFolder, clipsOfGrid } from './clips';
import { grid70 } from './phrases/level70';
import { grid71 } from './phrases/level71';
import { grid75 } from './phrases/level75';
import { grid76 } from './phrases/level76';
import { grid77 } from './phrases/level77';
import { grid79 } from './phrases/level79';
import { grid81 } from './phrases/level81';
import { grid82 } from './phrases/level82';
import { grid83 } from './phrases/level83';
import { grid86 } from './phrases/level86';
import { grid87 } from './phrases/level87';
import { grid89 } from './phrases/level89';
import { grid92 } from './phrases/level92';
import { grid93 } from './phrases/level93';
import { grid94 } from './phrases/level94';
import { grid97 } from './phrases/level97';
import { grid98 } from './phrases/level98';
import { grid99 } from './phrases/level99';
import { grid100 } from './phrases/level100';
import { grid101 } from './phrases/level101';
import { grid103 } from './phrases/level103';
import { grid129 } from './phrases/level129';
import { grid154 } from './phrases/level154';
import { grid157 } from './phrases/level157';
import { grid162 } from './phrases/level162';
import { grid172 } from './phrases/level172';
import { grid194 } from './phrases/level194';
import { grid228 } from './phrases/level228';
import { grid0041 } from './phrases/level0041';
import { grid0049 } from './phrases/level0049';
import { grid0050 } from './phrases/level0050';
import { tipsOf } from './phrases/tips';
import type { GridData } from './phrases/types';

type Places = LevelFile['places'];
type Own = Partial<LevelRecord>;

const inLevel41 = (name: string, level: string, { loseText }: GridData): Own => ({
  mode: 0,
  name,
  level,
  levelType: 1,
  gameAloneBundle: 'level41',
  winText: loseText,
});
/** With a bundle of its own, named after it. */
const alone = (level: string): Own => ({ gameAloneBundle: level, levelType: 1 });

/** A new grid is a file of phrases, `npm run grids`, and a line here. */
export const grids: Record<string, [data: GridData, places: Places, own?: Own]> = {
  level0041: [grid0041, { normal: 82, rmhj: 34 }, inLevel41('Level_41', '41', grid0041)],
  level0049: [grid0049, { normal: 84, rmhj: 36 }, inLevel41('lv00049', '49', grid0049)],
  level0050: [grid0050, { normal: 85, rmhj: 37 }, inLevel41('lv00050', '50', grid0050)],
  level70: [grid70, { wgxxl: 27, normal: 10 }],
  level71: [grid71, { wgxxl: 22, normal: 33 }],
  level75: [grid75, { wgxxl: 24 }],
  level76: [grid76, { wgxxl: 23, normal: 30 }],
  level77: [grid77, { wgxxl: 2 }],
  level79: [grid79, { wgxxl: 3 }],
  level81: [grid81, { wgxxl: 21, normal: 39 }],
  level82: [grid82, { wgxxl: 4 }],
  level83: [grid83, { wgxxl: 5 }],
  level86: [grid86, { wgxxl: 6 }],
  level87: [grid87, { wgxxl: 7 }],
  level89: [grid89, { wgxxl: 8 }],
  level92: [grid92, { wgxxl: 9 }],
  level93: [grid93, { wgxxl: 10 }],
  level94: [grid94, { wgxxl: 11 }],
  level97: [grid97, { wgxxl: 12 }],
  level98: [grid98, { wgxxl: 20, normal: 44 }],
  level99: [grid99, { wgxxl: 13 }],
  level100: [grid100, { wgxxl: 14 }],
  level101: [grid101, { wgxxl: 15 }],
  level103: [grid103, { wgxxl: 19, normal: 45 }],
  level129: [grid129, { wgxxl: 26, normal: 11 }, { gameAloneBundle: 'level129' }],
  level154: [grid154, { wgxxl: 1, normal: 9 }, alone('level154')],
  level157: [grid157, { wgxxl: 16 }, alone('level157')],
  level162: [grid162, { wgxxl: 17 }, alone('level162')],
  level172: [grid172, { wgxxl: 25, normal: 12 }, alone('level172')],
  level194: [grid194, { wgxxl: 18, normal: 40 }, alone('level194')],
  level228: [grid228, { normal: 78, rmhj: 30 }, alone('level228')],
};

function fileOf(name: string, data: GridData, places: Places, own: Own = {}): LevelFile {
  const number = name.replace('level', '');
  const { title, levelTitle, winText, loseText } = data;
  const record: LevelRecord = {
    bundleName: 'normalMode',
    name: `Level_${number}`,
    level: number,
    levelType: 4,
    title,
    levelTitle,
    tips: tipsOf(data),
    winText,
    loseText: loseText ?? '谁把我灯关了？',
    ...own,
  };
  return { places, record, differs: { normal: { levelType: 1 } }, winLine: winText };
}

function familyLevel(name: string): FamilyLevel {
  const [data, places, own] = grids[name];
  const level = fileOf(name, data, places, own);
  return {
    level,
    scene: async () => (await import('./scene')).gridScene(name, level.record.name, data),
    sounds: async () => clipsOfGrid(data, clipFolder(level.record)),
  };
}

export const family = Object.fromEntries(
  Object.keys(grids).map((name) => [name, familyLevel(name)]),
);
