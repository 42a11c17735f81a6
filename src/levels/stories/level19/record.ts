/*
 * Describes the level for the game: its number, titles and closing texts, with two hints separated
 * by # in tips.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 19 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_19',
    level: '19',
    levelType: 3,
    title: '逃离魔鬼',
    levelTitle: '逃生',
    tips: '他是个穷鬼，柜子里好像有他想要的东西#把柜字里面的口往右拉开，把掉出的铜币给鬼',
    winText: '有钱能使鬼推磨！',
    loseText: '谁把我灯关了？',
  },
  winLine: '有钱能使鬼推磨！',
};
