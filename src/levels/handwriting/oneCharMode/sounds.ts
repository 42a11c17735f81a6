import { noise, type Sound, say } from '../../../kit/sounds';
import { verdicts } from '../verdict';
import { exitLines } from './exits';

export const sounds: Record<string, Sound> = {
  win1: noise('ta-da'),
  lose: noise('paper'),
  brush: noise('brush', { volume: 0.35 }),
  ask: say('就差一笔！', 'grandpa'),
  good: say('好字！快交卷！', 'grandpa'),
  ...verdicts('grandpa'),
  corrects: say('先生描给你看！', 'grandpa'),
  also: say('也对！再变一个！', 'grandpa'),
  wrong: say('这是什么字呀？', 'grandpa'),
  giggle: noise('giggle', { speed: 1.5 }),
  ...exitLines,
  paw: say('我只会按爪印！', 'cat'),
};
