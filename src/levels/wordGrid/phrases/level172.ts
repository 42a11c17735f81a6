/*
 * Data of a grid with twelve office sayings; `PPT` and `demo` fill one cell each, so 这个PPT再改改
 * takes six.
 */
import type { GridData } from './types';

export const grid172: GridData = {
  theme: '办公室的口头禅',
  title: '找出办公室的口头禅',
  levelTitle: '消除上班话',
  winText: '准点下班！谁也别叫住我',
  voice: 'man',
  phrases: `
    这个PPT再改改 还是第一版好 下班前给我就行 中午咱们吃啥 先做个demo看看
    我们是个大家庭 这个需求简单 谁动了我的外卖 这个会就开五分钟 明天一早就要
    老板画的饼真好吃 电脑没保存就关了
  `,
  grid: `
  `,
};
