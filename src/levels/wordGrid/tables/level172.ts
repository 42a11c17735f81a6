/*
 * Supplies a nine by nine grid of twelve office sayings, together with two that must not be
 * readable in it.
 */
import { flowing } from '../rules';
import type { GridData } from '../types';

/**
 * PPT and demo fill one cell each: 这个PPT再改改 takes six cells, not eight.
 */
export const table: GridData = {
  places: { wgxxl: 25, normal: 12 },
  record: { gameAloneBundle: 'level172', levelType: 1 },
  rules: flowing,
  theme: '办公室的口头禅',
  title: '消除上班口头禅',
  levelTitle: '上班口头禅消除',
  winText: '准点下班！谁也别叫住我',
  voice: 'man',
  colour: 'blue',
  pictures: ['briefcase', 'hot-beverage'],
  phrases: `
    这个PPT再改改 还是第一版好 下班前给我就行 中午咱们吃啥 先做个demo看看
    我们是个大家庭 这需求很简单 谁动了我的外卖 这个会就开五分钟 明天一早就要
    老板画的饼真好吃 没保存电脑死机了
  `,
  others: '开个会 明天开会',
  grid: `
    个会班下这个PPT再改
    这就前给第一版好改
    我开就我是还没保存
    们五行谁中午咱明电
    是分先动了我们天脑
    个钟做看看的吃一死
    大这个demo卖外啥早机
    家需求很简单要就了
    庭老板画的饼真好吃
  `,
};
