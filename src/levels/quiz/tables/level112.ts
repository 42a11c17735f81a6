import type { Quiz } from '../types';

/** The heroines of old tales. */
export const table: Quiz = {
  name: 'Level_112',
  title: '女生专场：考考你',
  levelTitle: '女生专场',
  tip: '都是老故事里的女主角',
  winText: '木兰：来，跟我骑马去！',
  loseText: '你还是个小仙女吗?',
  backdrop: 'peach-garden',
  host: { who: 'lady', voice: 'girl' },
  opens: '姐妹们，请进！',
  gate: {
    asks: '你是女生吗？',
    sign: '男生别进',
    passes: 'Yes',
    loseText: '都说了男生别进，怎么还手欠呢？',
  },
  way: 'submit',
  questions: [
    '花木兰替谁去当兵？ | *爸爸 → 爹，您歇着！ | 哥哥 | 邻居',
    '谁在月亮上陪嫦娥？ | 房东 | 送餐员 | *玉兔 → 就我一个，还得捣药！',
    '孟姜女哭倒了什么？ | 葡萄架 | *长城 → 八百里，全湿了！ | 积木',
    '白娘子在哪儿借的伞？ | *断桥 → 伞到现在还没还！ | 天桥 | 独木桥',
    '穆桂英最拿手的是？ | *挂帅 → 上马！出发！ | 挂面 | 挂号',
  ],
};
