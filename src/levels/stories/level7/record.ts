/*
 * Plain data of level 7: its titles, tips and closing lines. The tips hold two hints, parted by #.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 4 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_7',
    level: '7',
    levelType: 3,
    title: '拿到守卫后的金子',
    levelTitle: '开瓶子',
    tips: '小卒最怕挨着石头#将任意一卒拖向石的右边，合成碎。再用碎击破瓶子',
    winText: '碎碎平安，金子到手',
    loseText: '谁把我灯关了？',
  },
  winLine: '碎碎平安，金子到手！',
  loseLine: '小卒的心，碎了一地！',
};
