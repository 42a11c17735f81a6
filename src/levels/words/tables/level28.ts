/*
 * Table of a sentence level with nine words, 说 among them twice. Each of the ten sentences uses
 * all nine; without silly texts, a wrong row gets no joke.
 */
import type { OrderData } from '../types';

export const table: OrderData = {
  kind: 'order',
  place: 'family-flat',
  host: { who: 'cat', voice: 'cat', asks: '水？我不去！', x: -170 },
  things: [['bathtub', 75, -272, 220]],
  title: '该洗澡了，猫答应了吗？',
  levelTitle: '猫不洗澡',
  words: '好 个 说 洗 肯 说 歹 猫就是不 澡',
  sentences: [
    '好说歹说，猫就是不肯洗个澡',
    '好说歹说，洗个澡，猫就是不肯',
    '说好说歹，洗个澡，猫就是不肯',
    '说说，好歹洗个澡，猫就是不肯',
    '说说好歹，猫就是不肯洗个澡',
    '说洗个澡，猫就是不肯说好歹',
    '说好说歹，猫就是不肯洗个澡',
    '洗个澡，好说歹说，猫就是不肯',
    '洗个澡，说好说歹，猫就是不肯',
    '猫就是不肯洗个澡，好说歹说',
  ],
  tip: '劝了又劝，它还是怕水',
  winText: '最后，洗澡的是我！',
  loseText: '猫：请说人话！',
};
