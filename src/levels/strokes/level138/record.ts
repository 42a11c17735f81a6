/*
 * Plain data: the level's names, its title, the tip and the lines for winning and losing.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'Level_138',
    level: '138',
    levelType: 1,
    title: '移动一笔，变成新字',
    levelTitle: '移动一笔',
    tips: '听老师说想变成什么#1.太的点移到右上变犬 2.玉的点移到顶上变主 3.杠的底横往上移变杆 4.庄的点移到右下变压 5.旱的竖往上移变里',
    winText: '一笔定乾坤！',
    loseText: '谁把我灯关了？',
  },
};
