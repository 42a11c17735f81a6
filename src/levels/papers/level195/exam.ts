// The exam of a child that thinks for itself, and which of its answers are right.
export interface Item {
  asks: string;
  answer: string;
  isRight: boolean;
}

const right = (asks: string, answer: string): Item => ({ asks, answer, isRight: true });
const wrong = (asks: string, answer: string): Item => ({ asks, answer, isRight: false });

export const sections = [
  {
    title: '一、口算',
    points: 10,
    items: [wrong('7 × 8 =', '54'), right('100 − 99 =', '1'), right('12 + 9 =', '21')],
  },
  {
    title: '二、填空',
    points: 10,
    items: [
      right('守株待', '兔'),
      wrong('画蛇添', '翅膀'),
      right('床前明月光，疑是地上', '霜'),
      wrong('春眠不觉晓，处处', '蚊子咬'),
    ],
  },
  {
    title: '三、问答',
    points: 6,
    items: [
      wrong('用“果然”造句。', '先吃水果，然后喝水。'),
      right('哪个月有28天？', '每个月都有！'),
      wrong('一斤铁和一斤棉花，谁重？', '铁重，砸过脚。'),
      right('企鹅住在哪儿？', '南极，没暖气。'),
      right('爸爸的爸爸叫什么？', '叫爷爷，不叫不给糖。'),
    ],
  },
];

/** The marks that are wanted, as the tips tell them. */
export const answers = sections
  .map(({ items }, i) => `${i + 1}.${items.map(({ isRight }) => (isRight ? '对' : '错')).join('')}`)
  .join(' ');
