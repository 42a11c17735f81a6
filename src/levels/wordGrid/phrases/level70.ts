/*
 * Data of a grid with sixteen sayings on health whose characters fall, so some phrases join only
 * after others have gone.
 */
import type { GridData } from './types';

/**
 * 饭 and 后 of the first phrase start two rows apart. Without 趁热喝 below it 饭 drops three rows,
 * without 发发汗就好 后 drops one, and both lie side by side at the bottom.
 */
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
    发发汗就好 补充维生素C 保温杯泡枸杞
  `,
  grid: `
    吃冬保温杯泡枸杞早
    萝卜夏吃姜别熬秋睡
    春捂秋冻脚泡腿裤早
    心静吃睡前泡吃塞起
    活补饭七分饱核袜身
    到饭自然凉C桃子体
    九趁充维生素补夜好
    十热后百步走脑要下
    九喝发发汗就好疼雨
  `,
};
