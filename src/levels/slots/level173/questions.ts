// An old couple on a bench who do not talk to each other any more, only in emoji.
import type { Question } from '../SlotsLevel';

interface Message extends Question {
  says: string;
  from: 'grandma' | 'grandpa';
}

export const questions: Message[] = [
  { says: '对牛弹琴', from: 'grandma', answer: ['cow-face', 'musical-keyboard'] },
  {
    says: '马马虎虎',
    from: 'grandpa',
    answer: ['horse-face', 'horse-face', 'tiger-face', 'tiger-face'],
  },
  { says: '鲜花插在牛粪上', from: 'grandma', answer: ['rose', 'cow-face', 'pile-of-poo'] },
  {
    says: '癞蛤蟆想吃天鹅肉',
    from: 'grandpa',
    answer: ['frog', 'thought-balloon', 'fork-and-knife', 'swan'],
  },
  {
    says: '刀子嘴，豆腐心',
    from: 'grandma',
    answer: ['kitchen-knife', 'mouth', 'tofu', 'red-heart'],
  },
  {
    says: '花好月圆',
    from: 'grandpa',
    answer: ['rose', 'thumbs-up', 'full-moon', 'hollow-red-circle'],
  },
];

/** As they lie there, mixed. */
export const tiles = [
  'swan',
  'horse-face',
  'red-heart',
  'rose',
  'pile-of-poo',
  'tiger-face',
  'kitchen-knife',
  'full-moon',
  'cow-face',
  'thumbs-up',
  'tofu',
  'frog',
  'horse-face',
  'fork-and-knife',
  'tiger-face',
  'mouth',
  'rose',
  'musical-keyboard',
  'hollow-red-circle',
  'cow-face',
  'thought-balloon',
];
