import { spoken } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 21, normal: 48 },
  record: { tips: 'BA#label116' },
  differs: { normal: { levelType: 2 } },
  look: 'opera',
  kind: 'speakers',
  rules: { seconds: 90, leftClips: 'sound/renming_*' },
  title: '听语音连人名',
  levelTitle: '听声连人名',
  task: '这是谁在说话？',
  refusals: ['戏唱串啦！', '人家不是这嗓门！', '走错戏台啦！'],
  winText: '你就是热梗小能手',
  loseText: '等着，我下辈子再来！',
  pairs: [
    [spoken('妖怪，吃我一棒！', 'boy'), '孙悟空', '金箍棒，收！', 'monkey-face'],
    [spoken('师父，我又饿了！', 'pig'), '猪八戒', '刚吃完八碗！', 'pig-face'],
    [spoken('这只老虎归我了！', 'hero'), '武松', '老虎：我冤枉！', 'tiger-face'],
    [spoken('花都谢了，我好难过', 'girl'), '林黛玉', '给姑娘递手帕！', 'wilted-flower'],
    [spoken('借我十万支箭！', 'man'), '诸葛亮', '说借，可没说还！', 'bow-and-arrow'],
    [spoken('刮骨头？我接着下棋', 'hero'), '关羽', '大夫手都抖了！', 'bone'],
    [spoken('我一声吼，桥都断啦！', 'demon'), '张飞', '修桥的来了！', 'collision'],
    [spoken('升堂！谁在喊冤？', 'grandpa'), '包公', '脸黑，心不黑！', 'crescent-moon'],
    [spoken('月亮，干杯！我写诗！', 'man'), '李白', '喝的是米酒！', 'sake'],
    [spoken('谁说我？我到了！', 'man'), '曹操', '说曹操，曹操到！', 'horse'],
  ],
};
