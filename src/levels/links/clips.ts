// The clips of a level of pairs: what items say, what is heard of each pair, and its own noises.
import { noise, type Sound, say, type Voice } from '../../kit/sounds';
import { type LinkRules, rulesOf } from './rules';
import { read } from './sides';
import type { LinkData, Pair } from './types';

/** What a level may have in its own bundle. */
const noises: Record<string, Sound> = {
  'sound/daojishi': noise('countdown'),
  'sound/tuoline': noise('stretch'),
  click: noise('tap'),
};

export const clipOf = (names: LinkRules['leftClips'], tag: number, turn = 1): string =>
  (typeof names === 'string' ? names.replace('*', `${tag}`) : names[tag - 1]) +
  (turn === 2 ? '_2' : '');

/** What is heard when a pair is linked: its own noise, or what is said of it. */
export function answerOf([, right, says]: Pair, voice: Voice): Sound | undefined {
  return read(right).clip ?? (typeof says === 'string' ? say(says, voice) : says);
}

export function clipsOfPairs(data: LinkData, voice: Voice): Record<string, Sound> {
  const { leftClips, pairClips, opening, warning, drag, touched } = rulesOf(data);
  const clips: Record<string, Sound> = {};
  for (const [i, pair] of data.pairs.entries()) {
    const { clip, second } = read(pair[0]);
    if (clip) clips[clipOf(leftClips, i + 1)] = clip;
    if (second) clips[clipOf(leftClips, i + 1, 2)] = second;
    // A pair may be answered with what its left item says.
    const answer = answerOf(pair, voice);
    if (pairClips && answer) clips[clipOf(pairClips, i + 1)] ??= answer;
  }
  if (opening) clips[opening] = say(data.task.replace('\n', ''), voice);
  for (const name of [warning, drag.pulled, touched]) {
    if (name && noises[name]) clips[name] = noises[name];
  }
  return clips;
}
