/*
 * Holds the names, title, hint and closing words of level 66 as plain data; winLine repeats
 * winText, so change both together.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 39 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_66',
    level: '66',
    gameAloneBundle: 'level66',
    levelType: 3,
    title: '江雪',
    levelTitle: '江雪',
    tips: '照着诗，一个字一个字地画#将山拖到左上方，再向右推；绝拖到鸟的右边，向左推；径拖到右边岸上，向下推；灭拖到人的下面，向上推；舟拖到江面，翁拖到船上，再向左推；寒拖到天空，最后将雨拖到寒上',
    winText: '清静是真清静，鱼也没来！',
    loseText: '墨还没干，再画一次吧',
  },
  winLine: '清静是真清静，鱼也没来！',
};
