import type { Typed } from '../types';

/** A star who is all ears. */
export const table: Typed = {
  kind: 'find',
  name: 'LevelPVB_1 - 001',
  title: '“明星”里藏着谁？写出10个字',
  levelTitle: '明星里有字',
  tip: '拆开来，去掉几笔，再拼一拼',
  winText: '明星：原来我这么有内涵！',
  backdrop: 'stage',
  host: { who: 'singer', voice: 'boy' },
  opens: '我身上都是字！',
  word: '明星',
  hides:
    '明星日月生牛口土王十一二三曰旦士工干上早旱胜旺昌胆腥肝肚午千丰壬主旧下晴青白里古吉呈告皇田叶吐吕胡中由甲丨冂囗',
  also: '百佰伯帛币布唱倡朝嘲丑川串但佃吊丁叮堵幅甘缸肛革咕估固圭韩瑚回卉击佳件借巾晶井臼咀开看肯啃腊理哩量侣埋冒帽目年弄帕朋品畦仟且丘曲冉任仁山晌舌升石什仕暑坦同哇韦围胃吾五伍晤昔仙响向鞋刑型用有右佑于吁垣岳再咋乍占者值直址止正肿仲周住卓昨左佐廿卅亘仃仵佶俚倬坩町眚缶牡牲盟草萌苗苦若申伸坤世甜玉国匡自咱面画重巨臣倩岩凹凸',
  goal: 10,
};
