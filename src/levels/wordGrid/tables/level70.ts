import { resting } from '../rules';
import type { GridData } from '../types';

export const table: GridData = {
  places: { wgxxl: 27, normal: 10 },
  rules: resting,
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
    发发汗就好 维生素A明目 保温杯泡枸杞
  `,
  grid: `
    春腿疼要下雨喝热趁
    冻饭百步心早活素A
    冬后枸秋吃睡到生明
    吃捂吃裤饭早九维目
    萝秋发塞七起十别睡
    卜保发袜分身九熬前
    夏温汗子饱体好夜泡
    吃杯就杞走静自凉泡
    姜泡好核桃补脑然脚
  `,
};
