/*
 * Describes a round that translates courteous old expressions into everyday speech, with the
 * shared sound rules and a timer setting of its own.
 */
import { ownSounds } from '../rules';
import type { LinkData } from '../types';

/**
 * Speaker and owner matter in these words: '寒舍' is '我家' while '府上' is '你家', so swapping the two
 * answers makes both wrong. The timer stands after the spread and so takes precedence.
 */
export const table: LinkData = {
  places: { fklyl: 14 },
  look: 'embroidery',
  place: 'throne-room',
  host: ['official', 'man'],
  kind: 'words',
  rules: { ...ownSounds, timer: 'everywhere' },
  title: '古人说话真客气',
  levelTitle: '客气话翻译',
  task: '古人来做客，\n他在说啥？',
  refusals: ['失礼！失礼！', '客人的脸都绿了！', '这话要挨板子的！'],
  winText: '失敬失敬，您是真会说话！',
  loseText: '寒舍停电了，见谅',
  flies: ['folded-hands', 'teacup-without-handle'],
  pairs: [
    ['令尊', '你爸爸', '叔叔好！', 'necktie'],
    ['令堂', '你妈妈', '阿姨好！', 'lipstick'],
    ['寒舍', '我家', '暖气刚开！', 'hut'],
    ['府上', '你家', '有冰箱吗？', 'castle'],
    ['犬子', '我儿子', '汪！爸，过分了！', 'dog-face'],
    ['贵庚', '你几岁了', '永远十八！', 'birthday-cake'],
    ['久仰', '早听说过你', '其实刚听说！', 'star-struck'],
    ['告辞', '我要溜了', '饭还没吃呢！', 'person-running'],
  ],
};
