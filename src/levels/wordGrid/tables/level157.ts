/*
 * Supplies an eight by eight grid of ten sayings of teachers under the unchanged flowing rules.
 */
import { flowing } from '../rules';
import type { GridData } from '../types';

/**
 * The lengths of the phrases add up to the 64 cells, so a change to one needs a new grid.
 */
export const table: GridData = {
  places: { wgxxl: 16 },
  record: { gameAloneBundle: 'level157', levelType: 1 },
  rules: flowing,
  theme: '老师的口头禅',
  title: '消除老梗',
  levelTitle: '老梗消除',
  winText: '下课！这次真的不拖堂',
  voice: 'woman',
  colour: 'green',
  pictures: ['woman-teacher', 'books'],
  phrases: `
    体育老师生病了 我再讲两分钟 都抬头看黑板 谁又在下面说话 叫你家长来
    这是送分题 整个楼道就你们班最吵 讲台上看得一清二楚 期末必考 全班抄十遍
  `,
  grid: `
    谁叫你家长来期末
    又在这是送分题必
    面下体育老师生考
    说整讲台得一病了
    话个楼上看清二楚
    我再道全班抄十遍
    两讲就你们班最吵
    分钟都抬头看黑板
  `,
};
