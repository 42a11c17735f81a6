/*
 * Data of a grid with ten sayings of teachers; blanks and line breaks alone part the phrases.
 */
import type { GridData } from './types';

export const grid157: GridData = {
  theme: '老师的口头禅',
  title: '消除老梗',
  levelTitle: '老梗消除',
  winText: '下课！这次真的不拖堂',
  voice: 'woman',
  phrases: `
    体育老师生病了 我再讲两分钟 看黑板别看我 谁又在下面说话 叫你家长来
    这是送分题 整个楼道就你们班最吵 讲台上看得一清二楚 期末必考 全班抄十遍
  `,
  grid: `
  `,
};
