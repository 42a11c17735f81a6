// New Year: whoever is greeted rightly has a red envelope. Each is a relative of the one before.
interface Relative {
  /** How the last one is related to them. */
  step: string;
  who: string;
  answer: string[];
  /** Also right: there is more than one word for most, and nobody knows who is older. */
  or: string[];
}

export const relatives: Relative[] = [
  { step: '爸爸的爸爸', who: 'grandpa', answer: [...'爷爷'], or: [] },
  { step: '的女儿', who: 'aunt', answer: [...'姑姑'], or: ['大姑', '小姑', '姑母'] },
  { step: '的儿子', who: 'teenager', answer: [...'表弟'], or: ['表哥'] },
  { step: '的大舅', who: 'boss', answer: [...'伯父'], or: ['大伯', '伯伯', '大爷'] },
  { step: '的最小的弟弟', who: 'man', answer: [...'叔叔'], or: ['叔父', '小叔'] },
  { step: '的女婿', who: 'clerk', answer: [...'堂妹夫'], or: ['堂姐夫'] },
  {
    step: '的岳母',
    who: 'motherInLaw',
    answer: [...'婶婶'],
    or: ['婶母', '叔母', '伯母', '大婶', '小婶'],
  },
];

/** As many relatives as one line holds. */
const lineLength = 4;

/** "爸爸的爸爸的女儿…是谁？", one step longer with each. */
export const questionOf = (i: number): string => {
  const steps = relatives.slice(0, i + 1).map(({ step }) => step);
  const lines = [steps.slice(0, lineLength), steps.slice(lineLength)];
  return `${lines
    .map((line) => line.join(''))
    .join('\n')
    .trim()}是谁？`;
};

export const tiles = [...'弟姑大夫爷母堂奶叔舅妹表小父婶哥爷孙伯姐'];
