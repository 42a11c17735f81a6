import type { Quiz } from '../types';

/** The heroes of old tales. */
export const table: Quiz = {
  name: 'Level_113',
  title: '男生专场：考考你',
  levelTitle: '男生专场',
  tip: '都是老故事里的男主角',
  winText: '张飞：好！线穿过去了！',
  loseText: '你还是个大老爷们吗?',
  backdrop: 'arena',
  host: { who: 'zhangFei', voice: 'hero', size: 290 },
  opens: '兄弟们，进来！',
  gate: {
    asks: '你是男生吗？',
    sign: '女生别进',
    passes: 'Yes',
    loseText: '都说了女生别进，怎么还手欠呢？',
  },
  way: 'submit',
  pause: 0.45,
  questions: [
    '孙悟空把金箍棒藏在哪儿？ | 书包里 | *耳朵里 → 掏耳朵要小心！ | 床底下',
    '武松在景阳冈打了什么？ | 喷嚏 | 酱油 | *老虎 → 老虎：偏偏是我！',
    '曹冲称大象，靠的是？ | 体重秤 | 计算器 | *一条船 → 大象：别说出去！',
    '司马光砸了什么？ | *缸 → 缸：我救了人！ | 锅 | 核桃',
    '张飞穿针，什么样？ | 又快又准 | 哼着小曲 | *大眼瞪小眼 → 俺的线呢？',
  ],
};
