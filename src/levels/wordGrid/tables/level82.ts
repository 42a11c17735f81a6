/*
 * Supplies an eight by eight grid of fifteen scenes from the four great classical novels.
 */
import { listening } from '../rules';
import type { GridData } from '../types';

/**
 * capped forgives a swipe that runs on past the end of a phrase; one that begins a cell too early
 * still misses.
 */
export const table: GridData = {
  places: { wgxxl: 4 },
  rules: { ...listening, capped: true, ripple: 'below' },
  theme: '四大名著的名场面',
  title: '找出四大名著的名场面',
  levelTitle: '消除名场面',
  tip: '西游三国水浒红楼全有',
  winText: '猪八戒：书翻完了？那开饭吧！',
  voice: 'man',
  colour: 'red',
  pictures: ['monkey-face', 'folding-hand-fan'],
  phrases: `
    大闹天宫 取经 草船借箭 猪八戒背媳妇 武松打虎 黛玉葬花 三打白骨精 空城计
    三顾茅庐 桃园三结义 倒拔垂杨柳 借东风 火烧赤壁 女儿国 孙悟空三借芭蕉扇
  `,
  grid: `
    女儿城计火烧赤壁
    猪国空倒武松打虎
    八大闹拔垂杨草船
    戒宫天三孙柳三借
    背黛玉顾悟空打箭
    媳妇葬茅借三白借
    取经花庐芭蕉骨东
    桃园三结义扇精风
  `,
};
