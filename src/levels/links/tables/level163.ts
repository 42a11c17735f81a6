import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 14 },
  look: 'embroidery',
  place: 'throne-room',
  host: ['official', 'man'],
  rules: { seconds: 45, timer: 'everywhere' },
  title: '古人说话真客气',
  levelTitle: '客气话翻译',
  task: '古人来做客，\n他在说啥？',
  winText: '失敬失敬，您是真会说话！',
  loseText: '寒舍停电了，见谅',
  pairs: [
    ['令尊', '你爸爸', '叔叔好！'],
    ['令堂', '你妈妈', '阿姨好！'],
    ['寒舍', '我家', '暖气刚开！'],
    ['府上', '你家', '有冰箱吗？'],
    ['犬子', '我儿子', '汪！爸，过分了！'],
    ['贵庚', '你几岁了', '永远十八！'],
    ['久仰', '早听说过你', '其实刚听说！'],
    ['告辞', '我要溜了', '饭还没吃呢！'],
  ],
};
