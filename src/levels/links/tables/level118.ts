import { spoken } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 24, normal: 50 },
  record: { tips: 'BA#label118' },
  differs: { normal: { levelType: 2 } },
  look: 'embroidery',
  kind: 'speakers',
  rules: { seconds: 90, leftClips: 'sound/*_song' },
  title: '听歌词连下一句',
  levelTitle: '听声连歌曲',
  task: '奶奶念上一句，\n你来接下一句！',
  refusals: ['奶奶没这么教过！', '念串啦，重来！', '奶奶年纪大，\n可没糊涂！'],
  winText: '连着连着就哼起来了',
  loseText: '等着，我下辈子再来！',
  pairs: [
    [spoken('小老鼠，上灯台', 'grandma'), '偷油吃，下不来', '猫来啦！', 'mouse-face'],
    [spoken('小白兔，白又白', 'girl'), '两只耳朵竖起来', '爱吃萝卜！', 'rabbit-face'],
    [spoken('一二三四五', 'boy'), '上山打老虎', '老虎不在家！', 'tiger-face'],
    [spoken('拉大锯，扯大锯', 'grandma'), '姥姥家，唱大戏', '接闺女，请女婿！', 'carpentry-saw'],
    [spoken('摇啊摇，摇啊摇', 'grandma'), '摇到外婆桥', '外婆夸好宝宝！', 'canoe'],
    [spoken('排排坐', 'girl'), '吃果果', '你一个，我一个！', 'red-apple'],
    [spoken('小皮球，香蕉梨', 'girl'), '马兰开花二十一', '皮筋跳断啦！', 'pear'],
    [spoken('月亮走', 'boy'), '我也走', '月亮也累了！', 'full-moon-face'],
    [spoken('三轮车，跑得快', 'boy'), '上面坐个老太太', '那就是我！', 'old-woman'],
    [spoken('大头大头', 'boy'), '下雨不愁', '头大，不用伞！', 'umbrella'],
  ],
};
