/*
 * Supplies a nine by nine grid of fifteen phrases from the chats of young people.
 */
import { resting } from '../rules';
import type { GridData } from '../types';

/**
 * call, out, OK and get take one cell each: 你out了 is swiped over three cells, 给你打call over four.
 */
export const table: GridData = {
  places: { wgxxl: 24 },
  rules: resting,
  theme: '年轻人聊天',
  title: '找出并消除热梗',
  levelTitle: '消除热梗3',
  tip: '年轻人聊天离不开它们',
  winText: '恭喜！你和年轻人没有代沟了',
  voice: 'boy',
  colour: 'purple',
  pictures: ['bubble-tea', 'sunglasses'],
  phrases: `
    给你打call 能躺着绝不坐着 计划赶不上变化 你out了 高手在民间
    OK安排上 get到了 前排出售瓜子 重要的事情说三遍 我差点就信了
    说走就走的旅行 一脸懵 吃饱了再减肥 明天一定早睡 吃瓜群众就位
  `,
  grid: `
    明重要的事情说三遍
    天吃瓜群众就位肥计
    一睡能吃饱了再减划
    定早躺着绝不上不赶
    get到给call着坐变走就
    前了你打高手化说走
    排出售瓜OK在民间的
    一脸懵子安点差我旅
    你out了上排就信了行
  `,
};
