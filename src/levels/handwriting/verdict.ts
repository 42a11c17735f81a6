// What is said about a stroke. The board writes it and the teacher says it: one word for both.
import { type Sound, say, type Voice } from '../../kit/sounds';
import { type Advice, isCharacter, type Reading } from './reading';

const words: Record<Advice, string> = {
  up: '笔划对了，往上点',
  down: '笔划对了，往下点',
  left: '笔划对了，往左点',
  right: '笔划对了，往右点',
  long: '太长了，写短点',
  short: '太短了，写长点',
  stroke: '地方对了，换一笔',
};

export function verdictOf({ result, also, advice }: Reading): string {
  if (isCharacter(result)) return `你写的是:${result}`;
  if (also) return `“${also}”也对！`;
  return advice ? words[advice] : '完全不对';
}

export const verdicts = (voice: Voice): Record<string, Sound> =>
  Object.fromEntries(Object.entries(words).map(([name, text]) => [name, say(`${text}！`, voice)]));
