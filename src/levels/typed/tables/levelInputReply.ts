import type { Typed } from '../types';

/** Whoever praises somebody has won already. */
export const table: Typed = {
  kind: 'reply',
  name: 'Level_InputReply',
  title: '说句好话，谁都行',
  levelTitle: '夸一句',
  tip: '想想今天谁对你好',
  winText: '会夸人的人，自己也发光！',
  backdrop: 'living-room',
  host: { who: 'grandma', voice: 'grandma' },
  opens: '夸谁都行！',
  asks: '今天你想夸谁？夸一句！',
  praise: [
    '这话甜得要放冰箱！',
    '听的人，走路都带风！',
    '月亮都探头来听！',
    '会夸人的人，自己也发光！',
  ],
  unkind: ['笨 傻 蠢 丑 坏 讨厌 滚 臭 懒', '这是夸人吗？再想想！'],
  hears: [
    ['笨 傻 蠢 丑 坏 讨厌 滚 臭 懒', '嘴硬心软，也算夸！'],
    ['奶奶 外婆 姥姥', '哎哟，夸我呢！'],
    ['妈 娘', '妈妈听了准笑！'],
    ['爸 爹 爷 公', '他准在偷着乐！'],
    ['老师', '给你一朵小红花！'],
    ['我', '对，先夸夸自己！'],
    ['猫 狗 鸟 兔', '它尾巴摇起来啦！'],
    ['饭 菜 汤 面 吃 香', '说得我都饿了！'],
    ['美 帅 漂亮 好看 可爱', '镜子听了都笑！'],
    ['聪明 厉害 棒 勇敢 能干 真行', '我也要学一学！'],
    ['谢 辛苦 爱 温柔 善良 对你 照顾', '听得心里暖暖的！'],
    ['', '真会说话，吃糖！'],
  ],
};
