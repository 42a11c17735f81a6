/*
 * Plain data without logic: two place numbers, bundle and level names, and the title, tips and
 * closing texts.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { normal: 74, rmhj: 26 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_224',
    level: '224',
    gameAloneBundle: 'level224',
    levelType: 1,
    title: '作业追来了，躲一分钟！',
    levelTitle: '躲作业',
    tips: '手指放在哪里都行，拖着“我”跑#绕大圈跑，别停下，也别躲进角落；前面冒出作业就绕开',
    winText: '今天的作业躲过去了，明天的已经在路上',
    loseText: '跑得了和尚，跑不了作业',
  },
};
