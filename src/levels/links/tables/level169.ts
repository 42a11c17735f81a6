import { voiced } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 16 },
  look: 'blackboard',
  place: 'old-study',
  host: ['wiseman', 'grandpa'],
  rules: { seconds: 50 },
  title: '上联有了，下联呢',
  levelTitle: '对对子',
  task: '老夫出上联，\n你来对下联！',
  refusals: ['手心伸出来！', '老夫胡子都气歪了！', '字数先数一数！'],
  nearly: {
    雷隐隐奶奶捂耳朵: '打雷是该捂耳朵！',
    爷爷打呼噜雾蒙蒙: '呼噜打出雾来了？',
    杨柳绿雾蒙蒙: '颜色要对颜色！',
    雷隐隐杏花红: '天气要对天气！',
    三尺剑杏花红: '插花瓶里？',
    来鸿地: '它还没落地呢！',
    天去燕: '燕子飞天上去了！',
  },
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
