import type { GridData } from './types';

export const grid70: GridData = {
  theme: '养生经',
  title: '找出并消除热梗',
  levelTitle: '消除热梗',
  tip: '奶奶的养生经。有的话断开了，等字掉下来再连',
  winText: '笑一笑，十年少！恭喜你又年轻了',
  voice: 'grandma',
  falls: true,
  phrases: `
    饭后百步走 别熬夜 睡前泡泡脚 秋裤塞袜子 冬吃萝卜夏吃姜 别着凉 春捂秋冻
    核桃最补脑 活到九十九 吃饭八分饱 早睡早起身体好 出门戴帽子 心静自然凉
    捂出一身汗 O型血招蚊子 保温杯泡枸杞
  `,
  grid: `
  `,
};
