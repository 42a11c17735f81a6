/*
 * Holds the level's settings and texts as plain data: its title, hints and the lines for winning
 * and losing.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { normal: 47, ruvi: 45 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_111',
    level: '111',
    levelType: 1,
    gameAloneBundle: 'level111',
    title: '让功德圆满',
    levelTitle: '功德',
    tips: '放生一条命，胜过敲千下#按住“木”字往上一划，掀开盖子，再把里面的鱼拖进河里',
    winText: '救鱼一命，善哉善哉',
    loseText: '等着，我下辈子再来！',
  },
  winLine: '敲鱼千下，不如放鱼一回。善哉！',
};
