/*
 * Supplies a nine by nine grid of fourteen catchphrases from short videos, said by a girl's voice.
 */
import { listening } from '../rules';
import type { GridData } from '../types';

/**
 * With wonWhen 'said' the win page waits until the last phrase has been heard out. Without a tip,
 * the first three phrases become it.
 */
export const table: GridData = {
  places: { wgxxl: 26, normal: 11 },
  record: { gameAloneBundle: 'level129' },
  rules: { ...listening, wonWhen: 'said' },
  theme: '短视频里的口头禅',
  title: '找出并消除短视频热梗',
  levelTitle: '消除热梗4',
  winText: '下期再见！下期，就是下一关',
  voice: 'girl',
  colour: 'purple',
  pictures: ['mobile-phone', 'clapper-board'],
  phrases: `
    话不多说开吃 先赞后看 大家好我又来了 千万别眨眼 建议先收藏再看 结局你想不到
    看到最后有惊喜 未完待续 前方高能 手把手教你 奶奶看了都会 今天教大家一招
    记得点赞加关注 下期我们再见
  `,
  grid: `
    到最后有惊喜结局你
    看建议先收藏再看想
    手未大家今天教奶不
    把完我好我们大奶到
    手待又下期再家看话
    教续来了前见一了不
    你千眨眼方先招都多
    记万别能高赞后会说
    得点赞加关注看吃开
  `,
};
