import type { LinkData } from '../types';

export const table: LinkData = {
  places: {},
  record: { gameAloneBundle: undefined, tips: '特殊处理#label109' },
  look: 'laundry',
  place: 'country-road',
  kind: 'sayings',
  rules: { seconds: 30, timer: 'miniGames' },
  title: '这天气，怎么形容',
  levelTitle: '夸张大比拼',
  task: '有多热？有多冷？\n说夸张一点！',
  refusals: ['这牛，吹歪了！', '天气预报也不信！', '夸张，可不能乱夸！'],
  winText: '牛皮吹得比风还大！',
  flies: ['ox', 'balloon'],
  pairs: [
    ['形容很热', '我和烤肉之间只差一撮孜然', '翻个面，再烤！', 'meat-on-bone'],
    ['形容很冷', '想借哪吒的\n风火轮踩几天', '哪吒也冷！', 'roller-skate'],
    ['形容很饿', '好多天没到厕所交粮了', '先来三碗面！', 'steaming-bowl'],
    ['形容很穷', '让一下挡着我喝西北风了', '风要加辣吗？', 'wind-face'],
    ['形容雪很大', '窦娥看了都说冤', '六月也下了！', 'snowman'],
    ['形容雨很大', '龙王爷的水缸打翻了', '龙王，赔伞！', 'umbrella-with-rain-drops'],
    ['形容风很大', '200斤以下不要出门', '我吃胖点再去！', 'elephant'],
  ],
};
