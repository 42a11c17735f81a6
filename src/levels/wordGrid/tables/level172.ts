import { flowing } from '../rules';
import type { GridData } from '../types';

export const table: GridData = {
  places: { wgxxl: 25, normal: 12 },
  record: { gameAloneBundle: 'level172', levelType: 1 },
  rules: flowing,
  theme: '办公室的口头禅',
  title: '找出办公室的口头禅',
  levelTitle: '消除上班话',
  winText: '准点下班！谁也别叫住我',
  voice: 'man',
  colour: 'blue',
  pictures: ['briefcase', 'hot-beverage'],
  phrases: `
    这个PPT再改改 还是第一版好 下班前给我就行 中午咱们吃啥 先做个demo看看
    我们是个大家庭 这需求很简单 谁动了我的外卖 这个会就开五分钟 明天一早就要
    老板画的饼真好吃 没保存电脑死机了
  `,
  grid: `
    下班们是个大家庭了
    这前我先没保存电机
    需给中做个demo看脑死
    求我午咱们吃看还是
    很就了动谁啥明这第
    简行我的外一天个一
    单老吃这卖早就PPT版
    画板好个开五要再好
    的饼真会就分钟改改
  `,
};
