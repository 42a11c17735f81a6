/*
 * Sets up a round that matches human noises with faces, combining heard for the left side, icon
 * for the right side and an adjusted copy of the shared drag sounds.
 */
import { ownSounds } from '../rules';
import { heard, icon } from '../sides';
import type { LinkData } from '../types';

/**
 * Rows have three entries because icon already names the picture on the right. In drag, beside
 * comes after the spread and therefore wins over a value from ownSounds.drag, while the shared
 * object itself stays unchanged for the tables that use it as it is.
 */
export const table: LinkData = {
  places: {},
  record: { tips: '特殊处理#label139' },
  look: 'yarn',
  place: 'circus',
  host: ['strongman', 'hero'],
  kind: 'speakers',
  rules: {
    leftClips: 'sound/*_hao',
    drag: { ...ownSounds.drag, beside: 'mainSound/error' },
    highlight: 'bounce',
  },
  title: '听声音，找表情',
  levelTitle: '声音配表情',
  task: '听听看，\n他是什么表情？',
  refusals: ['这表情，对不上！', '我可没这么叫！', '脸都抽筋啦！'],
  winText: '你的表情，也很精彩！',
  loseText: '关灯了，看不见表情',
  pairs: [
    [heard('laugh', '哈哈哈！'), icon('face-with-tears-of-joy', '笑哭'), '笑得肚子疼！'],
    [heard('cry', '呜呜呜！'), icon('loudly-crying-face', '大哭'), '眼泪成河啦！'],
    [heard('snore', '呼——噜——'), icon('sleeping-face', '睡着'), '嘘，小点声！'],
    [heard('sneeze', '阿嚏！'), icon('sneezing-face', '打喷嚏'), '谁在想我？'],
    [heard('yawn', '啊——好困'), icon('yawning-face', '打哈欠'), '看困了吧？'],
    [heard('scream', '啊！！'), icon('face-screaming-in-fear', '吓坏'), '有蟑螂！'],
    [heard('kiss', '么么！'), icon('face-blowing-a-kiss', '飞吻'), '接住了吗？'],
    [heard('munch', '吧唧吧唧'), icon('face-savoring-food', '好吃'), '给我留一口！'],
  ],
};
