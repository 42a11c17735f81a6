/*
 * Holds the names, the tips and the closing words of level59 as plain data, without any logic.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 34 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_59',
    level: '59',
    levelType: 3,
    title: '妈和媳妇都得救上来',
    levelTitle: '先救谁',
    tips: '一个瓶子只够一个人，要是再来一瓶就好了#拔下瓶字右上角的一横，它会变成瓶盖；在盖子的皿上刮三次，刮出一个瓶字，把它拖出来，再一人给一瓶',
    winText: '先救谁？再来一瓶，一起救！',
    loseText: '谁把我灯关了？',
  },
  winLine: '先救谁？再来一瓶，一起救！',
};
