/*
 * Supplies an eight by eight grid of fifteen dishes that ring instead of being spoken.
 */
import { listening } from '../rules';
import type { GridData } from '../types';

/**
 * There is no voice to wait for, and rest 0 lets the next swipe count at once.
 */
export const table: GridData = {
  places: { wgxxl: 8 },
  rules: { ...listening, rest: 0 },
  theme: '名字有意思的家常菜',
  title: '找到并消除菜名',
  levelTitle: '消除菜名',
  tip: '都是下馆子常点的菜',
  winText: '菜上齐了！谁去盛米饭？',
  colour: 'red',
  pictures: ['steaming-bowl', 'chopsticks'],
  phrases: `
    佛跳墙 叫花鸡 宫保鸡丁 红烧狮子头 鱼香肉丝 蚂蚁上树 西红柿炒鸡蛋
    兰州牛肉拉面 小鸡炖蘑菇 酸辣土豆丝 麻婆豆腐 夫妻肺片 糖醋排骨 驴打滚
    北京烤鸭
  `,
  grid: `
    北佛鱼香肉丝麻婆
    京跳夫妻肺宫腐豆
    烤墙小驴片保西红
    鸭叫鸡打滚鸡丁柿
    鸡花炖蘑菇上树炒
    糖烧狮兰蚂蚁蛋鸡
    醋红子州牛肉拉面
    排骨头酸辣土豆丝
  `,
};
