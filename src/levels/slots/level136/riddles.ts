// What the pictures say aloud is the answer, or sounds like it.
interface Riddle {
  pictures: string[];
  /** Stands in the title of the page; the first one has that of the level. */
  kind?: string;
  answer: string[];
  means: string;
}

export const riddles: Riddle[] = [
  { pictures: ['fire', 'automobile'], answer: [...'火车'], means: '火车' },
  {
    pictures: ['pear', 'rock', 'sewing-needle'],
    kind: '打一人名',
    answer: [...'梨石针'],
    means: '李时珍',
  },
  {
    pictures: ['rock', 'bird', 'bird'],
    kind: '打一成语',
    answer: [...'一石二鸟'],
    means: '一石二鸟',
  },
  {
    pictures: ['sewing-needle', 'eyes', 'drop-of-blood'],
    kind: '打一成语',
    answer: [...'一针见血'],
    means: '一针见血',
  },
  {
    pictures: ['fire', 'eye', 'coin', 'eye'],
    kind: '打一成语',
    answer: [...'火眼金睛'],
    means: '火眼金睛',
  },
];

export const tiles = [...'鸟金汽石见车一睛飞火梨血虎针眼二'];
