/*
 * Holds the level's fixed data, without logic: its identity, its hint and its closing lines.
 */
import type { LevelFile } from '../../record';

/**
 * The winning sentence stands twice, in winText and winLine.
 */
export const level: LevelFile = {
  places: { ruvi: 38 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_65',
    level: '65',
    gameAloneBundle: 'level65',
    levelType: 3,
    title: '修补羊圈',
    levelTitle: '补牢',
    tips: '洞是羊的形状，牛见红就撞#按住羊倌的红裤衩，等一下再拽下来，套在羊头上，再点一下牛；羊散架以后，把四块“木头”都拼进洞里',
    winText: '羊没了，牢补好了，这就叫亡羊补牢！',
    loseText: '谁把我灯关了？',
  },
  winLine: '羊没了，牢补好了，这就叫亡羊补牢！',
};
