/*
 * Gives the level's plain data: where it stands, its texts and its hero.
 */
import type { LevelFile } from '../../record';

/**
 * The numbered hints in tips follow the tags of scene.ts, one higher: hint 9 is the phone with tag
 * 8.
 */
export const level: LevelFile = {
  places: { normal: 4, rmhj: 42 },
  record: {
    mode: 0,
    bundleName: 'normalMode',
    name: 'lv00074',
    level: '74',
    gameAloneBundle: 'lv00074',
    levelType: 1,
    title: '按住十样穿越来的东西',
    levelTitle: '老巷子的夏天',
    tips: '电视能打开，巷口等一会儿有东西跑过，快按住#1.车后座的外卖箱 2.瓜摊上的二维码 3.猫坐的扫地机 4.天上的无人机 5.小姑娘的自拍杆 6.爷爷的耳机 7.鸟窝里的路由器 8.棋桌上的奶茶 9.电视里皇上的手机 10.从棋盘跑到巷口的大象',
    winText: '十样都找到，夏天又安静了！',
    loseText: '谁把我灯关了？',
  },
  winLine: '爷爷：都收走吧，奶茶给我留下！',
  hero: 'yeye',
};
