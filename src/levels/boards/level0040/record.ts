import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { normal: 86, rmhj: 38 },
  record: {
    mode: 0,
    bundleName: 'normalMode',
    name: 'Level_40',
    level: '40',
    levelType: 1,
    gameAloneBundle: 'level40',
    title: '说曹操，曹操就到！快躲进影子里',
    levelTitle: '三国躲迷藏',
    tips: '影子什么样，人就摆什么样#1.对着影子的形状，把三人拖进红线里 2.张飞拖到刘备身上，把他压矮 3.点一点换姿势：张飞金鸡独立，关羽举刀，刘备抱头 4.关羽站上空石台，假装神像',
    winText: '曹操：奇怪，明明听见有人偷笑……',
    loseText: '谁把我灯关了？',
  },
  winLine: '曹操：奇怪，明明听见有人偷笑……',
};
