/*
 * Gives the level its titles, tips and closing lines, and names luo, a node of the scene, as its
 * hero. In the tips a riddle stands before the # and the full steps after it.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { ruvi: 47 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_131',
    level: '131',
    gameAloneBundle: 'level131',
    levelType: 3,
    title: '完成场景',
    levelTitle: '赴宴',
    tips: '跟着诗走：身、宴、装、同，最后少根毛#身拖到椅子上，宴拖到桌上，装拖到他身上；同拖到三把空椅子上各一次，再拔下公鸡的尾毛插到他头上',
    winText: '插根鸡毛，也还是老同学！',
    loseText: '谁把我灯关了？',
  },
  hero: 'luo',
  winLine: '插根鸡毛，也还是老同学！',
};
