/*
 * Holds the texts that frame level 159, from title to closing line.
 */
import type { LevelFile } from '../../record';

/**
 * The hints after '#' describe the drawing, so they must change with it.
 */
export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'Level_159',
    level: '159',
    gameAloneBundle: 'level159',
    levelType: 1,
    title: '猫把照片抓碎了，帮奶奶拼好',
    levelTitle: '拼照片',
    tips: '先找四个角#太阳在左上，桃树在右上，猫在右下',
    winText: '一家人又团圆了！',
    loseText: '谁把我灯关了？',
  },
  winLine: '拼好才发现：黑猫没上镜，难怪生气！',
};
