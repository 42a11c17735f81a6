/*
 * Data of a grid with fifteen phrases of young people; a Latin word is one cell, so 你out了 takes
 * three.
 */
import type { GridData } from './types';

export const grid75: GridData = {
  theme: '年轻人聊天',
  title: '找出并消除热梗',
  levelTitle: '消除热梗3',
  tip: '年轻人聊天，三句里有一句是它',
  winText: '恭喜！你和年轻人没有代沟了',
  voice: 'boy',
  phrases: `
    给你打call 能躺着绝不坐着 计划赶不上变化 你out了 高手在民间
    OK安排上 get到了 前排出售瓜子 重要的事情说三遍 已经笑出腹肌
    说走就走的旅行 一脸懵 吃饱了再减肥 明天一定早睡 吃瓜群众就位
  `,
  grid: `
  `,
};
