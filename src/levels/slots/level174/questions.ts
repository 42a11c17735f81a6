// Old verses that everybody knows by heart.
import type { Question } from '../SlotsLevel';

interface Verse extends Question {
  says: string;
}

export const questions: Verse[] = [
  { says: '鹅，鹅，鹅', answer: ['goose', 'goose', 'goose'] },
  {
    says: '床前明月光',
    answer: ['bed', 'crescent-moon', 'sparkles'],
  },
  {
    says: '夜来风雨声',
    answer: ['crescent-moon', 'wind-face', 'cloud-with-rain', 'speaker-high-volume'],
  },
  {
    says: '两个黄鹂鸣翠柳',
    answer: ['keycap-2', 'baby-chick', 'musical-notes', 'deciduous-tree'],
  },
  {
    says: '停车坐爱枫林晚',
    answer: ['p-button', 'automobile', 'seat', 'red-heart', 'maple-leaf', 'crescent-moon'],
  },
];

/** Each may stand for the other. */
export const alike = [
  ['speaker-high-volume', 'musical-notes'],
  ['crescent-moon', 'sparkles'],
];

/** As they lie there, mixed. A duck is no goose. */
export const tiles = [
  'wind-face',
  'goose',
  'automobile',
  'keycap-2',
  'crescent-moon',
  'seat',
  'baby-chick',
  'red-heart',
  'crescent-moon',
  'deciduous-tree',
  'bed',
  'duck',
  'musical-notes',
  'goose',
  'goose',
  'speaker-high-volume',
  'maple-leaf',
  'sparkles',
  'p-button',
  'cloud-with-rain',
  'crescent-moon',
];
