/*
 * Holds the level's texts and identifiers as plain data; the tips join a short hint and the full
 * solution with a '#'.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 7 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_9',
    level: '9',
    levelType: 3,
    title: '丞相想睡觉',
    levelTitle: '助眠',
    tips: '丞相要的是一个“困”字#将相字左右拉开，把目字抽掉一横，把木移至目变成的口中',
    winText: '一人犯困，满朝打盹！',
    loseText: '谁把我灯关了？',
  },
  winLine: '一人犯困，满朝打盹！',
};
