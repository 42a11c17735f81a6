/*
 * Describes the level to the game: its names, its title, the hint on how the sheep turns, and the
 * closing words.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'level_yzw',
    level: 'level_yzw',
    levelType: 1,
    title: '羊只顾看手机，画栅栏带它去吃饭',
    levelTitle: '低头羊',
    tips: '羊碰到栅栏就拐弯，两边都空着，就看她心情#lake-island&answer',
    winText: '羊：这是谁点的外卖？',
    loseText: '羊一路都没抬头',
  },
};
