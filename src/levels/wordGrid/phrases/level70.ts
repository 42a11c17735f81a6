import type { GridData } from './types';

export const grid70: GridData = {
  theme: '养生经',
  title: '找出并消除热梗',
  levelTitle: '消除热梗',
  tip: '奶奶天天念的养生经，断开的等字掉下来再连',
  winText: '笑一笑，十年少！恭喜你又年轻了',
  voice: 'grandma',
  colour: 'green',
  pictures: ['teapot', 'old-woman'],
  falls: 5,
  phrases: `
    饭后百步走 别熬夜 睡前泡泡脚 秋裤塞袜子 冬吃萝卜夏吃姜 趁热喝 春捂秋冻
    吃核桃补脑 活到九十九 吃饭七分饱 早睡早起身体好 腿疼要下雨 心静自然凉
    发发汗就好 O型血招蚊子 保温杯泡枸杞
  `,
  grid: `
    保饭冬吃萝卜夏吃姜
    温后百心静自然凉别
    杯发趁吃吃春捂秋熬
    泡发睡饭活核桃补夜
    O汗前七到九十九冻
    型就泡分饱身体好脑
    血好泡步走起早睡早
    招枸脚喝腿疼要下雨
    蚊子杞热秋裤塞袜子
  `,
};
