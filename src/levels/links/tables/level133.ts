/*
 * Prepares a round that matches school subjects with something their teacher would say, and
 * derives the paths of the left clips from a short list of names.
 */
import { labelled } from '../sides';
import type { LinkData } from '../types';

/**
 * Names follow the order of the pairs below, so the third, '3_left_yingyu', belongs to '英语' and
 * becomes 'sound/left/3_left_yingyu'. Reorder both lists together, as nothing here ties a name to
 * its row except position.
 */
const leftClips = [
  '1_left_yuwen',
  '2_left_shuxue',
  '3_left_yingyu',
  '4_left_wuli',
  '5_left_huaxue',
  '6_left_laodong',
  '7_left_tiyu',
  '8_left_meishu',
].map((name) => `sound/left/${name}`);

/**
 * Emoji names may repeat between rows, as 'zzz' does for '物理' and '美术'; the subject label is what
 * tells the rows apart.
 */
export const table: LinkData = {
  places: { fklyl: 5 },
  record: { tips: '特殊处理#label133', loseText: '连线成功，主线任务完成！' },
  look: 'blackboard',
  kind: 'buttons',
  rules: { leftClips },
  title: '完成配对',
  levelTitle: '老师的回眸',
  task: '这话是哪科老师\n说的？',
  refusals: ['老师皱眉头了！', '站起来，再想想！', '昨天刚讲过！'],
  winText: '其实所有老师回头都是睡倒一片',
  pairs: [
    [labelled('open-book', '语文', 'woman'), '背一首古诗', '标点也要背！', 'sleepy-face'],
    [labelled('abacus', '数学', 'man'), '送分题：三乘九', '分，没收到！', 'yawning-face'],
    [
      labelled('input-latin-letters', '英语', 'girl'),
      '单词抄十遍',
      '抄得手都会说了！',
      'sleeping-face',
    ],
    [labelled('magnet', '物理', 'man'), '苹果为啥往下掉', '因为熟了！', 'zzz'],
    [labelled('test-tube', '化学', 'woman'), '别闻，更别尝！', '老师，晚了！', 'tired-face'],
    [labelled('broom', '劳动', 'grandma'), '墙角也要扫', '扫出三块橡皮！', 'sleeping-face'],
    [labelled('basketball', '体育', 'hero'), '今天我没生病！', '体育课回来啦！', 'sleepy-face'],
    [labelled('artist-palette', '美术', 'girl'), '先画一个鸡蛋', '画饿了！', 'zzz'],
  ],
};
