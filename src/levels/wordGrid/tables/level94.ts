/*
 * Supplies an eight by eight grid of nine more lines from a couple's quarrel.
 */
import { listening } from '../rules';
import type { GridData } from '../types';

/**
 * The written tip stands in for the first three phrases; the answer behind it still lists all
 * nine.
 */
export const table: GridData = {
  places: { wgxxl: 11 },
  rules: listening,
  theme: '小两口又拌嘴',
  title: '连出所有情侣拉扯话术',
  levelTitle: '消除吵架对话2',
  tip: '听到就认错，准没错',
  winText: '标准答案：先抱一抱，再讲道理',
  voice: 'girl',
  colour: 'orange',
  pictures: ['pouting-face', 'mending-heart'],
  prize: 'hugging-face',
  phrases: `
    我错了还不行吗 懒得理你 你怎么才回消息 今天是什么日子 你手机给我看看
    你跟游戏过去吧 我和你妈同时掉进河里 你说话啊你怎么又不说话 你先救谁
  `,
  grid: `
    你你先救懒得理你
    说和我谁你手机给
    话你妈同时掉进我
    啊你你跟游戏河看
    么怎今天是过里看
    又错了还什去吧息
    不我行不么日子消
    说话吗你怎么才回
  `,
};
