/*
 * Supplies an eight by eight grid of thirteen calls from live sales, with a levelType that differs
 * by list.
 */
import { resting } from '../rules';
import type { GridData } from '../types';

/**
 * Only the entry in normal gets levelType 5. M, L and 99 fill one cell each.
 */
export const table: GridData = {
  places: { wgxxl: 23, normal: 30 },
  differs: { normal: { levelType: 5 } },
  rules: resting,
  theme: '直播间里的吆喝',
  title: '找出并消除主播语录',
  levelTitle: '消除语录',
  tip: '直播间从早到晚喊的话',
  winText: '最后一单被你抢到了：好心情一份！',
  voice: 'woman',
  colour: 'red',
  pictures: ['megaphone', 'shopping-bags'],
  phrases: `
    家人们 福利来了 库存不多 不要一百只要99 点个小红心 最后十单
    M码到L码都有 听得见扣一 左上角点个关注 老板含泪给的价 三二一上链接 抢完了
    包邮
  `,
  grid: `
    M包邮库存不多不
    码抢二一上百一要
    到完三们链只见得
    L了家人接要扣听
    码最后十单99一注
    都老左上角点个关
    有板含泪给的价了
    点个小红心福利来
  `,
};
