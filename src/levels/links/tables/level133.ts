import { labelled } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 5 },
  record: { tips: '特殊处理#label133', loseText: '连线成功，主线任务完成！' },
  look: 'blackboard',
  rules: { gesture: 'tap' },
  title: '这话是哪科老师说的',
  levelTitle: '老师的回眸',
  task: '先点哪一科，\n再点老师的话！',
  refusals: ['老师皱眉头了！', '站起来，再想想！', '昨天刚讲过！'],
  nearly: {
    '物理送分题：三乘九': '物理？从不送分！',
    '化学送分题：三乘九': '化学？送你一股烟！',
    英语背一首古诗: '英语：先抄再背！',
  },
  winText: '老师一回头，全班坐得笔直！',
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
    [labelled('artist-palette', '美术', 'girl'), '先画一个鸡蛋', '画饿了！', 'zzz'],
    [labelled('basketball', '体育', 'hero'), '今天我没生病！', '体育课回来啦！', 'sleepy-face'],
  ],
};
