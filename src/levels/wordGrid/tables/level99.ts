/*
 * Supplies a six by six grid with the second lines of five couplets, whose first lines are heard.
 */
import { listening } from '../rules';
import type { GridData } from '../types';

/**
 * answersOnly makes the answer begin with 1.疑是银河落九天, without the line before it. patient holds a
 * new question back while something is said.
 */
export const table: GridData = {
  places: { wgxxl: 13 },
  rules: { ...listening, capped: true, patient: true },
  theme: '古诗：上句是念出来的',
  title: '先听语音再对梗',
  levelTitle: '对梗2',
  tip: '听上一句，找下一句',
  winText: '李白听了，也要给你倒杯茶',
  voice: 'grandpa',
  colour: 'green',
  pictures: ['full-moon-face', 'sailboat'],
  answersOnly: true,
  phrases: `
    飞流直下三千尺——疑是银河落九天 桃花潭水深千尺——不及汪伦送我情
    两个黄鹂鸣翠柳——一行白鹭上青天 停车坐爱枫林晚——霜叶红于二月花
    关关雎鸠在河之洲——窈窕淑女君子好逑
  `,
  grid: `
    霜窈窕淑女君
    叶行白鹭上子
    红一及汪青好
    于疑不伦天逑
    二是银送我情
    月花河落九天
  `,
};
