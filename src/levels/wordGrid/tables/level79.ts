/*
 * Supplies an eight by eight grid of fifteen old tales, told by a grandmother's voice.
 */
import { resting } from '../rules';
import type { GridData } from '../types';

/**
 * 年兽 and 盘古 are the shortest with two cells; 东郭先生和狼 is the longest with six.
 */
export const table: GridData = {
  places: { wgxxl: 3 },
  rules: resting,
  theme: '神话、传说和老戏',
  title: '找出奶奶讲的老故事',
  levelTitle: '消除老故事',
  tip: '都是睡觉前听过的故事',
  winText: '奶奶讲着讲着，自己先睡着了',
  voice: 'grandma',
  colour: 'purple',
  pictures: ['full-moon', 'rabbit'],
  phrases: `
    精卫填海 愚公移山 花木兰从军 东郭先生和狼 穆桂英挂帅 宝莲灯 哪吒闹海
    狸猫换太子 老鼠嫁女儿 司马光砸缸 年兽 盘古 八仙过海 包公审石头 鲤鱼跳龙门
  `,
  grid: `
    穆桂英挂帅精卫填
    东郭先生和狼宝海
    包公猫换太子莲灯
    鲤审狸年八仙过海
    鱼石头兽哪吒闹海
    跳龙门嫁女盘木花
    马司老鼠儿古兰从
    光砸缸愚公移山军
  `,
};
