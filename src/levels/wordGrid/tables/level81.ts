/*
 * Supplies a six by six grid with the second halves of eleven two-part sayings, whose first halves
 * are heard.
 */
import { listening } from '../rules';
import type { GridData } from '../types';

/**
 * Of 小葱拌豆腐——一清二白 only the last four characters have cells; the answer shows both halves.
 */
export const table: GridData = {
  places: { wgxxl: 21, normal: 39 },
  rules: { ...listening, capped: true, ripple: 'below' },
  theme: '歇后语：前半句是念出来的',
  title: '先听语音再对梗',
  levelTitle: '对梗',
  tip: '先听歇后语的前半句',
  winText: '嘴皮子这么溜，不说相声可惜了',
  voice: 'grandpa',
  colour: 'orange',
  pictures: ['rooster', 'bell'],
  phrases: `
    小葱拌豆腐——一清二白 外甥打灯笼——照旧 芝麻开花——节节高
    骑驴看唱本——走着瞧 猪鼻子插大葱——装象 兔子的尾巴——长不了
    三个臭皮匠——顶一个诸葛亮 肉包子打狗——有去无回 打破砂锅——问到底
    蛤蟆跳井——不懂 黄鼠狼给鸡拜年——没安好心
  `,
  grid: `
    装清二白顶一
    象一有不懂个
    长节去没问诸
    不节无安到葛
    了高回好底亮
    走着瞧心照旧
  `,
};
