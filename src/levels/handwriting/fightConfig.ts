import type { Topic } from './norMalConfig';

/** The character to start from, and how many others are to be made of it. */
const topics: [id: string, successCount: number][] = [
  ['一', 5],
  ['二', 11],
  ['人', 7],
  ['大', 5],
  ['日', 5],
  ['口', 4],
  ['木', 4],
  ['王', 10],
  ['干', 3],
  ['汨', 3],
  ['杆', 3],
  ['丘', 2],
  ['白', 2],
  ['尸', 2],
  ['月', 2],
  ['旦', 2],
  ['杳', 2],
  ['未', 2],
  ['兀', 2],
  ['坏', 2],
  ['戈', 2],
];

export interface FightTopic extends Topic {
  successCount: number;
}

export const fightConfig = (): FightTopic[] =>
  topics.map(([id, successCount]) => ({ id, tool: '', successCount }));
