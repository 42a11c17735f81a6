/*
 * Sets up a round of matching couplets, where an old voice gives the first part and a boy's voice
 * the second, both built with voiced.
 */
import { voiced } from '../sides';
import type { LinkData } from '../types';

/**
 * Both halves have equally many characters, as a couplet demands: '来鸿' and '去燕' have two each.
 * Three rows have three characters, so length alone doesn't settle those.
 */
export const table: LinkData = {
  places: { fklyl: 16 },
  look: 'blackboard',
  place: 'old-study',
  host: ['wiseman', 'grandpa'],
  kind: 'answers',
  rules: { seconds: 50 },
  title: '上联有了，下联呢',
  levelTitle: '对对子',
  task: '老夫出上联，\n你来对下联！',
  refusals: ['手心伸出来！', '老夫胡子都气歪了！'],
  winText: '对得妙！先生的胡子都翘了！',
  loseText: '私塾放学，灯也关了',
  flies: ['man-beard', 'scroll'],
  pairs: [
    [voiced('天', 'grandpa'), voiced('地', 'boy'), '天对地，站稳了！', 'sun-behind-cloud'],
    [voiced('来鸿', 'grandpa'), voiced('去燕', 'boy'), '一个来，一个走！', 'bird'],
    [voiced('三尺剑', 'grandpa'), voiced('六钧弓', 'boy'), '课堂别舞剑！', 'crossed-swords'],
    [voiced('雷隐隐', 'grandpa'), voiced('雾蒙蒙', 'boy'), '衣服快收！', 'cloud-with-lightning'],
    [voiced('杨柳绿', 'grandpa'), voiced('杏花红', 'boy'), '春天来啦！', 'cherry-blossom'],
    [voiced('爷爷打呼噜', 'grandpa'), voiced('奶奶捂耳朵', 'boy'), '咳咳，下课！', 'sleeping-face'],
  ],
};
