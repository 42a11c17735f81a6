import type { Typed } from '../types';

/** Whatever the emperor writes, his official likes it. */
export const table: Typed = {
  kind: 'reply',
  name: 'Level_InputReply2',
  title: '今天你当皇帝',
  levelTitle: '第一道圣旨',
  tip: '皇帝说什么，就是什么',
  winText: '皇上圣明！',
  backdrop: 'throne-room',
  host: { who: 'official', voice: 'man' },
  opens: '请皇上写圣旨！',
  asks: '你当皇帝了！第一道圣旨写什么？',
  hears: [
    ['放假 休息 睡觉 睡懒觉 去玩 一起玩', '臣也想放假！'],
    ['吃 饭 糖 肉 瓜 饺 面条', '御膳房，快开火！'],
    ['作业 考试 上学 写字', '太傅哭了，臣笑了！'],
    ['处死 去死 杀头 砍头 斩首 打仗 打板子 打屁股 滚开 滚蛋', '皇上息怒，先喝茶！'],
    ['猫 狗 熊 鸟', '快给它也封个官！'],
    ['钱 金 银 发财', '国库：我有点晕！'],
    ['', '臣这就去办！'],
  ],
  praise: ['皇上圣明！', '圣旨一到，全国放鞭炮！', '大臣念了三遍，都说好！', '猫也跪下接旨了！'],
};
