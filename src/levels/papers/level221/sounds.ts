import { noise, say } from '../../../kit/sounds';
import { choices } from './exam';

const remarks = choices.flatMap(({ says }, i) =>
  Object.entries(says).map(([option, words]) => [`says${i + 1}${option}`, say(words, 'man')]),
);

export const sounds = {
  ...Object.fromEntries(remarks),
  greets: say('过了，管饭！', 'man'),
  early: say('不再看看？', 'man'),
  collects: say('我来批！', 'man'),
  hires: say('明天来上班！', 'man'),
  regrets: say('这……不太行。', 'man'),
  'sound/bingo': noise('stamp'),
  'sound/error': noise('wobble'),
  writes: noise('pencil'),
};
