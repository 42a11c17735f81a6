/** Sounds like nonsense, and is so: what stands on the board in two lines, its picture, and what the pupil adds. */
export const facts: [claim: string, icon: string, more: string][] = [
  ['章鱼有|三颗心', 'octopus', '还有八只手，累不累？'],
  ['蜗牛有|上万颗牙', 'snail', '刷牙要刷到明年！'],
  ['香蕉|也是浆果', 'banana', '草莓反而不是！'],
  ['北极熊|皮是黑的', 'polar-bear', '它只是白毛多！'],
  ['蝴蝶用脚|尝味道', 'butterfly', '站上去就算吃了！'],
  ['河马流|红色的汗', 'hippopotamus', '自带防晒霜！'],
  ['水母|没有脑子', 'jellyfish', '所以从不写作业！'],
  ['考拉每天|睡二十小时', 'koala', '醒来只为吃饭！'],
  ['金星一天|比一年还长', 'venus-in-clouds', '那放学要等多久？'],
];
