// The entrance exam of a factory, with its key.
export interface Choice {
  asks: string;
  options: string[];
  /**
   * The right option, counted from 1: 3 means `options[2]`.
   */
  key: number;
}

export const choices: Choice[] = [
  {
    asks: '上班第一件事是？',
    options: ['打个盹', '吃早饭', '打卡', '下班'],
    key: 3,
  },
  {
    asks: '机器冒烟了，怎么办？',
    options: ['断电，喊师傅', '烤红薯', '拍照留念', '装没看见'],
    key: 1,
  },
  {
    asks: '安全帽戴在哪里？',
    options: ['膝盖上', '头上', '锅上', '狗头上'],
    key: 2,
  },
  {
    asks: '“小心地滑”是说？',
    options: ['小心地滑过去', '地很小心', '请滑一下', '地滑，慢点走'],
    key: 4,
  },
  {
    asks: '捡到一颗螺丝，该？',
    options: ['尝一尝', '交给师傅', '种到地里', '许个愿'],
    key: 2,
  },
];

/**
 * The keys are text because typed answers are compared as text, so `04` would not count as `4`.
 */
export const numbers = [
  { asks: '一千一百一十一 =', key: '1111' },
  { asks: '方桌面有几个角？', key: '4' },
  { asks: '一只手有几根手指？', key: '5' },
  { asks: '十块糖没吃，还剩？', key: '10' },
];

export const letters = {
  asks: '从A写到Z，要大写，一个不能少：',
  key: 'ABCDEFGHIJKLMNOPQRSTUVWXYZ',
};

/**
 * One list in the order of the paper: five options, four numbers, the alphabet. Answers, marks and
 * paper positions are all found by the same index.
 */
export const key = [
  ...choices.map((choice) => `${choice.key}`),
  ...numbers.map((number) => number.key),
  letters.key,
];
/** Points of a right answer, and how many are enough. */
export const points = 10;
/**
 * Six right answers make 60 and pass; five make 50 and fail.
 */
export const enough = 60;

/**
 * Counts from 1, so 3 gives `C`.
 */
export const letterOf = (option: number): string => 'ABCD'[option - 1];

export const tip = [
  ...choices.map((choice) => letterOf(choice.key)),
  ...numbers.map((number) => number.key),
  'A到Z都大写',
]
  .map((answer, i) => `${i + 1}.${answer}`)
  .join(' ');
