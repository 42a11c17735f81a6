/*
 * Plain data that files the level and holds its Chinese texts; in `tips` the full sum stands after
 * the #.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { normal: 43 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_180',
    level: '180',
    gameAloneBundle: 'level180',
    levelType: 1,
    title: '算对24才能拆弹，只有一次机会',
    levelTitle: '拆弹24点',
    tips: '25只比24多1，那个1从哪来？#5×5−5÷5=24',
    winText: '拆了半天，是个生日蛋糕！',
    loseText: '算错了，奶油糊了一脸！',
  },
  winLine: '拆了半天，原来是生日蛋糕！',
};
