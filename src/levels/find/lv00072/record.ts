/*
 * Holds the plain data of the level: its places in the lists, its texts and its hero.
 */
import type { LevelFile } from '../../record';

/**
 * The numbered answers in tips follow the tags in the scene, each one higher: tag 0 is number 1,
 * tag 11 is number 12.
 */
export const level: LevelFile = {
  places: { normal: 5, rmhj: 43 },
  record: {
    mode: 0,
    bundleName: 'normalMode',
    name: 'lv00072',
    level: '72',
    gameAloneBundle: 'lv00072',
    levelType: 1,
    title: '快递早到四十年，按住十二样退货',
    levelTitle: '早到的快递',
    tips: '柜子里藏着两样，脸上戴的、蒸笼里的也看看#1.智能手表 2.补光灯 3.爷爷的面膜 4.娃娃机 5.蒸笼里的汉堡 6.自热锅 7.门口的快递员 8.VR眼镜 9.机器狗 10.平衡车 11.柜子里的跑鞋 12.柜子里的马桶',
    winText: '十二样，全退了！',
    loseText: '谁把我灯关了？',
  },
  winLine: '爷爷：货不错，四十年后再送来！',
  hero: 'yeye',
};
