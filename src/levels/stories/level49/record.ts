/*
 * Holds the texts of level 49; in the tips, a # parts the first hint from the full solution.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 29 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_49',
    level: '49',
    levelType: 3,
    title: '拆除炸弹',
    levelTitle: '炸弹',
    tips: '别剪线！炸弹没了火，还会说话，就只是吓唬人#先把计的讠拖出来，再把炸的火往左滑开，最后把讠拖到乍上变成诈',
    winText: '原来是诈弹，诈人的！',
    loseText: '谁把我灯关了？',
  },
  winLine: '去火添言，炸弹变诈弹，虚惊一场！',
};
